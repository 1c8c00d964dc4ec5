import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { HandledSubscriptionFailureReason as Reason } from '@/features/plus/subscription/subscriptionEnums';
import { type SubscriptionFailureCopy, subscriptionFailureCopy } from './subscriptionFailureCopy';

/** What a button does: another card, the same card once more, or nothing any more. */
export type Way = 'card step' | 'retry' | 'stop';
type Ways = readonly [primary: Way, secondary: Way];

const { A_SIDE, B_SIDE, C_SIDE, D_SIDE } = MultivariateTestBucket;
const otherCardOrStop: Ways = ['card step', 'stop'];
const retryOrOtherCard: Ways = ['retry', 'card step'];

type Member = {
  /** In the logs. */
  component: string;
  headingFontSize: number;
  /** What it says depends on the side that the user has got in it. */
  test?: MultivariateTests;
  ways: { [A_SIDE]: Ways } & Partial<Record<MultivariateTestBucket, Ways>>;
};

const members: Record<Reason, Member> = {
  [Reason.DEFAULT]: {
    component: 'DefaultFailureScreen',
    headingFontSize: 72,
    ways: { [A_SIDE]: otherCardOrStop },
  },
  [Reason.INSUFFICIENT_FUNDS]: {
    component: 'InsufficientFundsScreen',
    headingFontSize: 72,
    test: MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_FAILURE_INSUFFICIENT_FUNDS,
    ways: { [A_SIDE]: otherCardOrStop, [B_SIDE]: retryOrOtherCard },
  },
  [Reason.DO_NOT_HONOR]: {
    component: 'DoNotHonorScreen',
    headingFontSize: 72,
    test: MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_FAILURE_DO_NOT_HONOR,
    ways: {
      [A_SIDE]: otherCardOrStop,
      [B_SIDE]: ['card step', 'retry'],
      [C_SIDE]: retryOrOtherCard,
      [D_SIDE]: retryOrOtherCard,
    },
  },
  [Reason.TRANSACTION_NOT_ALLOWED]: {
    component: 'TransactionNotAllowedScreen',
    headingFontSize: 56,
    test: MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_FAILURE_TRANSACTIONS_NOT_ALLOWED,
    ways: { [A_SIDE]: otherCardOrStop, [B_SIDE]: retryOrOtherCard },
  },
  [Reason.TRY_AGAIN_LATER]: {
    component: 'TryAgainLaterScreen',
    headingFontSize: 72,
    test: MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_FAILURE_TRY_AGAIN_LATER,
    ways: { [A_SIDE]: otherCardOrStop, [B_SIDE]: retryOrOtherCard },
  },
};

const isHandled = (reason: unknown): reason is Reason => Object.values<unknown>(Reason).includes(reason);

/** What has no page of its own gets the usual one. */
export const memberFor = (reason: unknown) => {
  const handled = isHandled(reason) ? reason : Reason.DEFAULT;
  return { reason: handled, ...members[handled] };
};

/** What the page says, and what its buttons do. A side without words of its own has those of the first. */
export function variantOf(reason: Reason, side: MultivariateTestBucket) {
  const { ways } = members[reason];
  const texts: SubscriptionFailureCopy | Partial<Record<string, SubscriptionFailureCopy>> =
    subscriptionFailureCopy[reason];
  const known = ways[side] ? side : A_SIDE;
  return {
    ways: ways[known]!,
    texts:
      'HEADER' in texts
        ? (texts as SubscriptionFailureCopy)
        : (texts as Record<string, SubscriptionFailureCopy>)[known]!,
  };
}
