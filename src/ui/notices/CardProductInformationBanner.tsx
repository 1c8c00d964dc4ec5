/*
 * Draws a coloured banner with a title, a description and, if wanted, a pill, an image, giant
 * background words and a call to action. The variant picks a set of colours from looks, which the
 * parts then share. The banner is built first and returned as it is when there is nothing to
 * press; otherwise a Touchable goes around it. The kind of call to action decides whether the
 * Touchable or the button inside it is what keyboards and screen readers meet.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccessoryButton } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Label } from '@/ui/text/Label';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';

/**
 * The values are also the keys of looks: a new variant doesn't compile until it has its colours
 * there.
 */
export const CardProductInformationBannerVariant = {
  LIGHT: 'light',
  DARK: 'dark',
  DANGER: 'danger',
  INFO: 'info',
} as const;
export type CardProductInformationBannerVariant =
  (typeof CardProductInformationBannerVariant)[keyof typeof CardProductInformationBannerVariant];

type Props = {
  title?: string;
  description?: string;
  pillLabel?: string;
  /** The call to action, shown when there is something to do on a press. */
  ctaLabel?: string;
  /**
   * A button stands below the row of text and image; a link is a line of text with an arrow under
   * the description. With either, the whole banner takes presses.
   */
  ctaType?: 'button' | 'link';
  /**
   * Stands to the right of the text. When there are background words, an image also lifts the
   * limit of 70% on the width of the text.
   */
  image?: ReactNode;
  /** Giant words behind the text, one to a line, mostly cut off. */
  backgroundHeaderText?: string;
  variant?: CardProductInformationBannerVariant;
  onPress?: () => void;
  /**
   * Handed to the title and the description alike.
   */
  hasRichText?: boolean;
  testId?: string;
  /**
   * Come last in the banner, below the button, and are cut off at its rounded corners like the
   * rest.
   */
  children?: ReactNode;
};

export function CardProductInformationBanner({
  title,
  description,
  pillLabel,
  ctaLabel,
  ctaType = 'button',
  image,
  backgroundHeaderText,
  variant = CardProductInformationBannerVariant.LIGHT,
  onPress,
  hasRichText,
  testId,
  children,
}: Props) {
  // The fallback is for a value outside the type that arrives at run time. It has no background,
  // so the banner then shows what lies behind it.
  const look = looks[variant] ?? defaultLook;
  // Needs both: a label without onPress is not shown, and onPress without a label is never called.
  const canPress = Boolean(ctaLabel) && onPress !== undefined;

  // The giant words come first in the row, so that the text and the image are painted over them.
  // They are decoration and hidden from screen readers.
  const banner = (
    <View testID={testId} style={[styles.banner, { backgroundColor: look.background }]}>
      <View style={styles.row}>
        {Boolean(backgroundHeaderText) && (
          <View style={styles.word} aria-hidden importantForAccessibility="no-hide-descendants">
            <Header
              uppercase
              size={104}
              lineHeight={90}
              weight={HeaderWeight.BOLD}
              color={look.word}
              style={{ opacity: look.wordOpacity }}
            >
              {backgroundHeaderText}
            </Header>
          </View>
        )}
        <View style={styles.column}>
          <View style={Boolean(backgroundHeaderText) && !image && styles.narrow}>
            {Boolean(pillLabel) && (
              <Label
                isPill
                value={pillLabel!}
                style={{ backgroundColor: look.pill }}
                textStyle={{ color: look.pillText }}
              />
            )}
            <Header
              testID="ddBannerHeader"
              uppercase
              size={TextSize.MEDIUM_TITLE}
              lineHeight={28}
              weight={HeaderWeight.BOLD}
              color={look.title}
              hasRichText={hasRichText}
              style={styles.title}
            >
              {title}
            </Header>
            <Text
              size={TextSize.CALLOUT}
              lineHeight={20}
              color={look.description}
              hasRichText={hasRichText}
              style={styles.description}
            >
              {description}
            </Text>
          </View>
          {canPress && ctaType === 'link' && (
            <View style={styles.link}>
              <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} color={look.description}>
                {ctaLabel}
              </Text>
              <SVGComponent
                name={SVGName.ARROW_SKETCH}
                width={20}
                height={30}
                fillColor={look.description}
                style={styles.arrow}
              />
            </View>
          )}
        </View>
        {image && <View style={styles.image}>{image}</View>}
      </View>
      {canPress && ctaType === 'button' && (
        <View style={styles.button}>
          <AccessoryButton label={ctaLabel} onPress={onPress} />
        </View>
      )}
      {children}
    </View>
  );

  if (!canPress) return banner;
  // Where there is a button inside, that is the one for keyboards and screen readers.
  const isButton = ctaType !== 'button';
  // Leaving the Touchable out of the tab order doesn't stop it from taking touches: with a button
  // inside, a press beside that button still calls onPress.
  return (
    <Touchable
      accessibilityRole={isButton ? 'button' : undefined}
      accessible={isButton}
      tabIndex={isButton ? 0 : -1}
      style={styles.pressable}
      onPress={onPress}
    >
      {banner}
    </Touchable>
  );
}

/**
 * The wider types are needed because looks takes its type from here: without them, background
 * could only be undefined and a colour might be held to its one value.
 */
const defaultLook = {
  background: undefined as string | undefined,
  title: rebrandColors.black as string,
  description: rebrandColors.black as string,
  word: colors.black as string,
  wordOpacity: 0.08,
  pill: rebrandColors.greenTint1 as string,
  pillText: rebrandColors.black as string,
};

/**
 * Each look starts from the default and then overrides it, so the spread must stay first. Only
 * light sets the opacity of the words, to 1; the others keep 0.08, which makes the white words of
 * dark a faint shade on its background.
 */
const looks: Record<CardProductInformationBannerVariant, typeof defaultLook> = {
  light: {
    ...defaultLook,
    background: rebrandColors.purpleTint3,
    word: rebrandColors.purpleTint2,
    wordOpacity: 1,
  },
  dark: {
    ...defaultLook,
    background: rebrandColors.naughtyNavy,
    title: rebrandColors.green,
    description: rebrandColors.white,
    word: rebrandColors.white,
  },
  danger: {
    ...defaultLook,
    background: rebrandColors.borderCriticalSubdued,
    word: rebrandColors.borderCriticalDefault,
    pill: rebrandColors.borderCriticalDefault,
    pillText: rebrandColors.white,
  },
  info: {
    ...defaultLook,
    background: rebrandColors.blueTint3,
    title: rebrandColors.bullishBlue,
    pill: rebrandColors.white,
  },
};

/**
 * The words are 380 wide and reach 260 past the row's right edge, so 120 of them lie within the
 * row and 12 more show in the banner's padding: 132 in all. The banner's hidden overflow cuts off
 * the rest, and the 25 above its top. Without that, they would spill over whatever stands beside
 * the banner.
 */
const styles = StyleSheet.create({
  pressable: { borderRadius: 12 },
  banner: { paddingHorizontal: 12, borderRadius: 12, overflow: 'hidden' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  word: { position: 'absolute', top: -25, right: -260, width: 380 },
  column: { flex: 1, paddingVertical: 16 },
  narrow: { maxWidth: '70%' },
  title: { marginTop: 16 },
  description: { marginTop: 10 },
  link: { flexDirection: 'row', alignItems: 'center', marginTop: 10 },
  arrow: { marginLeft: 14 },
  image: { flexDirection: 'row', marginLeft: 4 },
  button: { marginBottom: 16 },
});
