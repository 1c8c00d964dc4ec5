/*
 * Turns the state of an advance into a coloured pill. A helper picks text and colour together, so
 * the two can't drift apart, and the component only draws them.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Label } from '@/ui/text/Label';
import { rebrandColors } from '@/ui/tokens/colors';
import { SalaryAdvanceLoanState } from '../salaryAdvanceEnums';
import { advanceHistoryStateLabels, tabCopy } from '../tabCopy';

type Props = {
  /** A `SalaryAdvanceLoanState`. */
  status?: string;
  overdue?: boolean;
  style?: StyleProp<ViewStyle>;
};

const { LABELS } = tabCopy;

/**
 * The order of the checks decides: a failed payout beats overdue, and overdue beats the status.
 * DUE with overdue set gives the red overdue pill, not the orange one.
 */
function lookOf(status?: string, overdue?: boolean) {
  // Money that never came can't be overdue.
  if (status === SalaryAdvanceLoanState.DISBURSEMENT_FAILED) {
    // The label map is typed as partial, hence the assertion; it does have an entry for this
    // state.
    return { value: advanceHistoryStateLabels[status]!, color: rebrandColors.redTint1 };
  }
  if (overdue) return { value: LABELS.OVERDUE, color: rebrandColors.redTint1 };
  switch (status) {
    case SalaryAdvanceLoanState.CREATED:
    case SalaryAdvanceLoanState.REQUESTING_DISBURSEMENT:
    case SalaryAdvanceLoanState.PROCESSING_DISBURSEMENT:
      return { value: LABELS.PROCESSING_DISBURSEMENT, color: rebrandColors.blueTint2 };
    case SalaryAdvanceLoanState.DUE:
      return { value: LABELS.DUE, color: rebrandColors.jollyOrange };
    case SalaryAdvanceLoanState.PROCESSING_REPAYMENT:
      return { value: LABELS.PROCESSING_REPAYMENT, color: rebrandColors.jollyOrange };
    default:
      // Also taken when no status is given.
      return { value: LABELS.ACTIVE, color: rebrandColors.green };
  }
}

export function StatusPill({ status, overdue, style }: Props) {
  const { value, color } = lookOf(status, overdue);
  return <Label isPill value={value} style={[{ backgroundColor: color }, style]} />;
}
