import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type ScrollHandlerProcessed } from 'react-native-reanimated';
import { rebrandColors } from '@/ui/tokens/colors';

type Props = {
  /** The ground of the band, and what lies on it. */
  color: string;
  band: ReactNode;
  /** Where the sheet begins, and how much of it stays empty at its end, in points. */
  top: number;
  end: number;
  sheetStyle?: StyleProp<ViewStyle>;
  onScroll?: ScrollHandlerProcessed;
  children: ReactNode;
};

/** A white sheet with the words of an offer, which scrolls up over the coloured head of its page. */
export const SheetOverBand = ({ color, band, top, end, sheetStyle, onScroll, children }: Props) => (
  <>
    <View style={[styles.band, { backgroundColor: color }]}>{band}</View>
    <Animated.ScrollView
      showsVerticalScrollIndicator={false}
      onScroll={onScroll}
      scrollEventThrottle={1}
      // For the keyboard: no button may lie in it.
      tabIndex={0}
      style={styles.scroller}
      contentContainerStyle={[styles.content, { paddingTop: top }]}
    >
      <View style={[styles.sheet, { paddingBottom: end }, sheetStyle]}>{children}</View>
    </Animated.ScrollView>
  </>
);

const CORNER = 24;

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 600, overflow: 'hidden' },
  scroller: { flex: 1 },
  content: { flexGrow: 1 },
  sheet: {
    flexGrow: 1,
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    backgroundColor: rebrandColors.white,
  },
});
