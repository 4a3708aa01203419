const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, not when it is first imported.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// The settings are part of the code that is built. The bundler keeps what it has built for all clones on a machine,
// and would hand out code that talks to an earlier start's backend.
const settings = ['API_BASE_URL', 'SHARE_BASE_URL', 'SHARE_API_ENV', 'WECHAT_APP_ID'];
config.cacheVersion = JSON.stringify(settings.map((name) => process.env[`VELMORA_${name}`]));

module.exports = config;
