import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckBoxTick } from '@/ui/choices/marks';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { Shadows, shadows } from '@/ui/tokens/shadows';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { LOGO_SIZE } from './merchantOfferIcons';

type Props = {
  /** Address of the logo, which stands half outside the card: above it, there must be room. */
  icon?: string | null;
  title?: string | null;
  description: ReactNode;
  /** Without either, there is no box. */
  checked?: boolean | null;
  /** Takes no press. */
  loading?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Something to be chosen: the whole card is its check box. */
export function RewardItem({ icon, title, description, checked, loading, onPress, style }: Props) {
  const hasBox = typeof checked === 'boolean';
  return (
    <Touchable
      accessibilityRole={hasBox ? 'checkbox' : 'button'}
      accessibilityLabel={title ?? undefined}
      aria-checked={hasBox ? checked : undefined}
      aria-busy={loading}
      disabled={loading}
      onPress={onPress}
      style={[styles.card, style]}
    >
      {Boolean(icon) && (
        <View style={styles.ring}>
          <ImageRemote src={icon ?? undefined} style={styles.logo} />
        </View>
      )}
      <View style={styles.corner}>
        {loading ? <LoadingSpinner style={styles.spinner} /> : hasBox && <CheckBoxTick isChecked={checked} />}
      </View>
      {/* The longest word of a shop's name needs to fit on the narrowest phones. */}
      <Text size={TextSize.BODY} weight={TextWeight.BOLD} maxFontSizeMultiplier={1.2}>
        {title}
      </Text>
      {description}
    </Touchable>
  );
}

const RING = 2;

const styles = StyleSheet.create({
  card: {
    padding: Spacing.XS,
    paddingTop: LOGO_SIZE / 2 + Spacing.S,
    gap: Spacing.XXXS,
    borderRadius: Radii.L,
    backgroundColor: colors.white,
    ...shadows[Shadows.Depth02],
  },
  ring: {
    position: 'absolute',
    top: -LOGO_SIZE / 2 - RING,
    left: Spacing.XS,
    padding: RING,
    borderRadius: LOGO_SIZE,
    backgroundColor: colors.white,
  },
  logo: { width: LOGO_SIZE, height: LOGO_SIZE, borderRadius: LOGO_SIZE / 2 },
  corner: { position: 'absolute', top: Spacing.XXS, right: Spacing.XXS },
  spinner: { width: 32, height: 32 },
});
