/*
 * Gives the blocks of the legal page their common look: a bold uppercase header above whatever is
 * passed in, and a blue link to set within running text. The link knows nothing of agreements; its
 * caller binds the file to open.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/** One of the agreements, by its file. */
export type OpenAgreement = (agreement: string) => void;

type Props = { header: string; children: ReactNode };

/**
 * Children are placed in a plain View, so strings have to come wrapped in a Text of their own.
 */
export const LegalsSection = ({ header, children }: Props) => (
  <View style={styles.section}>
    <Header uppercase size={22} weight={HeaderWeight.BOLD}>
      {header}
    </Header>
    {children}
  </View>
);

/** Part of a paragraph. */
export const AgreementLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Text
    accessibilityRole="link"
    size={TextSize.CALLOUT}
    lineHeight={20}
    color={rebrandColors.blue}
    onPress={onPress}
  >
    {label}
  </Text>
);

const styles = StyleSheet.create({ section: { gap: Spacing.XS } });
