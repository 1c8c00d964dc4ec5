import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

/** A component on show, with its name and what is special about it. */
export function Example({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ name: { fontSize: 12, color: '#676779', marginBottom: 8 } });
