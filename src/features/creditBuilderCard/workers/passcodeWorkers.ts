import { call, put } from 'typed-redux-saga';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { FailureKind } from '@/api/exchange';
import { isPlainNo } from '@/api/exchange';
import { resuming } from '@/api/settle';
import { RequestState } from '@/config/enumerations';
import { sayThatItFailed } from '@/features/notices/toasts';
import { sayThatPaymentIsUnknown } from '@/features/payments/paymentNotices';
import {
  findRoutesAbove,
  leadOnFrom,
  navigateFrom,
  navigatorNavigate,
  pageInFront,
} from '@/navigation/navigationService';
import { type ParamsOf, type RouteName, Routes } from '@/navigation/routes';
import { type CardAccess, type CardKitAnswer, cardKit } from '@/platform/cardKit';
import { on, onEach, onFirst, select, startAll } from '@/state/workers';
import * as actions from '../cardActions';
import { creditBuilderCardApi as api, cardReplacement } from '../cardApi';
import { CreditBuilderCardCardState as CardState } from '../cardEnums';
import { CardEvents } from '../cardEvents';
import { selectCreditBuilderCardExternalId } from '../cardSelectors';
import { CreditBuilderCardRequest } from '../cardState';
import { loadDetails } from './loaders';
import { showOutcome } from './moneyWorkers';
import { setRequest } from './requests';

const { PROCESSING, SUCCESSFUL, FAILURE } = RequestState;
const { PASSCODE_AUTH, FREEZE_DEFROST } = CreditBuilderCardRequest;

type Asked = { page?: string; turn: number };
let lastTurn = 0;

/** All that takes the passcode shares one state, which belongs to whoever has asked last. */
function* askWithPasscode(): Generator<any, Asked, any> {
  const asked = { page: pageInFront(), turn: ++lastTurn };
  yield* setRequest(PASSCODE_AUTH, PROCESSING);
  return asked;
}

/** Whether the page that asked is still in front. The boxes of any other page wait for digits, and take no colour. */
function* answerPasscodePage({ page, turn }: Asked, state: RequestState) {
  const isInFront = pageInFront() === page;
  if (turn === lastTurn) yield* setRequest(PASSCODE_AUTH, isInFront ? state : RequestState.NONE);
  return isInFront;
}

/** The digits turn red all the same, but nobody is to take a lost connection for a forgotten passcode. */
function* tellUnlessWrong(kind?: FailureKind) {
  if (kind && !isPlainNo(kind)) yield* sayThatItFailed();
}

type KitWork = {
  /** Whether the passcode was right. */
  event: string;
  /** How the kit has ended. */
  answerEvent: string;
  open: (access: CardAccess) => Promise<CardKitAnswer>;
  /** What else is logged of a right passcode. */
  logsCard?: boolean;
  onAnswer?: (answer: CardKitAnswer) => Generator<any, void, any>;
};

/** The backend checks the passcode, and gives the token with which the processor's own window opens. */
const withKit = ({ event, answerEvent, open, logsCard, onAnswer }: KitWork) =>
  function* ({ payload: { passcode } }: { payload: { passcode: string } }) {
    const asked = yield* askWithPasscode();
    const { data, kind } = yield* call(api.getCreditBuilderCardAuthToken, { passcode });
    const externalId = yield* select(selectCreditBuilderCardExternalId);
    if (!data || !externalId) {
      logEventDeprecated(event, { state: 'failure', externalId });
      if (yield* answerPasscodePage(asked, FAILURE)) yield* tellUnlessWrong(kind);
      return;
    }
    logEventDeprecated(event, { state: 'success', ...(logsCard && { externalId }) });
    if (!(yield* answerPasscodePage(asked, SUCCESSFUL))) return;
    // The window opens over the tab, and not over a page that has done its work.
    navigatorNavigate(Routes.SpendScreen);
    const answer = yield* call(open, { authToken: data.authToken, cardRefNumber: externalId });
    const { success, errorCode, isMissing } = answer;
    if (isMissing) yield* sayThatItFailed();
    yield* onAnswer?.(answer) ?? [];
    logEventDeprecated(answerEvent, { success, ...(errorCode && { errorCode }) });
  };

/** The window lay over the tabs. A page that has been opened there since is not to be covered. */
const showResult = <Name extends RouteName>(route: Name, params?: ParamsOf<Name>) => {
  if (!findRoutesAbove(({ name }) => name === Routes.ScreenTabNavigator).length)
    navigatorNavigate(route, params);
};

/** What the card's record says has changed with it. */
const onPin = (route: RouteName) =>
  function* ({ success }: CardKitAnswer) {
    if (!success) return;
    cardKit.closeWindow();
    yield* put(actions.getCreditBuilderCardDetails.request());
    showResult(route);
  };

function* onActivated({ success, errorCode }: CardKitAnswer) {
  cardKit.closeWindow();
  if (success) {
    yield* put(actions.getCreditBuilderCardDetails.request());
    showResult(Routes.CreditBuilderCardActivateCardSuccessScreen);
  } else showResult(Routes.CreditBuilderCardActivateCardFailureScreen, { failureCode: errorCode });
}

