/*
 * Maps the route names of the card's offers, explainers and tips to functions that import their
 * screens. Each import sits inside an arrow function, so a module loads when its function is
 * called and not when this map is read.
 */
import type { Feature } from '@/navigation/feature';

/** How people hear of the credit-builder card, and learn to use it. */
export const cardOffers: Feature = {
  screens: {
    // Offers
    CardUpsellModal: () => import('./upsell/CardUpsellModal'),
    // The route and its module go by different names here, so a search for the one won't find the
    // other.
    CreditBuilderCardTestimonialsScreen: () => import('./quiz/TestimonialsQuizScreen'),
    CreditBuilderAdvertModal: () => import('./advert/CreditBuilderAdvertModal'),
    CardWaitlistModal: () => import('./waitlist/CardWaitlistModal'),

    // Explained in a page
    CreditBuilderSpendTabTutorialModal: () => import('./explainers/CreditBuilderSpendTabTutorialModal'),
    CreditBuilderSomeQuestionsModal: () => import('./explainers/CreditBuilderSomeQuestionsModal'),
    CreditBuilderCardAdvanceIncentiveTellMeMoreModal: () =>
      import('./explainers/CreditBuilderCardAdvanceIncentiveTellMeMoreModal'),
    CreditBuilderCardSpendPrizeDrawModal: () => import('./explainers/CreditBuilderCardSpendPrizeDrawModal'),
    GrocerySpendChallengeExplainerScreen: () => import('./explainers/GrocerySpendChallengeExplainerScreen'),

    // Tips for whoever has it
    CreditBuilderCardTipsScreen: () => import('./tips/TipsScreen'),
    // Five routes share TipPage, which tells them apart by the route's name. Each of these keys
    // therefore needs a record under the same name in builderTips.
    CreditBuilderCardTipsCashScreen: () => import('./tips/TipPage'),
    CreditBuilderCardTipsThingsScreen: () => import('./tips/TipPage'),
    CreditBuilderCardTipsBillsScreen: () => import('./tips/TipPage'),
    CreditBuilderCardTipsScoreScreen: () => import('./tips/TipPage'),
    CreditBuilderCardTipsBuilderScreen: () => import('./tips/TipPage'),
  },
};
