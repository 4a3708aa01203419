import babelJest from 'babel-jest';

// Jest runs CommonJS, which has no `import.meta`.
function importMeta({ template }) {
  const meta = template.expression(
    `({ url: require('node:url').pathToFileURL(__filename).href, filename: __filename, dirname: __dirname })`,
  );
  return { visitor: { MetaProperty: (path) => path.replaceWith(meta()) } };
}

// Types and modules are all that tests without views need; the app's own preset takes ten times as long.
export default babelJest.createTransformer({
  babelrc: false,
  configFile: false,
  presets: ['@babel/preset-typescript'],
  plugins: [importMeta, '@babel/plugin-transform-dynamic-import', '@babel/plugin-transform-modules-commonjs'],
});
