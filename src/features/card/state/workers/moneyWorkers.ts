/*
 * Carries out what moves the card's money: top-ups, statement payments, the autopayment setting
 * and the schedule of recurring top-ups. Handlers that may navigate afterwards note the page in
 * front before their request goes out, because the user may be elsewhere when the answer comes.
 * The two payments go through a pay call whose outcome is handed to a teller, and the same tellers
 * are given to resuming, so they have to work without a page. The setting and the schedule go
 * through makeSure instead, with a second function that reads back what is held now. Results leave
 * as actions, request states, toasts and pages.
 */
import { call, put } from 'typed-redux-saga';
import { makeSure } from '@/api/makeSure';
import { resuming, telling } from '@/api/settle';
import { RequestState } from '@/config/enumerations';
import { sayThatPaymentIsUnknown } from '@/features/advances/payments/paymentNotices';
import { checkSalaryAdvanceEligibility } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import {
  findOpenRoute,
  navigateFrom,
  navigatorNavigate,
  navigatorRemove,
  navigatorReplaceByKey,
  pageInFront,
} from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { sayThatItFailed, sayWhyNot } from '@/notices/toasts';
import { untilFetched } from '@/state/fetches';
import { on, onFirst, startAll } from '@/state/workers';
import * as actions from '../cardActions';
import { creditBuilderCardApi as api, cardTopup, statementPayment } from '../cardApi';
import { CreditBuilderCardTopupSource } from '../cardEnums';
import type { RecurringTopupSchedule } from '../cardRecords';
import { CreditBuilderCardRequest } from '../cardState';
import { setRequest } from './requests';

const { PROCESSING, SUCCESSFUL, FAILURE } = RequestState;
const { AUTOPAYMENT_SETTING, RECURRING_PAYMENT } = CreditBuilderCardRequest;

/** What has become of money shows wherever the user is: in place of the page that asked, else above what is there. */
export function showOutcome(page: string | undefined, route: RouteName, params: object = {}) {
  // Routes are matched by key and not by name, so another open page of the same kind isn't
  // replaced by mistake. A page that has been closed, or none at all, ends in the plain
  // navigation.
  if (page && findOpenRoute(({ key }) => key === page)) navigatorReplaceByKey(page, route, params);
  else navigatorNavigate(route, params);
}

/**
 * Every field is optional because tellOfTopup may run without an order. Amount, source and
 * successRoute are then undefined, and a success refreshes the state without opening a page.
 */
type Topup = Partial<ReturnType<typeof actions.topupCreditBuilderCard.request>['payload']>;

/**
 * There are three endings: paid, no answer, and refused. No answer must stay apart from refused,
 * since the money may have moved; it brings only a notice and no error page.
 */
function* tellOfTopup(
  { success, errors, kind }: Awaited<ReturnType<typeof cardTopup.pay>>,
  { amount, source, successRoute, willUnlockMultiplierAmount: unlockedAmount }: Topup = {},
  page?: string,
) {
  if (success) {
    yield* put(actions.getCreditBuilderCardDetails.request());
    if (successRoute) showOutcome(page, successRoute, { amount, unlockedAmount });
    yield* put(
      checkSalaryAdvanceEligibility.request({ getDetails: false, doEligibilityCheckInBackground: true }),
    );
  } else if (kind === 'no_answer') yield* sayThatPaymentIsUnknown();
  else {
    // Passing undefined as the page makes showOutcome open the error above whatever is there, so
    // the page that asked is kept. Where no failureReason came back, the code 'refused' stands in
    // for it.
    showOutcome(undefined, Routes.CreditBuilderCardAddMoneyScreen, {
      error: true,
      errorCodes: [errors?.failureReason ?? 'refused'],
      isBankTransfer: source === CreditBuilderCardTopupSource.ACH,
    });
  }
}

function* onTopup({ payload }: ReturnType<typeof actions.topupCreditBuilderCard.request>) {
  const page = pageInFront();
  const { amount, source } = payload;
  // The arguments are worked out first, so the payment has been answered before telling is
  // entered. Calling tellOfTopup only creates its generator; nothing in it runs until that is
  // iterated.
  yield* telling(
    cardTopup,
    tellOfTopup(yield* call(cardTopup.pay, { amount, source }, payload), payload, page),
  );
}

