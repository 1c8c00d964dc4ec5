/*
 * Turns the payout options into the items of a radio group, with labels, alerts and order. Fees
 * come from calculateExpressFee for the selected amount, and an express way without a fee is left
 * out, while the standard way is always in the list. Whether the builder card option exists also
 * affects the wording and position of the others.
 */
import type { ComponentProps } from 'react';
import type { PayoutOptions } from '@/features/advances/salaryAdvance/loanRequestRecords';
import { PayoutType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import type { RadioGroup } from '@/ui/choices/RadioGroup';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { requestCopy } from '../requestCopy';
import { BuilderExpressAlertContent } from './BuilderExpressAlertContent';
import { calculateExpressFee, isFree } from './expressFee';

const { CREDIT_BUILDER_CARD_EXPRESS_PAYOUT, EXPRESS_PAYOUT, STANDARD_PAYOUT } =
  requestCopy.SalaryAdvancePaymentOptionsScreen;

type Options = {
  payoutOptions: PayoutOptions['loanRepaymentOptions'];
  mainAccountName?: string;
  hasStandardPayoutAlert: boolean;
  isStandardPayoutOptionDisabled: boolean;
  hasVariableExpressFees: boolean;
  last4Digits?: string;
  selectedAmount?: number | null;
};
type PayoutItem = ComponentProps<typeof RadioGroup<PayoutType>>['items'][number];

/** The ways in which the money can come, in the order in which they are offered. */
export function getPayoutOptionRadioItems({
  payoutOptions,
  mainAccountName,
  hasStandardPayoutAlert,
  isStandardPayoutOptionDisabled,
  hasVariableExpressFees,
  last4Digits,
  selectedAmount,
}: Options): PayoutItem[] {
  // Goes by the presence of the option, not by its fee.
  const hasBuilderExpress = Boolean(payoutOptions[PayoutType.CREDIT_BUILDER_CARD_EXPRESS]);
  // The amount is bound here, so each type is priced by the same steps. With no amount selected
  // the flat fee applies.
  const feeOf = (type: PayoutType) => calculateExpressFee(payoutOptions, type, selectedAmount);
  const builderFee = feeOf(PayoutType.CREDIT_BUILDER_CARD_EXPRESS);
  const expressFee = feeOf(PayoutType.EXPRESS);

  // Undefined stands for an item that isn't offered and is removed at the end. Past this check the
  // fee can't be undefined, which is what the non-null assertion relies on.
  const builderExpress: PayoutItem | undefined = isFree(builderFee)
    ? undefined
    : {
        value: PayoutType.CREDIT_BUILDER_CARD_EXPRESS,
        label: CREDIT_BUILDER_CARD_EXPRESS_PAYOUT.LABEL(builderFee!),
        subLabel: CREDIT_BUILDER_CARD_EXPRESS_PAYOUT.SUB_LABEL,
        hasAlert: true,
        isAlertVisible: true,
        alertContent: <BuilderExpressAlertContent />,
      };
  const express: PayoutItem | undefined = isFree(expressFee)
    ? undefined
    : {
        value: PayoutType.EXPRESS,
        label: EXPRESS_PAYOUT.LABEL({
          hasVariableExpressFees,
          amount: expressFee!,
          isDisbursedLater: hasBuilderExpress,
        }),
        subLabel: EXPRESS_PAYOUT.SUB_LABEL(hasVariableExpressFees, last4Digits),
      };
  // Built without a condition, so the list is never empty. When disabled, the item stays visible
  // but can't be picked and gets the clock with its own label; hasAlert alone says whether there
  // is an alert.
  const standard: PayoutItem = {
    value: PayoutType.STANDARD,
    label: STANDARD_PAYOUT.LABEL({ showPrice: hasBuilderExpress }),
    subLabel: STANDARD_PAYOUT.SUB_LABEL(mainAccountName),
    hasAlert: hasStandardPayoutAlert,
    isAlertVisible: true,
    ...(isStandardPayoutOptionDisabled
      ? {
          alertLabel: STANDARD_PAYOUT.ALERT_LABEL_DIRECT_DEPOSIT,
          alertIcon: ImageName.CLOCK,
          alertIconWidth: 48,
          isItemDisabled: true,
        }
      : { alertLabel: STANDARD_PAYOUT.ALERT_LABEL, alertIcon: ImageName.BOMB }),
  };

  const isExpressFirst = hasBuilderExpress || hasVariableExpressFees;
  // An undefined item becomes an empty array, which flatMap removes. With no builder fee, an
  // express fee of 5 and fixed fees, the result is standard, then express; with variable fees it
  // is express, then standard.
  return [builderExpress, ...(isExpressFirst ? [express, standard] : [standard, express])].flatMap(
    item => item ?? [],
  );
}
