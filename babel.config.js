module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web');
  const plugins = [eachFromItsFile];
  if (isWeb) {
    plugins.push(byName);
    // Phones send the source text of animations to a second thread. A browser has one thread, and no use for it.
    plugins.push(['react-native-worklets/plugin', { omitNativeOnlyData: true }]);
  }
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

/**
 * `import * as ReactNative` brings all of react-native-web along, and runs it: @react-navigation/stack does so for one
 * thing. It becomes `import { InteractionManager }`, like everywhere else.
 */
const byName = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const [specifier] = path.node.specifiers;
      if (path.node.source.value !== 'react-native' || !types.isImportNamespaceSpecifier(specifier)) return;
      const uses = path.scope.getBinding(specifier.local.name).referencePaths.map(use => use.parentPath);
      if (!uses.every(use => use.isMemberExpression({ computed: false }))) return;

      const names = new Map();
      for (const use of uses) {
        const { name } = use.node.property;
        if (!names.has(name)) names.set(name, path.scope.generateUidIdentifier(name));
        use.replaceWith(names.get(name));
      }
      const named = [...names].map(([name, local]) => types.importSpecifier(local, types.identifier(name)));
      path.replaceWith(types.importDeclaration(named, path.node.source));
    },
  },
});
