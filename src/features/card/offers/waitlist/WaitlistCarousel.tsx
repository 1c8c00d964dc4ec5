/*
 * Shows pages side by side in a scroller that comes to rest at one computed offset per page, with
 * dots below. Scrolling sets the active page through `pageAt`, and that page alone shows its
 * content and a dark dot. Phones and browsers snap in different ways, so the same offsets are
 * given twice: as a list to the scroller and as a margin on each page.
 */
import { useRef, useState } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import type { SVGName } from '@/ui/icons/SVGName';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Radii } from '@/ui/tokens/spacing';
import {
  CAROUSEL_INSET,
  CAROUSEL_ITEM_MARGIN,
  carouselItemWidth,
  pageAt,
  snapOffsets,
} from './carouselPages';

/**
 * Read once, when the module loads. Page width, offsets and the scroller's own width all build on
 * this number and must keep doing so together, or the pages would rest off their places.
 */
const WINDOW = Dimensions.get('window').width;
const WIDTH = carouselItemWidth(WINDOW);

/**
 * Titles are the keys of both pages and dots, so they must differ within one carousel.
 */
type Item = { image: SVGName; title: string; text: string };

/** How the card works, page by page. Only the one in the middle is filled. */
export function WaitlistCarousel({ items }: { items: readonly Item[] }) {
  const scroller = useRef<ScrollView>(null);
  const [active, setActive] = useState(0);
  // Holds one offset for each item, in the same order; the `!` further down relies on that.
  const offsets = snapOffsets(items.length, WINDOW);
  const size = useRef(0);
  // Browsers tell it again at each draw.
  const begin = (width: number) => {
    // Scrolling changes `active`, which draws again. Without this check, a browser's repeated
    // report of the same width would throw the reader back to the first page.
    if (width === size.current) return;
    size.current = width;
    // Goes to the first page's resting place, which need not be 0, and without animation so that
    // the start isn't seen as a movement.
    scroller.current?.scrollTo({ x: offsets[0], animated: false });
  };
  return (
    <View>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToOffsets={offsets}
        snapToStart={false}
        snapToEnd={false}
        decelerationRate="fast"
        scrollEventThrottle={12}
        tabIndex={0}
        onScroll={({ nativeEvent }) => setActive(pageAt(nativeEvent.contentOffset.x, offsets))}
        onContentSizeChange={begin}
        style={styles.scroller}
        contentContainerStyle={styles.row}
      >
        {items.map((item, index) => {
          // Where the page begins in the row. With an inset of 30, pages of 300 and a margin of
          // 10, the third page starts at 30 + 2 × 310 = 650.
          const left = CAROUSEL_INSET + index * (WIDTH + CAROUSEL_ITEM_MARGIN);
          // A browser rests at the page's start less its scroll margin. If that page starts at 650
          // and its offset is 635, the margin is 15 and the browser stops at 635 as well.
          return (
            // Browsers rest by the places of the pages, where phones do by the offsets.
            <View
              key={item.title}
              style={{ scrollSnapAlign: 'start', scrollMarginLeft: left - offsets[index]! } as object}
            >
              <CarouselItem {...item} active={index === active} />
            </View>
          );
        })}
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        {items.map(({ title }, index) => (
          <View key={title} style={[styles.dot, index === active && styles.activeDot]} />
        ))}
      </View>
    </View>
  );
}

/**
 * Only the content fades; the ground of the page stays visible. The hidden content keeps its room,
 * so pages don't change size as they become active.
 */
export const CarouselItem = ({ image, title, text, active }: Item & { active: boolean }) => (
  <View style={styles.item}>
    <Animated.View style={[styles.content, { opacity: active ? 1 : 0 }]}>
      <View aria-hidden style={styles.picture}>
        <SVGComponent name={image} width={WIDTH} height={160} />
      </View>
      <View style={styles.words}>
        <Text size={15} lineHeight={18} weight={TextWeight.BOLD}>
          {title}
        </Text>
        <Text size={15} lineHeight={18}>
          {text}
        </Text>
      </View>
    </Animated.View>
  </View>
);

/**
 * The last page brings its own right margin, so the row's right padding is smaller by that much
 * and both ends come out at `CAROUSEL_INSET`.
 */
const styles = StyleSheet.create({
  // From edge to edge of the window, whatever the sheet's inset.
  scroller: { alignSelf: 'center', width: WINDOW, flexGrow: 0, scrollSnapType: 'x mandatory' } as object,
  row: { paddingLeft: CAROUSEL_INSET, paddingRight: CAROUSEL_INSET - CAROUSEL_ITEM_MARGIN },
  item: {
    width: WIDTH,
    minHeight: 275,
    marginRight: CAROUSEL_ITEM_MARGIN,
    borderRadius: Radii.M,
    backgroundColor: colors.background,
  },
  content: { transitionProperty: 'opacity', transitionDuration: AnimationDurations.long } as object,
  picture: { marginTop: 15 },
  words: { gap: 4, padding: 20 },
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: 10 },
  dot: { width: 6, height: 6, marginHorizontal: 2, borderRadius: 3, backgroundColor: colors.lightGrey },
  activeDot: { backgroundColor: colors.grey },
});
