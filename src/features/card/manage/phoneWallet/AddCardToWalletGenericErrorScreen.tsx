/*
 * Shows one and the same apology whatever went wrong with the wallet, since no cause is passed in
 * or read. Its single button logs the tap and leaves for the spend screen; another try is not
 * offered here.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { AnimationDirection } from '@/config/enumerations';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { nativeWalletCopy } from './nativeWalletCopy';

/**
 * Picks the words from the shared copy and goes into the logged event, so both hang on the same
 * name.
 */
const route = Routes.CreditBuilderCardAddCardToWalletErrorScreen;
const copy = nativeWalletCopy[route];

export default function AddCardToWalletGenericErrorScreen() {
  const navigation = useStackNavigation();
  // The only handler this page hands over; unlike the page for a card already added, it sets no
  // `onClosePress`.
  const leave = () => {
    logEvent({ route, component: 'primary_btn', action: AnalyticsEventAction.TAPPED });
    navigation.navigate(Routes.SpendScreen);
  };
  return (
    <InterstitialSupertype
      backgroundColor={rebrandColors.redTint2}
      image={{
        name: ImageName.POOP,
        width: 240,
        height: 240,
        animationDirection: AnimationDirection.RIGHT,
      }}
      headingLines={copy.HEADER_STRINGS}
      headingFontSize={84}
      uniformHeadingScale
      headingStyle={{ color: rebrandColors.black }}
      chatFlow={copy.CHAT_STRINGS}
      buttons={[{ label: copy.CTA, onPress: leave }]}
    />
  );
}
