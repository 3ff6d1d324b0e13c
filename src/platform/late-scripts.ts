export function arrangeLateScripts() {}

export function fetchSharedScript() {}

export async function loadSharedScript() {}
