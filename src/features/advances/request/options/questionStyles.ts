/*
 * Holds the spacing and the test ids that the questions on the payment options page share.
 */
import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/tokens/spacing';

/** The questions of the page on which an advance's terms are chosen. */
export const styles = StyleSheet.create({
  question: { marginTop: Spacing.M, marginBottom: Spacing.XS },
  questionWithSubtitle: { marginBottom: Spacing.XXXS },
  questionSubtitle: { marginBottom: Spacing.S },
});

/**
 * Kept as constants so that components and tests use the same text. A changed value breaks tests
 * that look for the old one.
 */
export const testIds = {
  ADD_NEW_CARD: 'add_new_card',
  USE_ENCRYPTED_SUBSCRIPTION_CARD: 'use_encrypted_subscription_card',
  USE_SALARY_ADVANCE_CARD: 'use_salary_advance_card',
  AUTOMATIC_DD_PAY_DATE: 'automatic_dd_pay_date',
  SELECT_ANOTHER_PAY_DATE_DD: 'select_another_pay_date_dd',
} as const;
