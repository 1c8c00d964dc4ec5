import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

/** A component on show, with its name and what is special about it. */
export function Example({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View>
      <Text
        size={TextSize.FOOTNOTE}
        weight={TextWeight.SEMIBOLD}
        color={colorRoles.content.tertiary}
        style={styles.name}
      >
        {name}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ name: { marginBottom: Spacing.XS } });
