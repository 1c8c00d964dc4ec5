/*
 * Renders one row of the advance history: a picture chosen by state, the amount, and a line with
 * the state's label and the creation date. The row can be pressed only when the receipts flag is
 * on and the advance is paid; a press logs the loan and opens its receipt. `Picture` gets the
 * whole loan spread into its props and uses just the state and the way the money was paid out.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { DisbursementMethods, SalaryAdvanceLoanState as State } from '../salaryAdvanceEnums';
import type { PastLoan } from '../salaryAdvanceRecords';
import { advanceHistoryStateLabels, tabCopy } from '../tabCopy';

/**
 * Partial on purpose of lookup: a state without an entry, such as paid or active, falls back to
 * `COINS_BILL` in `Picture`. A new state therefore still gets an icon without a change here.
 */
const icons: Partial<Record<string, SVGName>> = {
  [State.CHARGED_OFF]: SVGName.SA_HISTORY_DECLINED,
  [State.WRITTEN_OFF]: SVGName.SA_HISTORY_DECLINED,
  [State.DISPUTED]: SVGName.SA_HISTORY_DECLINED,
  [State.DISBURSEMENT_FAILED]: SVGName.SA_HISTORY_DECLINED,
  [State.DUE]: SVGName.SA_HISTORY_CLOCK,
  [State.PROCESSING_DISBURSEMENT]: SVGName.SA_HISTORY_CLOCK,
  [State.PROCESSING_REPAYMENT]: SVGName.SA_HISTORY_CLOCK,
  [State.REQUESTING_DISBURSEMENT]: SVGName.WINGED_DOLLAR,
};

function Picture({ state, disbursementMethod }: PastLoan) {
  // The state counts as well as the method: a paid `QUICK_COVER` advance gets the money bag, but
  // one whose disbursement failed gets the declined icon like any other.
  const cameByItself =
    disbursementMethod === DisbursementMethods.QUICK_COVER &&
    (state === State.PAID || state === State.ACTIVE);
  return (
    <View style={styles.picture}>
      {cameByItself ? (
        <Image name={ImageName.MONEY_BAG_SPEED} width={32} height={32} />
      ) : (
        <SVGComponent name={icons[state] ?? SVGName.COINS_BILL} width={40} height={40} />
      )}
    </View>
  );
}

/**
 * Either flag removes the line above the row. `isFirst` is for the top of a list, where there is
 * no neighbour to part it from.
 */
type Props = { data: PastLoan; isFirst?: boolean; noBorder?: boolean };

/** One advance of the past. One that was repaid leads to its receipt. */
export function HistoryItem({ data, isFirst, noBorder }: Props) {
  const navigation = useStackNavigation();
  const hasReceipts = useIsInFeatureFlag(FeatureFlag.NATIVE_RECEIPTS_REPAYMENT_ACCESS);
  // This one value drives the button role, the disabled state and the chevron, so a row never
  // looks pressable without being so.
  const canOpen = hasReceipts && data.state === State.PAID;
  // Logged under the route of the salary advance screen, wherever the row is rendered. The loan's
  // id goes both into the log and to the receipt screen.
  const openReceipt = () => {
    logEvent({
      route: Routes.PlusSalaryAdvanceScreen,
      component: 'advance_history_item',
      action: AnalyticsEventAction.TAPPED,
      extra: { loanId: data.id },
    });
    navigation.navigate(Routes.ReceiptRepaymentScreen, {
      loanId: data.id,
      ...sideways,
    });
  };
  const { ADVANCE, STATUS } = tabCopy.templates;
  return (
    <Touchable
      accessibilityRole={canOpen ? 'button' : undefined}
      disabled={!canOpen}
      onPress={openReceipt}
      style={[styles.row, !isFirst && !noBorder && styles.border]}
    >
      <Picture {...data} />
      <View style={styles.texts}>
        <Text size={TextSize.BODY}>{ADVANCE(data.amountFormatted)}</Text>
        <Text size={TextSize.FOOTNOTE} color={rebrandColors.textSubdued}>
          {STATUS(advanceHistoryStateLabels[data.state], data.createdAt)}
        </Text>
      </View>
      {canOpen && <SVGComponent name={SVGName.CHEVRON} width={12} height={18} strokeWidth={1} />}
    </Touchable>
  );
}

/**
 * The border is on the top edge, which is why the first row goes without one and the last needs no
 * special case.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.S,
    backgroundColor: rebrandColors.white,
  },
  border: { borderTopWidth: 1, borderColor: rebrandColors.border },
  picture: { width: 40, alignItems: 'center' },
  texts: { flex: 1, gap: 2 },
});
