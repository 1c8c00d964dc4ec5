import { dateOf, flagOf, textOf } from '@/api/fields';
import { type Raw, readEach, toRecord, UnfitAnswer } from '@/api/records';
import { toCamelCase } from '@/utils/text';
import type { SubscriptionState } from './subscriptionEnums';
import { type SubscriptionPlan, transformRawSubscriptionPlan } from './subscriptionPlan';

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

export const transformRawSubscriptionPlans = (plans: Raw): SubscriptionPlans =>
  Object.fromEntries(
    readEach(Object.keys(plans), name => {
      const plan = transformRawSubscriptionPlan(toRecord(plans[name]));
      if (!plan.payableAmount) throw new UnfitAnswer(`Nobody says what the plan ${name} costs`);
      return [toCamelCase(name), plan];
    }),
  );

/** The attributes that nobody shows go on as they came. */
export const toSubscription = (raw: Raw): SubscriptionData => ({
  ...raw,
  state: textOf<SubscriptionState>(raw.state),
  endAt: dateOf(raw.endAt),
  nextBillingAt: dateOf(raw.nextBillingAt),
  billingCycle: textOf(raw.billingCycle),
  hasBillingCycle: flagOf(raw.hasBillingCycle),
  userFriendlyName: textOf(raw.userFriendlyName),
  consideredActive: flagOf(raw.consideredActive),
  terminated: flagOf(raw.terminated),
});

export const transformUnterminatedOrLatestSubscriptionState = (record: SubscriptionData) => ({
  state: record.state,
  userFriendlyName: record.userFriendlyName,
  consideredActive: record.consideredActive,
  terminated: record.terminated,
});
