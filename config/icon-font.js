const { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const vendor = '@expo/vector-icons/build/vendor/react-native-vector-icons';

/** The tables that a font of outlines without instructions needs; those that follow from its glyphs are made anew. */
const copiedTables = ['OS/2', 'head', 'hhea', 'maxp', 'name', 'post'];

function readTables(font) {
  const entries = Array.from({ length: font.readUInt16BE(4) }, (_, index) => {
    const at = 12 + 16 * index;
    const start = font.readUInt32BE(at + 8);
    return [font.toString('latin1', at, at + 4), font.subarray(start, start + font.readUInt32BE(at + 12))];
  });
  return Object.fromEntries(entries);
}

/** Each character's glyph, from the table that holds all of Unicode. */
function readGlyphIds(cmap) {
  const subtables = Array.from({ length: cmap.readUInt16BE(2) }, (_, index) =>
    cmap.subarray(cmap.readUInt32BE(8 + 8 * index)),
  );
  const groups = subtables.find((table) => table.readUInt16BE(0) === 12);
  return (character) => {
    for (let at = 16; at < 16 + 12 * groups.readUInt32BE(12); at += 12) {
      const first = groups.readUInt32BE(at);
      if (first <= character && character <= groups.readUInt32BE(at + 4)) {
        return groups.readUInt32BE(at + 8) + character - first;
      }
    }
    throw new Error(`The icon font has no glyph for ${character.toString(16)}.`);
  };
}

const writeNumbers = (size, numbers) => {
  const table = Buffer.alloc(size * numbers.length);
  for (const [index, number] of numbers.entries()) table.writeUIntBE(number, size * index, size);
  return table;
};

/** One group for each character: their glyphs follow each other, they needn't. */
function writeCmap(characters) {
  const groups = characters.flatMap((character, index) => [character, character, index + 1]);
  return Buffer.concat([
    writeNumbers(2, [0, 1, 3, 10]),
    writeNumbers(4, [12]),
    writeNumbers(2, [12, 0]),
    writeNumbers(4, [16 + 4 * groups.length, 0, characters.length, ...groups]),
  ]);
}

const padded = (table) => Buffer.concat([table, Buffer.alloc(-table.length & 3)]);

function getChecksum(table) {
  const words = padded(table);
  let sum = 0;
  for (let at = 0; at < words.length; at += 4) sum = (sum + words.readUInt32BE(at)) >>> 0;
  return sum;
}

function writeFont(tables) {
  const tags = Object.keys(tables).sort();
  const power = 2 ** Math.floor(Math.log2(tags.length));
  const header = [
    writeNumbers(4, [0x10000]),
    writeNumbers(2, [tags.length, 16 * power, Math.log2(power), 16 * (tags.length - power)]),
  ];
  let start = 12 + 16 * tags.length;
  for (const tag of tags) {
    header.push(Buffer.from(tag, 'latin1'), writeNumbers(4, [getChecksum(tables[tag]), start, tables[tag].length]));
    start += padded(tables[tag]).length;
  }
  return Buffer.concat([...header, ...tags.map((tag) => padded(tables[tag]))]);
}

/** The same font with these characters alone. */
function subsetFont(font, characters) {
  const { cmap, glyf, hmtx, loca, ...tables } = readTables(font);
  const findGlyph = readGlyphIds(cmap);
  const sorted = [...new Set(characters)].sort((a, b) => a - b);
  // The first glyph stands for characters that the font doesn't have.
  const glyphIds = [0, ...sorted.map(findGlyph)];
  const hasLongOffsets = tables.head.readInt16BE(50) === 1;
  const getOffset = (id) => (hasLongOffsets ? loca.readUInt32BE(4 * id) : 2 * loca.readUInt16BE(2 * id));
  const outlines = glyphIds.map((id) => padded(glyf.subarray(getOffset(id), getOffset(id + 1))));
  const offsets = [0];
  for (const outline of outlines) offsets.push(offsets.at(-1) + outline.length);

  // Glyphs behind the last width share it, and say only where they begin within it.
  const widthCount = tables.hhea.readUInt16BE(34);
  const widths = glyphIds.map((id) => {
    const width = 4 * Math.min(id, widthCount - 1);
    const beginning = id < widthCount ? width + 2 : 4 * widthCount + 2 * (id - widthCount);
    return Buffer.concat([hmtx.subarray(width, width + 2), hmtx.subarray(beginning, beginning + 2)]);
  });

  const copies = Object.fromEntries(copiedTables.map((tag) => [tag, Buffer.from(tables[tag])]));
  copies.head.writeInt16BE(1, 50);
  copies.hhea.writeUInt16BE(glyphIds.length, 34);
  copies.maxp.writeUInt16BE(glyphIds.length, 4);
  return writeFont({
    ...copies,
    cmap: writeCmap(sorted),
    glyf: Buffer.concat(outlines),
    hmtx: Buffer.concat(widths),
    loca: writeNumbers(4, offsets),
  });
}

/** Every text in the source that is an icon's name; a few that mean something else do no harm. */
function findNames(folder, characters) {
  const sources = readdirSync(folder, { recursive: true }).filter(
    (file) => /\.tsx?$/.test(file) && !/\.test\./.test(file),
  );
  const texts = sources.flatMap((file) =>
    Array.from(readFileSync(join(folder, file), 'utf8').matchAll(/['"]([a-z0-9-]+)['"]/g), ([, text]) => text),
  );
  return [...new Set(texts)].filter((text) => Object.hasOwn(characters, text)).sort();
}

/** Builds side by side find it whole. */
function writeIfChanged(file, content) {
  if (existsSync(file) && readFileSync(file).equals(content)) return;
  writeFileSync(`${file}.${process.pid}`, content);
  renameSync(`${file}.${process.pid}`, file);
}

/**
 * Lets a build carry the icons that its source names, a twentieth of the whole font; while the app is developed, all of
 * them are there.
 */
function shipNamedIcons(config, root) {
  const files = { 'MaterialIcons.json': 'glyphmaps', 'MaterialIcons.ttf': 'Fonts' };
  const folder = join(root, 'build', 'icons');
  const characters = require(`${vendor}/glyphmaps/MaterialIcons.json`);
  const names = findNames(join(root, 'src'), characters);
  const font = readFileSync(require.resolve(`${vendor}/Fonts/MaterialIcons.ttf`));
  const ownCharacters = Object.fromEntries(names.map((name) => [name, characters[name]]));
  mkdirSync(folder, { recursive: true });
  writeIfChanged(join(folder, 'MaterialIcons.json'), Buffer.from(JSON.stringify(ownCharacters)));
  writeIfChanged(join(folder, 'MaterialIcons.ttf'), subsetFont(font, Object.values(ownCharacters)));

  const resolve = config.resolver.resolveRequest;
  config.resolver.resolveRequest = (context, moduleName, platform) => {
    const file = Object.keys(files).find((name) =>
      moduleName.endsWith(`react-native-vector-icons/${files[name]}/${name}`),
    );
    return resolve(context, file && !context.dev ? join(folder, file) : moduleName, platform);
  };
}

module.exports = { shipNamedIcons, subsetFont };
