/*
 * Holds the dial's measures and tables: its box, the handle's ellipse and resting angles, the
 * comment for each category, and the strokes with their shape, place, timing and colour. Handle
 * and strokes share the same radii, so the handle follows the drawn arc. The strokes' delays also
 * serve as React keys and must stay distinct.
 */
import { rebrandColors } from '@/ui/tokens/colors';
import { creditScoreCopy } from '../creditScoreCopy';
import { CreditScoreRange } from '../creditScoreEnums';

const copy = creditScoreCopy.CREDIT_SCORE_INDICATOR;

export const DIAL = { width: 228, height: 126 };
/** The handle runs on an ellipse. */
export const RADII = { x: 98, y: 102 };

/** Where the handle comes to rest, in radians. It sets out from the left end. */
export const START_ANGLE = Math.PI;
/**
 * A smaller angle lies further right. For GOOD, 0.9 radians gives 98 * cos 0.9, about 61 to the
 * right, and 102 * sin 0.9, about 80 up. The Record type makes the compiler reject a category
 * without an angle.
 */
export const handlePositions: Record<CreditScoreRange, number> = {
  [CreditScoreRange.EXCELLENT]: 0.1,
  [CreditScoreRange.VERY_GOOD]: 0.5,
  [CreditScoreRange.GOOD]: 0.9,
  [CreditScoreRange.FAIR]: 1.4,
  [CreditScoreRange.POOR]: 2,
};

export const creditScoreComment: Record<CreditScoreRange, string> = {
  [CreditScoreRange.EXCELLENT]: copy.INDICATOR_EXCELLENT,
  [CreditScoreRange.VERY_GOOD]: copy.INDICATOR_VERY_GOOD,
  [CreditScoreRange.GOOD]: copy.INDICATOR_GOOD,
  [CreditScoreRange.FAIR]: copy.INDICATOR_FAIR,
  [CreditScoreRange.POOR]: copy.INDICATOR_POOR,
};

/**
 * The flags 0 and 1 choose the shorter arc, run clockwise on screen, so each stroke is drawn from
 * left to right. Ends are given in the stroke's own box. A score of 700 leaves the strokes from
 * 740 and 800 faint.
 */
const arc = (from: string, to: string) => `M ${from} A ${RADII.x} ${RADII.y} 0 0 1 ${to}`;

/** The dial's strokes, each in a box of its own, with the lowest score for which it stands out. */
export const creditScoreBars = [
  {
    path: 'M 4 4 L 22 4',
    width: 26,
    height: 8,
    place: { left: 4, bottom: 0, turn: 0 },
    delay: 800,
    duration: 100,
    color: rebrandColors.red,
    score: 0,
  },
  {
    path: arc('8 111.5', '97.1 4.1'),
    width: 102,
    height: 116,
    place: { left: 9, bottom: 0, turn: -1 },
    delay: 900,
    duration: 550,
    color: rebrandColors.red,
    score: 0,
  },
  {
    path: arc('4.5 4', '34 8.1'),
    width: 39,
    height: 13,
    place: { left: 116, bottom: 103, turn: 4 },
    delay: 1250,
    duration: 50,
    color: rebrandColors.purpleTint1,
    score: 580,
  },
  {
    path: arc('4 4', '26.5 23.5'),
    width: 31,
    height: 28,
    place: { left: 159, bottom: 78, turn: -4 },
    delay: 1300,
    duration: 50,
    color: rebrandColors.litLavendar,
    score: 670,
  },
  {
    path: arc('4 4.5', '14.5 25'),
    width: 19,
    height: 29,
    place: { left: 192, bottom: 48, turn: -2 },
    delay: 1350,
    duration: 50,
    color: rebrandColors.skyBlue,
    score: 740,
  },
  {
    path: arc('4 4.5', '6.5 30'),
    width: 11,
    height: 34,
    place: { left: 207, bottom: 7, turn: 0 },
    delay: 1450,
    duration: 50,
    color: rebrandColors.green,
    score: 800,
  },
];
