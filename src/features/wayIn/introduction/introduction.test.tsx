/*
 * Checks which slides a phone gets and in what order, how the carousel moves, and where the
 * buttons lead. The order is tested on the slides module alone; the rest opens the whole app, lets
 * time pass and reads the selected slide from the dots' labels and the logged views from the
 * requests sent.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { setMultivariateTest } from '@/state/shared/actions';

/** How long an untouched slide stays. */
const TIMELINE = 7100;

it.each([
  ['pounds', ['GBP', 'USD'], false, 'budget roast hype save'],
  ['pounds, after an advert for the card', ['GBP'], true, 'budget roast hype save'],
  ['dollars', ['USD'], false, 'salary_advance budget roast hype credit save'],
  ['dollars, after the advert', ['USD'], true, 'credit salary_advance budget roast hype save'],
  ['nothing that the phone would tell', [], false, 'salary_advance budget roast hype credit save'],
])('shows a phone that pays in %s its slides in order', (_, currencies, hasSeenAd, order) => {
  // The slides module reads the currency once, as it loads. Each case therefore needs a fresh
  // copy, and the device must be set before that copy is required.
  jest.isolateModules(() => {
    require('@/platform/testing/device').device.become({ currencyCodes: () => currencies });
    const { features } = require('./slides') as typeof import('./slides');
    expect(
      features(hasSeenAd)
        .map(({ id }) => id)
        .join(' '),
    ).toBe(order);
  });
});

/**
 * Takes the first digit of a label such as "Slide 2, selected", which is enough while there are
 * fewer than ten slides.
 */
const selected = () => Number(/\d/.exec(screen.getByLabelText(/selected$/).props.accessibilityLabel)![0]);
const viewed = ({ sent }: TestApp) =>
  sent
    .filter(({ body }) => body?.includes('introduction_carousel_viewed'))
    .map(({ body }) => JSON.parse(body!).data.attributes.extra)
    .map(({ carousel_name, is_swiped }) => `${carousel_name}${is_swiped ? ' by hand' : ''}`);

/**
 * Puts a finger down at 200 and lifts it at 200 + travel, so a negative travel goes left, towards
 * the next slide.
 */
function drag(travel: number) {
  const carousel = screen.getByTestId('introduction_carousel');
  const at = (pageX: number) => ({ nativeEvent: { pageX } });
  fireEvent(carousel, 'startShouldSetResponderCapture', at(200));
  fireEvent(carousel, 'responderGrant', at(200 + travel));
  fireEvent(carousel, 'responderRelease', at(200 + travel));
}

it('goes on by itself until a finger moves, and then only by hand', async () => {
  const app = await openApp({ settleFor: 1000 });
  await app.wait(TIMELINE);
  expect(selected()).toBe(2);
  // Five more slides from the second go through the sixth and round to the first.
  await app.wait(TIMELINE * 5);
  expect(selected()).toBe(1);

  // One point short of a swipe: the slide stays, but the automatic play ends.
  drag(79);
  await app.wait(TIMELINE * 2);
  expect(selected()).toBe(1);
  drag(80); // there is none before the first
  drag(-80);
  await app.wait();
  expect(selected()).toBe(2);
  expect(viewed(app)).toEqual([
    ...['salary_advance', 'budget', 'roast', 'hype', 'credit', 'save', 'salary_advance'],
    'budget by hand',
  ]);
});

it('gives a slide that was chosen its whole time, whatever the one before had left', async () => {
  const app = await openApp({ settleFor: 1000 });
  await app.wait(5000);
  fireEvent.press(screen.getByLabelText('Slide 4'));
  // The first slide would have ended 2100 milliseconds after the press. The fourth is still there
  // after 6900, so its time began with the press.
  await app.wait(TIMELINE - 200);
  expect(selected()).toBe(4);
  await app.wait(400);
  expect(selected()).toBe(5);
  // The fourth slide is missing here because a press on a dot logs no view.
  expect(viewed(app)).toEqual(['salary_advance', 'credit']);
});

it('leads to the sign-up and the sign-in, or to the latter alone where it does both', async () => {
  const app = await openApp();
  await app.press('Sign up');
  expect(app.route()?.name).toBe('SignUpScreen');

  await app.open('IntroductionScreen');
  app.dispatch(setMultivariateTest({ better_login_ux: 'b_side' }));
  await app.press('Continue 👉');
  expect(app.route()?.name).toBe('SignInScreen');
  // Hidden elements are searched too, so a button that is merely out of sight would fail this.
  expect(screen.queryByTestId('log_in_button', { includeHiddenElements: true })).toBeNull();
});
