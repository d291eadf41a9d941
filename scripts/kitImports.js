const { readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

const kit = '@brcv/brindlecove-shared-react';
const source = join(__dirname, '../uikit/src');

/** File and export of each UI kit component: `{ BCText: { file: 'BCText', name: 'BCText' } }`. */
const places = Object.fromEntries(
  [...readFileSync(join(source, 'index.ts'), 'utf8').matchAll(/export \{([^}]*)\} from '\.\/(\w+)'/g)].flatMap(([, names, file]) =>
    names.split(',').map((entry) => {
      const [name, alias = name] = entry.trim().split(' as ');
      return [alias, { file, name }];
    }),
  ),
);

/** Imports each UI kit component from its own file, so that a script only contains the components that it uses. */
module.exports = ({ types: t }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      if (path.node.source.value !== kit || path.node.importKind === 'type') return;
      const isOwnFile = (specifier) => specifier.importKind !== 'type' && places[specifier.imported.name];
      const single = path.node.specifiers.filter(isOwnFile).map((specifier) => {
        const { file, name } = places[specifier.imported.name];
        const address = relative(dirname(filename), join(source, file)).replaceAll('\\', '/');
        return t.importDeclaration(
          [t.importSpecifier(specifier.local, t.identifier(name))],
          t.stringLiteral(address.startsWith('.') ? address : `./${address}`),
        );
      });
      if (single.length > 0) path.replaceWithMultiple(single);
    },
  },
});
