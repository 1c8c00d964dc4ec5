/*
 * Tells the user that the card is in the phone's wallet already, and leads back to the manage
 * screen by either the button or the cross. The route's name both picks the words and marks the
 * logged taps. Sizes are worked out once, as the module loads, from whether the device is small.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { rebrandColors } from '@/ui/tokens/colors';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { nativeWalletCopy } from './nativeWalletCopy';

const route = Routes.CreditBuilderCardAddCardToWalletAlreadyAddedScreen;
const copy = nativeWalletCopy[route];
/**
 * Bound here to the action and the route, so a tap has only to name the component that was
 * pressed.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);
/**
 * Shrinks the picture and the badge on a small device, where scrolling is off as well: the width
 * of 380 becomes 228 and the height of 400 becomes 240, both before `scaledValue`.
 */
const SHRINK = isSmallDevice ? 0.6 : 1;

/**
 * Serves the picture's width and both sides of the badge, so the two keep the same breadth on any
 * device.
 */
const WIDTH = scaledValue(380 * SHRINK);
const stars = [
  { x: 20, y: 120, width: 30, height: 30 },
  { xx: 24, y: 90, width: 44, height: 44 },
  { xx: 70, y: 160, width: 22, height: 22 },
  { x: 60, y: 300, width: 24, height: 24 },
  { xx: 16, y: 320, width: 34, height: 34 },
];

export default function AddCardToWalletAlreadyAddedScreen() {
  const navigation = useStackNavigation();
  // Builds a handler and does nothing yet, which is why it is called while rendering.
  // `leave('close_btn')` gives a function that goes to the manage screen and then logs
  // 'close_btn'; the button differs from it in the logged name alone.
  const leave = (component: string) => () => {
    navigation.navigate(Routes.CreditBuilderCardManageScreen);
    logTap(component);
  };
  return (
    <InterstitialSupertype
      backgroundColor={rebrandColors.blueTint2}
      buttonBackgroundColor={rebrandColors.purpleTint1}
      preventScroll={isSmallDevice}
      image={{
        name: ImageName.CARD_KING,
        width: WIDTH,
        height: scaledValue(400 * SHRINK),
      }}
      headingLines={copy.HEADER}
      headingFontSize={56}
      uniformHeadingScale
      chatFlow={copy.BUBBLES}
      buttons={[{ label: copy.CTA, onPress: leave('primary_btn') }]}
      onClosePress={leave('close_btn')}
    >
      <View aria-hidden style={styles.badge}>
        <SVGComponent
          name={SVGName.BADGE_STAMP}
          width={WIDTH}
          height={WIDTH}
          fillColor={rebrandColors.purple}
        />
      </View>
      <ScreenEmojis name={ImageName.GOLD_STAR} emojis={stars} />
    </InterstitialSupertype>
  );
}

/**
 * Positioned absolutely, so the badge takes no room from the heading and the bubbles.
 */
const styles = StyleSheet.create({ badge: { position: 'absolute', top: 30, left: Spacing.XS } });
