/*
 * Lays out the offer to add the card to the phone's wallet, for screens that bring their own words
 * and decide what leaving means. Adding is handled within: the push button dispatches the request
 * itself, and both it and the page read the same loading flag from the store, so they agree on
 * whether a push is under way. The outcome is not dealt with here.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { creditBuilderCardPushToNativeWallet } from '@/features/card/state/cardActions';
import { selectIsAddCardToWalletLoading } from '@/features/card/state/cardSelectors';
import type { RouteName } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { AddToWalletButton } from './AddToWalletButton';

/**
 * Reads the route at run time, because the page does not know which screen it is used in; the taps
 * are logged under that screen's name. As it calls a hook, it belongs at the top of a component
 * and not inside a press handler.
 */
const useLogTap = () => logActionEvent(AnalyticsEventAction.TAPPED, useRoute().name as RouteName);

/**
 * Passed to the page as a component and not as an element, so it fetches what it needs from the
 * store and the route. It has to stay at module level: defined inside the page, it would be a new
 * component on each render, and React would mount it afresh.
 */
function PushButton() {
  const dispatch = useAppDispatch();
  const logTap = useLogTap();
  const isLoading = useAppSelector(selectIsAddCardToWalletLoading);
  const push = () => {
    logTap('add_card_to_wallet_cta');
    // A press during a running push is still logged, but starts no second one.
    if (!isLoading) dispatch(creditBuilderCardPushToNativeWallet.request());
  };
  return <AddToWalletButton onButtonPress={push} style={styles.button} />;
}

type Props = {
  copy: { HEADER: string[]; BUBBLES: string[]; DISMISS_CTA: string };
  /** Without the card in the wallet. */
  onLeave: () => void;
};

/** Offers to put the card into the phone's wallet. */
export function AddCardToWalletPage({ copy, onLeave }: Props) {
  const logTap = useLogTap();
  const isLoading = useAppSelector(selectIsAddCardToWalletLoading);
  // Called while rendering to build a handler for the named component. The tap is logged first,
  // then the caller decides where to go.
  const leave = (component: string) => () => {
    logTap(component);
    onLeave();
  };
  return (
    <InterstitialSupertype
      backgroundColor={rebrandColors.blueTint2}
      image={{ name: ImageName.CRYSTAL_BALL_CBC, width: scaledValue(210), height: scaledValue(290) }}
      headingLines={copy.HEADER}
      headingFontSize={84}
      uniformHeadingScale
      chatFlow={copy.BUBBLES}
      buttonComponents={[PushButton]}
      buttons={[
        {
          label: copy.DISMISS_CTA,
          disabled: isLoading,
          isLoading,
          onPress: leave('dismiss_cta'),
          style: styles.later,
          textStyle: styles.laterText,
        },
      ]}
      onClosePress={leave('close_btn')}
    >
      <Stars />
    </InterstitialSupertype>
  );
}

/**
 * Each star names its own picture here, so `ScreenEmojis` gets no common name below.
 */
const stars = [
  { name: ImageName.GOLD_STAR, xx: 30, y: 250, width: 44, height: 44 },
  { name: ImageName.GOLD_STAR, xx: 90, y: 330, width: 26, height: 26 },
  { name: ImageName.GOLD_STAR, xx: 120, y: 90, width: 32, height: 32 },
];
/**
 * Pure ornament: it lies over the whole area without moving the content, and screen readers pass
 * over it.
 */
const Stars = () => (
  <View style={StyleSheet.absoluteFill} aria-hidden>
    <SVGComponent
      name={SVGName.STAR_BADGE}
      width={scaledValue(200)}
      height={scaledValue(200)}
      fillColor={rebrandColors.purple}
      style={styles.badge}
    />
    <ScreenEmojis emojis={stars} />
  </View>
);

/**
 * The `later` styles strip the dismiss button down to plain blue words, so that adding the card
 * stands out. The badge reaches 60 past the right edge: at a scale of 1, 140 of its 200 lie
 * inside.
 */
const styles = StyleSheet.create({
  button: { height: 69 },
  later: { marginTop: Spacing.XXS, backgroundColor: 'transparent' },
  laterText: { color: rebrandColors.blue },
  badge: { position: 'absolute', top: 110, right: -60 },
});
