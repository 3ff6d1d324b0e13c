const sideEffects = require('@expo/metro-config/build/serializer/sideEffects');

/** Both functions below replace one of Expo's own, which an update may have moved. */
const missing = (name) =>
  new Error(`config/scripts.js replaces ${name} of @expo/metro-config, which isn't there any more.`);

/**
 * Lets the modules of a folder run when something of them is first used. Expo runs an import at once if anything under
 * it has side effects, which is true of most; but these only define things themselves.
 */
function runWhenUsed(folder) {
  const { hasSideEffectWithDebugTrace } = sideEffects;
  if (typeof hasSideEffectWithDebugTrace !== 'function') throw missing('hasSideEffectWithDebugTrace');
  sideEffects.hasSideEffectWithDebugTrace = (options, graph, module, ...rest) =>
    module.path.startsWith(folder) ? [false, []] : hasSideEffectWithDebugTrace(options, graph, module, ...rest);
}

/**
 * Expo puts what several pages use into one script, and makes a browser wait for it before the first of them. However
 * much of it there is, home shows without it: here a browser fetches it when it has nothing else to do.
 */
function deferSharedScript(serializer) {
  const serialize = serializer.customSerializer;
  if (typeof serialize !== 'function') throw missing('customSerializer');
  serializer.customSerializer = async (...bundle) => {
    const output = await serialize(...bundle);
    const scripts = output.artifacts?.filter(({ type }) => type === 'js') ?? [];
    const shared = scripts.find(({ originFilename }) => originFilename.endsWith('__common.js'));
    if (!shared) return output;

    shared.metadata.isAsync = true;
    for (const { metadata } of scripts)
      metadata.requires = metadata.requires.filter((name) => name !== shared.filename);
    output.artifacts.push({
      ...shared,
      // The page takes over such a tag as it stands.
      type: 'css-external',
      source: `<link id="shared-script" rel="prefetch" as="script" href="/${shared.filename}">`,
    });
    return output;
  };
}

module.exports = { deferSharedScript, runWhenUsed };
