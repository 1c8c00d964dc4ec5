import type { Backend } from '@backend/backend';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { navigationRef } from '@/navigation/navigationRefs';
import { setAdminUserEmail, signInAsTestingUser, toggleGetNotificationsForTesting } from '../pawGateActions';

const kept = ({ device }: TestApp) =>
  [...device.storage.values(), ...device.secureStorage.values()].join(' ');
const isSignedIn = (app: TestApp) => app.state().shared.authenticated;
const firstName = (app: TestApp) => app.state().user.userData.firstName;
const jobsTake = (takes: number) => (backend: Backend) => void backend.keep('jobPace', () => ({ takes }));

it('opens when two fingers tap twice', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'AccountsScreen' });
  const gesture = getByGestureTestId('two_finger_double_tap') as never;
  act(() =>
    fireGestureHandler(gesture, [{ state: State.BEGAN }, { state: State.ACTIVE }, { state: State.END }]),
  );
  await app.wait(500);
  expect(app.route()?.name).toBe('PawGateScreen');
});

it('signs in a new test person alone, with nothing of whoever was there', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'PawGatePersonasListScreen' });
  expect(kept(app)).toContain('Torres');
  await app.press('Jordan (spender)');
  await app.press('Create persona →');
  await app.wait(12_000);

  const asked = app.requests();
  const created = asked.indexOf('post api/v1/personas/spender/users');
  expect(asked.indexOf('delete mobile_sessions')).toBeLessThan(created);
  expect([isSignedIn(app), firstName(app), kept(app).includes('Torres')]).toEqual([true, 'Jordan', false]);
  app.close();
  await app.start();
  expect([isSignedIn(app), firstName(app)]).toEqual([true, 'Jordan']);
});

it.each([
  ['is refused', (backend: Backend) => backend.force('api/v1/personas/fresh', 'refuse'), 1000],
  ['never ends', jobsTake(3_600_000), 310_000],
])('leaves nobody signed in when a creation %s, and takes the next press', async (_, given, time) => {
  const app = await openApp({ signedInAs: 'saver', at: 'PawGatePersonasListScreen', given });
  await app.press('Fresh user, from an advert for the card');
  await app.press('Create persona →');
  await app.wait(time);
  expect(app.actions.some(({ payload }) => payload?.text === 'Failed to create persona')).toBe(true);
  expect(app.state().registration.isOnboarding).toBe(false);
  expect([isSignedIn(app), app.state().pawGate.isLoading]).toEqual([false, false]);
  expect(navigationRef.getRootState()!.routes.map(({ name }) => name)).toEqual([
    'IntroductionScreen',
    'PawGatePersonasListScreen',
  ]);
});

it('leaves nobody’s tabs beneath when somebody can’t be signed in', async () => {
  const given = (backend: Backend) => backend.force('api/v1/personas/email_authentications', 'refuse');
  const app = await openApp({ signedInAs: 'saver', at: 'TestingUsersScreen', given });
  app.dispatch(signInAsTestingUser({ email: 'jordan@fenu.test', userId: '1002' }));
  await app.wait(1000);
  expect(isSignedIn(app)).toBe(false);
  expect(navigationRef.getRootState()!.routes.map(({ name }) => name)).toEqual([
    'IntroductionScreen',
    'TestingUsersScreen',
    'PawGateCustomPersonaModal',
  ]);
});

it.each(['empty', 'nonsense'] as const)(
  'makes people to order also where the list of them is %s',
  async behaviour => {
    const given = (backend: Backend) => backend.force('api/v1/personas', behaviour);
    await openApp({ signedInAs: 'saver', at: 'PawGateCustomPersonaModal', given });
    expect(screen.getByText('Create custom persona →')).toBeOnTheScreen();
  },
);