function* tellOfStatement(
  { success, kind }: Awaited<ReturnType<typeof statementPayment.pay>>,
  page?: string,
) {
  if (success) {
    yield* put(actions.payCreditBuilderCardStatement.success());
    yield* put(actions.getCreditBuilderCardCurrentStatement.request());
    // It was paid from the card's own money, or has made room on it.
    yield* put(actions.getCreditBuilderCardDetails.request());
    showOutcome(page, Routes.CreditBuilderCardStatementPaidScreen);
  } else {
    // The failure action goes out for a missing answer too. Only the notice below tells the two
    // cases apart.
    yield* put(actions.payCreditBuilderCardStatement.failure('Failed to pay statement'));
    yield* kind === 'no_answer' ? sayThatPaymentIsUnknown() : sayThatItFailed();
  }
}

function* onPayStatement({ payload }: ReturnType<typeof actions.payCreditBuilderCardStatement.request>) {
  const page = pageInFront();
  yield* telling(statementPayment, tellOfStatement(yield* call(statementPayment.pay, payload), page));
}

function* onAutopayment({
  payload: { enabled, reason },
}: ReturnType<typeof actions.requestCreditBuilderCardAutopaymentSettingChange.request>) {
  const page = pageInFront();
  yield* setRequest(AUTOPAYMENT_SETTING, PROCESSING);
  // The first function makes the change and the second finds out whether it has taken hold, for
  // when the answer to the first can't settle it.
  const { success, kind } = yield* call(
    makeSure<undefined>,
    () => api.changeAutopaymentSetting({ enabled, reason }),
    async () => {
      const { data } = await api.getCreditBuilderCardDetails();
      // Without data the result is undefined, which means unknown and not "no". A missing flag
      // counts as off: with enabled false, Boolean(undefined) === false gives true, so the change
      // is taken as made.
      return data && Boolean(data.hasAutomaticStatementPayments) === enabled;
    },
    true,
  );
  yield* setRequest(AUTOPAYMENT_SETTING, success ? SUCCESSFUL : FAILURE);
  if (!success) {
    const error = 'Failed to change user autopay setting';
    yield* put(actions.requestCreditBuilderCardAutopaymentSettingChange.failure(error));
    yield* sayWhyNot(kind);
    return;
  }
  yield* put(actions.requestCreditBuilderCardAutopaymentSettingChange.success(enabled));
  // Only switching off closes the asking page as a survey. After switching on, the page stays
  // where it is.
  if (!enabled && page) endSurvey(page);
}

/** The page that led to the survey shows again; where there is none, it takes the survey's place. */
function endSurvey(survey: string) {
  const { CreditBuilderCardAutopaymentsScreen } = Routes;
  // The user may have closed the survey while the change was under way. Then nothing is navigated,
  // so they aren't pulled back.
  if (!findOpenRoute(({ key }) => key === survey)) return;
  if (findOpenRoute(({ name }) => name === CreditBuilderCardAutopaymentsScreen)) navigatorRemove(survey);
  else navigatorReplaceByKey(survey, CreditBuilderCardAutopaymentsScreen);
}

/**
 * Tells whether the held schedule is the one asked for. Number lets an amount held as the text
 * '25.00' match a wanted 25, which a strict comparison alone would refuse. The id isn't compared.
 */
const isSame = (held: RecurringTopupSchedule, wanted: Schedule) =>
  Number(held.amount) === wanted.amount &&
  held.frequency === wanted.frequency &&
  held.nextTopupDate === wanted.nextTopupDate &&
  held.topupSource === wanted.topupSource;

type Schedule = ReturnType<typeof actions.setupRecurringPaymentSchedule.request>['payload'];

/** What is held now tells what has become of a change. */
const lookForSchedule =
  <Found>(find: (held?: RecurringTopupSchedule) => Found | false | undefined) =>
  async () => {
    const { success, data } = await api.fetchRecurringPaymentSchedule();
    // Three results are kept apart: what find returns, false when the look worked but find came up
    // empty, and undefined when the look itself failed. For a deletion, no held schedule gives
    // true and one still there gives false.
    return success ? find(data) || false : undefined;
  };

