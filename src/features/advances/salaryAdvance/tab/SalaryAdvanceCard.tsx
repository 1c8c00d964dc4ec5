/*
 * Puts together the advances section: a header, one card for the state of the advance, and a card
 * about the subscription when advances are locked. The state in the store selects the middle card,
 * so a change there swaps the card without any input from the parent. Repayment is opened by one
 * handler, shared by the active loan and the locked card. Users outside the US get nothing.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { selectSalaryAdvanceLevelUpChallenges } from '@/features/advances/awards/awardSelectors';
import { selectSubscriptionData } from '@/features/plus/subscription/subscriptionSlice';
import { selectIsUSUser } from '@/features/profile/user/userSlice';
import { useAppSelector } from '@/state/hooks';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { SpotAmountCarouselBorrowTab } from '../carousel/SpotAmountCarouselBorrowTab';
import { SalaryAdvanceState } from '../salaryAdvanceEnums';
import { useShouldAdvancesBeLocked } from '../salaryAdvanceHooks';
import {
  isCheckingEligibility,
  selectEligibleAmounts,
  selectEligibleReason,
  selectIsDirectDepositRepaymentMethod,
  selectPossibleAmounts,
  selectSalaryAdvanceData,
  selectUnlockableAmount,
} from '../salaryAdvanceSelectors';
import { buildSpotAmounts } from '../spotAmounts';
import { tabCopy } from '../tabCopy';
import { useManageAdvance } from '../useManageAdvance';
import { ActiveLoan } from './ActiveLoan';
import { AdvancesLockedCard } from './AdvancesLockedCard';
import { advanceCardCommonStyles } from './advanceCardCommonStyles';
import { CheckEligibility } from './CheckEligibility';
import { CoolOff } from './CoolOff';

type Props = { /** Without margins, for a page that has its own. */ alternateStyle?: boolean };

/** How the user stands with advances: what they can have, what they owe, or when to come back. */
export function SalaryAdvanceCard({ alternateStyle = false }: Props) {
  const isUSUser = useAppSelector(selectIsUSUser);
  const advance = useAppSelector(selectSalaryAdvanceData);
  const isDirectDepositRepaymentMethod = useAppSelector(selectIsDirectDepositRepaymentMethod);
  const subscription = useAppSelector(selectSubscriptionData);
  const isLocked = useShouldAdvancesBeLocked();
  const openRepayment = useManageAdvance({ isDirectDepositEnabledAdvance: isDirectDepositRepaymentMethod });
  // Has to stay below the hooks: returning earlier would change how many of them run once the
  // user's country becomes known, and React doesn't allow that.
  if (!isUSUser) return null;

  // Logs the loan state before opening repayment, so a tap on either card leaves the same event.
  const manage = () => {
    logEvent({
      component: 'SalaryAdvanceCard',
      action: AnalyticsEventAction.TAPPED,
      extra: { loanState: advance.state, isDirectDepositRepaymentMethod },
    });
    openRepayment();
  };
  // The locked card stands below the state card and doesn't replace it, so a user with a locked
  // subscription still sees what they owe. It needs both a state and a plan name; while either is
  // missing, it is left out even though advances are locked.
  return (
    <View style={styles.sections}>
      <View style={!alternateStyle && advanceCardCommonStyles.contentContainer}>
        <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.HEADLINE}>
          {tabCopy.SA_CARD_TITLE}
        </Header>
        <Text color={rebrandColors.textSubdued}>{tabCopy.SA_CARD_SUBTITLE}</Text>
      </View>
      <StateCard alternateStyle={alternateStyle} onManage={manage} />
      {isLocked && subscription?.state && subscription.userFriendlyName && (
        <View style={advanceCardCommonStyles.contentContainer}>
          <AdvancesLockedCard
            subscriptionState={subscription.state}
            planTitle={subscription.userFriendlyName}
            hasOutstandingAdvance={advance.state === SalaryAdvanceState.ACTIVE_LOAN}
            onPressCancelled={manage}
          />
        </View>
      )}
    </View>
  );
}

/**
 * A state without a case renders nothing here, and the header above remains. Only the eligibility
 * and cool-off cards take alternateStyle; the other two look the same on either kind of page.
 */
function StateCard({ alternateStyle, onManage }: { alternateStyle: boolean; onManage: () => void }) {
  const advance = useAppSelector(selectSalaryAdvanceData);
  const isChecking = useAppSelector(isCheckingEligibility);
  switch (advance.state) {
    case SalaryAdvanceState.CHECK_ELIGIBILITY:
      return <CheckEligibility isChecking={isChecking} alternateStyle={alternateStyle} />;
    case SalaryAdvanceState.STICKY_ELIGIBILITY:
      return <StickyEligibleAmounts />;
    case SalaryAdvanceState.ACTIVE_LOAN:
      // Neither optional prop is passed, so the loan appears as a raised card with the label for
      // repaying now.
      return <ActiveLoan data={advance} onPress={onManage} />;
    case SalaryAdvanceState.COOL_OFF:
      return <CoolOff data={advance} alternateStyle={alternateStyle} />;
    default:
      return null;
  }
}

/** An offer that holds for a while: the amounts to choose from, and those that can be unlocked. */
function StickyEligibleAmounts() {
  const possible = useAppSelector(selectPossibleAmounts);
  const eligible = useAppSelector(selectEligibleAmounts);
  const unlockable = useAppSelector(selectUnlockableAmount);
  const challenges = useAppSelector(selectSalaryAdvanceLevelUpChallenges);
  const eligibleReason = useAppSelector(selectEligibleReason);
  // The lock doesn't hide the amounts; it goes into buildSpotAmounts together with the unlockable
  // amount and the challenges.
  const isLocked = useShouldAdvancesBeLocked();
  // Until both the possible and the eligible amounts are known there is nothing to build the
  // carousel from.
  if (!possible || !eligible) return null;
  return (
    <SpotAmountCarouselBorrowTab
      items={buildSpotAmounts(possible, eligible, unlockable, challenges, eligibleReason, isLocked)}
    />
  );
}

const styles = StyleSheet.create({ sections: { gap: Spacing.S } });
