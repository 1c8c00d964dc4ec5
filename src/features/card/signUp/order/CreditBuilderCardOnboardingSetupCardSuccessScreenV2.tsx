/*
 * Closes the order with a full-screen message and, where the phone has a wallet, offers to put the
 * card into it. The params decide the layout: a wallet changes the texts and turns the main button
 * into a secondary one, and an incentive on top of that shrinks the picture. Shipping details from
 * the store fill the bubbles. The button and the close control both lead to the card and differ
 * only in the event they record.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { AddToWalletButton } from '@/features/card/manage/phoneWallet/AddToWalletButton';
import { creditBuilderCardPushToNativeWallet } from '@/features/card/state/cardActions';
import {
  selectCreditBuilderCardShippingDetails,
  selectIsAddCardToWalletLoading,
} from '@/features/card/state/cardSelectors';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getState } from '@/state/store';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { useStepEvents } from '../useStepEvents';
import { successCopy } from './successCopy';
import { useGoToCard } from './useGoToCard';

declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardOnboardingSetupCardSuccessScreenV2: {
      /** The phone's own wallet can take the card. */
      hasNativeWallet?: boolean;
      /** How much larger advances are now. */
      incentiveValue?: number;
    };
  }
}

/**
 * Its literal type also selects this screen's params in ScreenProps, so it has to match the key
 * declared above.
 */
const route = Routes.CreditBuilderCardOnboardingSetupCardSuccessScreenV2;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/**
 * Passed on as a component and not as an element, so it takes no props and gets what it needs from
 * the store. Defined inside the screen, it would be a new component on each render, and React
 * would mount it afresh each time.
 */
function AddToWallet() {
  const dispatch = useAppDispatch();
  const add = () => {
    logTap('add_to_wallet_cta');
    // Reads the state at the moment of the tap and not at the last render. A tap while the card is
    // already being added is still logged but sends no second request, and the component needn't
    // subscribe to the store.
    if (!selectIsAddCardToWalletLoading(getState())) dispatch(creditBuilderCardPushToNativeWallet.request());
  };
  return <AddToWalletButton onButtonPress={add} style={styles.wallet} />;
}

/** The card is ordered, and can be put into the phone's wallet at once. */
export default function CreditBuilderCardOnboardingSetupCardSuccessScreenV2({
  route: { params },
}: ScreenProps<typeof route>) {
  // Without params there is no wallet and no incentive, which gives the default texts and a single
  // button.
  const { hasNativeWallet = false, incentiveValue } = params ?? {};
  const track = useStepEvents();
  const goToCard = useGoToCard();
  // Reaches the main button only when a wallet is offered. Otherwise the spread below is of false,
  // which adds no props, and the button keeps its usual look.
  const isAddingToWallet = useAppSelector(selectIsAddCardToWalletLoading);
  // The empty object lets the fields be taken apart while there are no shipping details; all three
  // are then undefined and go to the bubbles as such.
  const { address2, arriveByDateMin, arriveByDateMax } =
    useAppSelector(selectCreditBuilderCardShippingDetails) ?? {};
  // Heading, bubbles and button label come from the same set, so the two sets need the same shape.
  const copy = hasNativeWallet ? successCopy.APPLE_PAY : successCopy.DEFAULT;
  // Called during render, it returns the handler for the press. The event is recorded first,
  // before goToCard leaves the screen.
  const leave = (event: OnboardingEvent) => () => {
    track(event);
    goToCard();
  };
  // Three bubbles and two buttons need their room.
  const isCrowded = hasNativeWallet && Boolean(incentiveValue);
  // With a wallet and an incentive of 50 the card is 340 by 300 and moved 30 to the left. If
  // either is missing, or the incentive is 0, it is 440 by 400 and moved 70. Width and height are
  // still scaled to the device below, while the shift is used as it stands.
  const [width, height, shift] = isCrowded ? [340, 300, -30] : [440, 400, -70];

  return (
    <InterstitialSupertype
      backgroundColor={rebrandColors.trustyBlue}
      image={{
        name: ImageName.CREDIT_BUILDER_CARD_PERSPECTIVE,
        width: scaledValue(width),
        height: scaledValue(height),
        style: { marginLeft: shift, marginBottom: -40, transform: [{ rotate: '10deg' }] },
      }}
      headingLines={[...copy.HEADING]}
      headingFontSize={84}
      headingStyle={styles.heading}
      uniformHeadingScale
      chatFlow={copy.CHAT_BUBBLES(address2, arriveByDateMin, arriveByDateMax, incentiveValue)}
      chatFlowStyle={styles.chat}
      buttonComponents={hasNativeWallet ? [AddToWallet] : undefined}
      buttons={[
        {
          label: copy.CTA,
          onPress: leave(OnboardingEvent.CBC_SETUP_CARD_SUCCESS_SUBMIT),
          ...(hasNativeWallet && {
            isLoading: isAddingToWallet,
            style: styles.secondary,
            textStyle: styles.secondaryText,
          }),
        },
      ]}
      onClosePress={leave(OnboardingEvent.CBC_SETUP_CARD_SUCCESS_CLOSE)}
    >
      <View aria-hidden style={styles.star}>
        <SVGComponent
          name={SVGName.STAR_BADGE}
          width={scaledValue(460)}
          height={scaledValue(460)}
          fillColor={rebrandColors.blueTint3}
          strokeColor={rebrandColors.blueTint3}
        />
      </View>
    </InterstitialSupertype>
  );
}

/**
 * The negative margin lifts the star towards the content above it. The wallet style belongs to
 * AddToWallet, and the two secondary styles apply only when that button is there too.
 */
const styles = StyleSheet.create({
  heading: { color: rebrandColors.bullishBlue, textTransform: 'uppercase' },
  chat: { marginTop: Spacing.M },
  star: { alignItems: 'center', marginTop: -Spacing.L },
  wallet: { height: 69, marginBottom: Spacing.XXS },
  secondary: { backgroundColor: rebrandColors.white },
  secondaryText: { color: rebrandColors.blue },
});
