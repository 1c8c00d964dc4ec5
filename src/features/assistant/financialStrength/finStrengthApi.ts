/*
 * Posts the guessed score to the backend and maps the response to undefined.
 */
import { buildApiPayload, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';

export const finStrengthApi = {
  onGuess: (score: number) =>
    endpoint(http.post('api/v1/fin_health_guesses', buildApiPayload({ score })), () => undefined),
};
