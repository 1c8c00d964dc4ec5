/*
 * Shows a sheet at the bottom of the screen that grows with its content up to a limit, after which
 * its middle scrolls. The measured height feeds `useSheetMotion`, which supplies the styles that
 * move the sheet and the `close` that the button, the grip and the dialog use. Once the motion
 * reports that it has closed, `finish` takes over with the caller's `onClose`. The scroll state of
 * the middle is shared by the pull on the content and by the shades at its edges.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentProps, type ReactNode, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { LineIconName } from '@/ui/icons/LineIconName';
import { colors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { useCoveredHeight } from '@/ui/tokens/useCoveredHeight';
import { heightOf } from '@/utils/heightOf';
import { TestIds } from '@/utils/testIds';
import { drawerCopy } from './copy';
import { Dialog } from './Dialog';
import { DrawerGrip } from './DrawerGrip';
import { DrawerShield } from './TapShield';
import { useFinishDrawer } from './useFinishDrawer';
import { usePull, useSheetMotion } from './useSheetMotion';

type Props = {
  /**
   * Header and footer keep their place while the middle scrolls between them.
   */
  header?: ReactNode;
  footer?: ReactNode;
  /** The middle, which scrolls when the drawer can't grow any more. */
  children?: ReactNode;
  enableHandle?: boolean;
  /** Stands in the handle's place when there is none. */
  topFloatingIllustration?: ReactNode;
  /**
   * Governs more than the pull: when false, activating the grip and dismissing the dialog do
   * nothing either. The close button still works, so a drawer that sets this to false needs that
   * button or another way out.
   */
  enablePanDownToClose?: boolean;
  closeIconButton?: { fontColor: string; backgroundColor: string; testId?: string };
  /** The close button rests meanwhile. */
  isLoading?: boolean;
  /** Called when the drawer has slid away, just before its route goes. */
  onClose?: () => void;
  backgroundStyle?: StyleProp<ViewStyle>;
  /**
   * Has no effect without the handle.
   */
  handleIndicatorStyle?: StyleProp<ViewStyle>;
};

/** A drawer as high as its content, and a route of its own, which it closes itself. */
export function BottomDrawer({
  header,
  footer,
  children,
  enableHandle = true,
  topFloatingIllustration,
  enablePanDownToClose = true,
  closeIconButton,
  isLoading = false,
  onClose,
  backgroundStyle,
  handleIndicatorStyle,
}: Props) {
  const { height: windowHeight } = useWindowDimensions();
  const { top, bottom } = useSafeArea();
  // When not zero it replaces the safe area's bottom inset instead of adding to it: a covered
  // height of 300 pads the content by 300 plus `Spacing.S`, and 0 pads it by the inset alone.
  const coveredHeight = useCoveredHeight();
  // Zero means not measured yet. Until the first layout the window's height stands in, which is
  // more than the sheet's default limit: in a window of 800, a sheet of 300 counts as 800 first
  // and as 300 afterwards.
  const [measuredHeight, setMeasuredHeight] = useState(0);
  const height = measuredHeight || windowHeight;

  const finish = useFinishDrawer();
  const motion = useSheetMotion({
    height,
    isMeasured: measuredHeight > 0,
    // Runs at the end of the motion, whichever way the closing began. Calling `onClose` from a
    // press handler instead would tell the caller while the sheet is still on screen.
    onClosed: () => finish(onClose),
  });
  const { close, isClosing, backdropStyle, sheetStyle } = motion;
  const dismiss = enablePanDownToClose ? close : undefined;

  // Has to come before `contentPull`, which is given its offset and gesture.
  const middle = useScrolledMiddle();
  // Two pulls, because a gesture object belongs to one detector. The grip's has no scroller, so it
  // doesn't depend on how far the middle is scrolled.
  const gripPull = usePull(motion, height, { isEnabled: enablePanDownToClose });
  const contentPull = usePull(motion, height, { isEnabled: enablePanDownToClose, scroller: middle });

  // While the sheet closes, 'box-only' keeps touches from its content, so a button can't be
  // pressed again on the way out. The sheet's limit leaves the top inset and `Spacing.M` free.
  // `backgroundStyle` comes after that limit and can change it, but `sheetStyle` comes last so
  // that the caller can't override the motion. `DrawerShield` is the last child and so lies over
  // everything else.
  return (
    <Dialog
      testID={TestIds.BOTTOM_DRAWER}
      style={styles.page}
      onDismiss={dismiss}
      pointerEvents={isClosing ? 'box-only' : 'auto'}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.dimming, backdropStyle]} />
      <Animated.View
        style={[styles.sheet, { maxHeight: windowHeight - top - Spacing.M }, backgroundStyle, sheetStyle]}
        onLayout={heightOf(setMeasuredHeight)}
      >
        {enableHandle ? (
          <DrawerGrip pull={gripPull} onActivate={dismiss} style={handleIndicatorStyle} />
        ) : (
          <View style={styles.illustration}>{topFloatingIllustration}</View>
        )}
        {/* In a browser a finger on the content scrolls it; the grip closes the drawer. */}
        <GestureDetector gesture={contentPull} touchAction="pan-y">
          <View
            collapsable={false}
            style={[styles.content, { paddingBottom: coveredHeight ? coveredHeight + Spacing.S : bottom }]}
          >
            <View style={styles.header}>
              {closeIconButton && (
                <ActionButton
                  testID={closeIconButton.testId}
                  icon={{ name: LineIconName.CROSS, color: closeIconButton.fontColor }}
                  accessibilityLabel={drawerCopy.CLOSE}
                  onPress={() => !isLoading && close()}
                  iconWrapperStyle={[styles.closeIcon, { backgroundColor: closeIconButton.backgroundColor }]}
                  style={styles.closeButton}
                />
              )}
              <View style={styles.fullWidth}>{header}</View>
            </View>
            <EdgeShade isAtTop style={middle.topShade} />
            <GestureDetector gesture={middle.gesture}>
              <Animated.ScrollView
                style={styles.middle}
                contentContainerStyle={styles.middleContent}
                keyboardShouldPersistTaps="handled"
                bounces={false}
                overScrollMode="never"
                scrollEventThrottle={16}
                onScroll={middle.onScroll}
                onLayout={heightOf(middle.setVisibleHeight)}
                onContentSizeChange={(_, contentHeight) => middle.setContentHeight(contentHeight)}
              >
                {children}
              </Animated.ScrollView>
            </GestureDetector>
            <EdgeShade style={middle.bottomShade} />
            {footer && <View style={styles.footer}>{footer}</View>}
          </View>
        </GestureDetector>
      </Animated.View>
      <DrawerShield />
    </Dialog>
  );
}

