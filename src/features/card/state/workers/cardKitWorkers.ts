/*
 * Runs the four tasks that need the card processor's window: showing the number, activating the
 * card, and setting or changing its PIN. `withKit` builds one worker for each: it has the passcode
 * checked, answers the passcode page, opens the window with the token it was given, and hands the
 * kit's answer to the task's `onAnswer`. Two events are logged on the way, one for the passcode
 * and one for how the window ended. Results that alter the card ask for its details again before a
 * result page is shown.
 */
import { call, put } from 'typed-redux-saga';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import { findRoutesAbove, navigatorNavigate } from '@/navigation/navigationService';
import { type ParamsOf, type RouteName, Routes } from '@/navigation/routes';
import { sayThatItFailed } from '@/notices/toasts';
import { type CardAccess, type CardKitAnswer, cardKit } from '@/platform/cardKit';
import { on, select } from '@/state/workers';
import * as actions from '../cardActions';
import { creditBuilderCardApi as api } from '../cardApi';
import { CardEvents } from '../cardEvents';
import { selectCreditBuilderCardExternalId } from '../cardSelectors';
import { answerPasscodePage, askWithPasscode, tellUnlessWrong } from './passcodePage';

const { SUCCESSFUL, FAILURE } = RequestState;

/**
 * What differs between the tasks; the order of the steps is fixed in `withKit`.
 */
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
    // Taken before the backend is asked, because both calls of `answerPasscodePage` below need it.
    const asked = yield* askWithPasscode();
    const { data, kind } = yield* call(api.getCreditBuilderCardAuthToken, { passcode });
    const externalId = yield* select(selectCreditBuilderCardExternalId);
    // A right passcode isn't enough: without the card's external id the kit can't be told which
    // card to open, so this counts as a failure too.
    if (!data || !externalId) {
      logEventDeprecated(event, { state: 'failure', externalId });
      if (yield* answerPasscodePage(asked, FAILURE)) yield* tellUnlessWrong(kind);
      return;
    }
    logEventDeprecated(event, { state: 'success', ...(logsCard && { externalId }) });
    // If this comes back false, the work ends here and no window opens, although the passcode was
    // right.
    if (!(yield* answerPasscodePage(asked, SUCCESSFUL))) return;
    // The window opens over the tab, and not over a page that has done its work.
    navigatorNavigate(Routes.SpendScreen);
    const answer = yield* call(open, { authToken: data.authToken, cardRefNumber: externalId });
    const { success, errorCode, isMissing } = answer;
    // The toast doesn't end the work: `onAnswer` and the log still get this answer.
    if (isMissing) yield* sayThatItFailed();
    // A task without `onAnswer` delegates to an empty array, which yields nothing; `yield*` on
    // undefined would throw.
    yield* onAnswer?.(answer) ?? [];
    logEventDeprecated(answerEvent, { success, ...(errorCode && { errorCode }) });
  };

/** The window lay over the tabs. A page that has been opened there since is not to be covered. */
const showResult = <Name extends RouteName>(route: Name, params?: ParamsOf<Name>) => {
  // With a page above the tabs the result page is dropped, not postponed. The card's details have
  // been asked for by then.
  if (!findRoutesAbove(({ name }) => name === Routes.ScreenTabNavigator).length)
    navigatorNavigate(route, params);
};

/** What the card's record says has changed with it. */
const onPin = (route: RouteName) =>
  function* ({ success }: CardKitAnswer) {
    // Without success nothing is closed, loaded or shown here; `withKit` still logs the answer.
    if (!success) return;
    cardKit.closeWindow();
    yield* put(actions.getCreditBuilderCardDetails.request());
    showResult(route);
  };

/**
 * Unlike the PIN tasks, this closes the window after a failure too, and the failure page gets the
 * kit's error code.
 */
function* onActivated({ success, errorCode }: CardKitAnswer) {
  cardKit.closeWindow();
  if (success) {
    yield* put(actions.getCreditBuilderCardDetails.request());
    showResult(Routes.CreditBuilderCardActivateCardSuccessScreen);
  } else showResult(Routes.CreditBuilderCardActivateCardFailureScreen, { failureCode: errorCode });
}

/**
 * Has no `onAnswer`, so nothing but the log follows the window's answer.
 */
const showNumber = withKit({
  event: CardEvents.BUILDER_CARD_DETAILS,
  answerEvent: CardEvents.I2C_CARD_DETAILS,
  // The arrow calls the method on `cardKit` itself; passing the bare method would lose its `this`.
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

export function* cardKitSaga() {
  yield* on(actions.getCreditBuilderCardNumber.request, showNumber);
  yield* on(actions.activateCreditBuilderCard.request, activate);
  yield* on(actions.creditBuilderCardSetPin.request, setPin);
  yield* on(actions.creditBuilderCardChangePin.request, changePin);
}
