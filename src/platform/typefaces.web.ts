import { Asset } from 'expo-asset';
import { useState } from 'react';
import type { Typefaces } from './typefaces';

/** Names every face in a style sheet: the browser fetches a file when a text first needs it. */
const describe = (files: Record<string, number>) => {
  const style = document.createElement('style');
  style.textContent = Object.entries(files)
    .map(([family, file]) => {
      const source = `url("${Asset.fromModule(file).uri}")`;
      return `@font-face { font-family: "${family}"; src: ${source}; font-display: block }`;
    })
    .join('\n');
  document.head.append(style);
};

export const typefaces: Typefaces = {
  useLoaded(files) {
    useState(() => describe(files));
    return true;
  },
};
