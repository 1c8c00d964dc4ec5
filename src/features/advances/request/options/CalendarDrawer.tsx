/*
 * Shows a calendar in a drawer and reports the chosen day after the drawer has closed. The picker
 * hands the day to triggerAnimateClose, and the drawer returns it through onCloseCallback; a close
 * without a day reports nothing.
 */
import { type ComponentProps, useRef } from 'react';
import { CalendarPicker } from '@/ui/choices/CalendarPicker';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { TestIds } from '@/utils/testIds';

/**
 * The picker's own onConfirmPress is left out, since the drawer has to take the day first.
 */
type Props = Omit<ComponentProps<typeof CalendarPicker>, 'onConfirmPress'> & {
  isVisible: boolean;
  /** Is told the day once the drawer has slid away. */
  onConfirmPress: (day: string) => void;
  height?: number;
};

/** A day to choose: only that closes the drawer. */
export function CalendarDrawer({ isVisible, onConfirmPress, height = 470, ...calendar }: Props) {
  const drawer = useRef<DrawerWrapperRef<string>>(null);
  // Has to stay below useRef, as hooks must run on every render.
  if (!isVisible) return null;
  return (
    <DrawerWrapper<string>
      ref={drawer}
      testID={TestIds.CALENDAR_DRAWER}
      maxHeight={height}
      disableHandle
      onClose={() => {}}
      onCloseCallback={day => day && onConfirmPress(day)}
    >
      <CalendarPicker {...calendar} onConfirmPress={day => drawer.current?.triggerAnimateClose(day)} />
    </DrawerWrapper>
  );
}
