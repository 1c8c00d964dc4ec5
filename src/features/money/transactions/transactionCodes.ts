/*
 * Derives the second line of a transaction and sorts internal categories into sets that other code
 * can ask about. The sets are predicates made by isOneOf, and they overlap: a direct deposit is
 * highlighted but is not in isOnlyMoved, so sums built on that predicate count it as earned.
 */
import { sharedStrings } from '@/utils/copy';
import { DeclineCodes, InternalCategory, type Transaction } from './transactionRecords';

function getInternalCategoryText(category: InternalCategory, formattedAmount: string): string | null {
  switch (category) {
    case InternalCategory.FENU_CARD_TOP_UP:
      return 'Cash added';
    case InternalCategory.FENU_CARD_STATEMENT_CARD:
      return `Payment of ${formattedAmount} paid off manually`;
    case InternalCategory.FENU_CARD_STATEMENT_SECURED_CARD:
      return `Payment of ${formattedAmount} settled`;
    case InternalCategory.FENU_CARD_CASHBACK_TOP_UP:
      return 'Cashback';
    case InternalCategory.FENU_CARD_DIRECT_DEPOSIT:
      return 'Direct deposit';
    // Categories without a text of their own end here, such as FENU_CARD_SALARY_ADVANCE.
    default:
      return null;
  }
}

export function getTransactionSecondaryText({
  internalCategory,
  formattedAmount,
  pending,
}: Pick<Transaction, 'internalCategory' | 'formattedAmount' | 'pending'>): string | null {
  // An internal category decides alone: a pending salary advance gives null, not the pending text.
  if (internalCategory) return getInternalCategoryText(internalCategory, formattedAmount);
  return pending ? sharedStrings.PENDING : null;
}

/**
 * The predicate answers false for null and undefined, so callers can pass the field of any
 * transaction unchecked.
 */
const isOneOf =
  (...categories: InternalCategory[]) =>
  (category?: InternalCategory | null) =>
    Boolean(category && categories.includes(category));

/** Money that arrived on the card. */
export const isHighlightedInternalCategory = isOneOf(
  InternalCategory.FENU_CARD_TOP_UP,
  InternalCategory.FENU_CARD_CASHBACK_TOP_UP,
  InternalCategory.FENU_CARD_DIRECT_DEPOSIT,
);
export const hasCustomMerchantIcon = isOneOf(
  InternalCategory.FENU_CARD_TOP_UP,
  InternalCategory.FENU_CARD_STATEMENT_SECURED_CARD,
  InternalCategory.FENU_CARD_CASHBACK_TOP_UP,
  InternalCategory.FENU_CARD_DIRECT_DEPOSIT,
  InternalCategory.FENU_CARD_SALARY_ADVANCE,
);
/** Money that was only moved to the card or on it: neither earned nor spent. */
export const isOnlyMoved = isOneOf(
  InternalCategory.FENU_CARD_TOP_UP,
  InternalCategory.FENU_CARD_STATEMENT_CARD,
  InternalCategory.FENU_CARD_STATEMENT_SECURED_CARD,
  InternalCategory.FENU_CARD_CASHBACK_TOP_UP,
  InternalCategory.FENU_CARD_SALARY_ADVANCE,
);
/** Their second line names the amount. */
export const isCreditBuilderCardPaymentCategory = isOneOf(
  InternalCategory.FENU_CARD_STATEMENT_CARD,
  InternalCategory.FENU_CARD_STATEMENT_SECURED_CARD,
);

/**
 * Refunds carry a decline code too; isEarnedOrSpent uses this to keep them in sums while other
 * declined payments drop out.
 */
export const isRefundTransaction = (declineCode?: string) => declineCode === DeclineCodes.REFUNDED;
