/*
 * A bordered row with a round checkbox and a sentence that ends in links to the terms and the
 * privacy page. The parent owns the selected state and all three actions. Box and plain text share
 * one handler, while the links inside the text have their own.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { walletCopy } from '../walletCopy';
import { WalletSetupStage } from '../walletEnums';

/**
 * The link labels and the word between them belong to the SSN_LAST_4 stage, whichever page
 * supplies the leading text.
 */
const copy = walletCopy[WalletSetupStage.SSN_LAST_4];

/**
 * The text is only the beginning of the sentence; the component adds the links to it.
 */
type Props = {
  text: string;
  isSelected: boolean;
  /**
   * Has to flip isSelected in the parent, since nothing here remembers the press.
   */
  onPress: () => void;
  onTermsPress: () => void;
  onPrivacyPress: () => void;
};

/** Terms to agree to, with links to read them first. */
export function TermsCheckboxRow({ text, isSelected, onPress, onTermsPress, onPrivacyPress }: Props) {
  const { grey, blue, green, black, white, blackTint1 } = rebrandColors;
  // Each link is a Text nested in the sentence with its own press handler, so opening the terms
  // doesn't toggle the checkbox.
  const link = (label: string, open: () => void) => (
    <Text color={blue} lineHeight={20} accessibilityRole="link" onPress={open}>
      {label}
    </Text>
  );
  // The checkbox itself contains just a drawing, so its label spells out the whole sentence for
  // screen readers. It joins the same four pieces in the same order as the visible text, and the
  // two have to be changed together. Extra reach makes the 24-point circle easier to hit.
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityRole="checkbox"
        aria-checked={isSelected}
        accessibilityLabel={`${text}${copy.TERMS}${copy.AND}${copy.PRIVACY}`}
        reach={16}
        onPress={onPress}
      >
        <SVGComponent
          name={SVGName.TICK_CIRCLE}
          width={24}
          height={24}
          backgroundColor={isSelected ? green : white}
          strokeColor={isSelected ? green : blackTint1}
          accentColor={isSelected ? black : white}
        />
      </Touchable>
      <Text color={grey} lineHeight={20} onPress={onPress} style={styles.text}>
        {text}
        {link(copy.TERMS, onTermsPress)}
        {copy.AND}
        {link(copy.PRIVACY, onPrivacyPress)}
      </Text>
    </View>
  );
}

/**
 * The text takes the remaining width, so a long sentence wraps beside the checkbox and doesn't
 * push past the border.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    padding: Spacing.S,
    borderWidth: 1,
    borderRadius: Radii.M,
    borderColor: rebrandColors.blackTint3,
  },
  text: { flex: 1 },
});
