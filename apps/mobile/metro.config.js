const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, not when it is first imported.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// The settings are part of the code that is built. The bundler keeps what it has built for all clones on a machine,
// and would hand out code that talks to an earlier start's backend.
const { VELMORA_API_BASE_URL, VELMORA_SHARE_BASE_URL, VELMORA_WECHAT_APP_ID } = process.env;
config.cacheVersion = JSON.stringify([VELMORA_API_BASE_URL, VELMORA_SHARE_BASE_URL, VELMORA_WECHAT_APP_ID]);

module.exports = config;
