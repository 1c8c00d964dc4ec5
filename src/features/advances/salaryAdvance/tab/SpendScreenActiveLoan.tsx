/*
 * Shows the running advance as a section of the Spend tab, and nothing in any other state. The
 * advance comes from the store; a tap is logged and then handed to the shared manage hook, which
 * opens the repayment page.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { SpendScreenSection } from '@/features/money/spend/SpendScreenSection';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { SalaryAdvanceState } from '../salaryAdvanceEnums';
import { selectSalaryAdvanceData } from '../salaryAdvanceSelectors';
import { tabCopy } from '../tabCopy';
import { useManageAdvance } from '../useManageAdvance';
import { ActiveLoan } from './ActiveLoan';

/** On the Spend tab: what was paid out to the card that the user looks at. */
export default function SpendScreenActiveLoan() {
  // All hooks stand above the early return, because React needs the same hooks in the same order
  // on each render, also when the advance becomes active or ends.
  const advance = useAppSelector(selectSalaryAdvanceData);
  const manage = useManageAdvance();
  const isActive = advance.state === SalaryAdvanceState.ACTIVE_LOAN;
  // Also called when nothing is drawn; the null status then tells that case apart from a visible
  // loan.
  useLogRendered({
    component: 'SpendScreenActiveLoan',
    extra: { loanStatus: isActive ? advance.loanStatus : null },
  });
  if (!isActive) return null;

  const onPress = () => {
    logEvent({
      route: Routes.SpendScreen,
      component: 'active_loan_cta',
      action: AnalyticsEventAction.TAPPED,
    });
    // Logged first, since this leaves the tab for a page or a web view.
    manage();
  };
  return (
    <SpendScreenSection title={tabCopy.ACTIVE_LOAN_HEADER}>
      <ActiveLoan data={advance} onPress={onPress} as="content" />
    </SpendScreenSection>
  );
}
