import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { setBorrowTabDetails } from '@/state/shared/actions';
import { Spacing } from '@/ui/tokens/spacing';
import { CASH_ADVANCE_TAB_BACKGROUND_COLOR } from './plusTabs';

type Props = PropsWithChildren<{
  /** The page's own route. */
  screen: RouteName;
  /** Without insets at the sides. */
  noPadding?: boolean;
  rounded?: boolean;
  /** Shows in the lower half, where the content leaves it free. */
  lowerBackgroundColor?: string;
}>;

/** Frames a page of the Borrow tab, and tells how high it is: the tab scrolls as far as the page reaches. */
export function PlusPageContainer({ screen, noPadding, rounded, lowerBackgroundColor, children }: Props) {
  const dispatch = useAppDispatch();
  return (
    <View
      onLayout={({ nativeEvent }) =>
        dispatch(setBorrowTabDetails({ screen, height: nativeEvent.layout.height }))
      }
      style={[
        styles.page,
        !noPadding && styles.inset,
        rounded && styles.rounded,
        Boolean(lowerBackgroundColor) && styles.toTheEnd,
      ]}
    >
      {lowerBackgroundColor && <View style={[styles.lowerHalf, { backgroundColor: lowerBackgroundColor }]} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    paddingVertical: Spacing.L,
    backgroundColor: CASH_ADVANCE_TAB_BACKGROUND_COLOR,
  },
  inset: { paddingHorizontal: Spacing.S },
  rounded: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  toTheEnd: { paddingBottom: 0 },
  lowerHalf: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '50%' },
});
