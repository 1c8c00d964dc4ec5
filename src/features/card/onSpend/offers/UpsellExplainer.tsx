/*
 * Lays out a title, a text and one or two buttons, with a picture in the top right corner. It
 * keeps no state: the words, the picture and the handlers come from the caller. The picture is
 * taken out of the flow, so its height never pushes the text down, and the title keeps to part of
 * the width to leave it room.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Label } from '@/ui/text/Label';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SCREEN_WIDTH, scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { scaleOnCard } from '../card/useCardScale';

/**
 * Points of a description serve as React keys too, so no two of them may read alike. The hand sign
 * is cut from what a screen reader says: "👉 No fees" is read as "No fees".
 */
type Props = {
  title: string;
  /** One paragraph, or points in lines of their own. */
  description: string | readonly string[];
  /**
   * Its wrapper hides it from screen readers.
   */
  image: ReactNode;
  pillLabel?: string;
  primaryButtonLabel: string;
  primaryButtonOnPress: () => void;
  secondaryButtonLabel?: string;
  /**
   * The second button needs both its label and this handler; with one of them missing it isn't
   * drawn.
   */
  secondaryButtonOnPress?: () => void;
};

/** On narrow phones the title and the picture beside it shrink together. */
const SCALE = scaleSmallDevice(1, scaleOnCard(SCREEN_WIDTH));
/**
 * Fixed when the module loads, from the screen's width at that time. With a SCALE of 0.9, a title
 * of 40 would be drawn at 36.
 */
const TITLE_SIZE = scaleSmallDevice(TextSize.MEDIUM_TITLE, TextSize.PAGE_TITLE) * SCALE;

/** Tells what the offer above it is about. */
export const UpsellExplainer = ({
  title,
  description,
  image,
  pillLabel,
  primaryButtonLabel,
  primaryButtonOnPress,
  secondaryButtonLabel,
  secondaryButtonOnPress,
}: Props) => (
  <View style={styles.explainer}>
    <View aria-hidden style={styles.image}>
      {image}
    </View>
    {pillLabel && <Label isPill value={pillLabel} style={styles.pill} textStyle={styles.pillText} />}
    <Header
      uppercase
      weight={HeaderWeight.BOLD}
      size={TITLE_SIZE}
      lineHeight={TITLE_SIZE}
      color={rebrandColors.bullishBlue}
      style={styles.title}
    >
      {title}
    </Header>
    {typeof description === 'string' ? (
      <Text
        size={scaleSmallDevice(TextSize.CALLOUT, TextSize.BODY)}
        lineHeight={scaleSmallDevice(20, 24)}
        color={rebrandColors.textSubdued}
      >
        {description}
      </Text>
    ) : (
      <View>
        {description.map(line => (
          <Text
            key={line}
            accessibilityLabel={line.replace('👉', '').trim()}
            weight={TextWeight.MEDIUM}
            size={scaleSmallDevice(TextSize.CALLOUT, TextSize.HEADLINE)}
            lineHeight={24}
            color={rebrandColors.textSubdued}
          >
            {line}
          </Text>
        ))}
      </View>
    )}
    <View>
      <Button label={primaryButtonLabel} onPress={primaryButtonOnPress} />
      {secondaryButtonLabel && secondaryButtonOnPress && (
        <SecondaryButton label={secondaryButtonLabel} onPress={secondaryButtonOnPress} />
      )}
    </View>
  </View>
);

/**
 * The title's 65% and the picture's place belong together: a wider title would run beneath the
 * picture.
 */
const styles = StyleSheet.create({
  explainer: { gap: Spacing.XS, marginTop: Spacing.XS },
  image: {
    position: 'absolute',
    top: scaleSmallDevice(-20, -30),
    right: Spacing.S,
    transformOrigin: 'top right',
    transform: [{ scale: SCALE }],
  },
  pill: { backgroundColor: rebrandColors.jollyOrange },
  pillText: { color: rebrandColors.black },
  title: { maxWidth: '65%' },
});
