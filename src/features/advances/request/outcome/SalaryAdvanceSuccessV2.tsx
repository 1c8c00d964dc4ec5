/*
 * Shows the default advice page directly, with no greeting, timer or confetti flag, for users who
 * come from the quick cover offer. The first name from the store fills the bubbles, and the button
 * logs a tap before moving on to the budget breakdown.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import { type ScreenProps, useBlockedBack } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { AnimationDurations } from '@/ui/tokens/durations';
import { requestCopy } from '../requestCopy';
import { LowdownPage } from './LowdownPage';

/**
 * These are the texts of SalaryAdvanceSuccessScreen, not a section of this route's own, so an edit
 * to them shows on both screens.
 */
const { TITLE, CHAT_BUBBLES, CTA } = requestCopy.SalaryAdvanceSuccessScreen.DEFAULT;

/** The same for whoever has just heard the news. */
export default function SalaryAdvanceSuccessV2({ navigation }: ScreenProps<'SalaryAdvanceSuccessV2'>) {
  const firstName = useAppSelector(selectUserFirstName);
  useBlockedBack(true);
  const goOn = () => {
    logEvent({
      route: Routes.SalaryAdvanceSuccessV2,
      component: 'primary_cta',
      action: AnalyticsEventAction.TAPPED,
    });
    navigation.navigate(Routes.BudgetBreakdownScreen, sideways);
  };
  return (
    <ScreenTemplate noScrollView templateType={TemplateTypes.FULLSCREEN}>
      <LowdownPage
        title={TITLE}
        messages={CHAT_BUBBLES(firstName)}
        label={CTA}
        duration={AnimationDurations.standard}
        onPress={goOn}
      />
    </ScreenTemplate>
  );
}
