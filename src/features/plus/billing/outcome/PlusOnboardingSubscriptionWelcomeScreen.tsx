import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { AnimationDirection } from '@/config/enumerations';
import { PlusOnboardingChecklistEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { selectActiveSubscriptionData } from '@/features/plus/subscription/subscriptionSlice';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { formatDate, SHORT_DAY_MONTH_DATE } from '@/utils/dates';
import { plusBillingCopy } from '../plusBillingCopy';

const route = Routes.PlusOnboardingSubscriptionWelcomeScreen;
const copy = plusBillingCopy[route];
const { CHANGE_BILLING_CTA, CHANGE_BILLING_SECONDARY_CTA } = copy;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** Greets the new subscriber, who may want to be billed on another day. */
export default function PlusOnboardingSubscriptionWelcomeScreen({ navigation }: ScreenProps<typeof route>) {
  const firstName = useAppSelector(selectUserFirstName);
  const endAt = useAppSelector(selectActiveSubscriptionData)?.endAt;
  const nextBilling = endAt && formatDate(endAt, SHORT_DAY_MONTH_DATE);

  const changeBillingDay = () => {
    logTap('primary_cta', { cta: CHANGE_BILLING_CTA });
    navigation.navigate(Routes.PlusEditBillingDateScreen, {
      exitRoute: Routes.PlusEditBillingDateSuccessScreen,
      changeLaterRoute: Routes.PlusOnboardingChecklistScreen,
      ...sideways,
    });
  };
  const goOn = () => {
    if (!navigation.isFocused()) return;
    logTap('secondary_cta', { cta: CHANGE_BILLING_SECONDARY_CTA });
    navigation.replace(Routes.PlusOnboardingChecklistScreen, {
      ...sideways,
      entryPoint: { from: route, event: PlusOnboardingChecklistEntryEvents.WELCOME_NOT_NOW_BUTTON_PRESS },
    });
  };

  return (
    <InterstitialSupertype
      withPerformanceMetrics
      route={route}
      backgroundColor={rebrandColors.greenTint2}
      image={{
        name: ImageName.HAND_WAVE,
        width: 225,
        height: 225,
        animationDirection: AnimationDirection.LEFT,
      }}
      headingLines={[...copy.TITLE]}
      headingFontSize={76}
      uniformHeadingScale
      chatFlow={
        nextBilling ? copy.CHANGE_BILLING_NEXT_DATE_CHAT(firstName, nextBilling) : copy.CHAT(firstName)
      }
      buttons={[
        { label: CHANGE_BILLING_CTA, onPress: changeBillingDay },
        { label: CHANGE_BILLING_SECONDARY_CTA, onPress: goOn, style: styles.plain },
      ]}
    />
  );
}

const styles = StyleSheet.create({ plain: { backgroundColor: 'transparent' } });
