/*
 * Plays registration and sign-in through the whole app with a test backend, a simulated device and
 * a clock that the tests move on. The usual path is to ask for an e-mail, take the code or link
 * from the backend's outbox, use it, and look at the route, the state or the body of a request.
 * Around that path the tests lose connections, delay or fail answers, and leave screens early. The
 * last table checks the form's validation directly, without opening the app.
 */
import { people } from '@backend/people';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorGoBack, navigatorPopToTop } from '@/navigation/navigationService';
import { selectSelfReportedAttribution } from '@/state/shared/selectors';
import { setAuthToken, setVerifiedPhoneNumber } from '../authentication/authenticationSlice';
import { REBRANDED_INPUT_STRINGS } from './copy/registrationCopy';
import { toDateOfBirthText, validateSignUp } from './registrationSchema';
import { initialSignUpDetails, signIn, updateSignUpDetails } from './registrationSlice';
import { SignInType } from './signInEnums';

/**
 * Bottom of the stack first, so that entry 0 is the screen everything else lies on.
 */
const openRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
/**
 * Takes the last matching request, because several tests post to the same address twice. If none
 * was sent, this throws and the test fails.
 */
const bodyOf = (app: TestApp, path: string) =>
  JSON.parse(app.sent.findLast(({ method, url }) => method === 'post' && url.endsWith(path))!.body!);
const lastMail = (app: TestApp) => app.backend.outbox.at(-1)!;
/**
 * The default is worked out at each call, so it is the link of the newest e-mail. Its query
 * parameters are what the device reports as a deep link.
 */
const followLink = async (app: TestApp, link = lastMail(app).link!) => {
  app.device.followDeepLink(Object.fromEntries(new URL(link).searchParams));
  await app.wait(5000);
};

/**
 * Relies on the button's wording without the experiment; tests on the other side must press the
 * other label.
 */
const askForMail = async (app: TestApp, email: string) => {
  await app.open('SignInScreen');
  await app.type('Email address', email);
  await app.press('Send me the magic (link)');
  await app.wait(2000);
};
/**
 * Has to start on the screen that offers to enter a code, which is where askForMail ends.
 */
const enterCode = async (app: TestApp, code: string) => {
  await app.press('I’ll put the code in');
  await app.wait(500);
  fireEvent.changeText(screen.getByTestId('code_input'), code);
  await app.wait(5000);
};

/**
 * The capital in the address and the time of day both matter: a test below expects to find them in
 * the request.
 */
const ada = {
  firstName: 'Ada',
  lastName: 'Lovelace',
  email: 'Ada@fenu.test',
  dob: toDateOfBirthText(new Date(1990, 0, 2, 14, 35, 12)),
  attribution: 'press',
};
/**
 * Fills the store before the form opens, so that the form is complete and needs just the button.
 */
const signAdaUp = async (app: TestApp) => {
  app.dispatch(updateSignUpDetails(ada));
  await app.open('SignUpScreen');
  await app.press('Next 👉');
  await app.wait(2000);
};

it('lets a user back in with the code from the mailbox', async () => {
  const app = await openApp();
  await askForMail(app, 'Maya@fenu.test');
  // Typed with a capital, sent without.
  expect(bodyOf(app, '/api/v1/email_authentications').email).toBe('maya@fenu.test');
  expect(app.route()?.name).toBe('CheckEmailScreen');

  await enterCode(app, lastMail(app).code!);
  expect(app.state().shared.authenticated).toBe(true);
  // Going back must not lead off the success page into the finished log-in.
  act(navigatorGoBack);
  await app.wait(500);
  expect(app.route()?.name).toBe('EmailVerificationSucessScreen');
  await app.press('Next 👉');
  await app.wait(1000);
  // One route is left: the way in can't be reached again by going back.
  expect(openRoutes()).toEqual(['ScreenTabNavigator']);
});

