/*
 * Connects guess requests to the API call that sends them; a backend error ends in
 * ON_GUESS_FAILURE.
 */
import { settle } from '@/api/settle';
import { onEach } from '@/state/workers';
import { onGuess } from './finStrengthActions';
import { finStrengthApi } from './finStrengthApi';

export function* rootSaga() {
  yield* onEach(onGuess.request, settle(onGuess, finStrengthApi.onGuess));
}
