/*
 * Warns that giving up the card is final, then offers a way on and a way out. The main button
 * leads to the info drawer, the cross back to the card's manage screen, and both taps are logged
 * under this screen's route. Nothing is dispatched here, so opening or leaving the screen changes
 * no closing step.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { AnimationDirection } from '@/config/enumerations';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { creditBuilderCardOffboardingCopy } from './creditBuilderCardOffboardingCopy';

const route = Routes.CreditBuilderCardOffboardingAreYouSureScreen;
/**
 * The route doubles as the key into the copy table, so the two have to be spelled alike.
 */
const copy = creditBuilderCardOffboardingCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** The card can be given up only once, and for good. */
export default function AreYouSureScreen() {
  const navigation = useStackNavigation();
  return (
    <InterstitialSupertype
      headingLines={[...copy.HEADER]}
      headingFontSize={96}
      image={{
        name: ImageName.SKULLS_STARS,
        width: 200,
        height: 200,
        animationDirection: AnimationDirection.LEFT,
      }}
      chatFlow={[...copy.BUBBLES]}
      buttons={[
        {
          label: copy.CTA,
          onPress: () => {
            logTap('primary_btn');
            navigation.navigate(Routes.CreditBuilderCardOffboardingInfoDrawer);
          },
        },
      ]}
      onClosePress={() => {
        navigation.navigate(Routes.CreditBuilderCardManageScreen);
        logTap('close_btn');
      }}
    />
  );
}
