/*
 * Runs direct deposit through the whole app, from the review of the details by way of the payroll
 * kit to statements, early pay and the closing of the card. The backend is a test one that can be
 * told to lose, refuse or delay answers, and the payroll kit is a recorder: tests fetch the
 * session it was opened with and call its callbacks themselves. Most tests build on review,
 * confirm and openKit, in that order. Many then check the stack of open pages, since nobody should
 * come back to a wait that is over.
 */
import { depositOf } from '@backend/directDeposits/deposits';
import type { Behaviour } from '@backend/switches';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import * as actions from '@/features/directDeposits/state/directDepositsActions';
import { directDepositsUrls as urls } from '@/features/directDeposits/state/directDepositsApi';
import { getRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorGoBack } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import type { PayrollSession } from '@/platform/payrollKit';
import { logOut } from '@/state/shared/actions';

const REVIEW = Routes.DirectDepositReviewYourDetailsScreen;
const SUCCESS = Routes.DirectDepositSuccessScreen;
const HANDOFF = 'authentication-success';

/**
 * Asks for no more than the backend, so that it can also be used from given, where there is no app
 * to hand over yet.
 */
const control = ({ backend }: Pick<TestApp, 'backend'>, path: string, body: object) =>
  backend.handle({ method: 'post', path: `_backend/${path}`, query: {}, headers: {}, body });
/**
 * From the bottom of the stack to the top, so the last name is the page on show.
 */
const openPages = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
const deposits = (app: TestApp) => app.state().directDeposits;
/**
 * One entry for each time the payroll was opened, holding the arguments of that call.
 */
const kit = ({ device }: TestApp) => device.calls.payrollKit.transact as [PayrollSession][];

/** Maya on the page that begins a set-up. */
async function review(ends?: string) {
  const app = await openApp({ signedInAs: 'saver', at: REVIEW });
  // Has to be set before confirm starts the set-up. Without it the set-up runs through to the
  // payroll, on which openKit relies.
  if (ends) await control(app, 'direct_deposits', { who: 'saver', ends });
  await app.wait(1000);
  return app;
}
async function confirm(app: TestApp) {
  fireEvent.press(screen.getByTestId('consent_checkbox'));
  await app.press('Looks good to me');
  // Ten seconds are enough for the set-up to end in these tests, except where it is told never to.
  await app.wait(10_000);
}
async function openKit() {
  const app = await review();
  await confirm(app);
  // The session of the latest opening. Its callbacks stand in for what the user does inside the
  // payroll.
  return { app, session: kit(app).at(-1)![0] };
}

it('sends pay to the card: from the review by way of the payroll to a first payday', async () => {
  const { app, session } = await openKit();
  // As among the user's details.
  expect(screen.getByText('(202) 555-0101', { includeHiddenElements: true })).toBeTruthy();
  expect(session.config).toMatchObject({
    publicToken: expect.stringMatching(/^payroll/),
    tasks: [{ product: 'deposit' }, { product: 'verify' }],
    deeplink: { step: 'search-company' },
  });
  act(() =>
    session.onInteraction({
      name: 'Search By Company',
      value: { depositOption: 'fixed', distributionAmount: 0 },
    }),
  );
  // The amount of 0 that came along with the choice must not turn up in what is kept.
  expect(deposits(app).atomicUserInput).toEqual({ depositOption: 'fixed' });
  act(() => session.onFinish({ handoff: HANDOFF }));
  // The status changes with the callback itself, before any answer. Two seconds later the
  // backend's word has replaced it, with 25,000 cents, that is $250.00.
  expect(deposits(app).status).toBe('processing');
  await app.wait(2000);
  expect(deposits(app)).toMatchObject({ status: 'pending', distributionAmountInCents: 25_000 });
  expect(openPages().slice(-2)).toEqual([REVIEW, SUCCESS]);
  expect(app.events()).toContain('direct_deposits_atomic_searched_by_company');

  // Back from the success page leads to the spend page, although the review lies directly beneath
  // it in the stack.
  act(navigatorGoBack);
  await app.wait(1000);
  expect(app.route()?.name).toBe(Routes.SpendScreen);
});

