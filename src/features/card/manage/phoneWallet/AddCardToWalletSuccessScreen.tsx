/*
 * Tells the holder that the card is in the wallet, with a card picture that slides in and chat
 * bubbles. The copy and the tap logger are bound to the one route when the module loads, so the
 * component itself only builds its handlers. Closing and the main button each log under their own
 * name and then go to the Spend screen.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Clip } from '@/ui/animation/Clip';
import { timeline } from '@/ui/animation/timeline';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { SplashPage } from '@/ui/templates/SplashPage';
import { HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { nativeWalletCopy } from './nativeWalletCopy';

const route = Routes.CreditBuilderCardAddCardToWalletSuccessScreen;
const copy = nativeWalletCopy[route];
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, route);

/**
 * Progress runs from 0 to 1 after a delay: at 0 the card is invisible and 120 to the right, at 0.5
 * it is half opaque and 60 away, at 1 it rests in place.
 */
const arrival = timeline(
  progress => ({ opacity: progress, transform: [{ translateX: 120 * (1 - progress) }] }),
  [0, { to: 1, over: AnimationDurations.long }],
  { delay: AnimationDurations.normal },
);

export default function AddCardToWalletSuccessScreen() {
  const navigation = useStackNavigation();
  // Called with a component name while rendering, this only returns the handler; nothing is logged
  // or left until that handler runs.
  const leave = (component: string) => () => {
    logTap(component);
    navigation.navigate(Routes.SpendScreen);
  };
  return (
    <SplashPage
      uppercase
      isLeftAligned
      backgroundColor={rebrandColors.greenTint2}
      heading={copy.HEADER}
      size={116}
      lineHeight={106}
      weight={HeaderWeight.BLACK}
      onClose={leave('CloseCta')}
      Pictures={
        <Clip motion={arrival} style={styles.card}>
          <Image
            name={ImageName.CARD_WINGED}
            width={scaleSmallDevice(294, 444)}
            height={scaleSmallDevice(170, 258)}
          />
        </Clip>
      }
      Middle={<ChatBubbles animateBubbles messages={copy.BUBBLES} />}
    >
      <Button label={copy.CTA} onPress={leave('PrimaryCta')} />
    </SplashPage>
  );
}

/**
 * The negative right offset lets the picture hang over the edge of its container.
 */
const styles = StyleSheet.create({ card: { position: 'absolute', top: '3%', right: '-22%' } });
