/*
 * Shows an advance that is repaid in parts: the active loan on top, if there is one to show, and
 * the list of repayments below. Both parts read from the store, so the screen needs no route
 * parameters.
 */
import { StyleSheet, View } from 'react-native';
import { WebReferral } from '@/config/enumerations';
import { FeatureAccess } from '@/config/features';
import { PlusPageContainer } from '@/features/advances/borrow/PlusPageContainer';
import { Routes } from '@/navigation/routes';
import { useCanUseFeature } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { Spacing } from '@/ui/tokens/spacing';
import { referralParam } from '@/utils/referral';
import { SalaryAdvanceState } from '../salaryAdvanceEnums';
import { selectSalaryAdvanceData } from '../salaryAdvanceSelectors';
import { ActiveLoan } from '../tab/ActiveLoan';
import { useManageAdvance } from '../useManageAdvance';
import { InstallmentLoanRepayments } from './InstallmentLoanRepayments';

/** An advance that is repaid in parts. */
export default function BorrowInstallmentLoanScreen() {
  // Guards the loan card alone. The repayments are rendered without this access too, and hide
  // themselves when the store has no installments.
  const canUse = useCanUseFeature(FeatureAccess.INSTALLMENT_LOAN);
  const advance = useAppSelector(selectSalaryAdvanceData);
  // Called on each render, whether or not the card is shown, because a hook can't sit inside the
  // condition below.
  const manage = useManageAdvance(referralParam(WebReferral.BRAMBLEFIN_BORROW_TAB));
  return (
    <PlusPageContainer noPadding screen={Routes.BorrowInstallmentLoanScreen}>
      {canUse && advance.state === SalaryAdvanceState.ACTIVE_LOAN && (
        <ActiveLoan isInstallmentLoan data={advance} onPress={manage} />
      )}
      <View style={styles.repayments}>
        <InstallmentLoanRepayments />
      </View>
    </PlusPageContainer>
  );
}

const styles = StyleSheet.create({ repayments: { margin: Spacing.S, marginTop: Spacing.M } });
