/*
 * Renders the button that ends the card forms, wrapped in the snackbar component. It reads its
 * loading state from the store, so the forms needn't pass it in.
 */
import { selectPaymentMethodsLoading } from '@/features/advances/payments/paymentsSlice';
import { selectSalaryAdvanceIsLoading } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { Snackbars } from '@/notices/Snackbars';
import { useAppSelector } from '@/state/hooks';
import { selectIsSharedLoading } from '@/state/shared/selectors';
import { Button } from '@/ui/buttons/Button';
import { requestCopy } from '../requestCopy';

const { REVIEW_DETAILS, MISSING_INFORMATION } = requestCopy.SalaryAdvancePaymentOptionsScreen.BUTTON;

/**
 * Label and disabled state are separate on purpose of use: a new card typed in full without a
 * payout type shows the review label, yet the button stays disabled.
 */
type Props = { isComplete: boolean; disabled: boolean; onPress: () => void; testID?: string };

/** The way on, which is busy as long as anything of an advance is on its way. */
export function ReviewDetailsButton({ isComplete, disabled, onPress, testID }: Props) {
  const isAdvanceLoading = useAppSelector(selectSalaryAdvanceIsLoading);
  const areMethodsLoading = useAppSelector(selectPaymentMethodsLoading);
  const isSharedLoading = useAppSelector(selectIsSharedLoading);
  // One of the three loading flags is enough to show the button as busy.
  return (
    <Snackbars>
      <Button
        trackEvent
        testID={testID}
        label={isComplete ? REVIEW_DETAILS : MISSING_INFORMATION}
        disabled={disabled}
        isLoading={isAdvanceLoading || areMethodsLoading || isSharedLoading}
        onPress={onPress}
      />
    </Snackbars>
  );
}