const showNumber = withKit({
  event: CardEvents.BUILDER_CARD_DETAILS,
  answerEvent: CardEvents.I2C_CARD_DETAILS,
  open: access => cardKit.displayCardDetails(access),
  logsCard: true,
});
const activate = withKit({
  event: CardEvents.BUILDER_ACTIVATE_CARD,
  answerEvent: CardEvents.I2C_ACTIVATE_CARD,
  open: access => cardKit.activateCard(access),
  onAnswer: onActivated,
});
const setPin = withKit({
  event: CardEvents.BUILDER_SET_PIN,
  answerEvent: CardEvents.I2C_SET_PIN,
  open: access => cardKit.setPin(access),
  onAnswer: onPin(Routes.CreditBuilderCardSetPinSuccessScreen),
});
const changePin = withKit({
  event: CardEvents.BUILDER_CHANGE_PIN,
  answerEvent: CardEvents.I2C_CHANGE_PIN,
  open: access => cardKit.changePin(access),
  onAnswer: onPin(Routes.CreditBuilderCardChangePinSuccessScreen),
});

/** Unless it was refused, the card's own state tells whether it has been changed: only the answer may be lost. */
function* hasBecome(wanted: CardState[], { success, kind }: Awaited<ReturnType<typeof api.freezeCard>>) {
  if (isPlainNo(kind)) return false;
  const details = yield* loadDetails();
  return success || (details?.cardState !== undefined && wanted.includes(details.cardState));
}

function* onSetStatus({ payload }: ReturnType<typeof actions.creditBuilderCardSetStatus.request>) {
  const { status } = payload;
  const asked = yield* askWithPasscode();
  const answer = yield* call(api.setCardStatus, payload);
  const isBlocked = yield* hasBecome([status], answer);
  const state = isBlocked ? 'success' : 'failure';
  logEventDeprecated(CardEvents.BUILDER_CARD_SET_STATUS, { status, state });
  yield* answerPasscodePage(asked, isBlocked ? SUCCESSFUL : FAILURE);
  if (isBlocked) leadOnFrom(asked.page)(Routes.CreditBuilderCardBlocked, { cardState: status });
  else yield* tellUnlessWrong(answer.kind);
}

function* onFreeze() {
  yield* setRequest(FREEZE_DEFROST, PROCESSING);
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
    yield* tellUnlessWrong(answer.kind);
  }
}

function* tellOfReplacement(
  { success, kind, errors }: Awaited<ReturnType<typeof cardReplacement.pay>>,
  reason?: string,
  asked?: Asked,
) {
  logEventDeprecated(CardEvents.BUILDER_CARD_REPLACE, { reason, state: success ? 'success' : 'failure' });
  const isUnknown = kind === 'no_answer';
  const state = success ? SUCCESSFUL : isUnknown ? RequestState.NONE : FAILURE;
  if (asked) yield* answerPasscodePage(asked, state);
  if (isUnknown) yield* sayThatPaymentIsUnknown();
  // A wrong passcode is refused at once. Only work that was begun names errors: it was the fee that failed.
  else if (errors) yield* sayThatItFailed();
  if (success) showOutcome(asked?.page, Routes.CreditBuilderCardOrderNewCardSuccess);
}

function* onReplace({ payload }: ReturnType<typeof actions.creditBuilderCardReplace.request>) {
  const asked = yield* askWithPasscode();
  yield* tellOfReplacement(yield* call(cardReplacement.pay, payload), payload.reason, asked);
}

function* onPasscodeReset() {
  const page = pageInFront();
  const { success } = yield* call(api.requestCreditBuilderCardPasscodeReset);
  const { CreditBuilderCardPasscodeResetSentScreen, CreditBuilderCardPasscodeResetScreen } = Routes;
  navigateFrom(
    page,
    success ? CreditBuilderCardPasscodeResetSentScreen : CreditBuilderCardPasscodeResetScreen,
  );
}

/** The answer may have got lost, and the new passcode open the card all the same. */
function* isPasscode(passcode: string) {
  return (yield* call(api.getCreditBuilderCardAuthToken, { passcode })).success;
}

function* onPasscodeChange({
  payload,
}: ReturnType<typeof actions.requestCreditBuilderCardPasscodeChange.request>) {
  const leadOn = leadOnFrom(pageInFront());
  const { success, kind } = yield* call(api.requestCreditBuilderCardPasscodeChange, payload);
  const isChanged = success || (!isPlainNo(kind) && (yield* isPasscode(payload.passcode)));
  leadOn(
    isChanged
      ? Routes.CreditBuilderCardPasscodeChangeSuccessScreen
      : Routes.CreditBuilderCardPasscodeChangeFailureScreen,
  );
}

export function* passcodeSaga() {
  yield* on(actions.getCreditBuilderCardNumber.request, showNumber);
  yield* on(actions.activateCreditBuilderCard.request, activate);
  yield* on(actions.creditBuilderCardSetPin.request, setPin);
  yield* on(actions.creditBuilderCardChangePin.request, changePin);
  yield* onFirst(actions.creditBuilderCardSetStatus.request, onSetStatus);
  yield* onFirst(actions.freezeCreditBuilderCard.request, onFreeze);
  yield* onFirst(actions.defrostCreditBuilderCard.request, onDefrost);
  yield* onFirst(actions.creditBuilderCardReplace.request, onReplace);
  yield* onFirst(actions.requestCreditBuilderCardPasscodeReset.request, onPasscodeReset);
  yield* onFirst(actions.requestCreditBuilderCardPasscodeChange.request, onPasscodeChange);
  yield* onEach(actions.openCreditBuilderCardPasscodeChange, ({ payload: { token } }) =>
    navigatorNavigate(Routes.CreditBuilderCardPasscodeChangeScreen, { token }),
  );
  yield* startAll([resuming(cardReplacement, tellOfReplacement)]);
}
