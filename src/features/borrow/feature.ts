/*
 * Registers the Borrow screen, whose navigator is imported on demand and joined with the named
 * sections by withSections.
 */
import type { Feature } from '@/navigation/feature';
import { withSections } from '@/navigation/joinedFeatures';

export const borrow: Feature = {
  screens: {
    BorrowScreen: withSections(
      () => import('./PlusTabNavigator'),
      ['CreditScoreCBCSlimUpsellCard', 'CreditScoreCBCSlimUpsellCardV2'],
      ['BorrowTabUnsubscribed'],
    ),
  },
};
