import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fill, type Slot } from '@/ui/lists/slot';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { drawerCopy } from './copy';
import { Dialog } from './Dialog';
import { DrawerGrip, GRIP_HEIGHT } from './DrawerGrip';
import { DrawerShield } from './TapShield';
import { useGlide } from './useGlide';
import { usePull, useSheetMotion } from './useSheetMotion';

export type DrawerWrapperRef<Result = unknown> = {
  /** Closes the drawer and hands the result to `onCloseCallback`. */
  triggerAnimateClose: (result?: Result) => void;
};

type Props<Result> = {
  /** How high the drawer stands; larger text and a small window may change it. */
  maxHeight: number;
  /** Called once, when the drawer has slid away. Without it the user can't close the drawer. */
  onClose?: () => void;
  onCloseAnimationStart?: () => void;
  /** Called after `onClose`, with what `triggerAnimateClose` was given. */
  onCloseCallback?: (result?: Result) => void;
  disableHandle?: boolean;
  disableDarkenedBackground?: boolean;
  withKeyboardAvoidingView?: boolean;
  /** Drawn above the content, and free to stick out over the drawer's edge. */
  TopOverflow?: Slot;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  handleStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
  ref?: Ref<DrawerWrapperRef<Result>>;
};

/** A drawer of a given height over the dimmed page. The caller's `onClose` takes it away, see `useFinishDrawer`. */
export function DrawerWrapper<Result = unknown>({
  maxHeight,
  onClose,
  onCloseAnimationStart,
  onCloseCallback,
  disableHandle = false,
  disableDarkenedBackground = false,
  withKeyboardAvoidingView = false,
  TopOverflow,
  containerStyle,
  contentStyle,
  handleStyle,
  testID,
  children,
  ref,
}: Props<Result>) {
  const paddingTop = disableHandle ? 10 : GRIP_HEIGHT;
  const room = useWindowDimensions().height - useSafeAreaInsets().top;
  const [needed, setNeeded] = useState(0);
  const fullHeight = Math.max(maxHeight, needed);
  const height = Math.min(fullHeight, room);

  const result = useRef<Result>(undefined);
  const motion = useSheetMotion({
    height,
    openingDelay: AnimationDurations.short,
    onCloseStart: onCloseAnimationStart,
    onClosed: () => {
      onClose?.();
      onCloseCallback?.(result.current);
    },
  });
  const { close, isClosing, backdropStyle, sheetStyle } = motion;
  const glide = useGlide(height);
  const pull = usePull(motion, height).withTestId('drawer_grip');
  const { backgroundColor = colors.white } = StyleSheet.flatten(containerStyle) ?? {};
  const canDismiss = Boolean(onClose) && !disableHandle;
  const dismiss = canDismiss ? close : undefined;

  useImperativeHandle(
    ref,
    () => ({
      triggerAnimateClose: value => {
        if (close()) result.current = value;
      },
    }),
    [close],
  );

  const content = (
    <View
      testID={testID}
      style={[styles.content, contentStyle]}
      onLayout={({ nativeEvent }) => {
        const contentEnd = nativeEvent.layout.height + paddingTop;
        // Content that fills the drawer says nothing of the height it needs, unless the drawer grew with it.
        const fillsDrawer = Math.abs(contentEnd - height) < 1 && Math.abs(contentEnd - needed) > 1;
        setNeeded(fillsDrawer ? 0 : contentEnd);
      }}
    >
      {children}
    </View>
  );
  const sheet = (
    <Animated.View
      style={[styles.sheet, { height }, containerStyle, disableHandle && { paddingTop }, sheetStyle]}
    >
      {TopOverflow && fill(TopOverflow)}
      {fullHeight > room ? (
        <ScrollView>
          <View style={{ height: fullHeight - paddingTop }}>{content}</View>
        </ScrollView>
      ) : (
        content
      )}
      {canDismiss && (
        <View style={styles.grip}>
          <DrawerGrip pull={pull} onActivate={dismiss} style={handleStyle} />
        </View>
      )}
      <View style={[styles.below, { backgroundColor }]} />
    </Animated.View>
  );

  return (
    <Dialog
      style={StyleSheet.absoluteFill}
      onDismiss={dismiss}
      // While it leaves, a second tap must reach neither its buttons nor the page below.
      pointerEvents={isClosing ? 'box-only' : 'auto'}
    >
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={dismiss}
        accessible={canDismiss}
        accessibilityRole="button"
        accessibilityLabel={drawerCopy.CLOSE}
        tabIndex={-1}
      >
        <Animated.View style={[styles.backdrop, !disableDarkenedBackground && styles.dark, backdropStyle]} />
      </Pressable>
      {/* It reckons with its place in its parent, so it must be the one that stands at the bottom of the page. */}
      <KeyboardAvoidingView
        behavior="padding"
        enabled={withKeyboardAvoidingView}
        style={styles.atBottom}
        pointerEvents="box-none"
      >
        <Animated.View style={glide}>{sheet}</Animated.View>
      </KeyboardAvoidingView>
      <DrawerShield />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1 },
  dark: { backgroundColor: colors.blackOut },
  atBottom: { position: 'absolute', left: 0, bottom: 0, width: '100%' },
  sheet: {
    paddingTop: GRIP_HEIGHT,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  // Seen while a drawer that becomes lower glides down.
  below: { position: 'absolute', top: '100%', left: 0, right: 0, height: 400 },
  content: { position: 'relative', paddingHorizontal: 16 },
  grip: { position: 'absolute', top: 0, left: 0, right: 0 },
});
