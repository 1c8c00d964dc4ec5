const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's Lottie player brings its engine as a wasm file.
config.resolver.assetExts.push('wasm');

module.exports = config;
