/*
 * Greets an invited user who still needs a wallet, and offers one button to set it up. The reward
 * comes in as a prop and appears in the chat bubbles and, if above zero, in huge faint letters
 * behind the page. The button stands below the scroll view, so it stays in reach however long the
 * content is.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Moving } from '@/ui/animation/Moving';
import { ChatBubble, ChatBubblePosition } from '@/ui/bubbles/ChatBubble';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { referralStrings } from './referralStrings';

type Props = { onSetupWalletPress: () => void; referralReward: number };

/**
 * The first bubble gets the top position and any later one the bottom position.
 */
const [first, second] = [ChatBubblePosition.TOP, ChatBubblePosition.BOTTOM];

/** For whoever came by an invitation, and has no wallet that it could be paid into. */
export function ReferralsInvitedNoWalletScreen({ onSetupWalletPress, referralReward }: Props) {
  // Read by a hook, so the heading is sized anew when the window changes. With 325 points free
  // between the margins the size is 325 / 3.25 = 100; from 390 on the limit of 120 holds.
  const { width } = useWindowDimensions();
  // The longer of its two words fills the line.
  const size = Math.min(120, (width - 2 * Spacing.S) / 3.25);
  // Bubbles come in one after the other, as the delay grows by one standard duration per index,
  // starting at one. Their text is also their key, so no two may be the same.
  return (
    <ScreenTemplate noScrollView hasCloseButton isTransparentNavbar style={styles.page}>
      {referralReward > 0 && (
        <Header
          uppercase
          hasRichText
          aria-hidden
          size={96}
          lineHeight={88}
          weight={HeaderWeight.BLACK}
          style={styles.background}
        >
          {referralStrings.BACKGROUND(referralReward)}
        </Header>
      )}
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <Image name={ImageName.FLYIN_MONEY} width={140} height={110} style={styles.picture} />
        <Header uppercase size={size} lineHeight={size * 0.92} weight={HeaderWeight.BLACK}>
          {referralStrings.ALMOST_THERE}
        </Header>
        <View style={styles.bubbles}>
          {referralStrings.bubbles(referralReward).map((text, index) => (
            <Moving
              key={text}
              motion="fadeInUp"
              duration={AnimationDurations.long}
              delay={AnimationDurations.standard * (index + 1)}
            >
              <ChatBubble text={text} position={index === 0 ? first : second} />
            </Moving>
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <Button label={referralStrings.SETUP_WALLET_CTA} onPress={onSetupWalletPress} />
      </View>
    </ScreenTemplate>
  );
}

/**
 * The background text is positioned absolutely, takes no touches and is cut off at the edges by
 * the page's `overflow`. `flexGrow` with `flex-end` pushes short content down towards the button,
 * while longer content scrolls. The negative `scaleX` mirrors the picture.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.background, overflow: 'hidden' },
  background: {
    position: 'absolute',
    top: 0,
    right: 0,
    textAlign: 'right',
    opacity: 0.03,
    pointerEvents: 'none',
  },
  body: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'flex-end', gap: Spacing.S, padding: Spacing.S },
  // Its upper and lower edges are empty.
  picture: { marginVertical: -Spacing.M, transform: [{ scaleX: -1 }] },
  bubbles: { marginTop: Spacing.XXS },
  footer: { padding: Spacing.S },
});
