/*
 * Holds two style sheets for screens to share: a dark page with its filled, outlined and plain
 * buttons, and a small one for a button's spacing and weight.
 */
import { StyleSheet } from 'react-native';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/** The screens between the e-mail and the app are dark, with green on them. */
export const rebrandStyles = StyleSheet.create({
  page: { flex: 1, height: '100%', backgroundColor: colorRoles.background.inversePrimary },
  button: { backgroundColor: rebrandColors.green },
  buttonText: { color: rebrandColors.black },
  ghostButton: {
    marginTop: Spacing.XS,
    paddingVertical: 20,
    backgroundColor: 'transparent',
    borderWidth: 2,
    borderColor: rebrandColors.green,
  },
  ghostButtonText: { color: rebrandColors.green },
  textButtonText: { color: rebrandColors.white },
});

/**
 * Uses the names `button` and `buttonText` again but sets no colours, so it can't replace the
 * sheet above.
 */
export const styles = StyleSheet.create({
  button: { marginBottom: Spacing.XXS },
  buttonText: { fontWeight: '500' },
});
