import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One field of a form, with the room under it. */
export function InputSection({ children }: { children: ReactNode }) {
  return <View style={styles.section}>{children}</View>;
}

export function FormWrapper({ children }: { children: ReactNode }) {
  return <View style={styles.form}>{children}</View>;
}

const styles = StyleSheet.create({
  section: { paddingBottom: 22 },
  form: { paddingTop: 22, paddingHorizontal: 16 },
});
