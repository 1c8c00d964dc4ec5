import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { paymentMethodsCopy } from '@/features/advances/payments/paymentMethodsCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Button, PrimaryOutlinedButton } from '@/ui/buttons/Button';
import { AskingModal } from '../AskingModal';

const copy = paymentMethodsCopy.PaymentErrorConfirmationModal;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED);

type Props = {
  isVisible: boolean;
  handleOnPrimaryCtaPress: () => void;
  handleOnSecondaryCtaPress: () => void;
};

/** Whoever stops here begins anew the next time. */
export function PaymentErrorConfirmationModal({
  isVisible,
  handleOnPrimaryCtaPress,
  handleOnSecondaryCtaPress,
}: Props) {
  const navigation = useStackNavigation();
  const stop = () => {
    logTap('primary_cta');
    handleOnPrimaryCtaPress();
    if (navigation.isFocused()) navigation.popToTop();
  };
  const resume = () => {
    logTap('secondary_cta');
    handleOnSecondaryCtaPress();
  };

  return (
    <AskingModal
      isVisible={isVisible}
      component="payment_error_confirmation_modal"
      header={copy.HEADER}
      description={copy.DESCRIPTION}
    >
      <Button label={copy.CTA.PRIMARY} onPress={stop} />
      <PrimaryOutlinedButton label={copy.CTA.SECONDARY} onPress={resume} />
    </AskingModal>
  );
}
