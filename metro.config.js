const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The bundler looks for every platform's .ts before any .tsx: a contract X.ts would win over X.web.tsx.
const { sourceExts } = config.resolver;
config.resolver.sourceExts = ['tsx', ...sourceExts.filter(ext => ext !== 'tsx')];

module.exports = config;
