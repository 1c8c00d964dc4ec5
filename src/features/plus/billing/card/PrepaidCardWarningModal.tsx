/*
 * Warns that a card is prepaid and offers three answers, each standing for a different resolution.
 * An answer is logged, dispatched as confirmCardTypeWarning and then handed to the parent through
 * onClose. The modal never hides itself: isVisible belongs to the parent, which has to turn it
 * off.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { MultivariateTests } from '@/config/experiments';
import { confirmCardTypeWarning } from '@/features/advances/payments/paymentActions';
import { CardTypeWarningUserResolution as Resolution } from '@/features/advances/payments/paymentEnums';
import { paymentMethodsCopy } from '@/features/advances/payments/paymentMethodsCopy';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectMultivariateTest } from '@/state/shared/selectors';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { calculateEyeBallDimensions } from '@/ui/decoration/EyeBall';
import { EyeBalls } from '@/ui/decoration/EyeBalls';
import { AnimationDurations } from '@/ui/tokens/durations';
import { AskingModal } from '../AskingModal';

const copy = paymentMethodsCopy.PrepaidCardWarningModal;
/**
 * Made once for the module, so that useAppSelector gets the same selector function on each render.
 */
const selectSide = selectMultivariateTest(
  MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_PREPAID_CARD_WARNING,
);

/** Both eyes together, in points. */
const EYES = 170;
/**
 * Measured for half the width: 170 / 2 = 85. The second eye is placed at left 85, right beside the
 * first one at 0.
 */
const eye = calculateEyeBallDimensions(EYES / 2);

/**
 * last4 may be undefined, since the parent's card can be cleared; it goes to the copy function as
 * it is.
 */
type Props = { isVisible: boolean; onClose: (resolution: Resolution) => void; last4?: string };

/** Asks whoever has linked a prepaid card whether they have a better one. */
export function PrepaidCardWarningModal({ isVisible, onClose, last4 }: Props) {
  const dispatch = useAppDispatch();
  // Used only in the log entry; it doesn't change what the modal shows.
  const side = useAppSelector(selectSide);
  // Called while rendering, once for each button, and gives back that button's press handler.
  const answer = (component: string, resolution: Resolution) => () => {
    logEvent({
      component,
      action: AnalyticsEventAction.TAPPED,
      extra: { resolution, paymentMethodsSubscriptionPrepaidCardTestSide: side },
    });
    // The answer is dispatched before the parent hears of it, and so before the parent hides the
    // modal or empties its form.
    dispatch(confirmCardTypeWarning(resolution));
    onClose(resolution);
  };

  return (
    <AskingModal
      isVisible={isVisible}
      component="prepaid_card_warning_modal"
      header={copy.HEADER}
      description={copy.DESCRIPTION_WITH_LAST4(last4)}
      picture={
        <View style={styles.eyes}>
          <EyeBalls
            delay={AnimationDurations.standard}
            eyeballPositions={[
              { ...eye, left: 0, top: 0 },
              { ...eye, left: EYES / 2, top: 0 },
            ]}
          />
        </View>
      }
    >
      <Button
        label={copy.CTA.PRIMARY}
        onPress={answer('primary_cta', Resolution.ATTEMPT_SUGGESTED_RESOLUTION)}
      />
      <SecondaryButton
        label={copy.CTA.SECONDARY}
        onPress={answer('secondary_cta', Resolution.REJECT_SUGGESTED_RESOLUTION)}
      />
      <SecondaryButton
        label={copy.CTA.TERTIARY}
        onPress={answer('tertiary_cta', Resolution.CANNOT_COMPLETE_SUGGESTED_RESOLUTION)}
      />
    </AskingModal>
  );
}

/**
 * The eyes are placed by left and top, so the box states its own size: both eyes wide, 170, and
 * one eye high.
 */
const styles = StyleSheet.create({ eyes: { alignSelf: 'center', width: EYES, height: eye.height } });
