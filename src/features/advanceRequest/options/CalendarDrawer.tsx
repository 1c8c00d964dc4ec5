/*
 * Shows a calendar in a drawer and hands over the chosen day after the closing animation. A
 * confirmed day goes into triggerAnimateClose, comes back through onCloseCallback and from there
 * reaches the caller's onConfirmPress. A close without a day ends at the check in that callback,
 * so the caller is not told of a choice.
 */
import { type ComponentProps, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { plusScreensCopy } from '@/features/subscription/copy/plusScreensCopy';
import { CalendarPicker } from '@/ui/choices/CalendarPicker';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';

/**
 * The picker's own onConfirmPress is left out because the drawer handles that event itself. Picker
 * props not named in the component's parameters pass through in `calendar`.
 */
type Props = Omit<ComponentProps<typeof CalendarPicker>, 'onConfirmPress'> & {
  isVisible: boolean;
  /** Is told the day once the drawer has slid away. */
  onConfirmPress: (day: string) => void;
  /** Without it, only a confirmed day closes the drawer. */
  onClose?: () => void;
  title?: string;
  /** Explains the dots of the days on which pay is expected. */
  hasIncomeKey?: boolean;
  /**
   * An upper limit for the drawer, 470 unless given.
   */
  height?: number;
};

/** A day to choose. */
export function CalendarDrawer({
  isVisible,
  onConfirmPress,
  onClose,
  title,
  hasIncomeKey,
  height = 470,
  ...calendar
}: Props) {
  const drawer = useRef<DrawerWrapperRef<string>>(null);
  // This return must stay below useRef, so that the hook runs whether or not the drawer is
  // visible.
  if (!isVisible) return null;
  return (
    <DrawerWrapper<string>
      ref={drawer}
      testID={TestIds.CALENDAR_DRAWER}
      maxHeight={height}
      disableHandle={!onClose}
      onClose={onClose ?? (() => {})}
      onCloseCallback={day => day && onConfirmPress(day)}
    >
      {title && (
        <Header centered weight={HeaderWeight.BOLD} size={TextSize.HEADLINE} style={styles.title}>
          {title}
        </Header>
      )}
      <CalendarPicker {...calendar} onConfirmPress={day => drawer.current?.triggerAnimateClose(day)} />
      {hasIncomeKey && (
        <View style={styles.key}>
          <View style={styles.dot} />
          <Text size={TextSize.FOOTNOTE}>{plusScreensCopy.CALENDAR_WITH_INCOME.PREDICTED_KEY}</Text>
        </View>
      )}
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: Spacing.XS },
  key: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS, marginTop: Spacing.XS },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: rebrandColors.blue },
});
