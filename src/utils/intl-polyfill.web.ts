// Browsers format names, lists, plurals, numbers and relative times in every language of the app by themselves.
export async function intlPolyfill() {}
export async function polyfillDisplayNames() {}
