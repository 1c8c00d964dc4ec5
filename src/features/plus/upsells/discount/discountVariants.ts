/*
 * Holds the words, pictures and discount details of the Plus discount offer under its experiment
 * side. Texts that mention an amount are functions, to be called once the page renders.
 */
import { MultivariateTestBucket } from '@/config/experiments';
import { threeMonthsForOne } from '@/features/plus/billing/discountTexts';
import { ImageName } from '@/ui/pictures/generated/pictureTable';

type Maximum = string | number | null | undefined;

/** What the discount is offered with. Of the sides that were tried out, one has remained. */
export const DISCOUNTED_PLUS_VARIANTS = {
  [MultivariateTestBucket.A_SIDE]: {
    // Takes no missing amount, because CoveredUpTo renders nothing until there is one.
    HEADER_TEXT: (localeMax: string | number) => `Get covered up to <user_currency>${localeMax}`,
    HEADER_SIZE: 64,
    DISCLAIMER: '*eligibility subject to approval',
    PLUS_DISCOUNT_DETAILS: threeMonthsForOne,
    features: [
      {
        IMAGE: ImageName.FLYIN_MONEY,
        TITLE: 'snag a cash advance',
        // A missing amount, or zero, gives an empty text instead of a sentence with "undefined" in
        // it. The asterisk points to DISCLAIMER.
        DESCRIPTION: (localeMax: Maximum) =>
          localeMax ? `Avoid overdraft fees with up to <user_currency>${localeMax} interest free*` : '',
      },
      {
        IMAGE: ImageName.EYE,
        TITLE: 'track your credit score',
        DESCRIPTION: () => 'Understand your credit report and how to bump up your score',
      },
      {
        IMAGE: ImageName.PLANT_POT,
        TITLE: 'Earn cashback',
        DESCRIPTION: () => 'Spend in some of your favourite stores, get a little back',
      },
    ],
  },
};
