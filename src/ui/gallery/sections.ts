/*
 * Lists the pages of the gallery, each with a line of description and a function that loads it.
 * Nothing is loaded when the list is read: a page's module is imported when its load is called,
 * and the promise gives the module with the page as its default export.
 */
import type { ComponentType } from 'react';

/**
 * ComponentType without a type argument means that a page must work without props.
 */
type Section = { about: string; load: () => Promise<{ default: ComponentType }> };

/**
 * The keys are typed as plain strings, so the compiler accepts an unknown name, and the lookup
 * then gives undefined.
 */
export const sections: Record<string, Section> = {
  Tokens: { about: 'Colours, distances, corners and shadows', load: () => import('./Tokens') },
  Texts: { about: 'Headings, body text, tags and money', load: () => import('./Texts') },
  Icons: { about: 'Drawings and line icons, by their names', load: () => import('./Icons') },
  Pictures: { about: 'Avatars, logos and the app’s own pictures', load: () => import('./Pictures') },
  Animations: { about: 'What moves by itself', load: () => import('./Animations') },
  Buttons: { about: 'Everything made to be pressed', load: () => import('./Buttons') },
  Layouts: { about: 'The page, its header and its footers', load: () => import('./Layouts') },
  Templates: { about: 'Pages with a character of their own', load: () => import('./Templates') },
  Fields: { about: 'What people type, pick and date', load: () => import('./Fields') },
  Choices: { about: 'Ticks, switches, sliders and days', load: () => import('./Choices') },
  Progress: { about: 'How far something has got', load: () => import('./Progress') },
  Notices: { about: 'Short messages in the flow of a page', load: () => import('./Notices') },
  Decorations: { about: 'Eyes, orbits and gradients', load: () => import('./Decorations') },
  Spinners: { about: 'Ways to say “one moment”', load: () => import('./Spinners') },
  Drawers: { about: 'Panels that rise over the page', load: () => import('./Drawers') },
  Lists: { about: 'Rows, and how they open, swipe and end', load: () => import('./Lists') },
  Cards: { about: 'What groups content on a page', load: () => import('./Cards') },
};
