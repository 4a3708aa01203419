const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, not when it is first imported.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// The settings are part of the code that is built. The bundler keeps what it has built for all clones on a machine,
// and would hand out code that talks to an earlier start's backend. Only phones read its port, and do so at each start.
const settings = Object.entries(process.env).filter(([name]) => /^VELMORA_(?!BACKEND_PORT)/.test(name));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
