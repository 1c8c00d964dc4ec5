/*
 * Changes the state of the card and its passcode: blocking, freezing, defrosting, replacing, and
 * resetting or changing the passcode. Blocking and replacing first claim the shared passcode state
 * with askWithPasscode and later hand the result to answerPasscodePage, which ignores it if
 * someone else has asked since. Where an answer may have got lost, the workers look at what is
 * true now: the card's reloaded details, or whether the new passcode opens the card. Replacement
 * goes through a pay call, and its teller also serves resuming, with no page or turn to answer.
 */
import { call, put } from 'typed-redux-saga';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { isPlainNo } from '@/api/exchange';
import { resuming, telling } from '@/api/settle';
import { RequestState } from '@/config/enumerations';
import { sayThatPaymentIsUnknown } from '@/features/advances/payments/paymentNotices';
import { ADMIN_IS_BLOCKED_ERROR_CODE, topupCopy } from '@/features/card/addMoney/topup/topupCopy';
import { leadOnFrom, navigateFrom, navigatorNavigate, pageInFront } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { sayThatItFailed } from '@/notices/toasts';
import { onEach, onFirst, startAll } from '@/state/workers';
import * as actions from '../cardActions';
import { creditBuilderCardApi as api, cardReplacement } from '../cardApi';
import { CreditBuilderCardCardState as CardState } from '../cardEnums';
import { CardEvents } from '../cardEvents';
import { CreditBuilderCardRequest } from '../cardState';
import { loadDetails } from './loaders';
import { showOutcome } from './moneyWorkers';
import { type Asked, answerPasscodePage, askWithPasscode, tellUnlessWrong } from './passcodePage';
import { setRequest } from './requests';

const { PROCESSING, SUCCESSFUL, FAILURE } = RequestState;
/**
 * Freezing and defrosting share this one request state, so each overwrites what the other has left
 * there.
 */
const { FREEZE_DEFROST } = CreditBuilderCardRequest;

/** Unless it was refused, the card's own state tells whether it has been changed: only the answer may be lost. */
function* hasBecome(wanted: CardState[], { success, kind }: Awaited<ReturnType<typeof api.freezeCard>>) {
  // A plain refusal settles the matter, so the details aren't loaded again.
  if (isPlainNo(kind)) return false;
  const { data: details } = yield* loadDetails();
  // A success stands even if the reload brought nothing. Otherwise the details must show a wanted
  // state: when the answer to a freeze is lost but the card reads INACTIVE, the result is true;
  // with no details it is false.
  return success || (details?.cardState !== undefined && wanted.includes(details.cardState));
}

function* onSetStatus({ payload }: ReturnType<typeof actions.creditBuilderCardSetStatus.request>) {
  const { status } = payload;
  // This must come before the request: it records the page and the turn, by which the answer later
  // finds its way back.
  const asked = yield* askWithPasscode();
  const answer = yield* call(api.setCardStatus, payload);
  // Here isBlocked means that the card has the status asked for, whichever that was.
  const isBlocked = yield* hasBecome([status], answer);
  const state = isBlocked ? 'success' : 'failure';
  logEventDeprecated(CardEvents.BUILDER_CARD_SET_STATUS, { status, state });
  yield* answerPasscodePage(asked, isBlocked ? SUCCESSFUL : FAILURE);
  if (isBlocked) leadOnFrom(asked.page)(Routes.CreditBuilderCardBlocked, { cardState: status });
  else yield* tellUnlessWrong(answer.kind);
}

function* onFreeze() {
  yield* setRequest(FREEZE_DEFROST, PROCESSING);
  // The inner yield* runs first, so the freeze has been answered before hasBecome looks at the
  // card. No page is noted, as nothing is navigated afterwards.
  const isFrozen = yield* hasBecome([CardState.INACTIVE], yield* call(api.freezeCard));
  if (isFrozen) {
    yield* put(actions.freezeCreditBuilderCard.success(FREEZE_DEFROST));
    return;
  }
  const error = 'Failed to freeze card';
  yield* put(actions.freezeCreditBuilderCard.failure({ request: FREEZE_DEFROST, error }));
  // A stolen card that goes on paying must not look as if it were frozen soon.
  yield* sayThatItFailed();
}

function* onDefrost({ payload }: ReturnType<typeof actions.defrostCreditBuilderCard.request>) {
  const page = pageInFront();
  yield* setRequest(FREEZE_DEFROST, PROCESSING);
  // The answer is kept whole because its kind is needed again below, to choose between staying
  // quiet and showing a toast.
  const answer = yield* call(api.defrostCard, payload);
  // A card that owes money is blocked for that once it isn't frozen any more.
  const isActive = yield* hasBecome([CardState.ACTIVE, CardState.NEGATIVE_BALANCE_BLOCKED], answer);
  logEventDeprecated(CardEvents.BUILDER_DEFROST_CARD, { state: isActive ? 'success' : 'failure' });
  if (isActive) {
    yield* put(actions.defrostCreditBuilderCard.success(FREEZE_DEFROST));
    navigateFrom(page, Routes.SpendScreen);
  } else {
    const error = 'Failed to defrost card';
    yield* put(actions.defrostCreditBuilderCard.failure({ request: FREEZE_DEFROST, error }));
    // A plain refusal brings no toast here, unlike in onFreeze, where every failure is announced.
    yield* tellUnlessWrong(answer.kind);
  }
}

