/*
 * Plays the rating drawer within the whole app against a test backend. openRating has the
 * assistant send a message that can be rated, opens the drawer with its payload and returns
 * `told`, which reads what the backend has kept so far.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { sendMessage } from '../state/actions';

async function openRating() {
  const app = await openApp({ signedInAs: 'saver', at: 'ChatScreen' });
  app.dispatch(sendMessage.request({ text: 'rate' }));
  await app.wait(5000);
  const { jsonPayload, uuid: messageUuid } = app.state().chat.messages[0]!;
  await app.open('MessageRatingDrawer', { jsonPayload, messageUuid });
  // Looks afresh at each call. The uuid is checked here and then left out along with `at` and
  // `user_id`, so the tests compare only the answers.
  const told = () =>
    app.backend
      .keep<Record<string, string>[]>('answerRatings', () => [])
      .map(({ bot_response_uuid, at, user_id, ...rating }) => {
        expect(bot_response_uuid).toBe(messageUuid);
        return rating;
      });
  return { app, told };
}

it('tells the verdict at once, then the reason, and closes', async () => {
  const { app, told } = await openRating();
  await app.press('👍');
  expect(told()).toEqual([{ rating: 'useful' }]);
  await app.press('It made me smile');
  await app.wait(1000);
  expect(told()).toEqual([{ rating: 'useful' }, { reason: 'funny' }]);
  expect(app.route()?.name).toBe('ChatScreen');
});

it('takes a reason in the user’s own words, also none', async () => {
  const { app, told } = await openRating();
  // The one forced error hits the verdict, which is why only the reason is kept in the end, though
  // the drawer went on as usual.
  app.backend.force('api/v1/bot_response_ratings', 'error', { times: 1 });
  await app.press('👎');
  await app.press('Something else');
  fireEvent(screen.getByPlaceholderText('Say something...'), 'submitEditing');
  await app.wait(1000);
  expect(told()).toEqual([{ reason: 'other', free_typed_reply: '' }]);
  expect(app.route()?.name).toBe('ChatScreen');
});
