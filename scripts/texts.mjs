import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join, relative } from 'node:path';
import { install, root } from './tools.mjs';

const catalogues = join(root, 'src/assets/locale-data');
/** Those that have a catalogue; English is what the source says. */
export const languages = readdirSync(catalogues)
  .filter((file) => file.endsWith('.json') && file !== 'en.json')
  .map((file) => file.replace('.json', ''));

const getSources = () =>
  readdirSync(join(root, 'src'), { recursive: true })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .map((file) => join(root, 'src', file));

/** Every text that the source formats: its English words, and the file that shows it first, by id. */
export function extractTexts() {
  const require = createRequire(import.meta.url);
  const { transformSync } = require('@babel/core');
  const texts = new Map();
  for (const file of getSources().sort()) {
    const code = readFileSync(file, 'utf8');
    if (!code.includes('defaultMessage')) continue;
    const onMsgExtracted = (_, messages) => {
      for (const { defaultMessage, id } of messages) {
        const known = texts.get(id);
        if (known && known.english !== defaultMessage) {
          throw new Error(`"${id}" says "${known.english}" in ${known.file} and "${defaultMessage}" in ${file}.`);
        }
        if (!known) texts.set(id, { english: defaultMessage, file: relative(root, file) });
      }
    };
    transformSync(code, {
      babelrc: false,
      code: false,
      configFile: false,
      filename: file,
      parserOpts: { plugins: ['typescript', ...(file.endsWith('x') ? ['jsx'] : [])] },
      plugins: [['formatjs', { onMsgExtracted }]],
    });
  }
  return texts;
}

/** A text split into its words and its arguments, as the app reads it. */
function compile(text) {
  const { parse } = createRequire(import.meta.url)('@formatjs/icu-messageformat-parser');
  return parse(text, { ignoreTag: true }).map(({ type, value }) => ({ type, value }));
}

/** Wordings that are settled: a translation keeps to them, letter for letter. */
const readAgreed = (language) => JSON.parse(readFileSync(join(catalogues, 'agreed', `${language}.json`), 'utf8'));

const getPath = (language) => join(catalogues, `${language}.json`);
export const readCatalogue = (language) => JSON.parse(readFileSync(getPath(language), 'utf8'));

/** One text a line, by the character codes of their ids, so that a change shows as the lines that it changes. */
function writeCatalogue(language, messages) {
  const lines = Object.keys(messages)
    .sort()
    .map((id) => `  ${JSON.stringify(id)}: ${JSON.stringify(messages[id])}`);
  writeFileSync(getPath(language), `{\n${lines.join(',\n')}\n}\n`);
}

const getArguments = (message) =>
  message
    .filter(({ type }) => type === 1)
    .map(({ value }) => value)
    .sort()
    .join();
const getEnds = (message) => [/^\s*/.exec(message[0]?.value), /\s*$/.exec(message.at(-1)?.value)].join('|');

/** What is wrong with a translation beside its English text. */
function getFault(message, english) {
  const words = message.filter(({ type }) => type === 0).map(({ value }) => value);
  if (message.length === 0 || words.some((text) => !text || /[{}\n]/.test(text))) return 'has an empty text or a brace';
  if (message.some(({ type }, index) => type > 1 || type === message[index - 1]?.type)) return 'has unjoined parts';
  if (getArguments(message) !== getArguments(english)) return `needs the arguments ${getArguments(english) || 'none'}`;
  if (getEnds(message) !== getEnds(english)) return 'has other spaces at its ends';
  return undefined;
}

/** What the catalogues lack, by text, and what is wrong in them, by language. */
export function checkCatalogues() {
  const texts = extractTexts();
  const ids = [...texts.keys()].sort();
  const lacking = new Map();
  const wrong = ['en', ...languages].flatMap((language) => {
    const catalogue = readCatalogue(language);
    const known = Object.keys(catalogue);
    const agreed = language === 'en' ? {} : readAgreed(language);
    const extra = known
      .filter((id) => !texts.has(id))
      .map((id) => `${id} is shown nowhere: npm run texts takes it out`);
    const order = known.join() === [...known].sort().join() ? [] : ['the ids are out of order'];
    const faults = ids.flatMap((id) => {
      if (!catalogue[id]) {
        lacking.set(id, [...(lacking.get(id) ?? []), language]);
        return [];
      }
      const english = compile(texts.get(id).english);
      const settled = language === 'en' ? english : agreed[id] && compile(agreed[id]);
      if (settled && JSON.stringify(catalogue[id]) !== JSON.stringify(settled)) return [`${id} isn't worded as agreed`];
      const fault = getFault(catalogue[id], english);
      return fault ? [`${id} ${fault}`] : [];
    });
    return [...extra, ...order, ...faults].map((fault) => `${language}: ${fault}`);
  });
  const missing = [...lacking].map(
    ([id, where]) => `${id} is missing in ${where.join(', ')}: "${texts.get(id).english}"`,
  );
  return { missing, wrong };
}

/** Takes in what a translator has filled in, and lists anew what is still to do, by the screens that show it. */
function update(language, texts) {
  const todoFile = join(root, `texts-${language}.json`);
  const catalogue = readCatalogue(language);
  const agreed = readAgreed(language);
  const filled = existsSync(todoFile) ? Object.values(JSON.parse(readFileSync(todoFile, 'utf8'))) : [];
  for (const [id, { english, translation }] of filled.flatMap(Object.entries)) {
    if (translation && english === texts.get(id)?.english) catalogue[id] = compile(translation);
  }
  for (const [id, text] of Object.entries(agreed)) catalogue[id] = compile(text);
  const todo = {};
  const kept = {};
  for (const [id, { english, file }] of texts) {
    const fault = catalogue[id] ? getFault(catalogue[id], compile(english)) : '';
    if (fault === undefined) kept[id] = catalogue[id];
    else todo[file] = { ...todo[file], [id]: { english, ...(fault && { fault }), translation: '' } };
  }
  writeCatalogue(language, kept);
  writeFileSync(todoFile, `${JSON.stringify(todo, null, 2)}\n`);
  const count = Object.values(todo).flatMap(Object.keys).length;
  console.log(`${language}: ${count ? `${count} texts to translate in texts-${language}.json` : 'complete'}`);
}

if (process.argv[1]?.endsWith('texts.mjs')) {
  install();
  const asked = process.argv.slice(2);
  if (asked.includes('--check')) {
    const faults = Object.values(checkCatalogues()).flat();
    console.log(faults.length > 0 ? faults.join('\n') : 'complete');
    process.exitCode = faults.length > 0 ? 1 : 0;
  } else {
    const texts = extractTexts();
    const former = readCatalogue('en');
    const latest = Object.fromEntries([...texts].map(([id, { english }]) => [id, compile(english)]));
    // Many ids stay while their words change, and what translated the former words says something else.
    const isUnchanged = ([id]) => JSON.stringify(former[id]) === JSON.stringify(latest[id]);
    for (const language of languages) {
      writeCatalogue(language, Object.fromEntries(Object.entries(readCatalogue(language)).filter(isUnchanged)));
    }
    writeCatalogue('en', latest);
    const wanted = asked.length > 0 ? asked : languages;
    for (const language of wanted.filter((each) => each !== 'en')) update(language, texts);
  }
}
