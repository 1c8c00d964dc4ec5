/*
 * Draws the frame around the open Borrow page: a block with title, settings icon and tab bar lies
 * over a single scroll view that holds the page. Scrolling writes a shared offset, and two
 * animated styles derive the block's and the title's position from it through headerMotion,
 * without a React render. The content's height comes from the store under the name of the open
 * route.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import type { RouteName } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { selectBorrowTabDetails } from '@/state/shared/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon, LineIconMargin, LineIconSize } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { DeveloperGesture } from '@/ui/templates/featureComponents';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { HEADER_HEIGHT, headerMotion } from './headerMotion';
import { PlusNavigationTabBar } from './PlusNavigationTabBar';
import { CASH_ADVANCE_TAB_BACKGROUND_COLOR } from './plusTabs';
import { SlimCardUpsell } from './SlimCardUpsell';

/** Until a page has told its height, nothing of it may be cut off. */
const UNKNOWN_HEIGHT = 10_000;

type Props = {
  /** The routes behind the frame, and the one that is open. */
  pages: readonly string[];
  /**
   * Has to be one of the names in pages. It is also the key under which the page's height is
   * looked up, and what SlimCardUpsell compares to decide whether it shows.
   */
  page: string;
  onTabPress: (route: RouteName) => void;
  onHeaderIconPress: () => void;
  children: ReactNode;
};

/** One scrolling page out of several, under a header that shrinks as the page moves up. */
export function PlusTabScreenTemplate({ pages, page, onTabPress, onHeaderIconPress, children }: Props) {
  // The inset pads the title row and also goes into headerMotion, where it raises the smallest
  // header: with an inset of 50 the height ends at 200 - (200 - 70 - 50) = 120 instead of 70.
  const { top } = useSafeArea();
  const { height: windowHeight } = useWindowDimensions();
  // No entry for the page, or a height of 0, leads to UNKNOWN_HEIGHT below. A known height gets
  // HEADER_HEIGHT added, because the content's top padding counts as part of its height: a page of
  // 600 needs 800.
  const contentHeight = useAppSelector(selectBorrowTabDetails)[page]?.height;

  const scroller = useAnimatedRef<Animated.ScrollView>();
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(event => {
    offset.value = event.contentOffset.y;
  });
  // The block moves up where it would shrink: no view changes its size while the page scrolls.
  const block = useAnimatedStyle(() => ({
    transform: [{ translateY: headerMotion(offset.value, top).height - HEADER_HEIGHT }],
  }));
  // The title sits inside the block and moves with it, so this first undoes the block's shift and
  // then applies the rise. At offset 65 without an inset the block is at -65 and the title at 65 -
  // 21.7 = 43.3 within it, which leaves it 21.7 above its start.
  const title = useAnimatedStyle(() => {
    const { height, rise, opacity } = headerMotion(offset.value, top);
    return { opacity, transform: [{ translateY: HEADER_HEIGHT - height - rise }] };
  });

  // Has to keep its identity: useFocusEffect runs again when its callback changes while the screen
  // is in focus, so a new function on each render would throw the reader back to the top.
  const scrollToTop = useCallback(
    () => scroller.current?.scrollTo({ x: 0, y: 0, animated: true }),
    [scroller],
  );
  useFocusEffect(scrollToTop);

  // The block begins a whole window height above the screen and ends at HEADER_HEIGHT. When the
  // page is pulled down, say to an offset of -30, the block moves 30 down and its background still
  // fills the space above.
  return (
    <View style={styles.screen}>
      <Animated.View
        style={[styles.block, { top: -windowHeight, height: HEADER_HEIGHT + windowHeight }, block]}
      >
        <Animated.View style={[styles.titleRow, { height: HEADER_HEIGHT, paddingTop: top }, title]}>
          <Header
            uppercase
            weight={HeaderWeight.BLACK}
            size={TextSize.LARGE_TITLE}
            color={colorRoles.content.inversePrimary}
            style={styles.title}
          >
            Borrow
          </Header>
          <Touchable
            accessibilityRole="button"
            accessibilityLabel="Subscription settings"
            reach={Spacing.XXS}
            onPress={onHeaderIconPress}
          >
            <LineIcon
              name={LineIconName.SETTINGS}
              size={LineIconSize.LARGE}
              margin={LineIconMargin.NONE}
              color={colorRoles.content.inversePrimary}
            />
          </Touchable>
        </Animated.View>
        <View style={styles.bar}>
          <PlusNavigationTabBar
            pages={pages}
            focused={page}
            onPress={route => {
              // The pages share this one scroller, so without the scroll the next page would
              // appear at the offset where the last one was left.
              onTabPress(route);
              scrollToTop();
            }}
          />
        </View>
      </Animated.View>

      <Animated.ScrollView ref={scroller} onScroll={onScroll} scrollEventThrottle={1}>
        <DeveloperGesture>
          <View
            style={[
              styles.content,
              { height: contentHeight ? contentHeight + HEADER_HEIGHT : UNKNOWN_HEIGHT },
            ]}
          >
            {children}
          </View>
        </DeveloperGesture>
      </Animated.ScrollView>
      <SlimCardUpsell page={page} />
    </View>
  );
}

/**
 * The title row and the bar are both anchored to the block's lower edge; the row's bottom padding
 * lifts the title and the icon off the edge where the bar lies.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: CASH_ADVANCE_TAB_BACKGROUND_COLOR },
  block: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    overflow: 'hidden',
    backgroundColor: colorRoles.background.inverseSecondary,
  },
  titleRow: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Spacing.S,
    paddingBottom: 58,
  },
  title: { flex: 1 },
  bar: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  content: { paddingTop: HEADER_HEIGHT },
});
