/*
 * Holds the texts for the moment after approval and builds the chat bubbles from what is known of
 * the delivery and the boost. The variants share one builder or the same constants, and missing
 * details shorten a sentence or drop a bubble instead of leaving a gap.
 */
import { formatSimpleDateRange } from '@/utils/dates';

const BUBBLE_1 =
  'You can use your virtual card to buy sh*t online while you wait for your plastic one to arrive in the mail';
const BUBBLE_2 = 'You can also add it to your mobile wallet to start shopping instore right this second';
const TO_CARD = 'To the virtual card 👉';

/**
 * Delivery details may be missing in three ways; null, undefined and the empty string are treated
 * alike below.
 */
type Text = string | null | undefined;

function describeDelivery(address: Text, earliest: Text, latest: Text) {
  // Needs both ends: with the earliest day alone there is no range, and the sentence falls back to
  // one without dates.
  const range = earliest && latest && formatSimpleDateRange(earliest, latest);
  if (address && range)
    return `Your new card will be delivered to ${address} and will arrive between ${range}`;
  if (address) return `Your new card's on its way and will be delivered to ${address}`;
  return range ? `Your new card's on its way and will arrive between ${range}` : "Your new card's on its way";
}

/**
 * Called in two steps: first with the closing line, then with the delivery details. A boost of 10
 * gives three bubbles; a boost of 0 or none gives two, as zero counts as no boost.
 */
const bubblesWith =
  (last: string) =>
  (address: Text, earliest: Text, latest: Text, boost?: number): string[] => [
    ...(boost
      ? [
          `You now have access to that\ndelicious <user_currency>${boost} cash advance boost\n(if you’re eligible) ✨`,
        ]
      : []),
    describeDelivery(address, earliest, latest),
    last,
  ];

/** The card is theirs. */
export const successCopy = {
  HEADER: 'Approved,\nyou’re ready\nto build\ncredit',
  CTA: TO_CARD,
  BUBBLE_1,
  BUBBLE_2,
  /** For phones whose wallet can take the card. */
  APPLE_PAY: {
    HEADING: ['All done'],
    CHAT_BUBBLES: bubblesWith(
      'Add your Zaduzaz card to your mobile wallet to start shopping in stores or online immediately',
    ),
    CTA: 'Track my card',
  },
  DEFAULT: {
    HEADING: ['all done'],
    CHAT_BUBBLES: bubblesWith('Use your virtual card to shop in-store or buy sh*t online right away'),
    CTA: 'To my virtual card 👉',
  },
  WITH_BONUS: {
    HEADER: (firstName = '') => `You’re approved\n${firstName}`,
    CHAT_BUBBLES: (boost: number | '' = '') => [
      `You now have access to that delicious <user_currency>${boost} cash advance boost (if you’re eligible) ✨`,
      BUBBLE_1,
      BUBBLE_2,
    ],
    CTA: TO_CARD,
  },
} as const;
