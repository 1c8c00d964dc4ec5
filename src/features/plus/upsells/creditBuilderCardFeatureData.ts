/*
 * Holds the identifiers of what the card offers, and the pictures, sizes, places and delays of the
 * sparkles drawn around its advertisement. It is plain data, and the scaled positions are worked
 * out once, when the module loads.
 */
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';

/** What comes with the credit-builder card. */
export const CreditBuilderCardFeature = {
  CASH_ADVANCE: 'cash_advance',
  CASHBACK: 'cashback',
  CREDIT_BUILDER_CARD: 'credit_builder_card',
  CREDIT_SCORE: 'credit_score',
} as const;
/**
 * The union of the values above, such as 'cashback', not of their keys. A new entry in the object
 * widens it by itself.
 */
export type CreditBuilderCardFeature =
  (typeof CreditBuilderCardFeature)[keyof typeof CreditBuilderCardFeature];

/**
 * One decorative picture and when it appears.
 */
type Sparkle = {
  name: ImageName;
  width: number;
  height: number;
  /** Milliseconds until it begins to show. */
  delay?: number;
  /**
   * `top` is required, while the side is given from the left or from the right, so a sparkle can
   * keep to either edge at different screen widths.
   */
  style: { top: number; left?: number; right?: number };
};

/** Around the head of what advertises the card. */
export const sparkles: Sparkle[] = [
  {
    name: ImageName.SPARKLE,
    width: 28,
    height: 36,
    delay: AnimationDurations.long,
    style: { top: scaleHeight(0, 8), left: 132 },
  },
  {
    name: ImageName.SPARKLE_YELLOW,
    width: 48,
    height: 62,
    delay: AnimationDurations.delayed,
    style: { top: scaleHeight(4, 20), left: 16 },
  },
  {
    name: ImageName.SPARKLE_YELLOW,
    width: 28,
    height: 36,
    delay: AnimationDurations.delayed,
    style: { top: scaleHeight(56, 68), right: 4 },
  },
  {
    name: ImageName.SPARKLE_BLUE,
    width: 42,
    height: 56,
    delay: 1400,
    style: { top: scaleHeight(112, 120), left: 12 },
  },
  {
    name: ImageName.SPARKLE_BLUE,
    width: 42,
    height: 56,
    style: { top: scaleHeight(56, 68), left: 170 },
  },
];
