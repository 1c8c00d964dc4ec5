/*
 * Defines every slide: its title, picture, conversation, background and the colours of what
 * surrounds it. The slides are built from shared parts when the module loads, except the two
 * offers, which are built on request because they depend on whether the advert was seen. The
 * device's currency, read once, decides whether those offers join the four common slides, and the
 * joined list is sorted by order.
 */
import type { ReactElement } from 'react';
import type { ViewStyle } from 'react-native';
import { UserCurrencySymbol } from '@/config/enumerations';
import { getLoggedOutUserCurrencySymbol } from '@/state/deviceInformation';
import { HypeMessage, RoastMessage, UserMessage } from '@/ui/bubbles/ChatBubble';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { getDeprecatedStatusBarHeight } from '@/ui/tokens/deprecatedInsets';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { chats, titles } from './introductionCopy';
import { Parachute, Scale } from './motion';
import { conversation, SlidePicture, SlideTitle, TallTitle } from './slideParts';

/**
 * Scenery looks its name up in its own table of animations, so a new name here needs an entry
 * there.
 */
export type SlideBackground = {
  /** From top to bottom. */
  colours: readonly string[];
  /** Moves before the colours. */
  scenery?: 'roastBackground' | 'hypeBackground';
  /** Darkens the scenery behind the buttons. */
  shade?: string;
};

export type IntroductionSlide = {
  /**
   * Also the carousel_name in the logs and a part of the keys in the carousel, so it must be
   * unique within a list.
   */
  id: 'salary_advance' | 'credit' | 'budget' | 'roast' | 'hype' | 'save';
  /**
   * Smaller comes first. After the advert, salary_advance and budget both have 1; the sort is
   * stable and the offers are put in front, so salary_advance stays ahead.
   */
  order: number;
  Title: ReactElement;
  /**
   * Mounted twice in a slide's life: unseen while the slide before is showing, to load the
   * picture, and then in the slide itself.
   */
  Icons: ReactElement;
  /** Each comes `animationDelay` milliseconds after the one before has come. */
  messages: { component: ReactElement; animationDelay: number }[];
  background: SlideBackground;
  primaryButtonColour: string;
  primaryButtonTextColour: string;
  secondaryButtonColour: string;
  secondaryButtonTextColour: string;
  dotColour: string;
  /**
   * Spread into the logo as it is: either a switch between its own colours, or two colours named
   * outright.
   */
  logoProps: { invertedColors: boolean } | { fillColor: string; accentColor: string };
};

const { white, black, blue, purple, red, green, greenTint1, surfacePrimarySelected } = rebrandColors;

/** The logo's colours before an animated background. */
export const Themes = {
  roast: { fillColor: red, accentColor: white },
  hype: { fillColor: greenTint1, accentColor: black },
} as const;

/**
 * The 30 appended to white is a hexadecimal alpha, 48 of 255 or about 19 percent. This works only
 * while white is written as a hash and six digits.
 */
const onDark = {
  primaryButtonColour: white,
  primaryButtonTextColour: blue,
  secondaryButtonColour: `${white}30`,
  secondaryButtonTextColour: white,
  dotColour: white,
};
const onLight = {
  primaryButtonColour: blue,
  primaryButtonTextColour: white,
  secondaryButtonColour: surfacePrimarySelected,
  secondaryButtonTextColour: blue,
  dotColour: black,
};

/**
 * Counted from the top of the carousel, since the pictures lie in a layer that fills it.
 */
const centred = (top: number): ViewStyle => ({ top, alignSelf: 'center' });

/**
 * Already in order, as a phone that pays in pounds gets this very array, unsorted and whatever the
 * advert. The orders 1, 2, 3 and 5 leave 0 and 4 free for the two offers. A title's size is its
 * upper limit: BUDGET at 121 points needs 121 × 2.99, about 362 points of room, and is set smaller
 * where there is less. Heights scaled here are worked out once, when the module loads.
 */
