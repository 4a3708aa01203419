// Expo's own settings, which hold without this file, and one step of ours.
module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], plugins: [callWithoutModule] };
};

/**
 * The bundler writes `module.name()` for a call of an imported `name()`, and a browser's own functions, such as `fetch`,
 * refuse to be called as a part of something else. `(0, name)()` becomes `(0, module.name)()`.
 */
function callWithoutModule({ types }) {
  const unbind = (path) => {
    const isCalled = path.parentPath.isCallExpression() && path.key === 'callee';
    if (isCalled) path.replaceWith(types.sequenceExpression([types.numericLiteral(0), path.node]));
  };
  return {
    visitor: {
      Program: {
        exit(program) {
          program.scope.crawl();
          for (const { path, referencePaths } of Object.values(program.scope.bindings)) {
            if (path.isImportSpecifier()) referencePaths.forEach(unbind);
          }
        },
      },
    },
  };
}