// The answer about the plan comes after 7 seconds in the first row and not at all in the second,
// which must end in the app all the same.
it.each([
  ['once that is known', 'PlusOnboardingUpsellScreen', 'slow'],
  ['not, after a while without an answer', 'ScreenTabNavigator', 'silent'],
] as const)('offers a plan to whoever has none: %s', async (_, page, behaviour) => {
  const app = await openApp();
  app.backend.force('api/v2/fenu_plus/subscriptions/active', behaviour, { delayMs: 7000 });
  await askForMail(app, 'jordan@fenu.test');
  await enterCode(app, lastMail(app).code!);
  await app.press('Next 👉');
  await app.wait(1000);
  // One second after the press the page still waits for that answer.
  expect(app.route()?.name).toBe('EmailVerificationSucessScreen');
  await app.wait(6000);
  expect(openRoutes()[0]).toBe(page);
});

// Here the code is typed while the device is offline. It must neither fail nor need to be entered
// again: once the connection is back, the log-in goes on by itself.
it('keeps a code that was typed without a connection until there is one', async () => {
  const app = await openApp();
  await askForMail(app, 'maya@fenu.test');
  act(() => app.device.goOffline());
  await enterCode(app, lastMail(app).code!);
  expect(app.route()?.name).toBe('EnterCodeScreen');
  act(() => app.device.goOnline());
  await app.wait(5000);
  expect(app.state().shared.authenticated).toBe(true);
});

// The three texts hold the same code with a blank before it, a blank within it and a line break
// after it. In the title, %j makes these visible.
it.each([' 146918', '146 918', '146918\n'])('takes the pasted code %j, once', async pasted => {
  const app = await openApp();
  await askForMail(app, 'maya@fenu.test');
  app.device.clipboardText = pasted;
  await app.press('I’ll put the code in');
  await app.wait(500);
  // Found before the text changes, since entering the code submits it and may take the offer away.
  const offer = screen.getByText('146918');
  fireEvent.changeText(screen.getByTestId('code_input'), pasted);
  fireEvent.press(offer);
  const codes = app.actions.filter(({ type }) => type === 'SUBMIT_FALL_BACKCODE');
  // The code was both typed and pressed, yet there must be a single submission, with the bare
  // digits.
  expect(codes.map(({ payload }) => payload.fallbackCode)).toEqual(['146918']);
});

// Leaving the waiting screen gives up the attempt. In the second row the connection returns too,
// but the user has to stay where they went.
it.each([
  ['when there is one', false, 'EmailVerificationSucessScreen'],
  ['unless the user has left', true, 'CheckEmailScreen'],
])('uses a link that was opened without a connection %s', async (_, leaves, route) => {
  const app = await openApp();
  await askForMail(app, 'maya@fenu.test');
  act(() => app.device.goOffline());
  await followLink(app);
  expect(screen.getByText(/Waiting for a connection/)).toBeOnTheScreen();
  if (leaves) act(navigatorGoBack);
  await app.wait(500);
  act(() => app.device.goOnline());
  await app.wait(5000);
  expect(app.route()?.name).toBe(route);
});

it('sends a link again that was lost on its way with the connection', async () => {
  const app = await openApp();
  await askForMail(app, 'maya@fenu.test');
  // The original is kept, since the replacement passes other requests on to it. On the first
  // request for a session the replacement puts the original back, cuts the connection and throws,
  // so a second attempt gets a real answer.
  const { answer } = app.device;
  app.device.answer = async request => {
    if (!request.url.endsWith('mobile_sessions')) return answer(request);
    app.device.answer = answer;
    act(() => app.device.goOffline());
    // The kind of error that fetch rejects with when the network fails.
    throw new TypeError('Network request failed');
  };
  await followLink(app);
  // Still waiting and not on the failure page: a lost request does not count as a refused link.
  expect(app.route()?.name).toBe('VerifyingEmailScreen');
  act(() => app.device.goOnline());
  await app.wait(5000);
  expect(app.route()?.name).toBe('EmailVerificationSucessScreen');
});

