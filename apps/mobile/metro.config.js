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

// In browsers React Native's animated views bring its long lists along, which the first page does without. Nothing here
// animates a whole list; `Animated.FlatList` is empty there.
const ANIMATED_LIST = /\/components\/Animated(?:Flat|Section)List$/;
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && ANIMATED_LIST.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
