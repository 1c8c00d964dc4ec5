import { useState } from 'react';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { useLogRendered } from '@/analytics/useLogRendered';
import { AnimationDirection } from '@/config/enumerations';
import { MultivariateTestBucket } from '@/config/experiments';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import type { ScreenProps, StackNavigation } from '@/navigation/navigationHooks';
import { findOpenRoute, findRoutesAbove, navigatorReplaceByKey } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { selectMultivariateTest } from '@/state/shared/selectors';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { memberFor, variantOf, type Way } from './failureWays';
import { PaymentErrorConfirmationModal } from './PaymentErrorConfirmationModal';

declare module '@/navigation/routes' {
  interface RouteParams {
    PlusOnboardingSubscriptionFailureScreen: { failureReason: string };
  }
}

const route = Routes.PlusOnboardingSubscriptionFailureScreen;
const confirmation = Routes.PlusOnboardingConfirmSubscriptionScreen;
const cardStep = Routes.PlusOnboardingAddRecurringSubCardScreen;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** Back to the page on which the user agreed to pay, or, for another card, to the one that takes its place. */
function take(way: Way, navigation: StackNavigation) {
  // A second tap would take the next page away, too.
  if (!navigation.isFocused()) return;
  if (way === 'stop') {
    navigation.popToTop();
    return;
  }
  const beneath = findOpenRoute(({ name }) => name === confirmation);
  if (!beneath) {
    navigation.replace(way === 'retry' ? confirmation : cardStep, sideways);
    return;
  }
  const { length } = findRoutesAbove(({ key }) => key === beneath.key);
  if (way === 'card step') navigatorReplaceByKey(beneath.key, cardStep, sideways);
  navigation.pop(length);
}

/** Nothing was paid: why, and what can be done about it. */
export default function PlusOnboardingSubscriptionFailureScreen({
  navigation,
  route: { params },
}: ScreenProps<typeof route>) {
  const failureReason = params?.failureReason;
  const { reason, component, headingFontSize, test } = memberFor(failureReason);
  const side = useAppSelector(state =>
    test ? selectMultivariateTest(test)(state) : MultivariateTestBucket.A_SIDE,
  );
  const { texts, ways } = variantOf(reason, side);
  const [isVisible, setIsVisible] = useState(false);
  const testSide = test && { testSide: side };
  useLogRendered({ component: route, route, extra: { failureReason } });
  useLogRendered({ component, extra: { failureReason: reason, ...testSide } });

  const press = (button: string, way: Way) => () => {
    logTap(button, { failureReason: reason, ...testSide });
    take(way, navigation);
  };
  const close = () => {
    logTap('close_button', { failureReason, ...testSide });
    setIsVisible(true);
  };
  const [primary, secondary] = ways;

  return (
    <>
      <InterstitialSupertype
        testID={reason}
        backgroundColor={rebrandColors.redTint3}
        image={{
          name: ImageName.BANANA,
          width: 215,
          height: 215,
          animationDirection: AnimationDirection.LEFT,
        }}
        headingLines={[...texts.HEADER]}
        headingFontSize={headingFontSize}
        uniformHeadingScale
        chatFlow={[...texts.CHAT_BUBBLES]}
        buttons={[
          { label: texts.CTA.PRIMARY, onPress: press('primary_cta', primary) },
          { label: texts.CTA.SECONDARY, onPress: press('secondary_cta', secondary) },
        ]}
        onClosePress={test && side === MultivariateTestBucket.A_SIDE ? undefined : close}
      />
      <PaymentErrorConfirmationModal
        isVisible={isVisible}
        handleOnPrimaryCtaPress={() => setIsVisible(false)}
        handleOnSecondaryCtaPress={() => setIsVisible(false)}
      />
    </>
  );
}
