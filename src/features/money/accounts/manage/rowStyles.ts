/*
 * Styles shared by the rows of linked and connecting banks, and by the delete underlay.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';

export const rowStyles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: colors.border },
  underlay: { width: 120, justifyContent: 'center', paddingLeft: 10, paddingRight: 0 },
});
