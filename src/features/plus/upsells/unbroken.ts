import { SCREEN_WIDTH } from '@/ui/tokens/screenScaleUtils';

/** The lines of these texts are broken for phones at least so wide; on others a break would leave single words. */
const BROKEN_FOR = 390;

export const unbroken = (text: string) =>
  SCREEN_WIDTH < BROKEN_FOR ? text.replace(/-\n/g, '-').replace(/\s*\n/g, ' ') : text;
