const whiteLabel = require('./white-label.json');

/** The request must be the same as the app's own, which then finds the answer. */
function getConfigRequest() {
  const origin = (process.env.EXPO_PUBLIC_API_URL ?? '').replace(/\/+$/, '');
  const url = `${origin}/settings/v1.0/app_config?networkRef=${whiteLabel.config.networkId}`;
  return `<link rel="preload" as="fetch" crossorigin="use-credentials" href="${url}">`;
}

/**
 * Tells the page the network's colour, and lets it ask at once for what the first screen needs: the scripts that it
 * starts with, then the network's configuration and the icons.
 */
function getPageHead(scripts) {
  const [font] = scripts.flatMap(({ source }) => /\/assets\/[^"'`]*MaterialIcons[^"'`]*\.ttf/.exec(source) ?? []);
  const icons = font ? `<link rel="preload" as="font" type="font/ttf" crossorigin href="${font}">` : '';
  const color = `<style>html:root{--source:${whiteLabel.config.colorMaterialSource}}</style>`;
  const starting = scripts.filter(({ metadata }) => !metadata.isAsync);
  const code = starting.map(({ filename }) => `<link rel="preload" as="script" href="/${filename}">`);
  return [...code, color, getConfigRequest(), icons].join('');
}

module.exports = { getPageHead };
