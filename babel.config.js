module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web');
  const plugins = [eachFromItsFile];
  // Phones send the source text of animations to a second thread. A browser has one thread, and no use for it.
  if (isWeb) plugins.push(['react-native-worklets/plugin', { omitNativeOnlyData: true }]);
  return {
    presets: [['babel-preset-expo', { web: { worklets: false, reanimated: false } }]],
    plugins,
  };
};

/** `import { addDays } from 'date-fns'` brings that function along, not all 250 of them. */
const eachFromItsFile = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers, importKind } = path.node;
      if (source.value !== 'date-fns' || importKind === 'type') return;
      path.replaceWithMultiple(
        specifiers
          .filter(specifier => specifier.importKind !== 'type')
          .map(specifier =>
            types.importDeclaration([specifier], types.stringLiteral(`date-fns/${specifier.imported.name}`)),
          ),
      );
    },
  },
});
