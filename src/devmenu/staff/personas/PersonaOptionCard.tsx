import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

type Props = { title: string; testID?: string; children?: ReactNode };

export const PersonaOptionCard = ({ title, testID, children }: Props) => (
  <Card testID={testID} style={styles.card}>
    <Text size={18} weight={TextWeight.MEDIUM}>
      {title}
    </Text>
    <View style={styles.rule} />
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: Spacing.S, padding: Spacing.S },
  rule: { height: 1, backgroundColor: rebrandColors.border },
});
