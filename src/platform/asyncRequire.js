/* global __METRO_GLOBAL_PREFIX__ */

/**
 * What the bundler turns `import()` into. The browser build keeps what several parts loaded later
 * have in common in one file. The page names that file but doesn't load it, so that it costs
 * nothing before the first of those parts is needed.
 */
let sharedFile;

function loadSharedFile() {
  const name =
    typeof document === 'undefined' ? null : document.querySelector('meta[name="shared-file"]');
  if (!name) return Promise.resolve();
  sharedFile ??= new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = name.content;
    script.onload = resolve;
    script.onerror = () => {
      // The next import tries again.
      sharedFile = undefined;
      script.remove();
      reject(new Error('A part of the app could not be loaded'));
    };
    document.head.append(script);
  });
  return sharedFile;
}

async function asyncRequire(moduleId, paths, moduleName) {
  await loadSharedFile();
  const path = paths?.[moduleId];
  if (path) await globalThis[`${__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`]?.(path);
  return require.importAll(moduleId, moduleName);
}

module.exports = asyncRequire;
