const checkBackend = require('../phones/checkBackend');
const checkEnvironment = require('./checkEnvironment');
require('./chunks');

/** What the app needs of the bundler, on top of Expo's own settings. */
module.exports = config => {
  const { resolver, transformer } = config;

  // The bundler looks for every platform's .ts before any .tsx: a contract X.ts would win over X.web.tsx.
  resolver.sourceExts = ['tsx', ...resolver.sourceExts.filter(ext => ext !== 'tsx')];

  // Zod brings its messages in 50 languages along. The app has its own; English, the default, comes on its own.
  resolver.resolveRequest = (context, name, platform) =>
    /\/locales\/index\.c?js$/.test(name) && context.originModulePath.includes('/node_modules/zod/')
      ? { type: 'empty' }
      : context.resolveRequest(context, name, platform);

  // Expo's own way to import a screen runs it before asking whether all its files are there. Whoever asks for a screen
  // whose files are still on their way would break it until the next start.
  transformer.asyncRequireModulePath = require.resolve('@expo/metro/metro-runtime/modules/asyncRequire');

  // They are written into the files: what was made with other settings, for another environment say, is made anew.
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  config.cacheVersion = JSON.stringify([config.cacheVersion, settings.sort()]);

  // A module runs when something of it is first used: the start runs only what the first screen needs.
  transformer.getTransformOptions = async (_, { platform }) => {
    checkEnvironment();
    if (platform !== 'web') checkBackend();
    return { transform: { experimentalImportSupport: true, inlineRequires: true } };
  };

  return config;
};
