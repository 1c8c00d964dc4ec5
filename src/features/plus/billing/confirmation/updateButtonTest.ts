import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useIsInMultivariateTest } from '@/state/featureHooks';

/** Whether the page on which people agree to pay lets them change the card. */
export const useIsInUpdateButtonTest = () =>
  useIsInMultivariateTest(
    MultivariateTests.PAYMENT_METHODS_REVIEW_SUBSCRIPTION_SCREEN_CARD_UPDATE_BUTTON,
    MultivariateTestBucket.B_SIDE,
  );
