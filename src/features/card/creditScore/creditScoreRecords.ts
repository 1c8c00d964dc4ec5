import { dateOf, flagOf, listOf, needed, numberOf, textOf } from '@/api/fields';
import {
  type Document,
  deserializeJsonObject,
  type Raw,
  type RawResource,
  readList,
  UnfitAnswer,
} from '@/api/records';
import { CreditScoreFactorEffect } from './creditScoreEnums';

export type CreditScoreReason = {
  /** Distinct within one score. */
  equifaxReasonCode: string;
  equifaxDescription: string;
  equifaxFactorEffect: CreditScoreFactorEffect;
  fenuHeader: string;
  fenuDescription: string;
  fenuRecommendation: string;
};

export type CreditScore = {
  id: string;
  /** 300 to 850. */
  score: number;
  scoreRangeName: string;
  /** The backend's own, the lowest first; both bounds belong to a range. */
  scoreRanges?: { low: number; high: number }[];
  /** In ISO 8601. */
  generatedAt: string;
  scoreReasons: CreditScoreReason[];
};

type ScoreNote = { effect: CreditScoreFactorEffect; text: string; new?: boolean };

/** One month. */
export type CreditScoreHistoryEntry = {
  id: string;
  score: number;
  /** In ISO 8601. */
  generatedAt: string;
  scoreChangeFromLastMonth: number;
  /** What moved the score; those that are new in this month say so. */
  reasons: ScoreNote[];
  expiredReasons: ScoreNote[];
};

const toEffect = (effect: unknown) => textOf<CreditScoreFactorEffect>(effect) ?? CreditScoreFactorEffect.NONE;

const toReason = (reason: Raw): CreditScoreReason => ({
  equifaxReasonCode: textOf(reason.equifaxReasonCode) ?? '',
  equifaxDescription: textOf(reason.equifaxDescription) ?? '',
  equifaxFactorEffect: toEffect(reason.equifaxFactorEffect),
  fenuHeader: textOf(reason.fenuHeader) ?? '',
  fenuDescription: textOf(reason.fenuDescription) ?? '',
  fenuRecommendation: textOf(reason.fenuRecommendation) ?? '',
});

const toNotes = (notes: unknown): ScoreNote[] =>
  listOf(notes, note => ({
    effect: toEffect(note.effect),
    text: textOf(note.text) ?? '',
    new: flagOf(note.new),
  })) ?? [];

const toRange = ({ low, high }: Raw) => ({ low: numberOf(low) ?? 0, high: numberOf(high) ?? 0 });

/** A score says nothing without its day, nor a day without its score. */
function toDatedScore(raw: RawResource) {
  const score = numberOf(raw.score);
  const generatedAt = dateOf(raw.generatedAt);
  if (score === undefined || !generatedAt) throw new UnfitAnswer('There is no score, or no day to it');
  return { id: raw.id, score, generatedAt };
}

/** Null for somebody who has not set the score up. */
export function transformRawCreditScore(document: Document | null): CreditScore | null {
  if (!document?.data) return null;
  const raw = deserializeJsonObject(document);
  return {
    ...toDatedScore(raw),
    scoreRangeName: textOf(raw.scoreRangeName) ?? '',
    scoreRanges: listOf(raw.scoreRanges, toRange),
    scoreReasons: needed(listOf(raw.scoreReasons, toReason), 'reasons for the score'),
  };
}

export const transformRawCreditScoreHistory = (document: Document) =>
  readList(
    document,
    (raw): CreditScoreHistoryEntry => ({
      ...toDatedScore(raw),
      scoreChangeFromLastMonth: numberOf(raw.scoreChangeFromLastMonth) ?? 0,
      reasons: toNotes(raw.reasons),
      expiredReasons: toNotes(raw.expiredReasons),
    }),
  );
