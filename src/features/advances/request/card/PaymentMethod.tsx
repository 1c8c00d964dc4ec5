/*
 * Chooses which of three card forms the payment screen shows, and passes its props on unchanged.
 * The store alone decides, so the form can switch when the payment methods there change.
 */
import { SubscriptionPaymentMethodCompatibilityStorageMethod } from '@/features/advances/payments/paymentEnums';
import {
  selectIsActiveSalaryAdvanceCardUsable,
  selectIsSubscriptionPaymentMethodCompatibleWithSalaryAdvance,
  selectSubscriptionPaymentMethodCompatibleSalaryAdvanceStorageMethod,
} from '@/features/advances/payments/paymentsSlice';
import { useAppSelector } from '@/state/hooks';
import { PaymentMethodAddNewCard } from './PaymentMethodAddNewCard';
import { PaymentOptionsUseEncryptedSubscriptionCard } from './PaymentOptionsUseEncryptedSubscriptionCard';
import { PaymentOptionsUseSalaryAdvanceCard } from './PaymentOptionsUseSalaryAdvanceCard';
import type { PaymentMethodProps } from './useAgreementRequest';

/** The card that gets the advance and pays it back: the one that there is, or a new one. */
export function PaymentMethod(props: PaymentMethodProps) {
  // All three selectors run before the first return, as hooks must be called in the same order on
  // each render.
  const isAdvanceCardUsable = useAppSelector(selectIsActiveSalaryAdvanceCardUsable);
  const isSubscriptionCardFit = useAppSelector(selectIsSubscriptionPaymentMethodCompatibleWithSalaryAdvance);
  const storage = useAppSelector(selectSubscriptionPaymentMethodCompatibleSalaryAdvanceStorageMethod);
  // A usable advance card takes precedence, even when the subscription card would fit as well.
  if (isAdvanceCardUsable) return <PaymentOptionsUseSalaryAdvanceCard {...props} />;
  // A fitting subscription card counts only if its storage method is ENCRYPTED, since that form
  // links by encrypted card id. With another method, the card has to be typed anew.
  return isSubscriptionCardFit &&
    storage === SubscriptionPaymentMethodCompatibilityStorageMethod.ENCRYPTED ? (
    <PaymentOptionsUseEncryptedSubscriptionCard {...props} />
  ) : (
    <PaymentMethodAddNewCard {...props} />
  );
}