it.each<[string, RouteName]>([
  ['kyc_requires_verification', Routes.DirectDepositConfirmIdentityChecklistScreen],
  ['direct_deposit_kyc_failure', Routes.DirectDepositKYCFailedScreen],
  ['bank_out_of_order', Routes.DirectDepositErrorScreen],
  ['never', Routes.DirectDepositErrorScreen],
])('leads on from a set-up that ends with %s, and nobody comes back to the wait', async (ends, page) => {
  const app = await review(ends);
  await confirm(app);
  // Comes on top of the ten seconds in confirm: after 135 seconds the wait must have been given
  // up.
  if (ends === 'never') await app.wait(125_000);
  expect(openPages().slice(-2)).toEqual([REVIEW, page]);
  expect(kit(app)).toEqual([]);
  expect(deposits(app).directDepositSetupLoading).toBe(false);
});

// Each row plays one way in which the payroll can end, and names the pages that then lie on top of
// the stack.
it.each<[string, (session: PayrollSession) => void, RouteName[]]>([
  ['a close', ({ onClose }) => onClose({ reason: 'exit-manual-instructions' }), [REVIEW]],
  ['a finish without a result', ({ onFinish }) => onFinish({}), [REVIEW]],
  [
    'the wish to do it by hand',
    ({ onClose }) => onClose({ reason: 'manual-fallback' }),
    [REVIEW, Routes.DirectDepositManualFallbackOptionsScreen],
  ],
  ['a task that takes its time', ({ onClose }) => onClose({ reason: 'task-pending' }), [REVIEW, SUCCESS]],
  [
    'a success, and then a close',
    ({ onFinish, onClose }) => {
      // The close that follows a success must change nothing: the success page stays.
      onFinish({ handoff: HANDOFF });
      onClose({});
    },
    [REVIEW, SUCCESS],
  ],
])('leads on from the payroll after %s', async (_, end, pages) => {
  const { app, session } = await openKit();
  act(() => end(session));
  await app.wait(1000);
  // Compares as many pages from the top as the row names. The modal is looked for in the whole
  // stack, as it could also be left further down.
  expect(openPages().slice(-pages.length)).toEqual(pages);
  expect(openPages()).not.toContain(Routes.DirectDepositLoadingModal);
});

it('takes no press on a link for consent', async () => {
  const app = await review();
  await app.press('eSign agreement');
  await app.wait(1000);
  expect(app.route()).toMatchObject({
    name: Routes.PDFModal,
    params: { uri: expect.stringMatching(/e-sign_disclosure/) },
  });
  act(navigatorGoBack);
  await app.wait(1000);
  expect(screen.getByTestId('consent_checkbox').props.accessibilityState?.checked).toBeFalsy();
});

it('gets to the payroll though an answer is lost on the way', async () => {
  const app = await review();
  // The request is lost once, yet the payroll has to open, and just once.
  app.backend.force(urls.setup, 'lost', { times: 1 });
  await confirm(app);
  expect(kit(app)).toHaveLength(1);
});

it('is over for whoever leaves the wait', async () => {
  const app = await review();
  fireEvent.press(screen.getByTestId('consent_checkbox'));
  await app.press('Looks good to me');
  // After half a second the set-up is still under way, so this back leaves the wait itself. The 20
  // seconds that follow give a late result time to open the payroll, which it must not do.
  await app.wait(500);
  act(navigatorGoBack);
  await app.wait(20_000);
  expect([app.route()?.name, kit(app).length]).toEqual([REVIEW, 0]);
  // The box was ticked before and still counts, so one press starts the second try.
  await app.press('Looks good to me');
  await app.wait(10_000);
  expect(kit(app)).toHaveLength(1);
});

