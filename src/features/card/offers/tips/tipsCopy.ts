/*
 * Holds the words, colours and pictures of the card tips, in one record for each route. The hub
 * walks through the records to build its tiles and navigates by their keys, while the tip page
 * looks up its record by its own route name. The same record thus feeds both ends of a tap, and
 * they can't drift apart. Record over TipRoute makes the compiler ask for an entry for every name
 * in the union.
 */
import type { ImageSourcePropType } from 'react-native';
import { screenPictures } from '@/ui/pictures/generated/pictureTable';
import { TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

/**
 * Words that belong to no single tip: the first two head the hub, and the last stands above the
 * list on each tip's page.
 */
export const tipsCopy = {
  HOT_TAKES: 'Credit builder\ncard hot takes',
  BEEF_UP: 'Beef up your credit burger with these hot takes on how to get the most from your card 🍔',
  THINGS_TO_DO: 'Things you can do',
};

/**
 * Marks the stressed runs inside a paragraph; runs without a weight pass undefined on to Text.
 */
const { BOLD } = TextWeight;

/**
 * These strings are passed to navigate as they are, so each has to match a key among the screens
 * of cardOffers. A new tip needs its name here, a record below and a screen registered there.
 */
export type TipRoute =
  | 'CreditBuilderCardTipsCashScreen'
  | 'CreditBuilderCardTipsThingsScreen'
  | 'CreditBuilderCardTipsBillsScreen'
  | 'CreditBuilderCardTipsScoreScreen'
  | 'CreditBuilderCardTipsBuilderScreen';

/**
 * The runs of a description are joined with nothing between them, so each has to bring its own
 * space, as "credit limit. " does before "FYI, ". The width and height inside tile apply to the
 * hub's picture alone; the one behind the page is stretched to cover it.
 */
type Tip = {
  /**
   * Fills the tile's box in the hub and the whole background of the page, which ties the two
   * together.
   */
  color: string;
  /** What leads to the page, in the hub. */
  tile: { subtitle: string; title: string; picture: ImageSourcePropType; width: number; height: number };
  /** Lies behind the page’s words. */
  picture: ImageSourcePropType;
  /**
   * The page's own heading, apart from the tile's shorter one: "Cash" on the tile becomes "About
   * adding cash" here. Its line breaks are chosen for very large type.
   */
  title: string;
  /** One paragraph. */
  description: { text: string; weight?: TextWeight }[];
  /**
   * Each string becomes one dotted line. The heading above them is drawn regardless of their
   * number, so an empty list would leave it standing over nothing.
   */
  todo: string[];
};

/** In the order of their tiles. */
export const builderTips: Record<TipRoute, Tip> = {
  CreditBuilderCardTipsCashScreen: {
    color: rebrandColors.greenTint2,
    tile: { subtitle: 'Adding', title: 'Cash', picture: screenPictures.hubCash, width: 152, height: 224 },
    picture: screenPictures.tipsCash,
    title: 'About\nadding\ncash',
    description: [
      { text: 'The cash you add is your security deposit, and that becomes your credit limit. ' },
      { text: 'FYI, ', weight: BOLD },
      { text: 'you can spend all of it, down to the last cent. Go on, ' },
      { text: 'we don’t report your utilization', weight: BOLD },
    ],
    todo: [
      'Add some of your income to your card each payday',
      'Set up a monthly transfer, then forget that you did',
    ],
  },
  CreditBuilderCardTipsThingsScreen: {
    color: rebrandColors.purpleTint1,
    tile: { subtitle: 'Buying', title: 'Things', picture: screenPictures.hubThings, width: 133, height: 213 },
    picture: screenPictures.tipsThings,
    title: 'More on\nbuying\nthings',
    description: [
      {
        text: 'Use your card at least once a month. It doesn’t matter what for, a coffee will do. What counts is that you spend a bit, and then pay it off',
      },
    ],
    todo: [
      'Buy something with your card every month',
      'Put a bill or a subscription on it, and it’ll use itself',
    ],
  },
  CreditBuilderCardTipsBillsScreen: {
    color: rebrandColors.redTint2,
    tile: {
      subtitle: 'All about',
      title: 'Bills',
      picture: screenPictures.hubBills,
      width: 102,
      height: 136,
    },
    picture: screenPictures.tipsBills,
    title: 'All\nabout\nbills',
    description: [
      {
        text: 'Nothing makes a credit score happier than being paid on time. So pay off your card balance each month, and your other bills by the day they’re due',
      },
    ],
    todo: [
      'Keep credit building switched on, so your card balance is never paid late',
      'Set reminders for all your other bills',
    ],
  },
  CreditBuilderCardTipsScoreScreen: {
    color: rebrandColors.blueTint2,
    tile: {
      subtitle: 'Stalking your',
      title: 'Score',
      picture: screenPictures.hubScore,
      width: 85,
      height: 127,
    },
    picture: screenPictures.tipsScore,
    title: 'Stalking\nyour\nscore',
    description: [
      {
        text: 'Have a look at your credit score now and then. It doesn’t mind being stared at, and you’ll be the first to know if something’s off',
      },
    ],
    todo: ['Follow your score on the Borrow tab', 'See how it changes from month to month'],
  },
  CreditBuilderCardTipsBuilderScreen: {
    color: rebrandColors.jollyOrange,
    tile: {
      subtitle: "What's after",
      title: 'Zaduzaz?',
      picture: screenPictures.hubBuilder,
      width: 121,
      height: 137,
    },
    picture: screenPictures.tipsBuilder,
    title: "What's\nAfter\nBuilder?",
    description: [
      {
        text: 'Once your score has gone up, you could move on to a regular credit card. You’ll have earned it, one grocery run at a time',
      },
    ],
    todo: ['Be patient. Good scores take months, not days'],
  },
};
