/*
 * Draws the ticket, the status and the next step of an advance that is running. Flags derived from
 * the loan's data and the store decide whether the card can be pressed, which line explains the
 * loan, and whether the repay label and the direct-deposit tooltip appear. Closing the tooltip
 * goes through a dismiss animation and a store flag, which the card reads to decide whether to
 * show it.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { selectIsSalaryAdvanceRepaymentTooltipVisible } from '@/features/directDeposits/state/directDepositSelectors';
import { setIsSalaryAdvanceRepaymentTooltipVisible } from '@/features/directDeposits/state/directDepositsActions';
import { useDismissAnimation } from '@/features/directDeposits/state/useDismissAnimation';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import { ToolTip } from '@/ui/notices/ToolTip';
import { Bubble } from '@/ui/pictures/Bubble';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { Ticket, ticketSize } from '../carousel/Ticket';
import { SalaryAdvanceLoanState } from '../salaryAdvanceEnums';
import type { SalaryAdvanceData } from '../salaryAdvanceRecords';
import {
  selectIsAutoRepaymentProcessing,
  selectIsDirectDepositRepaymentMethod,
  selectIsQuickCoverDisbursementMethod,
} from '../salaryAdvanceSelectors';
import { tabCopy } from '../tabCopy';
import { advanceCardCommonStyles } from './advanceCardCommonStyles';
import { StatusPill } from './StatusPill';

/**
 * Goes into the dismiss animation, whose height is applied as a minHeight: content taller than 70
 * still stretches the tooltip instead of being held to that height.
 */
const TOOLTIP_HEIGHT = 70;

const { DUE, DISBURSEMENT_FAILED, PROCESSING_DISBURSEMENT, REQUESTING_DISBURSEMENT, PROCESSING_REPAYMENT } =
  SalaryAdvanceLoanState;

/** Money is on its way: there is nothing to repay yet, or any more. */
const onTheWay: (string | undefined)[] = [
  PROCESSING_DISBURSEMENT,
  REQUESTING_DISBURSEMENT,
  PROCESSING_REPAYMENT,
];

type Props = {
  data: SalaryAdvanceData;
  onPress: () => void;
  /**
   * Changes only the label in the repay box, from repaying now to managing the loan; the press
   * stays the same.
   */
  isInstallmentLoan?: boolean;
  /** "content" stands in a section of another page. */
  as?: 'card' | 'content';
};

/** What the user owes, and by when. */
export function ActiveLoan({ data, onPress, isInstallmentLoan = false, as = 'card' }: Props) {
  const { loanStatus, daysOverdue = 0, daysTillDue, express, amountWithoutCents } = data;
  const isByDirectDeposit = useAppSelector(selectIsDirectDepositRepaymentMethod);
  const isAutoRepaymentProcessing = useAppSelector(selectIsAutoRepaymentProcessing);
  const isQuickCover = useAppSelector(selectIsQuickCoverDisbursementMethod);
  const isTooltipWanted = useAppSelector(selectIsSalaryAdvanceRepaymentTooltipVisible);

  const hasFailed = loanStatus === DISBURSEMENT_FAILED;
  // A loan that arrives without daysOverdue falls back to 0 and so counts as on time.
  const isOverdue = daysOverdue > 0;
  // A failed disbursement wins over the auto-repayment flag: with both set this is false, and the
  // card gives no explanation rather than the one about automatic repayment.
  const isRepaidByItself = isAutoRepaymentProcessing && !hasFailed;
  // A loan that turns DUE loses the tooltip even if nobody closed it, and so does one whose
  // automatic repayment has begun.
  const isTooltipShown = isByDirectDeposit && !isRepaidByItself && loanStatus !== DUE && isTooltipWanted;
  // Controls only the repay label. The card itself can still be pressed while money is on its way,
  // since its disabled prop looks at automatic repayment and failure alone.
  const canRepay = !isRepaidByItself && !hasFailed && !onTheWay.includes(loanStatus);
  useLogRendered({
    component: 'ActiveLoan',
    extra: {
      isDirectDepositRepaymentMethod: isByDirectDeposit,
      isDDTooltipShown: isTooltipShown,
      isAutoRepaymentProcessing,
      loanStatus,
    },
  });

  // The first match wins, so the order matters. Automatic repayment hides the overdue text, and
  // being overdue hides the arrival text: with daysOverdue at 3 and neither a failure nor
  // automatic repayment, the user reads OVERDUE(3) whatever the status.
  const explain = () => {
    const { templates } = tabCopy;
    if (hasFailed) return undefined;
    if (isRepaidByItself) return tabCopy.REPAY_NOW_DISABLED;
    if (isOverdue) return templates.OVERDUE(daysOverdue);
    if (loanStatus === PROCESSING_DISBURSEMENT || loanStatus === REQUESTING_DISBURSEMENT) {
      return templates.ARRIVES(express);
    }
    return templates.DUE(daysTillDue);
  };
  const explanation = explain();

  // The size test counts the currency sign too: "$75" has 3 characters and gets MODAL_TITLE,
  // "$100" has 4 and gets PAGE_TITLE, while the ticket receives "75" and "100". The repay box has
  // no handler of its own; the OnPressScale around it takes the press.
  return (
    <View>
      <OnPressScale
        onPress={onPress}
        disabled={isRepaidByItself || hasFailed}
        style={[styles.card, as === 'card' && styles.raised]}
      >
        <View style={[styles.box, isByDirectDeposit && styles.byDirectDeposit]}>
          <View style={styles.tilted}>
            <Ticket
              // The backend's text begins with the currency's sign.
              amount={amountWithoutCents?.slice(1)}
              fillColor={isByDirectDeposit ? rebrandColors.purple : rebrandColors.blue}
              currencyColor={isByDirectDeposit ? rebrandColors.purpleTint3 : rebrandColors.blueTint3}
              amountSize={(amountWithoutCents?.length ?? 0) > 3 ? TextSize.PAGE_TITLE : TextSize.MODAL_TITLE}
            />
          </View>
          {isQuickCover && (
            <Bubble size={40} color={rebrandColors.white} style={styles.quickCover}>
              <Image name={ImageName.MONEY_BAG_SPEED} width={32} height={32} />
            </Bubble>
          )}
        </View>
        <View style={styles.facts}>
          <StatusPill status={loanStatus} overdue={isOverdue} />
          {explanation && (
            <Text lineHeight={20} color={rebrandColors.grey}>
              {explanation}
            </Text>
          )}
          {canRepay && (
            <View style={styles.repay}>
              <Text centered weight={TextWeight.BOLD} size={TextSize.BODY} color={rebrandColors.blue}>
                {isInstallmentLoan ? tabCopy.MANAGE_LOAN : tabCopy.REPAY_NOW}
              </Text>
            </View>
          )}
        </View>
      </OnPressScale>
      {isTooltipShown && <RepaymentTooltip />}
    </View>
  );
}

