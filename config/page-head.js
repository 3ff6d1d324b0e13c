const whiteLabel = require('./white-label.json');

/** The request must be the same as the app's own, which then finds the answer. */
function getConfigRequest() {
  const origin = (process.env.EXPO_PUBLIC_API_URL ?? '').replace(/\/+$/, '');
  const url = `${origin}/settings/v1.0/app_config?networkRef=${whiteLabel.config.networkId}`;
  return `<link rel="preload" as="fetch" crossorigin="use-credentials" href="${url}">`;
}

/**
 * Tells the page the network's colour, and lets it ask at once for what the first screen waits for: the scripts that it
 * starts with and the network's configuration.
 */
function getPageHead(scripts) {
  const color = `<style>html:root{--source:${whiteLabel.config.colorMaterialSource}}</style>`;
  const starting = scripts.filter(({ metadata }) => !metadata.isAsync);
  const code = starting.map(({ filename }) => `<link rel="preload" as="script" href="/${filename}">`);
  return [...code, color, getConfigRequest()].join('');
}

module.exports = { getPageHead };
