/*
 * Tests the assistant's messages in the whole app, with a device and a backend that the tests can
 * make fail. Each test sends a question, waits for the reply and checks the screen. Failures are
 * set up before the press that is to meet them. The last two tests also restart the app, to see
 * that an answer outlives the session.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { sendMessage } from '@/features/assistant/chat/state/actions';
import { sliderStyles } from '@/ui/choices/Slider';

/**
 * Sends through the store instead of typing, then waits so that the reply can arrive and be drawn.
 */
const say = async (app: TestApp, text: string) => {
  app.dispatch(sendMessage.request({ text }));
  await app.wait(5000);
};
const open = () => openApp({ signedInAs: 'saver', at: 'ChatScreen' });
/**
 * Each request to the path must have a JSON body; one without would make JSON.parse throw.
 */
const sent = (app: TestApp, path: string) =>
  app.sent.filter(({ url }) => url.endsWith(path)).map(({ body }) => JSON.parse(body!));
/**
 * Takes the last match, since several messages may carry a button of the same name. With no match
 * getAllByRole throws, so the result is never undefined.
 */
const button = (name: string) => screen.getAllByRole('button', { name }).at(-1)!;
const isDisabled = (name: string) => button(name).props.accessibilityState?.disabled ?? false;

it('draws what the assistant has to show', async () => {
  const app = await open();
  const signs: [question: string, sign: string | RegExp][] = [
    ['my balance', /^Total$/],
    ['budget progress', 'Budget Breakdown'],
    ['weekend budget', 'Set a weekend budget'],
    ['my goals', 'Control my spending'],
    ['make a toast', 'Review your 2021 spends'],
    ['builder card', 'CREDIT BUILDER CARD'],
    ['i just saved money', /^I JUST HUSTLED \$/],
    ['budget rewind', 'Reveal your'],
    ['insights', 'Tips and tricks'],
  ];
  for (const [question, sign] of signs) {
    await say(app, question);
    // The question stands on both sides so that a failure tells which one had no sign on screen.
    expect([question, screen.queryAllByText(sign).length > 0]).toEqual([question, true]);
  }
});

it('asks for goals again that never left the phone, and never once it has arrived', async () => {
  const app = await open();
  await say(app, 'my goals');
  const chip = 'That’s me';
  expect(isDisabled(chip)).toBe(true);
  await app.press('Get a cash advance');
  // Goes offline before the press, so that the answer fails to leave and the chip has to open
  // again.
  act(() => app.device.goOffline());
  fireEvent.press(button(chip));
  await app.wait(5000);
  expect(isDisabled(chip)).toBe(false);

  act(() => app.device.goOnline());
  fireEvent.press(button(chip));
  await app.wait(5000);
  const postbacks = sent(app, 'api/v1/chat').map(({ postback_payload }) => postback_payload);
  // The cash advance is still true without a second press: the tick outlived the failed attempt.
  expect(postbacks.at(-1)).toBe(
    'GOALS#control_spending=false#cash_advance=true#credit_score=false#money_habits=false#dont_know=false',
  );
  app.close();
  await app.start();
  await app.open('ChatScreen');
  // The ticks are gone after the restart. Without a new one the chip would be disabled for want of
  // a choice, and the check below would say nothing about the stored answer.
  await app.press('Get a cash advance');
  expect(isDisabled(chip)).toBe(true);
});

it('sets a weekend budget once', async () => {
  const app = await open();
  await say(app, 'weekend budget');
  const done = 'I can do this 💪';
  expect(isDisabled(done)).toBe(true);
  // Sliders wait to be measured, which only a screen does.
  const sliders = screen.root.findAll(view => view.props.style?.[0] === sliderStyles.container);
  fireEvent(sliders[0]!, 'layout', { nativeEvent: { layout: { width: 200 } } });
  const slider = screen.getAllByRole('slider')[0]!;
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  // Fails once only: the first press must leave the button open, and the second must close it.
  app.backend.force('api/v1/weekend_spending_category_targets', 'error', { times: 1 });
  await app.press(done);
  await app.wait(1000);
  expect(isDisabled(done)).toBe(false);
  await app.press(done);
  await app.wait(1000);
  expect(isDisabled(done)).toBe(true);
  app.close();
  await app.start();
  await app.open('ChatScreen');
  expect(isDisabled(done)).toBe(true);
});
