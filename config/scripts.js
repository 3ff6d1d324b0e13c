const sideEffects = require('@expo/metro-config/build/serializer/sideEffects');
const { getPageHead } = require('./page-head');

/** Both functions below replace one of Expo's own, which an update may have moved. */
const missing = (name) =>
  new Error(`config/scripts.js replaces ${name} of @expo/metro-config, which isn't there any more.`);

/**
 * Lets the modules whose path begins so run when something of them is first used. Expo runs an import at once if anything
 * under it has side effects, which is true of most; but these only define things themselves.
 */
function runWhenUsed(...beginnings) {
  const { hasSideEffectWithDebugTrace } = sideEffects;
  if (typeof hasSideEffectWithDebugTrace !== 'function') throw missing('hasSideEffectWithDebugTrace');
  sideEffects.hasSideEffectWithDebugTrace = (options, graph, module, ...rest) =>
    beginnings.some((beginning) => module.path.startsWith(beginning))
      ? [false, []]
      : hasSideEffectWithDebugTrace(options, graph, module, ...rest);
}

/** The page takes over such a tag as it stands. */
const createTag = (source, artifact) => ({ ...artifact, type: 'css-external', source });

/** The first script names all the others: a quarter of what their contents are named by tells versions apart as well. */
const shorten = (text) => text.replace(/(-[0-9a-f]{8})[0-9a-f]{24}(?=\.js)/g, '$1');

/**
 * Expo puts what several pages use into one script, and makes a browser wait for it before the first of them. However
 * much of it there is, home shows without it: here the app fetches it when home stands. What home needs is asked for at
 * once.
 */
function arrangePage(serializer) {
  const serialize = serializer.customSerializer;
  if (typeof serialize !== 'function') throw missing('customSerializer');
  serializer.customSerializer = async (...bundle) => {
    const output = await serialize(...bundle);
    const [, , { transformOptions }] = bundle;
    const scripts = output.artifacts?.filter(({ type }) => type === 'js') ?? [];
    if (transformOptions.platform !== 'web' || scripts.length === 0) return output;

    for (const artifact of output.artifacts) artifact.filename = shorten(artifact.filename);
    for (const script of scripts) {
      script.metadata.requires = script.metadata.requires.map(shorten);
      script.source = shorten(script.source);
    }

    const shared = scripts.find(({ originFilename }) => originFilename.endsWith('__common.js'));
    if (shared) {
      shared.metadata.isAsync = true;
      for (const { metadata } of scripts)
        metadata.requires = metadata.requires.filter((name) => name !== shared.filename);
      output.artifacts.push(createTag(`<link id="shared-script" href="/${shared.filename}">`, shared));
    }
    output.artifacts.push(createTag(getPageHead(scripts), scripts[0]));
    return output;
  };
}

module.exports = { arrangePage, runWhenUsed };
