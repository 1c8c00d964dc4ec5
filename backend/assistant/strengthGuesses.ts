/*
 * Takes a guess from 0 to 100, notes it in the user's conversation, and sends a push if that
 * brought replies.
 */
import { type BackendModule, refuse } from '../backend';
import { sendPush } from '../shell/pushes';
import { conversation } from './chat/conversation';
import { noteGuess } from './chat/topics/strength';

/** How strong people think their finances are. */
export const strengthGuesses: BackendModule = backend => ({
  'POST api/v1/fin_health_guesses': ({ userId, body }) => {
    const score = body.data?.attributes?.score;
    // `isInteger` also refuses a missing score and text such as "50"; 0 and 100 themselves pass.
    if (!Number.isInteger(score) || score < 0 || score > 100)
      throw refuse(422, { errors: [{ field: 'score', code: 'invalid' }] });
    const replies = conversation(backend, userId).tell(talk => noteGuess(talk, score));
    if (replies.length) sendPush(backend, userId, 'refresh_chat');
  },
});
