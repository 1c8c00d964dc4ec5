/*
 * Tells somebody that the transfer could not be covered and offers two ways on: scheduling it for
 * another day, or returning to an amount screen to move less.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { AnimationDirection } from '@/config/enumerations';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { useFirstTopupRoute } from '../useFirstTopupRoute';
import { topupCopy } from './topupCopy';

const route = Routes.CreditBuilderCardOnboardingTopupFailureScreen;
const copy = topupCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** There isn't enough money in the bank: another day, or less of it. */
export default function CreditBuilderCardOnboardingTopupFailureScreen({ navigation }: ScreenProps) {
  // The amount screen isn't fixed here: the hook decides which route the second button leads to.
  const amountPage = useFirstTopupRoute();
  // Replaces this screen instead of stacking on it, so going back from the calendar doesn't land
  // on the failure message again.
  const schedule = () => {
    logTap('primary_cta');
    navigation.replace(Routes.CreditBuilderCardOnboardingScheduleTopupScreen);
  };
  const moveLess = () => {
    logTap('secondary_cta');
    navigation.navigate(amountPage);
  };
  // The copy is declared as const, which makes its arrays readonly; spreading them passes fresh,
  // mutable arrays on.
  return (
    <InterstitialSupertype
      backgroundColor={rebrandColors.bullishBlue}
      image={{
        name: ImageName.BANANA_SKIN,
        width: 232,
        height: 232,
        animationDirection: AnimationDirection.RIGHT,
      }}
      headingLines={[...copy.HEADER]}
      headingFontSize={92}
      headingStyle={{ color: rebrandColors.white }}
      uniformHeadingScale
      chatFlow={[...copy.CHAT_BUBBLES]}
      buttons={[
        { label: copy.CTA, onPress: schedule },
        { label: copy.CTA_SECONDARY, onPress: moveLess },
      ]}
    />
  );
}
