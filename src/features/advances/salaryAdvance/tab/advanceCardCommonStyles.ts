import { StyleSheet } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/** What the cards of all states have in common. */
export const advanceCardCommonStyles = StyleSheet.create({
  container: {
    ...sharedStyles.shadow.badgeDropShadow,
    marginHorizontal: Spacing.S,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.white,
  },
  innerContainer: { padding: Spacing.S, borderRadius: Radii.XL, backgroundColor: rebrandColors.white },
  contentContainer: { marginHorizontal: Spacing.S },
});
