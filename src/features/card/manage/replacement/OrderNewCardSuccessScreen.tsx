/*
 * Celebrates the order with a stamp, a parachute that floats down and chat bubbles, and requests
 * the card details as soon as it opens. The fall is described once at module level as a function
 * of progress from 0 to 1, and Clip plays it over the picture. The button logs two events and goes
 * to the spend page.
 */
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { TentacleCup } from '@/features/assistant/richChat/illustrations/TentacleCup';
import { getCreditBuilderCardDetails } from '@/features/card/state/cardActions';
import { CardEvents } from '@/features/card/state/cardEvents';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Clip } from '@/ui/animation/Clip';
import { timeline } from '@/ui/animation/timeline';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Button } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { SplashPage } from '@/ui/templates/SplashPage';
import { HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { isSmallDevice, SCREEN_HEIGHT } from '@/ui/tokens/screenScaleUtils';
import { useOnOpen } from '@/utils/hooks';
import { replacementCopy } from './replacementCopy';

const copy = replacementCopy.NEW_CARD_SUCCESS;
/**
 * Built outside the component, so ChatBubbles gets the same array on each render.
 */
const bubbles = [copy.DESCRIPTION_LINE_1, copy.DESCRIPTION_LINE_2];
/**
 * Width and height alike. With the offsets in the styles, the stamp reaches past its container at
 * the top and on the right.
 */
const STAMP = 330;

/** The parachute ends above the heading. */
const HEIGHT = SCREEN_HEIGHT / 6;
/**
 * Where the fall begins, relative to the resting place: 130 points higher.
 */
const ABOVE = -130;
/**
 * Half of the sideways path, which runs from 15 points right of the resting column to 15 left of
 * it.
 */
const DRIFT = 15;
/**
 * At progress 0 the picture stands at y -130 and x 15, halfway at -65 and 0, and at the end at 0
 * and -15. The rest position is therefore the styled one moved 15 points to the left; a change to
 * DRIFT shifts it as well.
 */
const fall = timeline(
  progress => ({
    transform: [{ translateY: ABOVE * (1 - progress) }, { translateX: DRIFT * (1 - 2 * progress) }],
  }),
  [0, { to: 1, over: AnimationDurations.parachuteFall }],
  { easing: 'ease-in' },
);

/** The new card sets out. */
export default function OrderNewCardSuccessScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Asks for the details anew, so that the store can learn of the new card before the user gets to
  // the spend page.
  useOnOpen(() => {
    dispatch(getCreditBuilderCardDetails.request());
  });
  // Both events belong to the one tap and are logged before the page is left.
  const leave = () => {
    logEventDeprecated(CardEvents.BIRTH_NEW_CARD);
    logEventDeprecated(CardEvents.CBC_ORDER_NEW_CARD_SUCCESS_SCREEN_PRIMARY_BTN_TAPPED);
    navigation.navigate(Routes.SpendScreen);
  };
  return (
    <SplashPage
      uppercase
      isLeftAligned
      backgroundColor={rebrandColors.purpleTint1}
      heading={copy.TITLE}
      size={75}
      lineHeight={66}
      weight={HeaderWeight.BLACK}
      Pictures={
        <>
          <SVGComponent
            name={SVGName.BADGE_STAMP}
            width={STAMP}
            height={STAMP}
            fillColor={rebrandColors.redTint1}
            style={styles.stamp}
          />
          <Clip motion={fall} style={styles.parachute}>
            <Image name={ImageName.CARD_PARACHUTE} width={HEIGHT * 0.79} height={HEIGHT} />
          </Clip>
        </>
      }
      Middle={
        <View>
          <ChatBubbles animateBubbles messages={bubbles} initialDelay={AnimationDurations.second} />
          {/* Low phones have no room for all of it. */}
          {!isSmallDevice && <TentacleCup animateIn delay={AnimationDurations.normal} />}
        </View>
      }
    >
      <Button label={copy.CTA} onPress={leave} />
    </SplashPage>
  );
}

/**
 * Both pictures are absolute, so they take no room in the layout and may overlap.
 */
const styles = StyleSheet.create({
  stamp: { position: 'absolute', top: -90, right: -110 },
  // Beside the cross.
  parachute: { position: 'absolute', top: 0, right: 35 },
});
