import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, TouchableHighlight, View, type ViewStyle } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { shortDelays } from '@/utils/shortDelays';
import { listCopy } from './copy';
import { Fold } from './Fold';
import { swallowClick } from './swallowClick';

/** When the demonstration opens the row, and how long it stays open. */
const { tiny: DEMO_START, small: DEMO_LENGTH } = shortDelays;

type Props = {
  /** What a swipe to the left uncovers. */
  Underlay: () => ReactNode;
  onPress?: () => void;
  /** The user is about to uncover it. */
  onRightWillOpen?: () => void;
  overshootRight?: boolean;
  /** Opens and closes the row once by itself, to show that it can be done. */
  demoGesture?: boolean;
  /** Folds the row away. */
  isHidden?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function SwipeableItem({
  Underlay,
  onPress,
  onRightWillOpen,
  overshootRight,
  demoGesture = false,
  isHidden = false,
  style,
  children,
}: Props) {
  const row = useRef<SwipeableMethods>(null);
  const isDemo = useRef(demoGesture);

  useEffect(() => {
    if (!isDemo.current) return;
    const start = setTimeout(() => row.current?.openRight(), DEMO_START);
    const end = setTimeout(() => {
      row.current?.close();
      isDemo.current = false;
    }, DEMO_START + DEMO_LENGTH);
    return () => {
      clearTimeout(start);
      clearTimeout(end);
    };
  }, []);

  // Those who can't swipe: screen readers list the action, a keyboard has a key for it.
  const open = () => row.current?.openRight();
  const keyboard = {
    onKeyDown: ({ key }: { key: string }) => key === 'Delete' && open(),
    'aria-keyshortcuts': 'Delete',
  } as object;

  return (
    <View style={style}>
      <Fold isOpen={!isHidden} duration={AnimationDurations.short}>
        <Swipeable
          ref={row}
          renderRightActions={Underlay}
          overshootRight={overshootRight}
          onSwipeableOpenStartDrag={swallowClick}
          onSwipeableCloseStartDrag={swallowClick}
          onSwipeableWillOpen={() => !isDemo.current && onRightWillOpen?.()}
        >
          <View {...keyboard}>
            <TouchableHighlight
              onPress={onPress}
              accessibilityRole={onPress && 'button'}
              underlayColor={colors.lightGrey}
              style={styles.row}
              accessibilityActions={[{ name: 'remove', label: listCopy.REMOVE }]}
              onAccessibilityAction={open}
            >
              <View style={styles.content}>{children}</View>
            </TouchableHighlight>
          </View>
        </Swipeable>
      </Fold>
    </View>
  );
}

const styles = StyleSheet.create({
  // What folds away is cut off at its edges, and so would be a ring that lies around it.
  row: { outlineOffset: -4 },
  // The row must cover what lies under it.
  content: { backgroundColor: colors.white },
});
