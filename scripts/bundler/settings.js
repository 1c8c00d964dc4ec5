require('./chunks');

/** What the app needs of the bundler, on top of Expo's own settings. */
module.exports = config => {
  // The bundler looks for every platform's .ts before any .tsx: a contract X.ts would win over X.web.tsx.
  const { sourceExts } = config.resolver;
  config.resolver.sourceExts = ['tsx', ...sourceExts.filter(ext => ext !== 'tsx')];
  return config;
};
