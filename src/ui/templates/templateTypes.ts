export const TemplateTypes = {
  /** The header stands above a body that scrolls. */
  NORMAL: 'normal',
  /** The header floats, transparent, over a body that fills the page and doesn't scroll. */
  FULLSCREEN: 'full_screen',
} as const;
export type TemplateTypes = (typeof TemplateTypes)[keyof typeof TemplateTypes];
