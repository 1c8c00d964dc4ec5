import type { CardKitAnswer } from '@/platform/cardKit';
import { timeout } from '@/utils/timeout';

/** In milliseconds. A kit that says nothing has failed like any silent backend, and leaves no button busy. */
const LONGEST_SILENCE = 20_000;

export const unlessSilent = <Answer extends CardKitAnswer>(answer: Promise<Answer>): Promise<Answer> =>
  Promise.race([answer, timeout(LONGEST_SILENCE).then(() => ({ success: false }) as Answer)]);
