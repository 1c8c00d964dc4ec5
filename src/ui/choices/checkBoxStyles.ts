import { StyleSheet } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';

/** Also for rows that other screens build to look like check boxes. */
export const styles = StyleSheet.create({
  wrapper: { flexDirection: 'row', alignItems: 'center' },
  wrapperBox: {
    borderWidth: 1,
    borderColor: rebrandColors.blackTint3,
    borderRadius: 8,
    paddingHorizontal: 24,
    paddingVertical: 20,
  },
  wrapperBoxChecked: { backgroundColor: rebrandColors.greenTint3, borderColor: rebrandColors.green },
  wrapperBoxDisabled: { backgroundColor: rebrandColors.blackTint3, borderRadius: 8 },
  spaceBetween: { justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  labelLeft: { marginRight: 12 },
  labelRight: { marginLeft: 12 },
  subLabel: { marginRight: 4, marginTop: 4 },
  card: { width: 50, height: 32 },
});
