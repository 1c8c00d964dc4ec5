import { SubscriptionTitle } from './planEnums';
import { upsellPagesCopy } from './upsellPagesCopy';

const { PLUS, BUILDER } = upsellPagesCopy.OnboardingSplitUpsellScreen.FEATURES;

/** What the plans are called. "builder" is what the backend knows, and no name to show. */
export const planLabels = { [SubscriptionTitle.PLUS]: PLUS, [SubscriptionTitle.BUILDER]: BUILDER };
