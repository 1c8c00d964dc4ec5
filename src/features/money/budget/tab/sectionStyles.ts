import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/tokens/spacing';

/** The sections stand in the card's own margins. */
export const sectionStyles = StyleSheet.create({
  header: { paddingHorizontal: 0, paddingTop: Spacing.L, paddingBottom: Spacing.S },
});
