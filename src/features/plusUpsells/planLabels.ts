import { plusScreensCopy } from '@/features/subscription/copy/plusScreensCopy';
import { SubscriptionTitle } from '@/features/subscription/planEnums';

const { PLUS, BUILDER } = plusScreensCopy.OnboardingSplitUpsellScreen.FEATURES;

/** What the plans are called. "builder" is what the backend knows, and no name to show. */
export const planLabels = { [SubscriptionTitle.PLUS]: PLUS, [SubscriptionTitle.BUILDER]: BUILDER };
