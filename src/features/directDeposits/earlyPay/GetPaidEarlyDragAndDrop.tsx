/*
 * Turns a vertical drag or a tap on the card into a call of onReleaseInDropZone. Two onLayout
 * handlers measure where the box lies, isInDropZone checks the distance moved against that, and
 * end or tap springs the card into place and calls drop. The shared value y moves the card, while
 * React state drives the highlight, the haptics and whether the drag is enabled. Both areas have
 * to be laid out first: until then area.y is 0, and the card has nowhere to go.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { DirectDepositsEvents } from '@/features/directDeposits/state/directDepositsEvents';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { CollectionHand } from './CollectionHand';
import { DraggableCard } from './DraggableCard';
import { CARD, type DropArea, isInDropZone, SHRINK } from './earlyPayLayout';

const {
  DIRECT_DEPOSITS_GET_PAID_EARLY_DRAGGABLE_CARD_START_DRAG: STARTED,
  DIRECT_DEPOSITS_GET_PAID_EARLY_DRAGGABLE_CARD_DROP_IN_ZONE: DROPPED,
} = DirectDepositsEvents;

/**
 * Up or down. Under this distance the pan doesn't start, so a slightly unsteady press still
 * reaches the button as a tap.
 */
const MOVEMENT_BEFORE_GRABBED = 5;
/** After a tap the card takes its time; nobody has brought it halfway. */
const GENTLE_SPRING = { mass: 1, stiffness: 60, damping: 15 };
/** A browser takes the end of a drag for a tap as well, within so many milliseconds. */
const STILL_THE_DRAG = 300;

type Props = {
  /** In cents. */
  value: number;
  /** The money is on its way: until that has ended, nothing can be dropped. */
  isLocked: boolean;
  /**
   * The parent has to answer by setting isLocked, since that is what holds off a further tap.
   */
  onReleaseInDropZone: () => void;
};

/** A card that is dragged down into a box over an open hand, or tapped. */
export function GetPaidEarlyDragAndDrop({ value, isLocked, onReleaseInDropZone }: Props) {
  const dispatch = useAppDispatch();
  // y is how far the card travels to the box, height is that of the lower area. With 300 measured
  // for both, a release after 200 counts as a drop, and the card springs on to 300.
  const [area, setArea] = useState<DropArea>({ y: 0, height: 0 });
  // A page that opens while the money is on its way shows it where it was dropped.
  const [isDropped, setIsDropped] = useState(isLocked);
  const [isDragging, setIsDragging] = useState(false);
  const [isOver, setIsOver] = useState(false);
  // A ref, because only tap reads it and no render depends on it.
  const draggedUntil = useRef(0);
  // isOver ends with the drag; isDropped then keeps the box lit and the arrow hidden.
  const isHighlighted = isOver || isDropped;
  const y = useSharedValue(0);

  useEffect(() => {
    if (isDragging) dispatch(triggerHapticFeedback('selection'));
  }, [isDragging, dispatch]);
  // Depends on the flag and not on the distance, so entering the box gives one tick, however many
  // updates follow.
  useEffect(() => {
    if (isHighlighted) dispatch(triggerHapticFeedback('selection'));
  }, [isHighlighted, dispatch]);

  const log = (component: string, action?: AnalyticsEventAction) =>
    logEvent({
      route: Routes.DirectDepositGetPaidEarlyScreen,
      component,
      action,
      extra: { amount: value },
    });
  // Shared by end and tap. Nothing here sets isDropped back: after a failed payout the card stays
  // in the box with the drag disabled, and a tap asks again.
  const drop = () => {
    log(DROPPED);
    setIsDropped(true);
    onReleaseInDropZone();
  };
  const start = () => {
    setIsDragging(true);
    log(STARTED);
  };
  const move = (moved: number) => setIsOver(isInDropZone(moved, area));
  // moved is undefined when the gesture was broken off; the card then returns to 0, even if it was
  // over the box.
  const end = (moved?: number) => {
    draggedUntil.current = Date.now();
    setIsDragging(false);
    setIsOver(false);
    const isIn = moved !== undefined && isInDropZone(moved, area);
    y.value = withSpring(isIn ? area.y : 0);
    if (isIn) drop();
  };
  const tap = () => {
    // A press 200 ms after a release is ignored, one after 300 ms counts.
    if (isLocked || Date.now() - draggedUntil.current < STILL_THE_DRAG) return;
    log('draggable_card', AnalyticsEventAction.TAPPED);
    y.value = withSpring(area.y, GENTLE_SPRING);
    drop();
  };

  // These callbacks run on the UI thread, where y can follow the finger without a render. State
  // and logging belong to the React Native thread, hence scheduleOnRN.
  const drag = Gesture.Pan()
    .withTestId('get-paid-early-drag')
    .enabled(!isLocked && !isDropped)
    .activeOffsetY([-MOVEMENT_BEFORE_GRABBED, MOVEMENT_BEFORE_GRABBED])
    .onStart(() => {
      scheduleOnRN(start);
    })
    .onUpdate(({ translationY }) => {
      y.value = translationY;
      scheduleOnRN(move, translationY);
    })
    .onEnd(({ translationY }, isDone) => {
      scheduleOnRN(end, isDone ? translationY : undefined);
    });
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: y.value }] }));

  return (
    <View style={styles.column}>
      <View
        testID="get-paid-early-drag-area"
        style={styles.dragArea}
        // Browsers tell of sizes alone: where this one ends, the other begins.
        onLayout={({ nativeEvent: { layout } }) => {
          // The updater keeps the height that the other handler may already have stored, so the
          // order of the two layouts doesn't matter.
          setArea(({ height }) => ({ y: layout.height, height }));
          // y starts at 0 even for a card that mounts as dropped. It is put in the box without a
          // spring once the distance is known, and again if the layout changes.
          if (isDropped) y.value = layout.height;
        }}
      >
        <GestureDetector gesture={drag} touchAction="none">
          <Animated.View style={[styles.holder, position]}>
            <DraggableCard value={value} isDisabled={isLocked} onPress={tap} />
          </Animated.View>
        </GestureDetector>
        <View style={styles.arrow}>
          {!isHighlighted && (
            <SVGComponent name={SVGName.ARROW_EXTRA_THICK} width={10} height={14} rotate="90deg" />
          )}
        </View>
      </View>
      <View
        testID="get-paid-early-drop-area"
        style={styles.dropArea}
        onLayout={({ nativeEvent: { layout } }) =>
          setArea(({ y: top }) => ({ y: top, height: layout.height }))
        }
      >
        <View style={[styles.box, isHighlighted && styles.highlighted]} />
        <CollectionHand />
      </View>
    </View>
  );
}

/**
 * The zIndex on the drag area lifts the card above the drop area, which is rendered later and
 * would otherwise cover it.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'space-between', marginTop: Spacing.XS },
  dragArea: { flexGrow: 1, alignItems: 'center', zIndex: 1 },
  holder: { ...CARD, zIndex: 1 },
  arrow: { flexGrow: 1, justifyContent: 'center' },
  dropArea: { width: '100%', alignItems: 'center' },
  box: {
    ...CARD,
    marginBottom: scaleHeight(-58, -14) * SHRINK,
    borderWidth: 3,
    borderStyle: 'dashed',
    borderRadius: Radii.L,
    borderColor: rebrandColors.midnight,
  },
  highlighted: { borderColor: rebrandColors.ganjaGreen },
});
