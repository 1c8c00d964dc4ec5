/*
 * Walks through the onboarding for an advance and checks after each step which stages are still
 * open. A visit has its own clock and an open() that lists the unfinished stages in the order they
 * are served. The first test is one long sequence: each step builds on the state left by those
 * before it, so its steps can't be reordered freely.
 */
import { modules } from '../modules';
import { experimentSides } from '../shell/environment';
import { signIn } from '../testing';

const check = 'GET api/v2/fenu_plus/cover_eligibility_snapshot';

function visit(who: string) {
  let time = new Date('2027-03-10T10:00:00Z').getTime();
  const visitor = signIn(who, modules, { now: () => new Date(time), print: () => {} });
  const { ask } = visitor;
  return {
    ...visitor,
    // Five seconds let a job that was started earlier be over by the next request.
    pass: () => {
      time += 5000;
    },
    async open(): Promise<string[]> {
      const { data } = await ask('GET api/v1/registration_flows?flow=salary_advance_onboarding_v4');
      const { stages } = data.attributes;
      // A completed stage becomes an empty array, which flatMap drops, so just the names of open
      // stages remain.
      return stages.flatMap((stage: any) => (stage.completed ? [] : stage.name));
    },
  };
}

it('ticks off each stage of the way to an advance when it has been done', async () => {
  const { ask, backend, open, pass } = visit('spender');
  await ask('POST _backend/advances', { who: 'spender', check: { eligible: true } });
  const rest = ['payment_details', 'subscription', 'user_details', 'kyc_check', 'take_loan'];
  // The app checks by itself when it opens: that confirms no account.
  await ask(check);
  expect(await open()).toEqual(['eligibility_and_main_account_confirmation', ...rest]);
  await ask('POST api/v1/accounts/identify_main_account');
  await ask(check);
  expect(await open()).toEqual(rest);

  // Nobody is to pay for the advance that they can't have any more.
  await ask('POST _backend/advances', { who: 'spender', check: { eligible: false } });
  // The first stage hangs on being eligible now as well as on the confirmed account: it reopens
  // when eligibility goes. Once that is back, the stage closes without the account being
  // identified again.
  expect(await open()).toEqual(['eligibility_and_main_account_confirmation', ...rest]);
  await ask('POST _backend/advances', { who: 'spender', check: { eligible: true } });

  // A card for the subscription is enough to close payment_details; the subscription stage waits
  // for the job of the next request.
  await ask('POST _backend/cards', { who: 'spender', for: 'subscription', last4: '4242' });
  expect(await open()).toEqual(rest.slice(1));
  const { data } = await ask('POST api/v2/fenu_plus/subscriptions', { subscription_plan_name: 'monthly' });
  pass();
  await ask(`GET api/v1/async_submission_logs/${data.id}`);
  expect(await open()).toEqual(rest.slice(2));

  const stage = (name: string, attributes: object) =>
    ask('POST api/v1/kyc/users', { data: { attributes: { stage: name, ...attributes } } });
  // The details arrive in two parts, and the first alone leaves user_details open. Only with the
  // address does the list shrink to kyc_check and take_loan.
  await stage('about_you', { ssn: '900451002' });
  expect(await open()).toEqual(rest.slice(2));
  await stage('address', { postcode: '78704' });
  expect(await open()).toEqual(rest.slice(3));

  const phone = '2025550102';
  await ask('POST api/v1/verification/items/phone-number-two-factor-authentication', { value: phone });
  // The code is read from the newest message in the outbox, so nothing else may be sent between
  // asking for it and this line.
  const token = backend.outbox.at(-1)!.code;
  await ask('POST api/v1/verification/items/phone-number/verify', { phone_number: phone, token });
  expect(await open()).toEqual(['take_loan']);
});

// A former subscriber keeps their cards and the stages they had done, which leaves one thing to
// do.
it.each(['cancelled', 'lapsed'])('asks who has %s for a new subscription only', async state => {
  const { ask, open } = visit('saver');
  await ask('POST _backend/subscription', { who: 'saver', state });
  expect(await open()).toEqual(['subscription']);
});

it('confirms the account by the check alone where the app shows the pay instead of asking', async () => {
  const { ask, backend, open } = visit('spender');
  experimentSides(backend).plus_onboarding_income_verification = 'b_side';
  // Nobody has made the spender eligible yet, so this check confirms nothing. The same request
  // does so further down, once they are, without the identify_main_account call that the first
  // test needs.
  await ask(check);
  expect(await open()).toContain('eligibility_and_main_account_confirmation');
  await ask('POST _backend/advances', { who: 'spender', check: { eligible: true } });
  await ask(check);
  expect(await open()).not.toContain('eligibility_and_main_account_confirmation');
});
