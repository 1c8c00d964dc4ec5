/*
 * Shows a sheet with a title bar above a dimmed page, inside a Modal. Its buttons, a press beside
 * it and the system's request to close all end in onDone or onCancel; the sheet doesn't hide
 * itself but waits for the caller to turn isVisible off. Outside iOS the Modal then stays a little
 * longer, while TapShield learns that the sheet is leaving.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Modal, Platform, StyleSheet, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/ui/buttons/Touchable';
import { TapAway } from '@/ui/drawers/TapAway';
import { TapShield } from '@/ui/drawers/TapShield';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';

type Props = {
  isVisible: boolean;
  title?: string;
  /** Without it there is no such button. */
  doneText?: string;
  /**
   * Blocks the button only. A caller with another way to confirm, such as Enter in the web date
   * picker, must check for itself.
   */
  isDoneDisabled?: boolean;
  onDone?: () => void;
  /**
   * Leaving it out removes the button, but the other ways to cancel remain.
   */
  cancelText?: string;
  /** The cancel button, a press beside the sheet, the back button and Escape. */
  onCancel: () => void;
  /** Once the sheet has gone: only then can iOS show another one. */
  onHide?: () => void;
  testID?: string;
  children: ReactNode;
};

/** The sheet from below in which a field offers its choices. */
export function PickerSheet({
  isVisible,
  title,
  doneText,
  isDoneDisabled,
  onDone,
  cancelText,
  onCancel,
  onHide,
  testID,
  children,
}: Props) {
  // The inset keeps the content clear of the screen's lower edge, with 16 as the least: an inset
  // of 34 gives 34, an inset of 0 gives 16.
  const { bottom } = useSafeAreaInsets();

  return (
    <Modal
      visible={useLingering(isVisible)}
      transparent
      animationType="fade"
      onRequestClose={onCancel}
      onDismiss={onHide}
      statusBarTranslucent
      navigationBarTranslucent
    >
      <View style={styles.page}>
        <TapAway onPress={onCancel} />
        <Animated.View
          testID={testID}
          entering={SlideInDown.duration(AnimationDurations.standard)}
          style={[styles.sheet, { paddingBottom: Math.max(bottom, 16) }]}
          aria-modal
        >
          <View style={styles.bar}>
            <View style={styles.side}>
              {cancelText && <BarButton text={cancelText} onPress={onCancel} />}
            </View>
            <Text weight={TextWeight.SEMIBOLD} size={TextSize.BODY} centered style={styles.title}>
              {title}
            </Text>
            <View style={[styles.side, styles.end]}>
              {doneText && <BarButton text={doneText} onPress={onDone} isDisabled={isDoneDisabled} isMain />}
            </View>
          </View>
          {children}
        </Animated.View>
        <TapShield isLeaving={!isVisible} />
      </View>
    </Modal>
  );
}

// What lies beneath an iPhone's sheet rests by itself until that has gone.
const LINGER = Platform.OS === 'ios' ? 0 : 150;

/** Long enough, with the fading, for the second tap on what closed the sheet: it must not reach the page below. */
function useLingering(isVisible: boolean) {
  const [isShown, setIsShown] = useState(false);
  // Raised while the sheet is open, so it is already true in the render in which isVisible turns
  // false and the Modal has no gap in which to close early. On iOS LINGER is 0, this stays false
  // and isVisible alone decides.
  if (LINGER && isVisible && !isShown) setIsShown(true);
  useEffect(() => {
    if (isVisible || !LINGER) return;
    // After closing, the Modal stays visible for 150 milliseconds and only then begins to fade.
    // Opening again or unmounting within that time clears the timer.
    const timer = setTimeout(() => setIsShown(false), LINGER);
    return () => clearTimeout(timer);
  }, [isVisible]);
  return isVisible || isShown;
}

type BarButtonProps = { text: string; onPress?: () => void; isDisabled?: boolean; isMain?: boolean };

/**
 * A disabled button takes no press and fades to 0.4; isMain marks the confirming one with weight
 * and colour.
 */
function BarButton({ text, onPress, isDisabled, isMain }: BarButtonProps) {
  return (
    <Touchable
      role="button"
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.barButton, isDisabled && styles.faint]}
    >
      <Text
        size={TextSize.BODY}
        weight={isMain ? TextWeight.SEMIBOLD : TextWeight.REGULAR}
        color={isMain ? rebrandColors.blue : rebrandColors.grey}
      >
        {text}
      </Text>
    </Touchable>
  );
}

/**
 * Both sides of the bar are at least 84 wide even without a button, which keeps the title in the
 * middle as long as the button texts fit. The height limit of 70% leaves part of the page free for
 * a press beside the sheet, and the hidden overflow cuts the content to the rounded corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: colorRoles.background.overlay },
  sheet: {
    maxHeight: '70%',
    backgroundColor: rebrandColors.white,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    borderBottomWidth: 1,
    borderBottomColor: rebrandColors.border,
  },
  side: { minWidth: 84 },
  end: { alignItems: 'flex-end' },
  title: { flex: 1, paddingVertical: 8 },
  barButton: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  faint: { opacity: 0.4 },
});