// A lost answer is made up for, and so are four failures in a row for want of a connection, all
// within the minute. A refusal is an answer and is final: the status falls back to onboarding.
it.each<[Behaviour, number, string]>([
  ['lost', 1, 'pending'],
  ['offline', 4, 'pending'],
  ['refuse', 1, 'onboarding'],
])('completes a set-up whose answer is %s %d times: %s', async (mood, times, status) => {
  const { app, session } = await openKit();
  app.backend.force(urls.completeSetup(), mood, { times });
  act(() => session.onFinish({ handoff: HANDOFF }));
  await app.wait(60_000);
  expect(deposits(app).status).toBe(status);
});

it('never lets details from before a change come after it', async () => {
  const { app, session } = await openKit();
  const { answer } = app.device;
  app.device.answer = async request => {
    // The answer is fetched at once but handed over four seconds later, so it tells of the time
    // before the change. Asked for 100 ms ahead of the finish, it arrives long after it and must
    // not undo the new status.
    const said = await answer(request);
    if (request.url.endsWith(urls.details)) await new Promise(resolve => setTimeout(resolve, 4000));
    return said;
  };
  app.dispatch(actions.getDirectDepositsDetails.request());
  await app.wait(100);
  act(() => session.onFinish({ handoff: HANDOFF }));
  await app.wait(10_000);
  expect(deposits(app).status).toBe('pending');
});

it('counts what the payroll reports for whoever opened it alone', async () => {
  const { app, session } = await openKit();
  app.dispatch(logOut.request({ restartApp: false }));
  await app.wait(1000);
  expect(app.device.calls.payrollKit.closeWindow.length).toBeGreaterThan(0);
  // The session belongs to the user who has left. Its late success must neither set a status nor
  // open a page.
  act(() => session.onFinish({ handoff: HANDOFF }));
  await app.wait(1000);
  expect(deposits(app).status).toBeNull();
  expect(openPages()).not.toContain(SUCCESS);
});

it('tells how much of the pay comes, and how often', async () => {
  const fixed = { who: 'builder', state: 'active', amount: 250 };
  await openApp({
    signedInAs: 'builder',
    at: Routes.DirectDepositEditScreen,
    // The checks follow openApp without a wait, so the deposit is set up here and not afterwards.
    given: backend => void control({ backend }, 'direct_deposits', fixed),
  });
  for (const text of ['$250.00', 'Biweekly']) expect(screen.getByText(text)).toBeOnTheScreen();
});

