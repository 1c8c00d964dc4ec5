import { plusScreensCopy } from '@/features/plusBilling/plusBillingCopy';
import { SubscriptionTitle } from './planEnums';

const { PLUS, BUILDER } = plusScreensCopy.OnboardingSplitUpsellScreen.FEATURES;

/** What the plans are called. "builder" is what the backend knows, and no name to show. */
export const planLabels = { [SubscriptionTitle.PLUS]: PLUS, [SubscriptionTitle.BUILDER]: BUILDER };
