/*
 * Walks the app from the onboarding checklist to the salary advance check in one long test,
 * against the test's own backend. That backend first learns that the user is eligible and has a
 * card, and every later step builds on the page the step before has left, so the presses must keep
 * their order. The payments it has recorded are counted at the end.
 */
import { paymentsOf } from '@backend/advances/cards';
import type { Backend } from '@backend/backend';
import { fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';

const NEXT = 'Next 👉';
const LIST = 'PlusOnboardingChecklistScreen';
const tell = (backend: Backend, what: string, body: object) =>
  void backend.handle({ method: 'post', path: `_backend/${what}`, query: {}, headers: {}, body });
/**
 * Presses each box once, whatever its state. `getAllByRole` throws when there is no checkbox, so a
 * page that has not come yet fails here.
 */
const tickAll = () => {
  for (const box of screen.getAllByRole('checkbox')) fireEvent.press(box);
};

it('leads somebody without a plan through the four steps to the advance, for one payment', async () => {
  const who = 'spender';
  const app = await openApp({
    signedInAs: who,
    given: backend => {
      const check = {
        eligible: true,
        classifier_suggested_amounts: [20, 30],
        classifier_eligible_amount: 30,
      };
      tell(backend, 'advances', { who, check });
      tell(backend, 'cards', { who, for: 'subscription', last4: '4242' });
    },
  });
  await app.open(LIST);
  await app.wait(1000);

  await app.press('See if you’re eligible');
  await app.press('Link this account');
  await app.wait(1000);
  tickAll();
  await app.press(NEXT);
  await app.wait(14_000);
  expect(app.route()?.name).toBe('EligibilitySuccessScreen');
  await app.press(NEXT);
  await app.wait(3000);
  expect(screen.getByText('Ooo look who’s eligible')).toBeTruthy();

  await app.press('Sign up to Fenu Plus');
  await app.wait(1000);
  tickAll();
  await app.press('Subscribe for $5.99');
  // The button may be gone by the second press, so its rejection is swallowed; what matters is
  // that no second payment follows.
  await app.press('Subscribe for $5.99').catch(() => {});
  await app.wait(12_000);
  expect(app.route()?.name).toBe('PlusOnboardingSubscriptionWelcomeScreen');
  await app.press('Not now');
  await app.wait(3000);
  expect(screen.getByText('Welcome to the Plus club')).toBeTruthy();

  await app.press('Confirm your details');
  await app.wait(1000);
  await app.type('Social security number, part 1 of 3', '900451002');
  await app.press(NEXT);
  await app.wait(3000);
  await app.press(NEXT);
  await app.wait(6000);
  tickAll();
  await app.press('Send me the code');
  await app.wait(3000);
  // The newest message in the backend's outbox holds the code, which goes whole into the first
  // field.
  fireEvent.changeText(screen.getByLabelText('Digit 1 of 4'), app.backend.outbox.at(-1)!.code!);
  await app.wait(6000);

  expect(app.route()).toMatchObject({
    name: 'CheckingEligibilityScreen',
    params: { onSuccessGoToRoute: 'SalaryAdvanceAmountScreen' },
  });
  // $5.99 is 599 cents. On arrays `toMatchObject` compares the length too, so a second payment
  // would fail here.
  expect(paymentsOf(app.backend)).toMatchObject([{ for: 'subscription', cents: 599, card: '4242' }]);
});