it('sends a person to order: what was typed, and the experiments that are left on their sides', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'PawGateCustomPersonaModal' });
  const choose = async (label: string, place: number, choice: string) => {
    fireEvent.press(screen.getAllByText(label).at(place)!);
    await app.wait(300);
    fireEvent.press(screen.getAllByText(choice).at(-1)!);
    fireEvent.press(screen.getByText('Select'));
    await app.wait(300);
  };
  await app.type('First name', 'Zed');
  await app.type('Email', 'z');
  await app.type('Email', '');
  await choose('Select a test variant', 0, 'The premium plan');
  await choose('The premium plan', 0, 'Interest on savings');
  await choose('b_side', -1, 'a_side');
  fireEvent.press(screen.getAllByText('Remove')[0]!);
  await app.press('Create custom persona →');

  const sent = app.sent.find(({ url }) => url.endsWith('fresh-user/users'));
  expect(JSON.parse(sent!.body!).options).toEqual({
    first_name: 'Zed',
    email: '',
    signup_country_alpha_2: 'US',
    transactions: false,
    bills_setup: false,
    income_setup: false,
    budget_setup: false,
    plus_user: false,
    eligible: true,
    create_dwolla_wallet: false,
    create_third_party_accounts: false,
    exclude_personal_info: false,
    ab_tests: [{ category: 'savings_interest', bucket: 'a_side', type: 'multivariate' }],
    attribution_data: {},
  });
});

it('registers the device first, and then signs in as somebody whom its admin has', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'PawGateScreen' });
  await app.press('Testing users');
  await app.wait(500);
  await app.type('Admin email', 'designer@fenu.test');
  fireEvent.press(screen.getAllByText('Register device').at(-1)!);
  await app.wait(500);
  await app.press('Jordan Blake');
  await app.press('Sign in 👉');
  await app.wait(3000);
  expect([app.route()?.name, isSignedIn(app), firstName(app)]).toEqual(['ChatScreen', true, 'Jordan']);
  expect(kept(app)).not.toContain('Torres');
});

it('lets engineers name their own server, also past the menu', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(setAdminUserEmail('engineer@fenu.test'));
  await app.open('AppConfigurationScreen');
  await app.type('Local Server Subdomain', 'robin ');
  expect(screen.getByText(/^Local server url is currently: https:\/\/robin\./)).toBeOnTheScreen();
});

it('leaves a visitor a visitor who only changes the server', async () => {
  const app = await openApp();
  await app.open('AppConfigurationScreen');
  expect(app.state().shared.apiAuthToken).toBeTruthy();
  fireEvent.press(screen.getByText('http://localhost:8080'));
  await app.wait(300);
  fireEvent.press(screen.getByText('http://localhost:8080/second'));
  fireEvent.press(screen.getByText('Done'));
  await app.press('Save');
  await app.wait(1000);
  expect(app.state().shared).toMatchObject({
    baseURL: 'http://localhost:8080/second',
    authenticated: false,
  });
});

it('has nothing left of the former user when another one’s token is pasted', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'AppConfigurationScreen' });
  const answer = await app.backend.handle({
    method: 'post',
    path: 'api/v1/personas/spender/users',
    query: {},
    headers: { 'device-id': 'another' },
    body: {},
  });
  const token = /=([^;]+)/.exec(String(answer.headers['set-cookie']))![1]!;
  fireEvent(screen.getByLabelText('API Token'), 'focus');
  await app.type('API Token', ` ${token}\n`);
  await app.press('Save');
  await app.wait(4000);
  expect([isSignedIn(app), firstName(app), kept(app).includes('Torres')]).toEqual([true, 'Jordan', false]);
});

it('acts on pushes that it has to ask for, and asks no more while nobody answers', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  const questions = () => app.requests().filter(request => request.endsWith('fcm_messages')).length;
  app.dispatch(toggleGetNotificationsForTesting(true));
  await app.backend.handle({
    method: 'post',
    path: '_backend/pushes',
    query: {},
    headers: {},
    body: { who: 'saver', key: 'bills_updated' },
  });
  await app.wait(2000);
  expect(app.actions.map(({ type }) => type)).toContain('GET_BILLS_REQUEST');

  app.backend.force('api/v1/personas/fcm_messages', 'silent');
  const before = questions();
  await app.wait(15_000);
  expect(questions() - before).toBeLessThanOrEqual(3);
});