/** Where the middle stands, and the shades over the edges behind which there is more of it. */
function useScrolledMiddle() {
  // Shared values let the shades follow the scrolling on the UI thread, without rendering the
  // drawer at each step.
  const offset = useSharedValue(0);
  const contentHeight = useSharedValue(0);
  const visibleHeight = useSharedValue(0);
  // Stands for the ScrollView's own scrolling. It is kept across renders because its detector and
  // the content's pull both get this object.
  const gesture = useMemo(() => Gesture.Native(), []);

  const onScroll = useAnimatedScrollHandler(event => {
    offset.value = event.contentOffset.y;
  });
  const topShade = useAnimatedStyle(() => ({ opacity: offset.value > 1 ? 1 : 0 }));
  // One point of slack absorbs rounded measurements. With 500 points of content in 300 visible,
  // 200 remain: the shade shows at offset 0, since 1 < 200, and is gone from 199 on. Content that
  // fits leaves 0 or less, so no shade appears, nor does one before anything is measured.
  const bottomShade = useAnimatedStyle(() => ({
    opacity: offset.value + 1 < contentHeight.value - visibleHeight.value ? 1 : 0,
  }));

  return {
    offset,
    gesture,
    onScroll,
    topShade,
    bottomShade,
    setContentHeight: (height: number) => {
      contentHeight.value = height;
    },
    setVisibleHeight: (height: number) => {
      visibleHeight.value = height;
    },
  };
}

type EdgeShadeProps = { isAtTop?: boolean; style: ComponentProps<typeof Animated.View>['style'] };

function EdgeShade({ isAtTop, style }: EdgeShadeProps) {
  // The dark end belongs at the outer edge, so the bottom shade takes the two colours in reverse.
  const shade = [colors.blackOut, 'transparent'] as const;
  return (
    <Animated.View
      pointerEvents="none"
      style={[styles.shade, isAtTop ? styles.topShade : styles.bottomShade, style]}
    >
      <LinearGradient style={styles.fill} colors={isAtTop ? shade : [shade[1], shade[0]]} />
    </Animated.View>
  );
}

/**
 * The shades' negative margins cancel this height, so they lie over the middle and take no room in
 * the column.
 */
const SHADE_HEIGHT = 8;

/**
 * Views don't shrink by default in React Native, so `content` and `middle` both have to allow it.
 * If either didn't, long content would run past the sheet's limit instead of scrolling, and push
 * the footer out of sight. `flexGrow: 0` keeps a short middle as low as its content. The shades'
 * `zIndex` lifts the top one over the ScrollView, which is drawn after it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end' },
  dimming: { backgroundColor: colors.blackOut },
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: colors.white },
  illustration: { paddingBottom: Spacing.M },
  content: { flexShrink: 1 },
  header: { alignItems: 'flex-end', paddingHorizontal: Spacing.S, paddingBottom: Spacing.XXS },
  closeButton: { flexDirection: 'row', justifyContent: 'flex-end', padding: 0, paddingBottom: Spacing.XS },
  closeIcon: { borderRadius: 24 },
  fullWidth: { width: '100%' },
  shade: { height: SHADE_HEIGHT, zIndex: 1 },
  topShade: { marginBottom: -SHADE_HEIGHT },
  bottomShade: { marginTop: -SHADE_HEIGHT },
  fill: { flex: 1 },
  middle: { flexGrow: 0, flexShrink: 1 },
  middleContent: { paddingHorizontal: Spacing.S },
  footer: { paddingHorizontal: Spacing.S, paddingTop: Spacing.S },
});
