/*
 * Turns the backend's documents about credit scores into plain records: one current score, or a
 * list of monthly entries. Both readers deserialize first, then copy fields by name and put the
 * date through the same check, which throws when it can't be parsed. Lists of reasons fall back to
 * empty ones, while the ranges of a score may stay undefined.
 */
import { type Document, deserializeJsonList, deserializeJsonObject, readEach, toList } from '@/api/records';
import type { CreditScoreFactorEffect } from './creditScoreEnums';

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

/**
 * Fields are picked by name, so whatever else a raw reason carries stays out of the record.
 */
const toReason = (reason: CreditScoreReason): CreditScoreReason => ({
  equifaxReasonCode: reason.equifaxReasonCode,
  equifaxDescription: reason.equifaxDescription,
  equifaxFactorEffect: reason.equifaxFactorEffect,
  fenuHeader: reason.fenuHeader,
  fenuDescription: reason.fenuDescription,
  fenuRecommendation: reason.fenuRecommendation,
});

/**
 * Hands the text back unchanged once it parses. A missing date throws too, since
 * Date.parse(undefined) is NaN.
 */
const readable = (date: string) => {
  if (Number.isNaN(Date.parse(date))) throw new Error('A score without its day');
  return date;
};

/** Null for somebody who has not set the score up. */
export function transformRawCreditScore(document: Document | null): CreditScore | null {
  // A document without data counts as no score, and is settled before anything is deserialized.
  if (!document?.data) return null;
  const raw: CreditScore = deserializeJsonObject(document, true);
  return {
    id: raw.id,
    score: raw.score,
    scoreRangeName: raw.scoreRangeName,
    scoreRanges: toList(raw.scoreRanges),
    generatedAt: readable(raw.generatedAt),
    scoreReasons: readEach(toList(raw.scoreReasons) ?? [], toReason),
  };
}

/**
 * A change that is null or missing becomes 0, whereas the score itself has no default.
 */
export const transformRawCreditScoreHistory = (document: Document) =>
  readEach(
    deserializeJsonList<CreditScoreHistoryEntry>(document, true),
    (raw): CreditScoreHistoryEntry => ({
      id: raw.id,
      score: raw.score,
      generatedAt: readable(raw.generatedAt),
      scoreChangeFromLastMonth: raw.scoreChangeFromLastMonth || 0,
      reasons: toList(raw.reasons) ?? [],
      expiredReasons: toList(raw.expiredReasons) ?? [],
    }),
  );
