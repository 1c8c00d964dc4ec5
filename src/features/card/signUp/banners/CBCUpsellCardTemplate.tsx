/*
 * Lays out the shared upsell card: header and description at the top, a call to action at the
 * bottom and the caller's decorations over both. The content is built once and then wrapped in a
 * button or a plain view, depending on whether a press handler is given.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { planUpsellCopy } from '@/features/plus/upsells/planUpsellCopy';
import { Touchable } from '@/ui/buttons/Touchable';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { TellMeMore } from './TellMeMore';

type Props = {
  /**
   * Shown as rich text in capitals, so it may carry markup such as the currency tag.
   */
  header: string;
  /**
   * Goes to a Text without the rich-text setting, unlike the header.
   */
  description: string;
  /** Without it, the card is part of something larger that is pressed. */
  onPress?: () => void;
  /**
   * Comes after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
  /** Lie over the rest, each where it says. */
  children?: ReactNode;
};

/** An offer of the credit-builder card. */
export function CBCUpsellCardTemplate({ header, description, onPress, style, children }: Props) {
  // The children are rendered last so that they are drawn over the texts.
  const content = (
    <>
      <View style={styles.texts}>
        <Header
          hasRichText
          uppercase
          weight={HeaderWeight.BOLD}
          size={TextSize.LARGE_TITLE}
          lineHeight={32}
          color={rebrandColors.bullishBlue}
        >
          {header}
        </Header>
        <Text lineHeight={20} color={rebrandColors.textSubdued}>
          {description}
        </Text>
      </View>
      <TellMeMore label={planUpsellCopy.CBC_UPSELL_CARD_TEMPLATE.CTA} />
      {children}
    </>
  );
  const look = [styles.card, style];
  // Without a handler there must be no Touchable, or it would sit as a second button inside the
  // caller's.
  return onPress ? (
    <Touchable accessibilityRole="button" onPress={onPress} style={look}>
      {content}
    </Touchable>
  ) : (
    <View style={look}>{content}</View>
  );
}

/**
 * When the content is lower than 164, the spare height goes between the texts and the call to
 * action.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    minHeight: 164,
    justifyContent: 'space-between',
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.blueTint3,
    overflow: 'hidden',
  },
  texts: { gap: 4 },
});
