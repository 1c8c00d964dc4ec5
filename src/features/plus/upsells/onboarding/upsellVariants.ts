/*
 * Keeps the words and pictures of the onboarding offer under its experiment side; the screen takes
 * the header from it, and UpsellContent the features and the button label.
 */
import { MultivariateTestBucket } from '@/config/experiments';
import { ImageName } from '@/ui/pictures/generated/pictureTable';

type Maximum = string | number | null | undefined;

/** What the plan is offered with. Of the sides that were tried out, one has remained. */
export const PLUS_ONBOARDING_UPSELL_VARIANTS = {
  [MultivariateTestBucket.E_SIDE]: {
    HEADER_TEXT: (localeMax: string | number) => `Get covered up to <user_currency>${localeMax}`,
    HEADER_SIZE: 64,
    PRIMARY_CTA: 'I want Fenu Plus',
    features: [
      {
        IMAGE: ImageName.FLYIN_MONEY,
        TITLE: 'Get a cash advance*',
        // Called even while the amount is unknown, unlike HEADER_TEXT. Null, undefined, zero or an
        // empty string give an empty text, so no sentence appears with a hole in it.
        DESCRIPTION: (localeMax: Maximum) =>
          localeMax
            ? `When you need it. Avoid overdraft fees with up to <user_currency>${localeMax} interest free`
            : '',
      },
      {
        IMAGE: ImageName.EYE,
        TITLE: 'Fall in love with your credit score',
        DESCRIPTION: () => 'View your full credit report and tips on how to bump up your score',
      },
      {
        IMAGE: ImageName.PLANT_POT,
        TITLE: 'Earn cashback',
        DESCRIPTION: () => 'Spend in some of your favourite stores, get a little back',
      },
    ],
  },
};