// A user who is already signed in has no log-in to wait for, so the verifying screen must not be
// where the app starts.
it('opens no page that waits for a log-in without one', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'VerifyingEmailScreen' });
  expect(openRoutes()).toEqual(['ScreenTabNavigator']);
  expect(app.state().shared.authenticated).toBe(true);
});

it('lets whoever closes the demand for a second code go', async () => {
  const app = await openApp();
  await askForMail(app, 'maya@fenu.test');
  // Demands a second code just once, for the log-in that follows.
  app.backend.force('mobile_sessions', 'challenge', { times: 1 });
  await enterCode(app, lastMail(app).code!);
  expect(app.route()?.name).toBe('TwoFAEnterCodeScreen');
  act(navigatorPopToTop);
  // Time in which a log-in that was still running could have pulled the user back.
  await app.wait(5000);
  expect(openRoutes()).toEqual(['IntroductionScreen']);
});

it('shows whoever opens the app by a link how the log-in goes, and nothing before it', async () => {
  const app = await openApp();
  await askForMail(app, 'maya@fenu.test');
  // The link arrives while the app is closed, so it has to be picked up at the start.
  app.close();
  app.device.followDeepLink(Object.fromEntries(new URL(lastMail(app).link!).searchParams));
  await app.start();
  await app.wait(3000);
  const seen = app.actions.filter(({ type }) => type === 'NAVIGATOR_ROUTE_CHANGE');
  // The complete list, in order: an introduction screen flashing by before the log-in would show
  // up here and fail the test.
  expect(seen.map(({ payload }) => payload.routeName)).toEqual([
    'VerifyingEmailScreen',
    'EmailVerificationSucessScreen',
  ]);
});

it('makes an account of the form, and begins the onboarding with the link', async () => {
  const app = await openApp();
  await signAdaUp(app);
  expect(app.route()?.name).toBe('CheckEmailScreen');
  // The offset in the date depends on the time zone of the machine that runs the test, hence the
  // pattern. The backend is then expected to keep the day alone, 1990-01-02.
  expect(bodyOf(app, 'api/v1/users')).toMatchObject({
    email: 'Ada@fenu.test',
    date_of_birth: expect.stringMatching(/^Tue Jan 02 1990 14:35:12 GMT[+-]\d{4}$/),
    country_alpha_2: 'US',
    source: 'app',
  });
  expect(people(app.backend).find('ada@fenu.test')).toMatchObject({ dateOfBirth: '1990-01-02' });

  await followLink(app);
  await app.press('Next 👉');
  await app.wait(1000);
  // A new user lands at connecting a bank, where a returning one lands on the tabs.
  expect(openRoutes()[0]).toBe('BankConnect');
});

// Each row brings about its own failure, starting from the screen that follows the request for an
// e-mail. What comes after must be the same for all of them.
it.each<[what: string, fail: (app: TestApp) => Promise<unknown>]>([
  ['a wrong code', app => enterCode(app, '000000')],
  [
    'an expired link',
    app => {
      // Moves the clock two hours on, by which time the backend no longer takes the link.
      jest.setSystemTime(Date.now() + 2 * 3600_000);
      return followLink(app);
    },
  ],
  [
    'no connection',
    app => {
      // Only this request fails while the device still counts as connected. That ends in a
      // failure, unlike going offline, where the log-in waits.
      app.backend.force('mobile_sessions', 'offline');
      return enterCode(app, lastMail(app).code!);
    },
  ],
  [
    'a backend that keeps silent',
    async app => {
      app.backend.force('mobile_sessions', 'silent');
      await enterCode(app, lastMail(app).code!);
      // Long enough for the app to give up on a request that gets no answer.
      await app.wait(30_000);
    },
  ],
])('starts over after %s', async (_, fail) => {
  const app = await openApp();
  await askForMail(app, 'maya@fenu.test');
  await fail(app);
  expect(app.route()?.name).toBe('EmailVerificationFailureScreen');
  expect(app.state().shared.authenticated).toBeFalsy();
  await app.press('K let’s go again');
  await app.wait(500);
  // Starting over clears the stack down to the first screen.
  expect(openRoutes()).toEqual(['IntroductionScreen']);
});

