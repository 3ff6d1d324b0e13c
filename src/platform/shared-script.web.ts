declare global {
  var __loadBundleAsync: (path: string) => Promise<void>;
}

/** Lets every page wait for the script with the code that it shares with others. Only exported builds have one. */
export function loadSharedScriptWithPages() {
  const path = document.getElementById('shared-script')?.getAttribute('href');
  const { __loadBundleAsync: load } = globalThis;
  if (!path) return;
  globalThis.__loadBundleAsync = async (pagePath) => {
    await Promise.all([load(path), load(pagePath)]);
  };
}
