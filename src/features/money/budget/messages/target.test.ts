import { screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';
import { onInsightPress } from '@/features/assistant/chat/state/actions';
import { selectInsights } from '@/features/assistant/insights/insightSelectors';
import { getInsights } from '@/features/assistant/insights/insightsSlice';

it('goes on with its flow once the limit is saved', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'ChatScreen' });
  app.dispatch(getInsights.request());
  await app.wait(3000);
  app.dispatch(onInsightPress(selectInsights(app.state()).find(({ id }) => id === 'everything')!));
  await app.wait(5000);
  await app.press('Limit');
  await app.wait(10_000);

  const path = 'api/v1/beta_budget_targets';
  const limits = () =>
    app.sent
      .filter(({ url }) => url.endsWith(path))
      .map(({ body }) => JSON.parse(body!).data.attributes.amount);
  app.backend.force(path, 'error', { times: 1 });
  await app.press('Set my limit 💪');
  await app.wait(10_000);
  // What was proposed, though it came after the card.
  expect(limits()).toEqual([2000]);
  expect(screen.queryAllByText('Words')).toHaveLength(0);
  await app.press('Set my limit 💪');
  await app.wait(10_000);
  expect(limits()).toEqual([2000, 2000]);
  expect(screen.queryAllByText('Words')).not.toHaveLength(0);
});