/**
 * Both reason and asked may be missing when this runs through resuming. The outcome is still
 * logged and told, but the passcode state is left alone.
 */
function* tellOfReplacement(
  { success, kind, errors }: Awaited<ReturnType<typeof cardReplacement.pay>>,
  reason?: string,
  asked?: Asked,
) {
  logEventDeprecated(CardEvents.BUILDER_CARD_REPLACE, { reason, state: success ? 'success' : 'failure' });
  const isUnknown = kind === 'no_answer';
  // A missing answer gives NONE and not FAILURE, so the passcode boxes don't turn red over digits
  // that may have been right.
  const state = success ? SUCCESSFUL : isUnknown ? RequestState.NONE : FAILURE;
  if (asked) yield* answerPasscodePage(asked, state);
  if (isUnknown) yield* sayThatPaymentIsUnknown();
  // A wrong passcode is refused at once. Only work that was begun names errors: the fee failed, or the account is being
  // closed.
  else if (errors) {
    const isBlocked = errors.failureReason === ADMIN_IS_BLOCKED_ERROR_CODE;
    // For any other reason undefined is passed, which leaves the wording to sayThatItFailed.
    yield* sayThatItFailed(isBlocked ? topupCopy.ADMIN_IS_BLOCKED_ERROR : undefined);
  }
  // With no asked, or with its page closed since, showOutcome opens the success page above what is
  // there.
  if (success) showOutcome(asked?.page, Routes.CreditBuilderCardOrderNewCardSuccess);
}

function* onReplace({ payload }: ReturnType<typeof actions.creditBuilderCardReplace.request>) {
  const asked = yield* askWithPasscode();
  // The payment has been answered by the time telling is entered. The reason is given to pay as
  // well as to the teller, where it is the second parameter in both.
  yield* telling(
    cardReplacement,
    tellOfReplacement(yield* call(cardReplacement.pay, payload, payload.reason), payload.reason, asked),
  );
}

function* onPasscodeReset() {
  const page = pageInFront();
  const { success } = yield* call(api.requestCreditBuilderCardPasscodeReset);
  const { CreditBuilderCardPasscodeResetSentScreen, CreditBuilderCardPasscodeResetScreen } = Routes;
  // This goes by success alone: anything else leads to the page for asking again.
  navigateFrom(
    page,
    success ? CreditBuilderCardPasscodeResetSentScreen : CreditBuilderCardPasscodeResetScreen,
  );
}

/** The answer may have got lost, and the new passcode open the card all the same. */
function* isPasscode(passcode: string) {
  // The brackets are needed: the token call has to finish before success is read from its answer.
  // A token granted for this passcode shows that it is the valid one.
  return (yield* call(api.getCreditBuilderCardAuthToken, { passcode })).success;
}

function* onPasscodeChange({
  payload,
}: ReturnType<typeof actions.requestCreditBuilderCardPasscodeChange.request>) {
  // The page is bound before the request, so leadOn still refers to the page that asked when the
  // answer comes.
  const leadOn = leadOnFrom(pageInFront());
  const { success, kind } = yield* call(api.requestCreditBuilderCardPasscodeChange, payload);
  // The new passcode is tried only when there was neither a success nor a plain refusal. After a
  // lost connection, for example, a token granted for it turns the result into a success.
  const isChanged = success || (!isPlainNo(kind) && (yield* isPasscode(payload.passcode)));
  leadOn(
    isChanged
      ? Routes.CreditBuilderCardPasscodeChangeSuccessScreen
      : Routes.CreditBuilderCardPasscodeChangeFailureScreen,
  );
}

export function* passcodeSaga() {
  yield* onFirst(actions.creditBuilderCardSetStatus.request, onSetStatus);
  yield* onFirst(actions.freezeCreditBuilderCard.request, onFreeze);
  yield* onFirst(actions.defrostCreditBuilderCard.request, onDefrost);
  yield* onFirst(actions.creditBuilderCardReplace.request, onReplace);
  yield* onFirst(actions.requestCreditBuilderCardPasscodeReset.request, onPasscodeReset);
  yield* onFirst(actions.requestCreditBuilderCardPasscodeChange.request, onPasscodeChange);
  // This one only opens a page with the token it was given; it calls no API and sets no request
  // state.
  yield* onEach(actions.openCreditBuilderCardPasscodeChange, ({ payload: { token } }) =>
    navigatorNavigate(Routes.CreditBuilderCardPasscodeChangeScreen, { token }),
  );
  yield* startAll([resuming(cardReplacement, tellOfReplacement)]);
}
