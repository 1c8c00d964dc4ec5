import 'expo';

type Load = (path: string) => Promise<void>;
const global = globalThis as unknown as { __loadBundleAsync: (paths: string | string[]) => Promise<unknown> };

// The bundler names several files for a screen that shares some of them with others (scripts/bundler/chunks.js).
const load = global.__loadBundleAsync as Load;
global.__loadBundleAsync = paths => Promise.all([paths].flat().map(load));
