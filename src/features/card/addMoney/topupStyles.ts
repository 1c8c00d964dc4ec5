import { StyleSheet } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';

const PICTURE = 44;

/** For all pages on which an amount is put on the card. */
export const topupStyles = StyleSheet.create({
  /** The amount entry. */
  amount: { borderColor: 'transparent', backgroundColor: 'transparent' },

  /** Where the money comes from, and where it goes. */
  ends: { flexDirection: 'row', justifyContent: 'center' },
  end: { flex: 1, alignItems: 'center', gap: Spacing.XXXS },
  endPicture: { height: PICTURE, justifyContent: 'center', marginBottom: Spacing.XXXS },
  // Between the pictures: one of the ends may have more lines than the other.
  chevron: { marginTop: (PICTURE - 16) / 2, marginHorizontal: Spacing.XXS },

  /** Amounts and the like to choose from. */
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XXS },
  option: {
    flexGrow: 1,
    minWidth: scaleWidth(84, 60),
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: Radii.L,
    borderColor: rebrandColors.trustyBlue,
    backgroundColor: rebrandColors.trustyBlue,
  },
  selectedOption: { borderColor: rebrandColors.green, backgroundColor: rebrandColors.greenTint3 },
});
