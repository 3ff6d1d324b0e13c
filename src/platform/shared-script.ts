/**
 * Does nothing outside the web, so callers need no platform check.
 */
export function loadSharedScriptWithPages() {}

export function fetchSharedScript() {}
