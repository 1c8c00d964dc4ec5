/*
 * Holds the data behind two ways of explaining automatic payment: the tiles that HowItWorks draws,
 * and a set of four stories. In each tile, icon is handed whole to ScreenEmojis, so its keys have
 * to be props of that component. The line breaks in a label are part of its layout. The stories
 * come from one helper, where a single number gives both the id and the address of the picture.
 */
import { buildConfig } from '@/config/buildConfig';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';

const { blueTint1, purple, greenTint1, redTint1, white, black } = rebrandColors;

/** How a statement gets paid by itself. The pictures lie about each tile. */
export const howItWorksItems = [
  {
    label: 'Add cash to\nyour security\ndeposit',
    icon: {
      name: ImageName.MONEY_BURGER,
      width: 52,
      height: 75,
      emojis: [
        { x: 80, y: -15 },
        { x: -10, y: 10 },
        { x: 90, y: 150 },
      ],
    },
    bgColor: blueTint1,
    textColor: white,
  },
  {
    label: 'It sits there\nsafely',
    icon: {
      name: ImageName.HEAVEN_MONEY,
      width: 90,
      height: 89,
      emojis: [
        { x: 35, y: -40 },
        { x: -30, y: 10 },
        { x: 90, y: 15 },
        { x: 100, y: 145 },
      ],
    },
    bgColor: purple,
    textColor: white,
  },
  {
    label: 'You turn on\nautopay',
    icon: {
      name: ImageName.FLAMINGI_RING_PINK,
      width: 70,
      height: 80,
      emojis: [
        { x: -20, y: -20 },
        { x: 110, y: -10 },
        { x: 50, y: 10 },
        { x: 140, y: 70 },
      ],
    },
    bgColor: greenTint1,
    textColor: black,
  },
  {
    label: 'And never\nmiss a\npayment',
    icon: {
      name: ImageName.BOMB,
      width: 55,
      height: 74,
      emojis: [
        { x: -10, y: -10 },
        { x: 130, y: -30 },
        { x: 70, y: 25 },
        { x: 135, y: 90 },
      ],
    },
    bgColor: redTint1,
    textColor: black,
  },
] as const;

/**
 * The button text is spread in only when given, so without it the key is absent and not undefined.
 * The number 4 gives the id autoPayments4 and a picture named auto_payments_4.png.
 */
const story = (id: number, buttonText?: string) => ({
  id: `autoPayments${id}`,
  photoUrl: `${buildConfig.CONTENT_URL}/images/stories/auto_payments_${id}.png`,
  /** Always told from the beginning. */
  seen: false,
  ...(buttonText && { buttonText }),
});
/**
 * Only the last one brings its own button text. A further story needs a picture with its number in
 * the same folder.
 */
export const autoPaymentsStories = [story(1), story(2), story(3), story(4, 'I got it 🎉')];