/**
 * Mounted only while the card wants it, so the animation hook starts afresh each time the tooltip
 * appears. It selects the two repayment flags itself, for the log entry.
 */
function RepaymentTooltip() {
  const dispatch = useAppDispatch();
  const isDirectDepositRepaymentMethod = useAppSelector(selectIsDirectDepositRepaymentMethod);
  const isAutoRepaymentProcessing = useAppSelector(selectIsAutoRepaymentProcessing);
  // The flag cleared in this callback is what takes the tooltip away for good; the animation alone
  // would leave it mounted.
  const { onDismiss, animatedHeight, animatedOpacity } = useDismissAnimation(TOOLTIP_HEIGHT, () => {
    logEvent({
      component: 'ActiveLoan_DirectDepisitTooltip_CloseButton',
      action: AnalyticsEventAction.TAPPED,
      extra: { isDirectDepositRepaymentMethod, isAutoRepaymentProcessing },
    });
    dispatch(setIsSalaryAdvanceRepaymentTooltipVisible(false));
  });
  const { TITLE, INFO } = tabCopy.DIRECT_DEPOSIT_ADVANCE_REPAYMENT;
  return (
    <Animated.View
      style={[
        advanceCardCommonStyles.contentContainer,
        styles.tooltip,
        { opacity: animatedOpacity, minHeight: animatedHeight },
      ]}
    >
      <ToolTip icon={ImageName.HOLIDAY_CALENDAR} onClose={onDismiss}>
        <Text weight={TextWeight.BOLD}>{TITLE}</Text>
        <Text>{INFO}</Text>
      </ToolTip>
    </Animated.View>
  );
}

/**
 * The ticket is centred in its box, so the extra 36 and 28 leave 18 on each side and 14 above and
 * below, where the corners of the tilted ticket can turn. ticketSize() is read when the module
 * loads, so a later change in its result wouldn't reach these styles.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  raised: {
    ...sharedStyles.shadow.spotCarouselCardShadow,
    marginHorizontal: Spacing.S,
    padding: Spacing.S,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.white,
  },
  box: {
    width: ticketSize().width + 36,
    height: ticketSize().height + 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.blueTint3,
  },
  byDirectDeposit: { backgroundColor: rebrandColors.purpleTint3 },
  tilted: { transform: [{ rotate: '5deg' }] },
  quickCover: { position: 'absolute', top: -8, right: -8 },
  facts: { flex: 1, gap: Spacing.XXS, alignItems: 'flex-start' },
  repay: {
    alignSelf: 'stretch',
    marginTop: Spacing.XXS,
    paddingVertical: Spacing.XXS,
    borderWidth: 1,
    borderRadius: Radii.M,
    borderColor: rebrandColors.blue,
  },
  tooltip: { marginTop: Spacing.S },
});
