import { type ComponentType, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { heightOf } from '@/utils/heightOf';
import { DeveloperGesture } from './featureComponents';
import { type HubPictureProps, HubPictures } from './HubPictures';
import { BackNavButton } from './NavButtons';
import { useHubScroll } from './useHubScroll';

type Props = HubPictureProps & {
  children?: ReactNode;
  /** The large heading. */
  HubHeader?: ComponentType;
  /** Its `onPress` scrolls back to the top. */
  FixedHeader?: ComponentType<{ onPress: () => void }>;
  /** Lies behind the pictures, as an ornament. */
  BackgroundText?: ComponentType;
  backgroundColor?: string;
  /** Of the coloured area, before anything scrolls. */
  backgroundHeight?: number;
  hideIcons?: boolean;
  /** The content then stays where it is, unless the screen is too small for it. */
  hasBackButton?: boolean;
  /** Returning to the top stops where the coloured area has just collapsed. */
  preserveScrollPosition?: boolean;
  /** The headings belong to the coloured area, which lies over the content. */
  hasTabs?: boolean;
  /** With tabs: the content lies over the coloured area all the same. */
  hasContentTabs?: boolean;
  /** Without tabs: the fixed header fades in and stays at the top. */
  hasFixedHeader?: boolean;
  /** Paints the ground of the fixed header, so that the content vanishes behind it. */
  hideFixedHeader?: boolean;
  backgroundWrapperStyles?: StyleProp<ViewStyle>;
};

/** A page that opens with a tall coloured area, which shrinks as the content scrolls up. */
export function HubScreenTemplate({
  children,
  HubHeader,
  FixedHeader,
  BackgroundText,
  backgroundColor,
  backgroundHeight,
  hideIcons,
  hasBackButton,
  preserveScrollPosition,
  hasTabs = false,
  hasContentTabs = false,
  hasFixedHeader = false,
  hideFixedHeader = true,
  backgroundWrapperStyles,
  ...pictures
}: Props) {
  const { top } = useSafeAreaInsets();
  const { height: windowHeight } = useWindowDimensions();
  const collapsed = 70 + top;
  const expanded = Math.max(backgroundHeight || 240 + top, collapsed) + (hasTabs ? 0 : OVERLAP);

  const { scroller, onScroll, motion, isCollapsed, scrollToTop } = useHubScroll({
    collapsed,
    expanded,
    stopsAtRange: preserveScrollPosition,
  });
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);

  const heading = HubHeader && <HubHeader />;
  const fixedHeader = FixedHeader && <FixedHeader onPress={() => scrollToTop(true)} />;
  const isSticky = hasFixedHeader && !hasTabs;
  const ground = { backgroundColor };

  return (
    <View style={[styles.page, backgroundWrapperStyles]}>
      <BackNavButton isVisible={hasBackButton} style={[styles.back, { top }]} />

      <Animated.View
        style={[
          styles.area,
          ground,
          // Taller than it looks: where the content is pulled down, the hidden part comes into view.
          { top: -windowHeight, height: expanded + windowHeight, zIndex: hasTabs ? 2 : 1 },
          motion.area,
        ]}
      >
        <Animated.View style={[styles.still, { height: expanded }, motion.still]}>
          <View aria-hidden>{BackgroundText && <BackgroundText />}</View>
          <Animated.View style={[styles.pictures, { height: expanded }, motion.pictures]} aria-hidden>
            {!hideIcons && <HubPictures {...pictures} />}
          </Animated.View>
          {hasTabs && (
            <Animated.View style={[styles.tabsHeading, motion.tabsHeading]}>{heading}</Animated.View>
          )}
        </Animated.View>
        {hasTabs && <View style={styles.tabsFixedHeader}>{fixedHeader}</View>}
      </Animated.View>

      <Animated.ScrollView
        ref={scroller}
        onScroll={onScroll}
        scrollEventThrottle={1}
        scrollEnabled={!hasBackButton || contentHeight > visibleHeight}
        onLayout={heightOf(setVisibleHeight)}
        onContentSizeChange={(_, height) => setContentHeight(height)}
        stickyHeaderIndices={isSticky ? [1] : undefined}
        style={[styles.scroller, { zIndex: hasTabs && !hasContentTabs ? 1 : 2 }]}
        contentContainerStyle={[styles.content, { paddingTop: hasTabs ? expanded : 0 }]}
      >
        {!hasTabs && (
          <View
            style={[styles.heading, { height: expanded, marginBottom: isSticky ? -collapsed - OVERLAP : 0 }]}
          >
            <Animated.View style={motion.heading}>{heading}</Animated.View>
          </View>
        )}
        {isSticky && (
          <View
            style={[{ height: collapsed }, !isCollapsed && styles.untouchable]}
            aria-hidden={!isCollapsed}
          >
            <Animated.View style={[styles.fixedHeader, hideFixedHeader && ground, motion.fixedHeader]}>
              {fixedHeader}
            </Animated.View>
          </View>
        )}
        {isSticky && <Animated.View style={[styles.cornerStrip, ground, motion.fixedHeader]} />}
        <DeveloperGesture>
          <View
            style={[
              styles.panel,
              !hasTabs && styles.roundPanel,
              { marginTop: (hasFixedHeader || hasTabs) && !hasContentTabs ? 0 : -OVERLAP },
            ]}
          >
            {children}
          </View>
        </DeveloperGesture>
      </Animated.ScrollView>
    </View>
  );
}

/** How far the content's panel reaches over the coloured area, which shows in the panel's round corners. */
const OVERLAP = 30;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  back: { position: 'absolute', left: Spacing.S, zIndex: 4 },
  area: { position: 'absolute', left: 0, right: 0, overflow: 'hidden', pointerEvents: 'box-none' },
  still: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  pictures: { marginTop: -OVERLAP, pointerEvents: 'none' },
  tabsHeading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  tabsFixedHeader: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  scroller: { height: '100%' },
  content: { flexGrow: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 11,
    pointerEvents: 'box-none',
  },
  fixedHeader: { flex: 1, justifyContent: 'flex-end' },
  untouchable: { pointerEvents: 'none' },
  cornerStrip: { height: OVERLAP, marginBottom: -OVERLAP },
  panel: { flexGrow: 1 },
  roundPanel: {
    backgroundColor: rebrandColors.background,
    borderTopLeftRadius: OVERLAP,
    borderTopRightRadius: OVERLAP,
    overflow: 'hidden',
  },
});
