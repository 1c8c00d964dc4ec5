/*
 * Turns the chosen top-up, the shipping address and the bonus into one request for an account. The
 * hook gathers these while rendering, and the returned order function adds the autopayment choice
 * and dispatches. The outcome isn't returned; it has to be read from the store.
 */
import { FeatureFlag } from '@/config/features';
import { createAccount } from '@/features/card/state/cardActions';
import type { TopUpFrequency } from '@/features/card/state/cardEnums';
import { useHasBuilderIncentivePostSubscription } from '@/features/card/state/cardHooks';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch } from '@/state/hooks';
import { earnsBoost, toDollars } from '../topup/topupRules';
import { useShippingAddresses } from './useShippingAddresses';

/** The first money on the card: how much, in whole dollars, how often, and on which day, where not at once. */
export type FirstMoney = {
  topupAmount: string;
  topupFrequency: TopUpFrequency;
  /**
   * Left undefined when the money moves at once, and passed on to the request like that.
   */
  scheduledTopupDate?: string;
};

/** Orders the card, to the address that was chosen. */
export function useOrder({ topupAmount, topupFrequency, scheduledTopupDate }: FirstMoney) {
  const dispatch = useAppDispatch();
  const isPlastic = useIsInFeatureFlag(FeatureFlag.CREDIT_BUILDER_CARD_PHYSICAL_CARD);
  const { defaultId } = useShippingAddresses();
  const { hasIncentivePostSubscription, incentiveValuePostSubscription: incentiveValue } =
    useHasBuilderIncentivePostSubscription();
  // Takes both the incentive and an amount that earns it; either one alone gives no bonus.
  const isEligibleForBonus = hasIncentivePostSubscription && earnsBoost(topupAmount);
  return {
    isEligibleForBonus,
    // Sends the terms as accepted without checking, so the caller must have made sure of the
    // consent first. The address goes along just for a plastic card, and is undefined even then if
    // no address is chosen or stored.
    order: (enableAutoPayments: boolean) =>
      dispatch(
        createAccount.request({
          acceptedTerms: true,
          topupAmount: toDollars(topupAmount),
          scheduledDate: scheduledTopupDate,
          enableAutoPayments,
          shippingAddressId: isPlastic ? defaultId : undefined,
          topupFrequency,
          isEligibleForBonus,
          incentiveValue,
        }),
      ),
  };
}
