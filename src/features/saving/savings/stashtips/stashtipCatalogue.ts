/*
 * Holds the fixed texts and the picture for each kind of stashtip, looked up by category. Because
 * the table is a Record over the whole enum, a new category doesn't compile until it has an entry
 * here. Some texts contain the user_currency placeholder, which nothing in this table replaces
 * with a symbol.
 */
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { AutoSaveCategory } from '../savingsEnums';

type Stashtip = {
  title: string;
  description: string;
  longDescription: string;
  image: ImageName;
  /**
   * A whole sentence that is ready to show, not a number to calculate with.
   */
  estimatedSaveAmount: string;
};

/**
 * The dollar sign belongs to the template syntax and isn't printed: savedAYear(120) puts 120
 * straight after the currency placeholder.
 */
const savedAYear = (amount: number) => `People save around <user_currency>${amount} a year with this hack`;

/** What the user reads and sees of each kind of stashtip. */
export const stashtipCatalogue: Record<AutoSaveCategory, Stashtip> = {
  [AutoSaveCategory.AUTO]: {
    title: 'Smart save',
    description: 'Set money aside automatically',
    longDescription: 'Fenu uses robot magic (*ahem* algorithms) to save money based on your spending habits.',
    image: ImageName.SKULL_STARS,
    estimatedSaveAmount: savedAYear(120),
  },
  [AutoSaveCategory.MERCHANT_SAVE]: {
    title: 'Swear jar',
    description: 'Get fined for spends you want to avoid',
    longDescription: 'Save a little money every time you buy something you shouldn’t. It hurts so good??',
    image: ImageName.MIDDLE_FINGER,
    estimatedSaveAmount: savedAYear(100),
  },
  [AutoSaveCategory.ROUND_UP]: {
    title: 'Round up',
    description: 'Every spend rounds up to the nearest dollar',
    longDescription:
      'Your <user_currency>2.50 coffee? Fenu will round it up to <user_currency>3.00 and put that <user_currency>0.50 away. She loves you like that.',
    image: ImageName.PLANT_POT,
    estimatedSaveAmount: savedAYear(108),
  },
  [AutoSaveCategory.SET_AND_FORGET]: {
    title: 'Set & Forget',
    description: 'Never think about savings again',
    longDescription: 'Never think about savings again. Pick a number and let Fenu save for you',
    image: ImageName.PIG_STARS,
    estimatedSaveAmount: savedAYear(108),
  },
};