it('takes an invitation and an address that come while the form is open', async () => {
  const app = await openApp();
  // No answer is given to where the user heard of the app, so that the invitation can supply it.
  app.dispatch(updateSignUpDetails({ ...ada, attribution: '' }));
  await app.open('SignUpScreen');
  act(() => app.device.reportInstallConversion({ referrer_name: 'Grace' }));
  await app.wait(100);
  expect(screen.getByText('Grace invited me')).toBeOnTheScreen();
  // The link brings another address than the one in the form, and the newer one has to win.
  app.device.followDeepLink({ deep_link_value: 'sign_up', token: 't', email: 'lovelace@fenu.test' });
  await app.wait(1500);
  expect(screen.getByLabelText('Email address')).toHaveDisplayValue('lovelace@fenu.test');
  await app.press('Next 👉');
  await app.wait(2000);
  // An invitation counts as the answer 'referral' in the request, though the user picked nothing.
  const expected = { email: 'lovelace@fenu.test', self_reported_attribution: 'referral' };
  expect(bodyOf(app, 'api/v1/users')).toMatchObject(expected);
});

it('takes a name and an address with the blanks that phone keyboards add', async () => {
  const app = await openApp();
  await askForMail(app, 'maya@fenu.test ');
  expect(bodyOf(app, '/api/v1/email_authentications').email).toBe('maya@fenu.test');
  // The address is emptied, so that the one in the request must come from typing.
  app.dispatch(updateSignUpDetails({ ...ada, email: '' }));
  await app.open('SignUpScreen');
  await app.type('First name', ` ${ada.firstName} `);
  await app.type('Email address', `${ada.email} `);
  await app.press('Next 👉');
  await app.wait(2000);
  // The blanks are gone but the capital in the address stays: creating a user does not lower-case
  // it.
  expect(bodyOf(app, 'api/v1/users')).toMatchObject({ email: ada.email, first_name: ada.firstName });
});

// The same button leads users who are not signed in to the introduction.
it('leads whoever is signed in back into the app, and not to the way in', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'EmailVerificationFailureScreen' });
  await app.press('K let’s go again');
  await app.wait(500);
  expect(openRoutes()).toEqual(['ScreenTabNavigator']);
});

it('fetches the answers to choose from when the start has missed them', async () => {
  // The first two requests fail, those of the start among them; a later one succeeds.
  const given = (backend: TestApp['backend']) => backend.force('api/v1/environment', 'error', { times: 2 });
  const app = await openApp({ given });
  await app.open('SignUpScreen');
  // Nothing to choose from yet. The six seconds that follow leave room for fetching again while
  // the form is open.
  expect(selectSelfReportedAttribution(app.state())).toEqual({});
  await app.wait(6000);
  expect(selectSelfReportedAttribution(app.state())).toHaveProperty(ada.attribution);
});

it('does not tell strangers whether an address is known, nor that the request failed, and can repeat it', async () => {
  // One failure only, so that sending again works.
  const given = (backend: TestApp['backend']) =>
    backend.force('api/v1/email_authentications', 'error', { times: 1 });
  const app = await openApp({ given });
  await askForMail(app, 'maya@fenu.test');
  // The page is the same as after a success, which keeps the failure from the user.
  expect(app.route()?.name).toBe('CheckEmailScreen');
  await app.press('Didn’t get one 😑');
  await app.wait(1000);
  await app.press('Once more with feeling');
  await app.wait(1000);
  expect(lastMail(app).to).toBe('maya@fenu.test');
});

