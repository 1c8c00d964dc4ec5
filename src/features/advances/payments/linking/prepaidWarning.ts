import { call, delay, put, race, take } from 'typed-redux-saga';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { enterTest } from '@/state/enterTest';
import { selectMultivariateTest } from '@/state/shared/selectors';
import { select } from '@/state/workers';
import type { AskingPage } from '../askingPage';
import { awaitCardTypeWarning, confirmCardTypeWarning, linkCard } from '../paymentActions';
import { CardTypeWarningUserResolution as Resolution } from '../paymentEnums';
import type { LinkCardRequest } from './linkCardRequest';

const kinds: Partial<Record<string, 'modal' | 'interstitial'>> = {
  [MultivariateTestBucket.B_SIDE]: 'modal',
  [MultivariateTestBucket.C_SIDE]: 'interstitial',
};
/** A modal needs its time to close, in milliseconds. */
const CLOSING = 1000;

const answerEvents: Record<Resolution, string> = {
  [Resolution.ATTEMPT_SUGGESTED_RESOLUTION]:
    AnalyticEvents.PAYMENT_METHODS_LINK_CARD_PREPAID_WARNING_ATTEMPT_SUGGESTED_RESOLUTION,
  [Resolution.REJECT_SUGGESTED_RESOLUTION]:
    AnalyticEvents.PAYMENT_METHODS_LINK_CARD_PREPAID_WARNING_REJECT_SUGGESTED_RESOLUTION,
  [Resolution.CANNOT_COMPLETE_SUGGESTED_RESOLUTION]:
    AnalyticEvents.PAYMENT_METHODS_LINK_CARD_PREPAID_WARNING_CANNOT_COMPLETE_SUGGESTED_RESOLUTION,
};

/** Another card takes the place of this one before anybody has answered. */
function* awaitAnswer() {
  yield* put(awaitCardTypeWarning(true));
  const { answer } = yield* race({
    answer: take(confirmCardTypeWarning),
    isOvertaken: take(linkCard.request),
  });
  yield* put(awaitCardTypeWarning(false));
  return answer?.payload;
}

/**
 * A prepaid card pays for the subscription, but no advance can come to it. Returns how the link goes on: to its end,
 * without a word about it, or not at all because another card is to be entered.
 */
export function* warnOfPrepaidCard(
  warning: LinkCardRequest['presentCardTypeWarning'],
  page: AskingPage,
): Generator<any, 'ends well' | 'ends quietly' | 'is over', any> {
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_LINK_CARD_PREPAID_DETECTED);
  const test = MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_PREPAID_CARD_WARNING;
  yield* enterTest(test);
  const side = yield* select(selectMultivariateTest(test));
  const kind = warning && kinds[side];
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_LINK_CARD_PREPAID_WARNING, {
    warningDisplayed: Boolean(kind),
    ...(kind && { warningType: kind }),
    paymentMethodsSubscriptionPrepaidCardWarningTestSide: side,
  });
  // Whoever has left meanwhile is not called back for it.
  if (!kind || !page.isInFront) return 'ends well';

  yield* call([page, page.follow], warning.onWarningCallback[kind]);
  const answer = yield* awaitAnswer();
  if (!answer) return 'is over';
  logEventDeprecated(answerEvents[answer], {
    paymentMethodsSubscriptionPrepaidCardWarningTestSide: side,
  });
  const isAttempt = answer === Resolution.ATTEMPT_SUGGESTED_RESOLUTION;
  if (isAttempt || kind === 'modal') {
    yield* call([page, page.follow], warning.onWarningResolutionButtonPress[kind]);
  }
  if (isAttempt) return 'is over';
  if (kind === 'modal') yield* delay(CLOSING);
  return kind === 'modal' ? 'ends well' : 'ends quietly';
}