function* onSetupSchedule({ payload }: ReturnType<typeof actions.setupRecurringPaymentSchedule.request>) {
  const page = pageInFront();
  const { id, amount, nextTopupDate, topupSource } = payload;
  yield* setRequest(RECURRING_PAYMENT, PROCESSING);
  const { data: schedule, kind } = yield* call(
    makeSure<RecurringTopupSchedule>,
    () => api.setupRecurringPaymentSchedule(payload),
    lookForSchedule(held => held && isSame(held, payload) && held),
    true,
  );
  // This goes by the schedule and not by a success flag, because the success action below needs
  // the schedule itself. That is also why the lookup returns held and not just true.
  yield* setRequest(RECURRING_PAYMENT, schedule ? SUCCESSFUL : FAILURE);
  if (!schedule) {
    // An undefined page matches no key, so it counts as left. Whoever has left, or can't be told
    // what happened, gets a toast; the error page is kept for a known failure with the asking page
    // still open.
    const hasLeft = !findOpenRoute(({ key }) => key === page);
    if (hasLeft || kind === 'no_answer') yield* sayWhyNot(kind);
    else
      navigateFrom(page, Routes.CreditBuilderCardRecurringPaymentSetupScreen, { error: true, topupSource });
    return;
  }
  // Only a payload with an id passes a date on. Without one, updatedDate is undefined.
  navigateFrom(page, Routes.CreditBuilderCardRecurringPaymentSuccessScreen, {
    amount,
    updatedDate: id ? nextTopupDate : undefined,
  });
  yield* put(actions.setupRecurringPaymentSchedule.success({ recurringPaymentSchedule: schedule }));
}

function* onFetchSchedule() {
  const { success, data } = yield* call(api.fetchRecurringPaymentSchedule);
  if (data) yield* put(actions.fetchRecurringPaymentSchedule.success({ recurringPaymentSchedule: data }));
  // A good answer without one: it has been cancelled elsewhere.
  else if (success) yield* put(actions.deleteRecurringPaymentSchedule.success());
  // The result goes back to untilFetched, which wraps this worker in moneySaga. A failed fetch
  // without data puts no action, so it isn't mistaken for a cancelled schedule.
  return success;
}

function* onDeleteSchedule() {
  // A drawer has asked whether that is meant: the page beneath it waits for the answer.
  const setup = findOpenRoute(({ name }) => name === Routes.CreditBuilderCardRecurringPaymentSetupScreen);
  // The setup page is taken even when it isn't in front; the page in front serves only where no
  // setup page is open.
  const page = setup?.key ?? pageInFront();
  yield* setRequest(RECURRING_PAYMENT, PROCESSING);
  const { success, kind } = yield* call(
    makeSure<undefined>,
    api.deleteRecurringPaymentSchedule,
    lookForSchedule(held => !held),
    true,
  );
  yield* setRequest(RECURRING_PAYMENT, success ? SUCCESSFUL : FAILURE);
  if (success) {
    yield* put(actions.deleteRecurringPaymentSchedule.success());
    navigateFrom(page, Routes.CreditBuilderCardRecurringPaymentCancelledScreen);
  } else if (kind === 'no_answer') yield* sayWhyNot(kind);
  else navigateFrom(page, Routes.CreditBuilderCardRecurringPaymentSetupScreen, { error: true });
}

export function* moneySaga() {
  yield* onFirst(actions.topupCreditBuilderCard.request, onTopup);
  yield* onFirst(actions.payCreditBuilderCardStatement.request, onPayStatement);
  yield* onFirst(actions.requestCreditBuilderCardAutopaymentSettingChange.request, onAutopayment);
  yield* onFirst(actions.setupRecurringPaymentSchedule.request, onSetupSchedule);
  yield* on(actions.fetchRecurringPaymentSchedule.request, untilFetched(onFetchSchedule));
  yield* onFirst(actions.deleteRecurringPaymentSchedule.request, onDeleteSchedule);
  // These are the tellers that onTopup and onPayStatement use. Called without a page, they show
  // the outcome above whatever is open.
  yield* startAll([resuming(cardTopup, tellOfTopup), resuming(statementPayment, tellOfStatement)]);
}