it('calls nobody back from where they have gone since they asked for the e-mail', async () => {
  const app = await openApp({
    // Slow enough for the user to be on another screen by the time the answer comes.
    given: backend => backend.force('api/v1/email_authentications', 'slow', { delayMs: 5000 }),
  });
  await askForMail(app, 'maya@fenu.test');
  act(navigatorGoBack);
  await app.open('SignUpScreen');
  await app.wait(8000);
  // The e-mail was sent all the same; what must not happen is a jump to the page about it.
  expect(lastMail(app).to).toBe('maya@fenu.test');
  expect(app.route()?.name).toBe('SignUpScreen');
});

it('tells of a new account whoever reads about their data meanwhile', async () => {
  const app = await openApp({
    // Leaves three seconds in which to open the page about data before the account exists.
    given: backend => backend.force('api/v1/users', 'slow', { method: 'post', delayMs: 3000 }),
  });
  app.dispatch(updateSignUpDetails(ada));
  await app.open('SignUpScreen');
  await app.press('Next 👉');
  await app.press('Your data explained');
  await app.wait(8000);
  // The new account must not close the page being read. The next screen is found on going back.
  expect(app.route()?.name).toBe('WebViewModal');
  act(navigatorGoBack);
  await app.wait(500);
  expect(app.route()?.name).toBe('CheckEmailScreen');
});

it('shows no error of a form that was left', async () => {
  const app = await openApp();
  // Has no @ and is therefore refused on the form, without leaving the screen.
  await askForMail(app, 'maya');
  expect(screen.getByText(REBRANDED_INPUT_STRINGS.INVALID_EMAIL)).toBeOnTheScreen();
  await app.open('IntroductionScreen');
  await app.open('SignUpScreen');
  // Both forms use the same words for a wrong address, so this would find an error on either of
  // them.
  expect(screen.queryByText(REBRANDED_INPUT_STRINGS.INVALID_EMAIL)).toBeNull();
});

it.each(['refuse', 'silent'] as const)(
  'says when an account could not be made, and tries again: %s',
  async behaviour => {
    const app = await openApp({
      given: backend => backend.force('api/v1/users', behaviour, { method: 'post', times: 1 }),
    });
    await signAdaUp(app);
    // Needed for the silent row, where the error appears only after the app has given up waiting.
    await app.wait(30_000);
    expect(screen.getByText(/^Something went wrong. Try again or contact/)).toBeOnTheScreen();
    // The fault was set for one request, so this press succeeds, provided that the button works
    // again.
    await app.press('Next 👉');
    await app.wait(2000);
    expect(app.route()?.name).toBe('CheckEmailScreen');
  },
);

describe('where signing in also signs up', () => {
  // The experiment is set before the app starts. The void drops what keep returns.
  const onBSide = () =>
    openApp({ given: backend => void backend.keep('experiments', () => ({ better_login_ux: 'b_side' })) });
  // Asks for an e-mail to an unknown address and follows its link, which leads to the form. The
  // rest of the details are then filled in.
  const invite = async (app: TestApp) => {
    await app.open('SignInScreen');
    await app.type('Email address', ada.email);
    await app.press('Send the sign-up code 📧');
    await app.wait(2000);
    await followLink(app);
    // The address is read back from the store and put after the spread, so that the one from the
    // link is kept and not replaced by Ada's own spelling.
    app.dispatch(updateSignUpDetails({ ...ada, email: app.state().registration.signUpDetails.email }));
  };

  it('logs in with the link that led to the form', async () => {
    const app = await onBSide();
    await invite(app);
    // Leaving and coming back shows that the link's token outlasts the form.
    await app.open('IntroductionScreen');
    await app.open('SignUpScreen');
    await app.press('Next 👉');
    await app.wait(8000);
    expect(app.route()).toMatchObject({
      name: 'EmailVerificationSucessScreen',
      params: { isEmailPreviouslyVerified: true },
    });
    // The link may have come from a stranger, with an address of his.
    const toasts = app.actions.filter(({ type }) => type === 'TOAST_SEND');
    // Exactly one message, naming the account that the link led to.
    expect(toasts.map(({ payload }) => payload.text)).toEqual([
      `You’re signed in as ${ada.email.toLowerCase()}`,
    ]);
  });

  it('gives the form back its button when that log-in fails', async () => {
    const app = await onBSide();
    await invite(app);
    // Replaces the link's token with one that the backend does not accept, so the log-in after the
    // sign-up fails.
    app.dispatch(setAuthToken('used up'));
    await app.open('IntroductionScreen');
    await app.open('SignUpScreen');
    await app.press('Next 👉');
    await app.wait(8000);
    expect(app.route()?.name).toBe('EmailVerificationFailureScreen');
    // If loading stayed true, the form would still be busy when the user returns to it.
    expect(app.state().registration.loading).toBe(false);
  });
});

