/*
 * Sets a centred title in capitals over a grey line of explanation, both handed in by the form
 * that uses it, and keeps the spacing around them in one place.
 */
import { StyleSheet, View } from 'react-native';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

export const FormHeading = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.heading}>
    <Header centered uppercase weight={HeaderWeight.BOLD} size={TextSize.LARGE_TITLE}>
      {title}
    </Header>
    <Text centered size={TextSize.BODY} lineHeight={22} color={rebrandColors.grey}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  heading: { gap: Spacing.XXS, marginTop: Spacing.XXS, marginBottom: Spacing.L },
});
