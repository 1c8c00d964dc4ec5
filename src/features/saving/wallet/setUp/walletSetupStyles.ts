import { StyleSheet } from 'react-native';
import { rebrandColors } from '@/ui/tokens/colors';
import { SCREEN_HEIGHT, scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';

/** What the pages around the wallet have in common. */
export const walletSetupStyles = StyleSheet.create({
  // The footer never covers the last field.
  pageContainer: { flexGrow: 1, paddingBottom: 128 },
  header: { marginTop: scaleHeight(0, 32), marginBottom: scaleHeight(0, 12) },
  subHeader: { marginHorizontal: 36 },
  contentContainer: { marginVertical: scaleHeight(36, 52), marginHorizontal: Spacing.S },
  kycCamera: {
    width: '100%',
    height: Math.min(320, SCREEN_HEIGHT * 0.45),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: rebrandColors.bullishBlue,
  },
});
