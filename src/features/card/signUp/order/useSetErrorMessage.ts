/*
 * Turns a failed order into a text for the page, or into a navigation to a screen that deals with
 * the reason. Errors come from the store and are taken up while the page is focused; they are then
 * reset there, and the text lives on in local state. That text is cleared when the focus changes
 * or an order starts or ends.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { AsyncJobErrorType, AsyncJobFailureReason as Reason } from '@/api/jobEnumerations';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { resetCreditBuilderCardErrorsState } from '@/features/card/state/cardActions';
import { CardEvents } from '@/features/card/state/cardEvents';
import {
  selectCreditBuilderCardRequestErrors,
  selectIsCreatingAccount,
} from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { enterMultivariateTestWithCallback } from '@/state/shared/actions';
import { orderCopy } from './orderCopy';

const route = Routes.CreditBuilderCardOnboardingLegalsScreen;
const key = CreditBuilderCardRequest.CREATE_ACCOUNT;
const { A_SIDE, B_SIDE } = MultivariateTestBucket;
const texts = orderCopy.ERRORS;

/** Why a card wasn't ordered, for the page on which that was tried; or the page that can mend it opens. Told once. */
export function useSetErrorMessage() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isFocused = useIsFocused();
  const isOrdering = useAppSelector(selectIsCreatingAccount);
  const errors = useAppSelector(state => selectCreditBuilderCardRequestErrors(state, key));
  const [message, setMessage] = useState('');

  // Gives back a function, so building the callbacks below navigates nowhere yet.
  const open =
    (
      name: 'CreditBuilderCardInsufficientFundsErrorDrawer' | 'CreditBuilderCardOnboardingTopupFailureScreen',
    ) =>
    () =>
      navigation.navigate(Routes[name], sideways);
  // The reasons that have an answer of their own, which either sets a text or leaves the page.
  // Reasons not listed get the generic text. The table is rebuilt on each render, so its functions
  // use the current navigation.
  const ways: Partial<Record<string, () => void>> = {
    [Reason.INSUFFICIENT_FUNDS]: () =>
      dispatch(
        enterMultivariateTestWithCallback.request({
          multivariateTest: MultivariateTests.CBC_TOP_UPS_UNHAPPY_PATH,
          callbacks: {
            [A_SIDE]: open('CreditBuilderCardInsufficientFundsErrorDrawer'),
            [B_SIDE]: open('CreditBuilderCardOnboardingTopupFailureScreen'),
          },
        }),
      ),
    [Reason.NON_VORDA_SUBSCRIPTION]: () =>
      navigation.navigate(Routes.CreditBuilderCardOnboardingSubscribeScreen),
    [Reason.ALREADY_SIGNED_UP]: () => setMessage(texts.CARD_PAYMENT_ERROR_ALREADY_SIGNED_UP),
    [Reason.CARD_RESTRICTED]: () => setMessage(texts.CARD_PAYMENT_ERROR_RESTRICTED),
    [Reason.FRAUD]: () => setMessage(texts.CARD_PAYMENT_ERROR_FRAUD),
    [Reason.PENDING_PAYMENTS]: () => setMessage(texts.CARD_PAYMENT_ERROR_RESTRICTED),
  };
  // An effect event, so it sees the latest errors and ways without making the effect below run
  // whenever the table is rebuilt.
  const tell = useEffectEvent(() => {
    // Errors of other types add nothing. A reason may be a single value or a list, and flatMap
    // evens that out.
    const reasons = errors.flatMap(error => (error.type === AsyncJobErrorType.NORMAL ? error.reason : []));
    // The first known reason wins: an unknown one followed by FRAUD still gives the fraud text.
    // Asking for own keys keeps a name inherited from Object.prototype from matching.
    const errorType = reasons.find(reason => Object.hasOwn(ways, reason));
    // Reset after the reasons were read and before they are acted on, so the same failure isn't
    // taken up again when the page regains focus.
    dispatch(resetCreditBuilderCardErrorsState({ key }));
    if (!errorType) {
      // Reached as well when no error carried a reason. It returns before the two logs, which
      // therefore report known reasons alone.
      setMessage(orderCopy[route].GENERIC_ERROR);
      return;
    }
    logEventDeprecated(CardEvents.CREDIT_BUILDER_CARD_LEGALS_SCREEN_ERROR, { errorType });
    logEvent({ route, component: 'create_card_error_message', extra: { errorType } });
    ways[errorType]!();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever comes back, or tries again, begins anew
  useEffect(() => setMessage(''), [isFocused, isOrdering]);
  // Has to stay below the effect that clears the text. Effects run in order, so when the end of an
  // order and its errors arrive in one render, the old text is cleared first and the new one is
  // set after it; the other way round the message would vanish.
  useEffect(() => {
    if (isFocused && errors.length > 0) tell();
  }, [isFocused, errors]);
  return message;
}
