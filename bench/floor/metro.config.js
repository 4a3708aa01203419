/**
 * Keeps Expo's defaults but watches the `node_modules` two folders up.
 */
const { getDefaultConfig } = require('expo/metro-config');
const { resolve } = require('node:path');

module.exports = { ...getDefaultConfig(__dirname), watchFolders: [resolve(__dirname, '../../node_modules')] };