it('opens the statement that was asked for last, and says so where one can’t be had', async () => {
  const app = await openApp({ signedInAs: 'builder', at: Routes.DirectDepositStatementsScreen });
  await app.wait(1000);
  const [latest, earlier] = deposits(app).statements;
  // The slash at the end aims at the single statements below this path, not at the list itself.
  app.backend.force(`${urls.getStatements}/`, 'nonsense', { times: 1 });
  app.dispatch(actions.getStatementPdf.request(latest!.id));
  await app.wait(1000);
  screen.getByText(/Dang, that didn't work/);
  fireEvent.press(screen.getByTestId('direct-deposits-statements-screen-back-button'));
  // Opening the page afresh has to clear the earlier failure.
  await app.open(Routes.DirectDepositStatementsScreen);
  expect(screen.queryByText(/Dang, that didn't work/)).toBeNull();

  // Slows down the first of the two requests alone. The second, sent 100 ms later, is answered
  // before it, and the late first answer must not take its place on the page.
  app.backend.force(`${urls.getStatements}/`, 'slow', { delayMs: 3000, times: 1 });
  app.dispatch(actions.getStatementPdf.request(latest!.id));
  await app.wait(100);
  app.dispatch(actions.getStatementPdf.request(earlier!.id));
  await app.wait(5000);
  const { name, params } = app.route() as { name: string; params: { uri: string } };
  expect(name).toBe(Routes.PDFModal);
  const [type, content] = params.uri.split(',');
  expect(type).toBe('data:application/pdf;base64');
  expect(atob(content!)).toContain('January 2027');
});

it('pays out early, once, though the answer gets lost', async () => {
  const app = await openApp({ signedInAs: 'builder' });
  await app.wait(2000);
  const [payment] = deposits(app).advanceablePayments;
  const { externalId } = payment!;
  app.backend.force(urls.getPaidEarly(externalId), 'lost', { times: 1 });
  app.dispatch(actions.getPaidEarly.request(externalId));
  // Neither this second request nor the lost answer may pay out twice: one success and one call to
  // advance are allowed. The list asked for afterwards shows that the payment was really taken.
  app.dispatch(actions.getPaidEarly.request(externalId));
  await app.wait(30_000);
  expect(app.actions.filter(({ type }) => type === 'GET_PAID_EARLY_SUCCESS')).toHaveLength(1);
  expect(app.requests().filter(request => request.endsWith('/advance'))).toHaveLength(1);
  app.dispatch(actions.getAdvanceablePayments.request());
  await app.wait(1000);
  expect(deposits(app).advanceablePayments).toEqual([]);
});

// Each row gives the account, what happens to the answer, and whether the card closes. A lost
// answer still ends in success. The last row forces nothing and fails through its account alone; a
// failure shows a snackbar and leaves the user where they are.
it.each<[string, Behaviour | undefined, boolean]>([
  ['', 'lost', true],
  ['', 'refuse', false],
  ['somebody-elses', undefined, false],
])(
  'closes the card into the account “%s”, with an answer that is %s: %s',
  async (account, mood, isClosing) => {
    const app = await openApp({ signedInAs: 'builder' });
    if (mood) app.backend.force(urls.closeAccount, mood, { times: 1 });
    app.dispatch(actions.closeAccount.request(account));
    await app.wait(6000);
    expect(deposits(app).requests.close_account).toBe(isClosing ? 'successful' : 'failure');
    expect(app.route()?.name === Routes.CreditBuilderCardOffboardingClosureSuccessScreen).toBe(isClosing);
    expect(app.state().snackbars).toHaveLength(isClosing ? 0 : 1);
  },
);

it('takes photos of documents, and leads on to the next one', async () => {
  const at = Routes.DirectDepositKYCPictureTipsScreen;
  const app = await openApp({ signedInAs: 'saver', at, params: { type: 'unitSsnDocument' } });
  const upload = actions.uploadKycVerificationItem.request({
    type: 'unit_ssn_document',
    photoFilePath: 'file:///ssn.jpg',
  });
  // Brings the stage into the state before the upload, because the page that follows depends on
  // which documents are still unverified.
  app.dispatch(getRegistrationFlow.request({ registrationFlowId: 'direct_deposits_kyc' }));
  app.backend.force('api/v1/verification/items', 'refuse', { times: 1 });
  app.dispatch(upload);
  await app.wait(1000);
  expect(app.state().snackbars).toMatchObject([{ text: expect.stringContaining('that didn’t work') }]);
  // The same action goes out again: a refused photo can be sent once more as it is.
  app.dispatch(upload);
  await app.wait(1000);
  expect(app.route()?.name).toBe(Routes.DirectDepositConfirmIdentityChecklistScreen);
});

it('tells no log the numbers of accounts, nor that of the social security', async () => {
  const app = await openApp({ signedInAs: 'builder', at: REVIEW });
  await app.wait(2000);
  await app.open(Routes.BorrowScreen);
  await app.wait(2000);
  const { number, routing } = depositOf(app.backend, '1006').account!;
  expect(deposits(app)).toMatchObject({ accountNumber: number, userDetails: { hasSsn: true } });
  const sent = app.sent.map(({ url, body }) => `${url} ${body}`).join('\n');
  // Shows that the fetch of the details was logged at all; without that, finding no secret in the
  // log would prove little.
  expect(app.events()).toContain('getDirectDepositsDetails_success');
  // These are looked for in everything the app sent, addresses as well as bodies, and in the
  // device's storage. The state may hold the account number, but of the social security number the
  // check expects just the flag hasSsn.
  for (const secret of [number, routing, '900451006']) {
    expect(sent).not.toContain(secret);
    expect([...app.device.storage.values()].join()).not.toContain(secret);
  }
});
