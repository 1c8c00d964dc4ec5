/*
 * Renders a full-page question about the active subscription card and ties each of its three
 * buttons to one resolution. A press is logged first; then it is either dispatched as the answer a
 * card link is waiting for or, with no link waiting or running, used to finish the page. The store
 * decides which applies, through the awaiting and linking selectors, so the page keeps no state of
 * its own.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { AnimationDirection } from '@/config/enumerations';
import { MultivariateTests } from '@/config/experiments';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { useBlockedBack } from '@/navigation/navigationHooks';
import { Snackbars } from '@/notices/Snackbars';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectMultivariateTest } from '@/state/shared/selectors';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { confirmCardTypeWarning } from '../paymentActions';
import { CardTypeWarningUserResolution as Resolution } from '../paymentEnums';
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import {
  selectActiveSubscriptionCardDetails,
  selectAwaitsWarningAnswer,
  selectIsLinkingCard,
} from '../paymentsSlice';

const copy = paymentMethodsCopy.PaymentMethodsSubscriptionCardTypeWarningScreen;
/**
 * Built once at module level, so that each render hands useAppSelector the same function instead
 * of a new one.
 */
const selectSide = selectMultivariateTest(
  MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_PREPAID_CARD_WARNING,
);

/** Asks whoever has linked a prepaid card whether they have a better one. */
export default function PaymentMethodsSubscriptionCardTypeWarningScreen() {
  const dispatch = useAppDispatch();
  const finish = useFinishDrawer();
  // Without card details both defaults apply, so the copy functions below still receive strings.
  // The defaults replace undefined fields, not null ones.
  const { last4Digits = '', cardType = 'prepaid' } =
    useAppSelector(selectActiveSubscriptionCardDetails) ?? {};
  const side = useAppSelector(selectSide);
  const isAwaited = useAppSelector(selectAwaitsWarningAnswer);
  const isLinking = useAppSelector(selectIsLinkingCard);
  // A link waits for the answer.
  useBlockedBack(isAwaited);

  // Calling this while rendering only binds a button's name and resolution; the function it
  // returns does the logging and answering on press.
  const answer = (component: string, resolution: Resolution) => () => {
    logEvent({
      component,
      action: AnalyticsEventAction.TAPPED,
      extra: { resolution, paymentMethodsSubscriptionPrepaidCardTestSide: side },
    });
    // An awaited answer is dispatched and the page is left open. If a link is running but no
    // longer waits, a press is logged and does nothing more, so it cannot close the page under
    // that link.
    if (isAwaited) dispatch(confirmCardTypeWarning(resolution));
    // Nobody waits for whoever has come by the page's name alone; after an answer the link itself leads on.
    else if (!isLinking) finish();
  };

  return (
    <InterstitialSupertype
      backgroundColor={rebrandColors.redTint3}
      image={{
        name: ImageName.EYE,
        width: 225,
        height: 225,
        animationDirection: AnimationDirection.LEFT,
      }}
      headingLines={[...copy.HEADER]}
      headingFontSize={56}
      headingStyle={styles.heading}
      uniformHeadingScale
      chatFlow={copy.CHAT_BUBBLES(last4Digits, cardType)}
      buttonComponents={[Snackbars]}
      buttons={[
        {
          label: copy.CTA.PRIMARY,
          onPress: answer('primary_cta', Resolution.ATTEMPT_SUGGESTED_RESOLUTION),
        },
        {
          label: copy.CTA.SECONDARY(cardType),
          onPress: answer('secondary_cta', Resolution.REJECT_SUGGESTED_RESOLUTION),
        },
        {
          label: copy.CTA.TERTIARY,
          onPress: answer('tertiary_cta', Resolution.CANNOT_COMPLETE_SUGGESTED_RESOLUTION),
          style: styles.plain,
          textStyle: styles.plainText,
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  heading: { color: rebrandColors.blue },
  plain: { backgroundColor: 'transparent' },
  plainText: { color: rebrandColors.blue },
});
