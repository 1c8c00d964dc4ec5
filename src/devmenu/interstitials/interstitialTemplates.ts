/**
 * Names the demo pages; each value needs an entry in InterstitialDemoScreen's `samples`.
 */
export const InterstitialTemplates = {
  EXAMPLE014: 'example014',
  EXAMPLE016: 'example016',
  EXAMPLE02: 'example02',
  EXAMPLE022: 'example022',
  EXAMPLE058: 'example058',
} as const;
export type InterstitialTemplates = (typeof InterstitialTemplates)[keyof typeof InterstitialTemplates];
