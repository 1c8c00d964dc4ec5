/*
 * Fills the reminder to set up the credit-builder card with the amount to be gained, and leads to
 * the first page of that setup when pressed. The press is logged before the navigation.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { CreditBuilderCardSetupReminderCard } from '@/features/card/state/CreditBuilderCardSetupReminderCard';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { requestCopy } from '../requestCopy';

const copy = requestCopy.CBC_SETUP_REMINDER_CARD;

/** How much more it would be once the credit-builder card, paid for already, is set up. */
export function CreditBuilderSetupIncentiveCard({ incentiveValue }: { incentiveValue: number }) {
  const navigation = useStackNavigation();
  const setUp = () => {
    // Logged under the amount page, since this card is a part of it and has no route of its own.
    logActionEvent(AnalyticsEventAction.TAPPED, Routes.SalaryAdvanceAmountScreen)('cta_pressed');
    // The setup is handed the credit-score page as its way back, not the amount page it was opened
    // from.
    navigation.navigate(Routes.CreditBuilderCardOnboardingSetupCardIntroScreen, {
      onBackRoute: Routes.PlusCreditScoreScreen,
    });
  };
  return (
    <CreditBuilderCardSetupReminderCard
      header={copy.HEADER(incentiveValue)}
      subheader={copy.SUBHEADER(incentiveValue)}
      onPress={setUp}
    />
  );
}
