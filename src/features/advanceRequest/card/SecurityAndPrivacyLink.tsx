/*
 * Renders a footnote whose second half is a link. The link is a Text nested in another, so both
 * halves flow and wrap as one sentence, and a press on the first half does not call onPress.
 */
import { StyleSheet } from 'react-native';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { requestCopy } from '../requestCopy';

const { ABOUT, SECURITY_PRIVACY } = requestCopy.SalaryAdvancePaymentOptionsScreen.CARD_ENTRY.LEARN;

export const SecurityAndPrivacyLink = ({ onPress }: { onPress: () => void }) => (
  <Text centered size={TextSize.FOOTNOTE} style={styles.text}>
    {ABOUT}
    <Text accessibilityRole="link" size={TextSize.FOOTNOTE} color={rebrandColors.blue} onPress={onPress}>
      {SECURITY_PRIVACY}
    </Text>
  </Text>
);

const styles = StyleSheet.create({ text: { marginVertical: Spacing.S } });
