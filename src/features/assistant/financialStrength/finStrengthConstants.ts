import { Dimensions, type ImageSourcePropType } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { getDeprecatedStatusBarHeight } from '@/ui/tokens/deprecatedInsets';
import { AnimationDurations } from '@/ui/tokens/durations';

// Of the drawer, in points. The app is never turned, so that the window keeps its size.
export const HEIGHT = Dimensions.get('window').height - getDeprecatedStatusBarHeight(true);
export const SLIDER_HEIGHT = HEIGHT - 120;
export const HANDLE_HEIGHT = 60;

/** The bell in the frame in which it was designed. */
const SVG_WIDTH = 104;
const SVG_HEIGHT = 470;
const SVG_BORDER = 3;
export const BELL_HEIGHT = (SVG_WIDTH * SLIDER_HEIGHT) / SVG_HEIGHT;
export const BELL_TOP = (SVG_BORDER * SLIDER_HEIGHT) / SVG_HEIGHT;
/** The length of the track: from the middle of the bell to where the handle rests at the bottom. */
export const ADJUSTED_HEIGHT = SLIDER_HEIGHT - BELL_HEIGHT / 2 - HANDLE_HEIGHT / 2;

export const bubbleAnimationObject = { duration: AnimationDurations.short, easing: Easing.out(Easing.quad) };

/** Of each level, the strongest first. */
export const backgroundImages: { outline: ImageSourcePropType; fill: ImageSourcePropType }[] = [
  {
    outline: require('../../../../assets/finStrength/outline/thriving.webp'),
    fill: require('../../../../assets/finStrength/fill/thriving.webp'),
  },
  {
    outline: require('../../../../assets/finStrength/outline/prettygood.webp'),
    fill: require('../../../../assets/finStrength/fill/prettygood.webp'),
  },
  {
    outline: require('../../../../assets/finStrength/outline/doingok.webp'),
    fill: require('../../../../assets/finStrength/fill/doingok.webp'),
  },
  {
    outline: require('../../../../assets/finStrength/outline/getting.webp'),
    fill: require('../../../../assets/finStrength/fill/getting.webp'),
  },
  {
    outline: require('../../../../assets/finStrength/outline/surviving.webp'),
    fill: require('../../../../assets/finStrength/fill/surviving.webp'),
  },
];
export const bellColors = [
  rebrandColors.blue,
  rebrandColors.blueTint1,
  rebrandColors.blueTint2,
  rebrandColors.blueTint3,
  colors.faintBlue,
];
