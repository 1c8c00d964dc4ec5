/*
 * Fetches the current score and its history, and has the answers turned into records.
 */
import { type ApiResponse, endpoint } from '@/api/endpoint';
import { HttpError } from '@/api/exchange';
import { http } from '@/api/http';
import type { Document } from '@/api/records';
import {
  type CreditScore,
  transformRawCreditScore,
  transformRawCreditScoreHistory,
} from './creditScoreRecords';

export const creditScoreApi = {
  /** Null for somebody who has not set the score up: that is an answer. */
  async getCurrentCreditScore(): Promise<ApiResponse<CreditScore | null>> {
    // The error is passed through unchanged, so that its status can be read below.
    const answer = await endpoint(
      http.get<Document | null>('api/v1/credit_scores/current'),
      transformRawCreditScore,
      error => error,
    );
    // A 404 becomes a success with null; any other failure goes on to the caller as it came.
    const isNotSetUp = answer.errors instanceof HttpError && answer.errors.answer?.status === 404;
    return isNotSetUp ? { success: true, data: null } : answer;
  },

  getCreditScoreHistory: () =>
    endpoint(
      http.get<Document>('api/v1/credit_scores/credit_score_history'),
      transformRawCreditScoreHistory,
      error => error,
    ),
};
