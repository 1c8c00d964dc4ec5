/*
 * Explains in numbered steps how to add the card to a wallet by hand, and offers the card details
 * needed for it. The texts come from one copy object: an introduction, the steps, a closing line
 * and a reminder with an eyes picture. The button logs the tap and opens the passcode screen with
 * the card details action, so the details themselves are not shown here.
 */
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CreditBuilderCardAction } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenEmojis } from '@/ui/pictures/ScreenEmojis';
import { SplashPage } from '@/ui/templates/SplashPage';
import { HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { WALLET_INSTRUCTIONS as copy } from './nativeWalletCopy';

/**
 * The larger pictures go through scaledValue for their size, while the sparkles keep fixed sizes
 * of 30 and 22.
 */
const pictures = [
  { name: ImageName.CARD_PARACHUTE, xx: -10, y: 40, width: scaledValue(130), height: scaledValue(165) },
  {
    name: ImageName.CARD_RAINBOW,
    xx: 16,
    y: scaledValue(230),
    width: scaledValue(90),
    height: scaledValue(90),
  },
  { name: ImageName.SPARKLE, xx: scaledValue(130), y: 70, width: 30, height: 30 },
  { name: ImageName.SPARKLE, x: 16, y: 60, width: 22, height: 22 },
];

/** How to put the card into a wallet that the app can't reach. */
export default function WalletInstructionsScreen() {
  const navigation = useStackNavigation();
  // The action param tells the passcode screen what the passcode is for.
  const showDetails = () => {
    logEventDeprecated(CardEvents.WALLET_INSTRUCTIONS_CARD_DETAILS);
    const action = CreditBuilderCardAction.CARD_DETAILS;
    navigation.navigate(Routes.CreditBuilderCardActionWithPasscodeScreen, { action });
  };
  // Each space in the title becomes a line break, so "Grow your wallet" takes three lines. Steps
  // are numbered from index + 1, which makes the first one begin with "1 Grab your card details".
  // Each text also serves as its React key, so no two of them may be equal.
  return (
    <SplashPage
      uppercase
      isLeftAligned
      backgroundColor={rebrandColors.blueTint3}
      heading={copy.TITLE.replaceAll(' ', '\n')}
      size={94}
      lineHeight={78}
      weight={HeaderWeight.BLACK}
      Pictures={<ScreenEmojis emojis={pictures} />}
      Middle={
        <>
          {[
            copy.MONEY_IN_WALLET,
            ...copy.STEPS.map((step, index) => copy.STEP(index + 1, step)),
            copy.BUY_THINGS,
          ].map(text => (
            <Text key={text} size={TextSize.BODY} lineHeight={22}>
              {text}
            </Text>
          ))}
          <View style={styles.reminder}>
            <View aria-hidden style={styles.eyes}>
              <Image name={ImageName.EYES} width={27} height={16} />
            </View>
            <Text size={TextSize.BODY} lineHeight={22} weight={TextWeight.BOLD} style={styles.words}>
              {copy.FYI}
            </Text>
          </View>
        </>
      }
    >
      <Button label={copy.CTA} onPress={showDetails} />
    </SplashPage>
  );
}

/**
 * A radius of 24 on a box of 48 by 48 makes the circle behind the eyes. The reminder text takes
 * the rest of the row and wraps there instead of running past the edge.
 */
const styles = StyleSheet.create({
  reminder: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  eyes: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: rebrandColors.blueTint1,
  },
  words: { flex: 1 },
});