it('sends again by phone number where the address is masked, until an address is typed', async () => {
  const app = await openApp();
  const [phoneNumber, maskedEmail] = ['2025550101', 'm***@fenu.test'];
  // Goes through the resend drawer and returns the body of the request it caused.
  const resend = async () => {
    await app.press('Didn’t get one 😑');
    await app.wait(1000);
    await app.press('Once more with feeling');
    await app.wait(1000);
    return bodyOf(app, '/api/v1/email_authentications');
  };
  app.dispatch(setVerifiedPhoneNumber(phoneNumber));
  app.dispatch(
    signIn.request({ type: SignInType.PHONE, phoneNumber, maskedEmail, goToRoute: 'CheckEmailScreen' }),
  );
  await app.wait(2000);
  // The masked address would be useless to the backend, so the number is sent in its place.
  expect(await resend()).toMatchObject({ phone_number: phoneNumber });
  expect(app.route()?.name).toBe('CheckEmailScreen');

  await app.press('Didn’t get one 😑');
  await app.wait(1000);
  await app.press('Try a different email');
  await app.wait(1000);
  await app.type('Email address', 'jordan@fenu.test');
  await app.press('Send me the magic (link)');
  await app.wait(2000);
  // A typed address takes over from the number for later resends as well.
  expect(await resend()).toMatchObject({ email: 'jordan@fenu.test' });
});

// Columns are the case, what it changes in a valid form, and the messages expected by field. One
// letter is too short for a name and 51 are too many.
it.each([
  ['everything is right', {}, {}],
  ['a name of two blanks', { firstName: '  ' }, {}],
  ['one letter', { firstName: 'A' }, { firstName: 'This doesn’t look like a name to me. Try again' }],
  [
    '51 letters',
    { lastName: 'a'.repeat(51) },
    { lastName: 'This doesn’t look like a name to me. Try again' },
  ],
  ['no name', { lastName: '' }, { lastName: 'Last name is a required field' }],
  ['no address', { email: '' }, { email: 'Something doesn’t look right. Try again' }],
  ['18 years old today', { dob: toDateOfBirthText(new Date(2009, 2, 10)) }, {}],
  [
    '18 tomorrow',
    { dob: toDateOfBirthText(new Date(2009, 2, 11)) },
    { dob: 'You must be 18 or over to use Fenu' },
  ],
  ['an answer without words', { attribution: 'unanswered' }, { attribution: 'This is a required field' }],
])('checks the form: %s', (_, change, expected) => {
  // Fixes today as 10 March 2027, months counting from 0. Born on 10 March 2009 means 18 today and
  // passes; born a day later is refused.
  jest.useFakeTimers({ now: new Date(2027, 2, 10, 12) });
  // Later spreads win: the case's change goes over Ada's details, and those over the initial ones.
  const { errors } = validateSignUp({ ...initialSignUpDetails, ...ada, ...change });
  const messages = Object.fromEntries(
    Object.entries(errors).map(([field, error]) => [field, error?.message]),
  );
  // toEqual ignores keys whose value is undefined, so a field without a message counts as valid.
  expect(messages).toEqual(expected);
});
