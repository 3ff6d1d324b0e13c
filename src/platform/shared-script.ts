export function loadSharedScriptWithPages() {}
