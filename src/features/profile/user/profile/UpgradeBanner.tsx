/*
 * Offers the paid plan as one large button, with a decorative layer behind the text. A press
 * dispatches a ready-made action that sends a message to the assistant, so signing up goes on in
 * the chat and not here. That action is exported, so other code can start the same conversation.
 */
import { StyleSheet, View } from 'react-native';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

const copy = {
  PLUS: 'Plus',
  PLUS_TEXT: 'Check your credit score,\nget an advance',
  CTA: 'Upgrade to Plus',
};

/** The assistant signs people up, or tells them that no plan is sold where they live. */
export const askToSignUp = sendMessageAndSwitchTab({ text: 'Sign up', postback: 'FENU_PLUS_MENU' });

/** What the paid plan brings. */
export function UpgradeBanner() {
  const dispatch = useAppDispatch();
  // The action is built once, when the module loads, and the same object is dispatched on each
  // press. It must therefore hold nothing that depends on the user or the moment.
  const upgrade = () => dispatch(askToSignUp);
  return (
    <Touchable accessibilityRole="button" testID="upgradeBanner" style={styles.card} onPress={upgrade}>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={StyleSheet.absoluteFill}>
        <Header
          uppercase
          size={90}
          lineHeight={80}
          color={rebrandColors.purpleTint2}
          style={styles.watermark}
        >
          {`${copy.PLUS}\n`.repeat(3)}
        </Header>
        <View style={styles.picture}>
          <Image name={ImageName.DONUT} width={152} height={110} />
        </View>
      </View>
      <View style={styles.heading}>
        <SVGComponent name={SVGName.FENU_LOGO} width={40} height={24} />
        <Header weight={HeaderWeight.BOLD} size={TextSize.HEADLINE}>
          {copy.PLUS}
        </Header>
      </View>
      <Text weight={TextWeight.BOLD} lineHeight={20}>
        {copy.PLUS_TEXT}
      </Text>
      <View style={[styles.heading, styles.action]}>
        <Text weight={TextWeight.MEDIUM}>{copy.CTA}</Text>
        <SVGComponent name={SVGName.ARROW_SKETCH} width={28} height={12} />
      </View>
    </Touchable>
  );
}

/**
 * The watermark repeats its word on three lines of 80 each, 240 in all, which is more than the
 * minimum height of 152. `overflow: 'hidden'` cuts off what sticks out, as it does for the
 * picture, which is moved 24 past the right edge. `marginTop: 'auto'` takes up the height left
 * over and so pushes the call to action to the bottom.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 152,
    padding: Spacing.S,
    gap: Spacing.XXS,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: rebrandColors.purpleTint3,
  },
  watermark: { opacity: 0.35 },
  picture: { position: 'absolute', right: -24, bottom: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  action: { marginTop: 'auto' },
});
