import { useEffect } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { Point } from '@/utils/geometry';
import type { DraggableOption } from '../flow/richChatFlow';
import { InaugurationCard } from './InaugurationCard';

type Props = {
  option: DraggableOption;
  cardWidth: number;
  cardHeight: number;
  /** Where it belongs. It springs there whenever that changes, and when it is let go. */
  place: Point;
  /** Drawn above the others. */
  isOnTop: boolean;
  isLocked: boolean;
  onGrab: () => void;
  /** By how far it has been drawn. */
  onMove: (distance: Point) => void;
  /** With how far down it was let go; nothing when the system has taken it away. */
  onRelease: (distance?: number) => void;
  /** Answered without a drag, with the keyboard or by a screen reader. */
  onChoose: () => void;
};

const MOVEMENT_BEFORE_GRABBED = 5;
/** Whoever goes sideways first wants to see the other cards. */
const SIDEWAYS = 15;

/** A card that follows the finger once it is drawn down. */
export function DraggableCard({ option, cardWidth, cardHeight, place, isOnTop, isLocked, ...on }: Props) {
  const x = useSharedValue(place.x);
  const y = useSharedValue(place.y);
  useEffect(() => {
    x.value = withSpring(place.x);
    y.value = withSpring(place.y);
  }, [place.x, place.y, x, y]);

  const drag = Gesture.Pan()
    .withTestId(`draggable_${option.value}`)
    .enabled(!isLocked)
    .activeOffsetY(MOVEMENT_BEFORE_GRABBED)
    .failOffsetX([-SIDEWAYS, SIDEWAYS])
    .onStart(() => {
      scheduleOnRN(on.onGrab);
    })
    .onUpdate(({ translationX, translationY }) => {
      x.value = place.x + translationX;
      y.value = translationY;
      scheduleOnRN(on.onMove, { x: translationX, y: translationY });
    })
    .onEnd(({ translationY }, isDone) => {
      x.value = withSpring(place.x);
      y.value = withSpring(place.y);
      scheduleOnRN(on.onRelease, isDone ? translationY : undefined);
    });

  const position = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }],
  }));
  const { value, label, backgroundColor, asset } = option;
  return (
    <GestureDetector gesture={drag} touchAction="pan-x">
      <Animated.View
        accessible
        role="button"
        aria-label={[value, label].filter(Boolean).join(' ')}
        aria-disabled={isLocked}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={on.onChoose}
        {...chosenByKey(on.onChoose)}
        style={[{ position: 'absolute', zIndex: isOnTop ? 1 : 0 }, position]}
      >
        <InaugurationCard
          label={value}
          subLabel={label ?? undefined}
          backgroundColor={backgroundColor ?? undefined}
          image={asset ?? undefined}
          cardWidth={cardWidth}
          cardHeight={cardHeight}
        />
      </Animated.View>
    </GestureDetector>
  );
}

/** For the browser; phones don't know these. */
const chosenByKey = (choose: () => void) => ({
  tabIndex: 0 as const,
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    choose();
  },
});
