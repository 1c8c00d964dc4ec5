import { Asset } from 'expo-asset';
import { useState } from 'react';
import type { Typefaces } from './typefaces';

const ASK_AGAIN = 2000;

/** Names every face in a style sheet of its own: the browser fetches a file when a text first needs it. */
const describe = (files: Record<string, number>) => {
  const sheets = new Map<string, HTMLStyleElement>();
  // A browser asks once for each address. What failed is described anew, with a mark that the server never sees.
  const write = (family: string, mark = '') => {
    const source = `url("${Asset.fromModule(files[family]!).uri}${mark}")`;
    sheets.get(family)!.textContent =
      `@font-face { font-family: "${family}"; src: ${source}; font-display: block }`;
  };
  for (const family of Object.keys(files)) {
    const sheet = document.createElement('style');
    sheets.set(family, sheet);
    write(family);
    document.head.append(sheet);
  }
  document.fonts.addEventListener('loadingerror', ({ fontfaces }) => {
    const failed = fontfaces
      .map(({ family }) => family.replace(/"/g, ''))
      .filter(family => sheets.has(family));
    setTimeout(() => {
      for (const family of failed) write(family, `#${Date.now()}`);
    }, ASK_AGAIN);
  });
};

export const typefaces: Typefaces = {
  useLoaded(files) {
    useState(() => describe(files));
    return true;
  },
};
