/*
 * Plays the game in the opened app: the drawer is opened over EditUserScreen, the handle is moved
 * by accessibility steps or by a simulated pan, and the checks read what the app showed, sent,
 * sounded and felt. Places in a drag are distances from where that drag began, negative upwards,
 * and each drag starts where the last one left the handle.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { ADJUSTED_HEIGHT } from './finStrengthConstants';

/**
 * Has to outlast the handle's own demonstration, because the pan stays disabled until that ends.
 */
const DEMONSTRATION = 3500;

/** Over a page that has nothing to do with it. */
async function play(params: object, { isOver = true } = {}) {
  const app = await openApp({ signedInAs: 'saver', at: 'EditUserScreen' });
  await app.open('FinancialStrengthDrawer', params);
  if (isOver) await app.wait(DEMONSTRATION);
  return app;
}

const handle = () => screen.getByRole('slider', { name: 'Slide to guess' });
const rise = (steps: number) => {
  for (let i = 0; i < steps; i++)
    fireEvent(handle(), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
};
/**
 * Repeating the last place makes the last move 0, so the handle rests there; without the repeat, a
 * last move of 10 points or more becomes a fling.
 */
const drag = async (app: TestApp, ...places: number[]) => {
  fireGestureHandler(getByGestureTestId('fin_strength_handle'), [
    { state: State.BEGAN },
    { state: State.ACTIVE, translationY: 0 },
    ...places.map(translationY => ({ state: State.ACTIVE, translationY })),
    { state: State.END, translationY: places.at(-1) },
  ]);
  await app.wait(500);
};
const button = (name: string) => screen.getByRole('button', { name });
const guesses = (app: TestApp) =>
  app.sent
    .filter(({ url }) => url.endsWith('fin_health_guesses'))
    .map(({ body }) => JSON.parse(body!).data.attributes);

it('takes a guess by steps, tells the backend, and leaves the page below alone', async () => {
  const app = await play({ finStrengthMode: 'only_guess' });
  expect(button('Done guessing')).toBeDisabled();
  // Thirteen steps of 5 points make 65: the value 0.35 times 5 levels is 1.75, which rounds up to
  // the second level.
  rise(13);
  await app.wait(500);
  expect(handle().props['aria-valuetext'] ?? handle().props.accessibilityValue?.text).toBe(
    '65%, 👌 pretty good',
  );

  await app.press('Done guessing');
  await app.wait(1000);
  expect(guesses(app)).toEqual([{ score: 65 }]);
  expect(app.route()?.name).toBe('EditUserScreen');
});

it('reveals the truth after the guess, not with the second tap of a double tap', async () => {
  const app = await play({
    finStrengthMode: 'guess_to_reveal',
    actualFinStrengthValue: 80,
    revealOutroFeature: 'FinancialStrength',
    revealOutroMessageKey: 'fin_strength_reveal',
  });
  const feltBefore = app.device.calls.haptics.generate.length;
  await drag(app, -0.3 * ADJUSTED_HEIGHT, -0.45 * ADJUSTED_HEIGHT, -0.45 * ADJUSTED_HEIGHT);
  expect(app.device.calls.haptics.generate.slice(feltBefore)).not.toHaveLength(0);

  app.backend.force('api/v1/fin_health_guesses', 'error');
  // No wait between these two presses: the second falls on the new button too early and must
  // reveal nothing.
  fireEvent.press(button('Done guessing'));
  fireEvent.press(button('Hit it!'));
  await app.wait(600);
  expect(guesses(app)).toEqual([{ score: 45 }]);
  expect(app.actions.map(({ type }) => type)).toContain('ON_GUESS_FAILURE');

  await app.press('Hit it!');
  await app.wait(600);
  expect(screen.getByText('💪 thriving')).toBeOnTheScreen();
  expect(app.requests()).toContain('post api/v1/chat_flow/start');
  await app.press('Back to chat');
  await app.wait(1000);
  expect(app.route()?.name).toBe('EditUserScreen');
});

it('rings the bell each time that the handle is pushed into it', async () => {
  const app = await play({ finStrengthMode: 'only_guess' });
  const rings = () => app.device.calls.sound.play.length;
  const [top, above] = [-ADJUSTED_HEIGHT, -ADJUSTED_HEIGHT - 5];
  // Going to -5 rings, -10 is still the same push, 5 is back on the track and arms the bell again,
  // and the next -5 rings a second time.
  await drag(app, above, above - 5, top + 5, above, above);
  expect(rings()).toBe(2);
  expect(handle()).toHaveAccessibilityValue({ now: 100 });

  await drag(app, 100, 100);
  // A fling: the handle is let go at 10 after a move of -40, so it heads for 10 - 3.5 * 40 = -130
  // and hits the bell.
  await drag(app, -50, -90);
  expect(rings()).toBe(3);
});
