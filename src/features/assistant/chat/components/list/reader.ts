import { Spacing } from '@/ui/tokens/spacing';

/** Where somebody is in the conversation. */
export type Reader = {
  isAtEnd: boolean;
  /** An answer that has come, until they have been brought to it. */
  awaited?: string;
  /** How far down an answer begins that is longer than the page: they were brought there, and may still read it. */
  answerAt?: number;
  /** What covers the top of the page. */
  headerHeight: number;
};

/** How far to scroll for what is new: to the end, or to where an answer begins that would then begin above the page. */
export function findPlace(reader: Reader, end: number, answer = Number.POSITIVE_INFINITY) {
  const beginning = answer - reader.headerHeight - Spacing.XXS;
  if (beginning >= end) return end;
  reader.isAtEnd = false;
  reader.answerAt = beginning;
  return beginning;
}
