/*
 * Centres the chat's typing dots in an area of fixed height and presents them to screen readers as
 * a progress bar.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingElementWhite, typingHeight, typingWidth } from '@/ui/spinners/ChatTyping';

/** Somebody is looking whether an advance can be had. */
export const TypingLoader = () => (
  <View accessibilityRole="progressbar" accessibilityLabel="Checking" style={styles.area}>
    <View style={styles.dots}>
      <LoadingElementWhite />
    </View>
  </View>
);

/**
 * The dots get the exact size that their own module exports; the area centres that box.
 */
const styles = StyleSheet.create({
  area: { width: '100%', height: 95, alignItems: 'center', justifyContent: 'center' },
  dots: { width: typingWidth, height: typingHeight },
});
