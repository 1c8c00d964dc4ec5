import { hyphenatedObjectPropsToCamelCase, readEach, UnfitAnswer, withoutNulls } from '@/api/records';
import { getKeys } from '@/utils/lists';
import { toCamelCase } from '@/utils/text';
import type { SubscriptionState } from './subscriptionEnums';
import {
  type RawSubscriptionPlan,
  type SubscriptionPlan,
  transformRawSubscriptionPlan,
} from './subscriptionPlan';

/** One subscription as the backend describes it: the active one, or the latest. */
export type SubscriptionData = {
  state?: SubscriptionState;
  /** Of the active one: the end of the paid period, and the next charge, which may not be known. */
  endAt?: string;
  nextBillingAt?: string;
  billingCycle?: string;
  hasBillingCycle?: boolean;
  /** Of the latest one. */
  userFriendlyName?: string;
  consideredActive?: boolean;
  terminated?: boolean;
  [attribute: string]: unknown;
};

export type SubscriptionPlans = Record<string, SubscriptionPlan>;

export const transformRawSubscriptionPlans = (
  plans: Record<string, Record<string, unknown>>,
): SubscriptionPlans =>
  Object.fromEntries(
    readEach(getKeys(plans), name => {
      const plan = transformRawSubscriptionPlan(
        withoutNulls(hyphenatedObjectPropsToCamelCase(plans[name]) as RawSubscriptionPlan),
      );
      if (!plan.payableAmount) throw new UnfitAnswer(`Nobody says what the plan ${name} costs`);
      return [toCamelCase(name), plan];
    }),
  );

export const transformUnterminatedOrLatestSubscriptionState = (record: SubscriptionData) => ({
  state: record.state,
  userFriendlyName: record.userFriendlyName,
  consideredActive: record.consideredActive,
  terminated: record.terminated,
});
