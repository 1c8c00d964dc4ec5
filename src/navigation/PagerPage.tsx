import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * A page among others in a pager. A browser's pager keeps them all side by side: without this, the Tab key would lead
 * into a hidden page and drag it into view. Phones ignore the property.
 */
export function PagerPage({ children }: { children: ReactElement }) {
  const isHidden = !useIsFocused();
  return (
    <View style={styles.page} {...{ inert: isHidden }}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
