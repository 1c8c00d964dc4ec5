/*
 * Lists the terms of an advance as rows of title and value, from where the money goes to what has
 * to be repaid. RepaymentDetails takes its figures from useRepaymentFacts and leaves out the rows
 * whose facts aren't there, while Destination reads the account and the card from the store
 * itself. Both hand finished strings to RepaymentDetailRow, which does nothing but the layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectActiveSalaryAdvanceCardDetails } from '@/features/advances/payments/paymentsSlice';
import type { PayoutOptions } from '@/features/advances/salaryAdvance/loanRequestRecords';
import { PayoutType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { selectMainAccount } from '@/features/money/accounts/accountSelectors';
import { useAppSelector } from '@/state/hooks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Divider } from '@/ui/tokens/Divider';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, MONTH_DAY_YEAR_FORMAT } from '@/utils/dates';
import { calculateExpressFee, isFree } from '../options/expressFee';
import { requestCopy } from '../requestCopy';
import { useRepaymentFacts } from './useRepaymentFacts';

const copy = requestCopy.SalaryAdvanceConfirmRepaymentScreen;

/** What the fee is that goes back with the advance, if there is one. */
export function generatePayoutTypeDisclaimer(
  payoutType: PayoutType,
  selectedAmount?: number | null,
  options?: PayoutOptions['loanRepaymentOptions'],
) {
  // Standard payouts return before any fee is worked out, so a missing amount or missing options
  // matter for the other types alone.
  if (payoutType === PayoutType.STANDARD) return undefined;
  const fee = calculateExpressFee(options, payoutType, selectedAmount);
  // Undefined makes the row leave out its second line, so a free express payout shows its arrival
  // time without a remark.
  return isFree(fee) ? undefined : copy.PAYOUT_ARRIVAL_TIME.EXPRESS_DISCLAIMER(fee);
}

/**
 * isLast drops the bottom margin and nothing else; the divider depends on hasDivider alone, so the
 * two can be combined freely.
 */
type RowProps = {
  direction?: 'row' | 'column';
  title: string;
  description: string;
  disclaimer?: string;
  icon?: ReactNode;
  hasDivider?: boolean;
  isLast?: boolean;
};

export function RepaymentDetailRow({
  direction = 'row',
  title,
  description,
  disclaimer,
  icon,
  hasDivider,
  isLast,
}: RowProps) {
  // In a row the texts are pushed to the right edge. In a column the same style expressions give
  // false, which React Native styles skip, and the texts stay on the left.
  const isRow = direction === 'row';
  return (
    <>
      <View style={[isRow ? styles.row : styles.column, !isLast && styles.notLast]}>
        <Text lineHeight={20} color={rebrandColors.grey} style={isRow && styles.title}>
          {title}
        </Text>
        <View style={styles.value}>
          {icon}
          <View style={[styles.texts, isRow && styles.atEnd]}>
            <Text
              hasRichText
              weight={TextWeight.BOLD}
              size={TextSize.BODY}
              style={isRow && styles.alignedRight}
            >
              {description}
            </Text>
            {disclaimer && (
              <Text
                hasRichText
                size={TextSize.FOOTNOTE}
                color={rebrandColors.grey}
                style={isRow && styles.alignedRight}
              >
                {disclaimer}
              </Text>
            )}
          </View>
        </View>
      </View>
      {hasDivider && <Divider style={styles.divider} />}
    </>
  );
}

/** Where the money goes, when it comes, when it goes back, and what all of it costs. */
export function RepaymentDetails() {
  // total is undefined unless there is an amount and an option for the chosen payout type. When
  // the options lack that type, the arrival row and the total row therefore disappear together,
  // while the APR row stays.
  const { selectedAmount, payoutType, repaymentDate, options, isByDirectDeposit, hasOption, total } =
    useRepaymentFacts();
  // Without a repayment date nothing is formatted and the row is left out. With direct deposit the
  // shown date gets an asterisk at its end.
  const date = repaymentDate && formatDate(repaymentDate, MONTH_DAY_YEAR_FORMAT);
  return (
    <View>
      <Destination payoutType={payoutType} />
      {payoutType && hasOption && (
        <RepaymentDetailRow
          hasDivider
          title={copy.PAYOUT_ARRIVAL_TIME.LABEL}
          description={copy.PAYOUT_ARRIVAL_TIME[payoutType]}
          disclaimer={generatePayoutTypeDisclaimer(payoutType, selectedAmount, options)}
        />
      )}
      {date && (
        <RepaymentDetailRow
          title={copy.REPAYMENT_LABEL(isByDirectDeposit)}
          description={`${date}${isByDirectDeposit ? '*' : ''}`}
          disclaimer={copy.AUTOPAY_DISCLAIMER(isByDirectDeposit)}
        />
      )}
      <RepaymentDetailRow hasDivider title={copy.APR.LABEL} description={copy.APR.VALUE} />
      {total && (
        <RepaymentDetailRow
          isLast
          title={copy.REPAYMENT_TOTAL.LABEL}
          description={copy.REPAYMENT_TOTAL.VALUE(total)}
        />
      )}
    </View>
  );
}

/**
 * Shows nothing until the main account is known, even for a payout to a card, because the
 * summaries and the bank icon are read from the account.
 */
function Destination({ payoutType }: { payoutType: PayoutType | null }) {
  const account = useAppSelector(selectMainAccount);
  const card = useAppSelector(selectActiveSalaryAdvanceCardDetails);
  if (!account) return null;
  const to = copy.PAYOUT_DESTINATION;
  // The builder card has an icon drawn by the app. The other types show the bank's picture, and
  // that includes an express payout, whose text speaks of the card.
  const isBuilder = payoutType === PayoutType.CREDIT_BUILDER_CARD_EXPRESS;
  // All three texts are built on each render, whichever is shown, so the account check has to come
  // before this: account.nature is read even for an express payout. A missing bank name or account
  // type becomes an empty string, and the trim below removes blanks this may leave at either end.
  const summaries = {
    [PayoutType.CREDIT_BUILDER_CARD_EXPRESS]: to.CREDIT_BUILDER_CARD_EXPRESS_SUMMARY,
    [PayoutType.EXPRESS]: to.EXPRESS_SUMMARY(card?.last4Digits),
    [PayoutType.STANDARD]: to.STANDARD_SUMMARY(account.bankName ?? '', account.nature, account.type ?? ''),
  };
  return (
    <RepaymentDetailRow
      hasDivider
      direction="column"
      title={to.LABEL}
      description={summaries[payoutType ?? PayoutType.STANDARD].trim()}
      disclaimer={payoutType === PayoutType.STANDARD ? to.ACCOUNT : to.CARD}
      icon={
        isBuilder ? (
          <View style={styles.icon}>
            <SVGComponent name={SVGName.CHAT_ICON_LARGE} width={40} height={40} />
          </View>
        ) : (
          <ImageRemote src={account.bankIcon} style={styles.icon} />
        )
      }
    />
  );
}

/**
 * The title takes at most 45% of a row and doesn't shrink, so the value wraps in what is left. The
 * icon's radius of 20 is half of its 40 by 40 size, which together with the hidden overflow clips
 * the picture to a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.XS },
  column: { gap: Spacing.XXS },
  notLast: { marginBottom: Spacing.S },
  title: { flexShrink: 0, maxWidth: '45%' },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  texts: { flex: 1, gap: 2 },
  atEnd: { alignItems: 'flex-end' },
  alignedRight: { textAlign: 'right' },
  divider: { marginBottom: Spacing.S },
  icon: { width: 40, height: 40, borderRadius: 20, overflow: 'hidden' },
});
