import type { AnalyticFlow } from '@/analytics/analyticsEventNames';
import type { JobFailure } from '@/api/serverJobs';
import type { EncryptedSynapseCardData, StripeLinkedCard } from '@/features/advances/payments/paymentRecords';
import type { RouteName } from '@/navigation/routes';
import { action, asyncAction } from '@/state/actions';
import type { enterMultivariateTest } from '@/state/shared/actions';
import type { SubscriptionPlanName } from './subscriptionEnums';
import type { SubscriptionData, SubscriptionPlans } from './subscriptionRecords';

export const getActiveSubscriptionState = asyncAction<undefined, SubscriptionData>()(
  'GET_ACTIVE_SUBSCRIPTION_STATE_REQUEST',
  'GET_ACTIVE_SUBSCRIPTION_STATE_SUCCESS',
  'GET_ACTIVE_SUBSCRIPTION_STATE_FAILURE',
);
export const getSubscriptionState = asyncAction<undefined, SubscriptionData>()(
  'GET_SUBSCRIPTION_STATE_REQUEST',
  'GET_SUBSCRIPTION_STATE_SUCCESS',
  'GET_SUBSCRIPTION_STATE_FAILURE',
);
export const getSubscriptionPlans = asyncAction<undefined, SubscriptionPlans>()(
  'GET_SUBSCRIPTION_PLANS_REQUEST',
  'GET_SUBSCRIPTION_PLANS_SUCCESS',
  'GET_SUBSCRIPTION_PLANS_FAILURE',
);

/** Where an outcome leads, and with what. */
type Next = { onSuccessGoToRoute?: RouteName; onSuccessParams?: object };
/** Which steps of a link have succeeded, as far as it came. */
export type LoggingInfo = Record<string, boolean>;

export const subscribeToPlus = asyncAction<
  {
    subscriptionPlanName: SubscriptionPlanName;
    userHasAgreedToMassACH: boolean;
    userHasAcceptedPrivacyNotice: boolean;
    onSuccessGoToRoute?: RouteName;
  },
  Pick<Next, 'onSuccessGoToRoute'>,
  { data?: JobFailure }
>()('SUBSCRIBE_TO_PLUS_REQUEST', 'SUBSCRIBE_TO_PLUS_SUCCESS', 'SUBSCRIBE_TO_PLUS_FAILURE');

/** One card, which the card kit makes a payment method of. */
export const linkStripeCard = asyncAction<
  {
    addressPostalCode: string;
    onSuccessGoToRoute?: RouteName;
    onSuccessRouteParams?: object;
    flow?: AnalyticFlow;
  },
  {
    onSuccessGoToRoute?: RouteName;
    onSuccessRouteParams: object;
    linkedCard: StripeLinkedCard;
    flow?: AnalyticFlow;
  },
  { data?: JobFailure; flow?: AnalyticFlow }
>()('LINK_STRIPE_CARD_REQUEST', 'LINK_STRIPE_CARD_SUCCESS', 'LINK_STRIPE_CARD_FAILURE');

/** The card that pays from now on, by a set-up intent of the backend's. */
export const linkRecurringStripeCard = asyncAction<
  {
    addressPostalCode: string;
    onSuccessGoToRoute: RouteName;
    onFailureGoToRoute?: RouteName;
    onSuccessEnterTest?: ReturnType<typeof enterMultivariateTest.request>;
    encryptedSynapseCardData?: EncryptedSynapseCardData;
  },
  { loggingInfo: LoggingInfo; onSuccessGoToRoute: RouteName; linkedCard: StripeLinkedCard },
  { loggingInfo: LoggingInfo; onFailureGoToRoute?: RouteName; data?: JobFailure }
>()(
  'LINK_RECURRING_STRIPE_CARD_REQUEST',
  'LINK_RECURRING_STRIPE_CARD_SUCCESS',
  'LINK_RECURRING_STRIPE_CARD_FAILURE',
);

/** As the recurring link, once the backend has said that the card may pay. */
export const confirmAndLinkRecurringStripeCard = asyncAction<
  {
    last4Digits: string;
    expiryMonth: number | string;
    expiryYear: number | string;
    addressPostalCode: string;
    encryptedSynapseCardData?: EncryptedSynapseCardData;
    onSuccessCallback?: () => void;
    onSuccessGoToRoute: RouteName;
    onSuccessParams?: object;
  },
  { loggingInfo: LoggingInfo; onSuccessGoToRoute: RouteName; onSuccessParams?: object },
  { loggingInfo?: LoggingInfo; data?: JobFailure }
>()(
  'CONFIRM_AND_LINK_RECURRING_STRIPE_CARD_REQUEST',
  'CONFIRM_AND_LINK_RECURRING_STRIPE_CARD_SUCCESS',
  'CONFIRM_AND_LINK_RECURRING_STRIPE_CARD_FAILURE',
);

/** By the id of one of the user's cards. */
export const changeDefaultStripeCard = asyncAction<
  { id: string; skipSuccessScreen?: boolean } & Next,
  { linkedCard: StripeLinkedCard; skipSuccessScreen?: boolean } & Next,
  { data?: JobFailure }
>()(
  'CHANGE_DEFAULT_STRIPE_CARD_REQUEST',
  'CHANGE_DEFAULT_STRIPE_CARD_SUCCESS',
  'CHANGE_DEFAULT_STRIPE_CARD_FAILURE',
);
/** The card kit took no card: nothing was asked of the backend. */
export const stripeCardLinkEnded = action()('STRIPE_CARD_LINK_ENDED');

export const exitPlusFlow = action()('EXIT_PLUS_FLOW');
