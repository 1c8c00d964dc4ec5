/*
 * Lists the benefits of the paid tier as data for cards, each with its texts, its animation and
 * the event that names it as the way into sign-up. Descriptions are functions so that the list can
 * be a constant although the largest advance arrives later.
 */
import { PlusOnboardingChecklistEntryEvents as Events } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import type { LottieAnimation } from '@/ui/animation/player';
import cashAdvance from '../../../../assets/animations/cashAdvance.json';
import cashback from '../../../../assets/animations/cashback.json';
import creditScore from '../../../../assets/animations/creditScore.json';

type UpsellItem = {
  feature: string;
  title: string;
  /** Takes the largest advance, once it is known. */
  description: (localeMax?: string | number | null) => string;
  /** Made to loop. */
  lottie: LottieAnimation;
  /**
   * Ends up as the `event` of the checklist screen's `entryPoint`, so each card needs its own.
   */
  event: Events;
};

/** What the paid tier offers, as cards. */
export const upsellItems: UpsellItem[] = [
  {
    feature: 'credit-score',
    title: 'Improve your credit score',
    // Ignores the amount; it is a function so that cards can be drawn without telling them apart.
    description: () => 'View your full credit report and get tips on how to improve your score',
    lottie: creditScore,
    event: Events.CREDIT_SCORE_CARD_PRESS,
  },
  {
    feature: 'salary-advance',
    title: 'Get a cash advance',
    // With 150 the text says "up to <user_currency>150". Null, undefined, 0 and "0" all give an
    // empty string, so the card must stand without a description.
    description: localeMax =>
      Number(localeMax)
        ? `Avoid overdraft fees with up to <user_currency>${localeMax} interest free, for when sh*t happens`
        : '',
    lottie: cashAdvance,
    event: Events.SALARY_ADVANCE_CARD_PRESS,
  },
  {
    feature: 'cashback',
    title: 'Earn cashback on what you buy',
    description: () => 'Get money back on what you spend in a bunch of your favorite stores',
    lottie: cashback,
    event: Events.CASHBACK_CARD_PRESS,
  },
];
