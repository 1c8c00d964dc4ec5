import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

/** For the pager's `screenLayout`, which is a function and no component. */
export const pagerPage = ({ children }: { children: ReactElement }) => <PagerPage>{children}</PagerPage>;

/**
 * A page among others in a pager. A browser's pager keeps them all side by side: without this, the Tab key would lead
 * into a hidden page and drag it into view. Phones ignore the property.
 */
function PagerPage({ children }: { children: ReactElement }) {
  const isHidden = !useIsFocused();
  return (
    <View style={styles.page} {...{ inert: isHidden }}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