const commonFeatures: IntroductionSlide[] = [
  {
    id: 'budget',
    order: 1,
    Title: <SlideTitle text={titles.budget} width={2.99} size={121} color={white} />,
    Icons: (
      <Scale style={centred(scaleHeight(120, 160))}>
        <SlidePicture name={ImageName.EYE} width={scaleHeight(155, 153)} height={scaleHeight(99, 93)} />
      </Scale>
    ),
    messages: conversation(UserMessage, chats.budget),
    background: { colours: [purple] },
    ...onLight,
    logoProps: { invertedColors: false },
  },
  {
    id: 'roast',
    order: 2,
    Title: <SlideTitle text={titles.roast} width={2.54} size={145} color={red} />,
    Icons: (
      <Scale style={centred(100)}>
        <SlidePicture
          name={ImageName.FINGER}
          width={scaleHeight(100, 150)}
          height={scaleHeight(228, 278)}
          zoom={1.6}
        />
      </Scale>
    ),
    messages: conversation(RoastMessage, chats.roast),
    background: { colours: ['#7A0C3D', '#C41E4E', '#FF5C4D'], scenery: 'roastBackground', shade: '#7A0C3D' },
    ...onDark,
    logoProps: Themes.roast,
  },
  {
    id: 'hype',
    order: 3,
    Title: <SlideTitle text={titles.hype} width={1.95} size={178} color={greenTint1} />,
    Icons: (
      <Scale style={centred(150)}>
        <SlidePicture
          name={ImageName.MOSH}
          width={scaleHeight(100, 155)}
          height={scaleHeight(100, 155)}
          zoom={1.17}
        />
      </Scale>
    ),
    messages: conversation(HypeMessage, chats.hype),
    background: { colours: ['#6A1FD8', '#B04CF0', '#FF8DB4'], scenery: 'hypeBackground' },
    ...onLight,
    logoProps: Themes.hype,
  },
  {
    id: 'save',
    order: 5,
    Title: <SlideTitle text={titles.save} width={1.93} size={121} color={blue} />,
    Icons: (
      <Scale style={centred(scaleHeight(130, 160))}>
        <SlidePicture name={ImageName.PIGGY} width={scaleHeight(100, 135)} height={scaleHeight(100, 135)} />
      </Scale>
    ),
    messages: conversation(UserMessage, chats.save, blue),
    background: { colours: [green] },
    ...onLight,
    logoProps: { invertedColors: false },
  },
];

/** Offers for those who don't pay in pounds. Whoever comes from an advert for the card sees the card first. */
export const usFeatures = (hasSeenAd = false): IntroductionSlide[] => [
  {
    id: 'salary_advance',
    order: hasSeenAd ? 1 : 0,
    Title: <TallTitle text={titles.salaryAdvance} width={3.52} />,
    Icons: (
      // Under the title, which it would cover.
      <Scale style={centred(getDeprecatedStatusBarHeight() + scaleHeight(212, 278))}>
        <SlidePicture
          name={ImageName.OK_ZOMBIE_HAND}
          width={scaleHeight(74, 121)}
          height={scaleHeight(115, 190)}
        />
      </Scale>
    ),
    messages: conversation(UserMessage, chats.salaryAdvance),
    background: { colours: [blue] },
    ...onDark,
    logoProps: { invertedColors: true },
  },
  {
    id: 'credit',
    order: hasSeenAd ? 0 : 4,
    Title: <TallTitle text={titles.credit} width={2.74} />,
    Icons: (
      <Parachute style={{ left: -48, top: 84, alignSelf: 'flex-start' }}>
        <SlidePicture
          name={ImageName.PARACHUTE_CARD}
          width={scaleHeight(128, 181)}
          height={scaleHeight(180, 254)}
        />
      </Parachute>
    ),
    messages: conversation(UserMessage, {
      ...chats.credit,
      fenuMsgTwo: hasSeenAd ? chats.credit.fenuMsgTwoTest : chats.credit.fenuMsgTwo,
    }),
    background: { colours: [blue] },
    ...onDark,
    logoProps: { invertedColors: true },
  },
];

// Read once: what is offered must not change while the app runs.
const paysInPounds = getLoggedOutUserCurrencySymbol() === UserCurrencySymbol.GBP;

/** The slides for this device, in order. */
export const features = (hasSeenAd: boolean): IntroductionSlide[] =>
  paysInPounds
    ? commonFeatures
    : [...usFeatures(hasSeenAd), ...commonFeatures].sort((one, other) => one.order - other.order);
