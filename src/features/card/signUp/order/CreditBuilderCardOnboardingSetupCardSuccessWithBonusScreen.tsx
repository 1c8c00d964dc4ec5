/*
 * Closes the order with the card, sparkles around it and a greeting that uses the first name from
 * the store. The incentive comes in through the params and decides whether the first bubble is
 * shown. Nothing is requested here, so the button is neither disabled nor loading, and pressing it
 * logs the tap and goes to the card.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { AnimatedSparkles, type Sparkle } from '@/features/card/onSpend/drawers/AnimatedSparkles';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleHeight, scaleSmallDevice, scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { CardStage } from '../CardStage';
import { successCopy } from './successCopy';
import { useGoToCard } from './useGoToCard';

declare module '@/navigation/routes' {
  interface RouteParams {
    /**
     * Optional, since the screen also works without it and then shows one bubble fewer.
     */
    CreditBuilderCardOnboardingSetupCardSuccessWithBonusScreen: { incentiveValue?: number };
  }
}

const route = Routes.CreditBuilderCardOnboardingSetupCardSuccessWithBonusScreen;
const copy = successCopy.WITH_BONUS;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);
const { second, tiny, short } = AnimationDurations;
/**
 * Both measures are chosen as a pair, 320 by 205 or 350 by 230, so a width never meets the height
 * of the other size.
 */
const card = scaleSmallDevice({ width: 320, height: 205 }, { width: 350, height: 230 });

/**
 * Each delay starts from the same base and the later ones add to it, so the sparkles appear one
 * after another. They are placed from the top and right edges. As the list is built when the
 * module loads, AnimatedSparkles gets the same array on each render.
 */
const sparkles: Sparkle[] = [
  {
    name: ImageName.SPARKLE_YELLOW,
    width: 33,
    height: 44,
    delay: second,
    style: { top: scaleHeight(20, 70), right: scaleWidth(80, 90) },
  },
  {
    name: ImageName.SPARKLE_YELLOW,
    width: 52,
    height: 68,
    delay: second + tiny,
    style: { top: scaleHeight(60, 110), right: 40 },
  },
  {
    name: ImageName.SPARKLE,
    width: 35,
    height: 45,
    delay: second + short,
    style: { top: scaleHeight(155, 205), right: scaleWidth(60, 80) },
  },
];

/** The card is ordered, and makes all future advances larger. */
export default function CreditBuilderCardOnboardingSetupCardSuccessWithBonusScreen({
  route: { params },
}: ScreenProps<typeof route>) {
  const firstName = useAppSelector(selectUserFirstName);
  // The tap is logged through the hook's callback, which keeps it tied to the way to the card.
  const goToCard = useGoToCard(() => logTap('cta_press'));
  // Undefined when either the params or the value is missing. A value of 0 is treated in the same
  // way below, as both are falsy.
  const boost = params?.incentiveValue;
  // Built in either case and cut afterwards: with 50 the whole list is shown, while with undefined
  // or 0 slice(1) leaves out the first bubble. That first place therefore has to stay with the
  // text about the incentive.
  const bubbles = copy.CHAT_BUBBLES(boost);
  return (
    <CardStage
      route={route}
      picture={
        <View style={styles.card}>
          <Image name={ImageName.CREDIT_BUILDER_CARD_PERSPECTIVE} {...card} />
        </View>
      }
      header={copy.HEADER(firstName)}
      size={52}
      bubbles={boost ? bubbles : bubbles.slice(1)}
      bubblesDelay={1900}
      buttonsDelay={0}
      buttons={<Button label={copy.CTA} onPress={goToCard} />}
    >
      <AnimatedSparkles sparkles={sparkles} />
    </CardStage>
  );
}

/**
 * Turn and shift are on the view around the picture, so the picture keeps its plain width and
 * height. The negative margin moves the card left, by 40 or 70 depending on the device.
 */
const styles = StyleSheet.create({
  card: { marginLeft: scaleSmallDevice(-40, -70), transform: [{ rotate: '10deg' }] },
});
