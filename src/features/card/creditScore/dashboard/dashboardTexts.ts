/*
 * Arranges the dashboard's copy by score range, so that one lookup gives the texts for both halves
 * of the panel. The record covers every range: one added to CreditScoreRange does not compile
 * until it has its texts here.
 */
import { creditScoreCopy } from '../creditScoreCopy';
import { CreditScoreRange } from '../creditScoreEnums';

const copy = creditScoreCopy.CREDIT_SCORE_DASHBOARD;
/**
 * The caption on the left for each range but Poor, which has a dash in place of a rate and so gets
 * the remark about mortgages.
 */
const home = copy.ANNUAL_HOME_PERCENTAGE;
const car = copy.ANNUAL_CAR_PERCENTAGE;

type Texts = Record<'leftHeader' | 'leftSubheader' | 'rightHeader' | 'rightSubheader', string>;

/** What a home and a car may cost somebody whose score lies in the range. */
export const dashboard: Record<CreditScoreRange, Texts> = {
  [CreditScoreRange.POOR]: {
    leftHeader: copy.POOR_SCORE_HEADER_LEFT,
    leftSubheader: copy.TRICKY_MORTGAGE,
    rightHeader: copy.POOR_SCORE_HEADER_RIGHT,
    rightSubheader: car,
  },
  [CreditScoreRange.FAIR]: {
    leftHeader: copy.FAIR_SCORE_HEADER_LEFT,
    leftSubheader: home,
    rightHeader: copy.FAIR_SCORE_HEADER_RIGHT,
    rightSubheader: car,
  },
  [CreditScoreRange.GOOD]: {
    leftHeader: copy.GOOD_SCORE_HEADER_LEFT,
    leftSubheader: home,
    rightHeader: copy.GOOD_SCORE_HEADER_RIGHT,
    rightSubheader: car,
  },
  [CreditScoreRange.VERY_GOOD]: {
    leftHeader: copy.VERY_GOOD_SCORE_HEADER_LEFT,
    leftSubheader: home,
    rightHeader: copy.VERY_GOOD_SCORE_HEADER_RIGHT,
    rightSubheader: car,
  },
  [CreditScoreRange.EXCELLENT]: {
    leftHeader: copy.EXCELLENT_SCORE_HEADER_LEFT,
    leftSubheader: home,
    rightHeader: copy.EXCELLENT_SCORE_HEADER_RIGHT,
    rightSubheader: car,
  },
};
