export function arrangeLateScripts() {}

export function fetchSharedScript() {}
