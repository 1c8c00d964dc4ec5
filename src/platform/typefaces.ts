export type Typefaces = {
  /** Makes font files known under their family names; true once texts can be drawn in them. */
  useLoaded(files: Record<string, number>): boolean;
};

export declare const typefaces: Typefaces;
