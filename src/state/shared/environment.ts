/*
 * Describes the configuration that the backend sends, along with a blank copy that stands in
 * before any answer. `FetchStatus` tracks how the request went, while the feature, waitlist and
 * promotion types shape the maps inside `EnvironmentConfiguration`. The blank copy fills each
 * required field, so readers can reach into nested groups such as `stripe` from the start.
 */
import type { MultivariateTestBucket } from '@/config/experiments';
import type { FeatureAccessValue } from '@/config/features';

/**
 * The constant and the type share a name, so `FetchStatus.ERROR` works as a value and
 * `FetchStatus` as the union of the three strings.
 */
export const FetchStatus = { PENDING: 'pending', SUCCESS: 'success', ERROR: 'error' } as const;
export type FetchStatus = (typeof FetchStatus)[keyof typeof FetchStatus];

/**
 * The four answers are independent: a feature can be visible and still not usable.
 */
export type FeatureAccessEntry = {
  canBeSeen: FeatureAccessValue;
  canBeUsed: FeatureAccessValue;
  beingUsed: FeatureAccessValue;
  shouldPromote: FeatureAccessValue;
};

export type FeatureWaitlist = { onList?: boolean; access?: boolean };

/** A screen that the server promotes at a place in the app; the rest is that screen's own. */
export type FeaturePromo = { route?: string; [field: string]: unknown };

/** What the backend decides about the app for this user and device. */
export type EnvironmentConfiguration = {
  abTests: Record<string, unknown>;
  /**
   * A test without a bucket may be absent, null or undefined, so each reader has to decide what
   * that means.
   */
  multivariateTests: Record<string, MultivariateTestBucket | null | undefined>;
  appFeatureFlags: Record<string, boolean>;
  featureAccess: Record<string, FeatureAccessEntry>;
  featureWaitlists: Record<string, FeatureWaitlist>;
  initialModalToRender?: string;
  shouldDisplayVordaSpendTabAwarenessPrompt: boolean;
  plaid: { env: string; publicKey: string; webhooksUrl: string };
  intercom: { appId: string; userHash: string };
  google: { customSearchApiKey: string };
  stripe: { publicKey: string };
  synapseFi: { publicKey: string };
  ukOffboardingBanner?: { blogUrl: string; copy: string };
  referralLink: string;
  referralReward: number;
  referralText: string;
  selfReportedAttribution: Record<string, string>;
  appStoreUrl?: string;
  playStoreUrl?: string;
  eventPublishing: { endpoint: string; namespace: string; eventable_type_attributes: any };
  featurePromoData: Record<string, FeaturePromo | undefined>;
  status: FetchStatus;
  /** It is that of the last start, until the backend has answered. */
  isLastKnown?: boolean;
};

/**
 * PENDING with no `isLastKnown` is what tells readers that these blanks are not an answer.
 */
export const initialEnvironment: EnvironmentConfiguration = {
  plaid: { env: '', publicKey: '', webhooksUrl: '' },
  google: { customSearchApiKey: '' },
  intercom: { appId: '', userHash: '' },
  stripe: { publicKey: '' },
  synapseFi: { publicKey: '' },
  abTests: {},
  multivariateTests: {},
  appFeatureFlags: {},
  featureAccess: {},
  featureWaitlists: {},
  selfReportedAttribution: {},
  featurePromoData: {},
  referralLink: '',
  referralText: '',
  referralReward: 0,
  status: FetchStatus.PENDING,
  shouldDisplayVordaSpendTabAwarenessPrompt: false,
  eventPublishing: { endpoint: '', eventable_type_attributes: null, namespace: '' },
};
