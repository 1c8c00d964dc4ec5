/*
 * Draws a short message in a coloured pill, after a round badge with an "i". The badge is hidden
 * from screen readers, so that they read out the message alone.
 */
import { StyleSheet, View } from 'react-native';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/** What may go wrong, in a few words. */
export const ErrorPill = ({ message }: { message: string }) => (
  <View style={styles.pill}>
    <View style={styles.circle} aria-hidden>
      <Text size={12} weight={TextWeight.BOLD} color={rebrandColors.textCritical}>
        i
      </Text>
    </View>
    <Text size={13} color={rebrandColors.white}>
      {message}
    </Text>
  </View>
);

/**
 * Aligned to the start, the pill is as wide as its content and does not fill its column. The
 * circle is round because its radius of 9 is half of 18.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    paddingVertical: 6,
    paddingHorizontal: Spacing.XXS,
    borderRadius: 16,
    backgroundColor: rebrandColors.borderCriticalDefault,
  },
  circle: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: rebrandColors.white,
  },
});
