/*
 * Tells whether the user is on the B side of two experiments; both exports are hooks and follow
 * the rules of hooks.
 */
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useIsInMultivariateTest } from '@/state/featureHooks';

const useIsOnBSide = (test: MultivariateTests) =>
  useIsInMultivariateTest(test, MultivariateTestBucket.B_SIDE);

export const useIsInRegistrationIntentTest = () => useIsOnBSide(MultivariateTests.REGISTRATION_CHOOSE_INTENT);
export const useIsInBankConnectStagesRedesignTest = () =>
  useIsOnBSide(MultivariateTests.BANK_CONNECT_STAGES_REDESIGN);
