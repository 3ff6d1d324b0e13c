const { createHash } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, relative, sep } = require('node:path');

const kit = join(__dirname, '..', 'src', 'components');
const readKitIndex = () => readFileSync(join(kit, 'index.ts'), 'utf8');

/** The file of each name that the kit's index exports. */
function getFiles() {
  const files = new Map();
  const index = readKitIndex();
  for (const [, file] of index.matchAll(/export \* from '([^']+)'/g)) {
    const path = ['.ts', '.tsx'].map((ending) => join(kit, file + ending)).find(existsSync);
    for (const [, name] of readFileSync(path, 'utf8').matchAll(/^export \w+ (\w+)/gm)) files.set(name, file);
  }
  for (const [, names, file] of index.matchAll(/export \{([^}]*)\} from '([^']+)'/g)) {
    for (const name of names.split(',')) files.set(name.trim().replace(/^type /, ''), file);
  }
  return files;
}

/**
 * A Babel plugin. Features import from the kit's index, and run as written that would run the whole kit for one
 * button: here each name comes from its own file. A name that is newer than the running build stays with the index.
 */
module.exports = ({ types: t }) => {
  const files = getFiles();
  return {
    visitor: {
      ImportDeclaration(path, { filename }) {
        const { importKind, source, specifiers } = path.node;
        const folder = dirname(filename);
        if (importKind === 'type' || join(folder, source.value) !== kit) return;
        const known = specifiers.filter(({ imported }) => files.has(imported?.name));
        if (known.length === 0) return;
        const imports = known.map((specifier) => {
          const target = relative(folder, join(kit, files.get(specifier.imported.name)))
            .split(sep)
            .join('/');
          return t.importDeclaration([specifier], t.stringLiteral(target.startsWith('.') ? target : `./${target}`));
        });
        const others = specifiers.filter((specifier) => !known.includes(specifier));
        path.replaceWithMultiple([...imports, ...(others.length > 0 ? [t.importDeclaration(others, source)] : [])]);
      },
    },
  };
};

/** What is built from the index must be built anew when it changes. */
module.exports.getKitVersion = () => createHash('sha256').update(readKitIndex()).digest('hex');
