/*
 * Lets the user answer by dragging a card from a scrolling row onto a drop zone, or by choosing it
 * without a drag. Cards report being grabbed, moved and released; a release over the zone and a
 * direct choice both end in choose, which accepts one answer, logs it and hands it on. The answer
 * then decides where the cards spring to and stops dragging and scrolling. In a quiz it also
 * brings up the result.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch } from '@/state/hooks';
import { setShouldFireConfetti, triggerHapticFeedback } from '@/state/shared/actions';
import type { Point } from '@/utils/geometry';
import type { DraggableOption } from '../flow/richChatFlow';
import { AnswerImage } from './AnswerImage';
import { DraggableCard } from './DraggableCard';
import { DropZone, type Watcher } from './DropZone';
import { INAUGURATION_CARD_HEIGHT, INAUGURATION_CARD_WIDTH } from './InaugurationCard';

type Props<Option extends DraggableOption> = {
  options: readonly Option[];
  onReleaseInDropZone: (option: Option) => void;
  /** It says whether the answer is right. */
  isQuiz?: boolean;
  hasEyeTarget?: boolean;
  cardWidth?: number;
  cardHeight?: number;
  /** An answer given elsewhere is still on its way. */
  isLocked?: boolean;
};

/** From the page's content to the phone's edges, between which the cards scroll. */
export const TO_EDGE = 12;
/** Between the cards and the drop zone. */
const GAP = 34;
/**
 * Cards lie one point apart: at a width of 100, the third starts at 12 + 1 + 2 * 101 = 215.
 */
const slotOf = (index: number, cardWidth: number): Point => ({
  x: TO_EDGE + 1 + index * (cardWidth + 1),
  y: 0,
});

/** A row of cards, of which one is dragged down to where the answer goes. */
export function DraggableCarousel<Option extends DraggableOption>(props: Props<Option>) {
  const { options, onReleaseInDropZone, isQuiz = false, hasEyeTarget = false, isLocked = false } = props;
  const { cardWidth = INAUGURATION_CARD_WIDTH, cardHeight = INAUGURATION_CARD_HEIGHT } = props;
  const dispatch = useAppDispatch();
  const [width, setWidth] = useState(0);
  const [isDragging, setIsDragging] = useState(false);
  const [isOverZone, setIsOverZone] = useState(false);
  const [grabbed, setGrabbed] = useState(0);
  const [answer, setAnswer] = useState<{ index: number; scrolledBy: number }>();
  // A ref, since a second choice may come before the next render, when the answer state would
  // still look empty.
  const isAnswered = useRef(false);
  const offset = useRef(0);
  const eye = useRef<Watcher>(null);

  // Centred in the block, counted from the row's left edge, which lies TO_EDGE further out. A
  // block of 300 and a card of 100 by 150 give x = 112 and y = 184, and a card is then in the zone
  // when drawn down by more than 34 and less than 334.
  const zone = { x: TO_EDGE + (width - cardWidth) / 2, y: cardHeight + GAP };
  /** Only how far down the card is decides. */
  const isInZone = (distance: number) => distance > GAP && distance < zone.y + cardHeight;
  const tap = () => dispatch(triggerHapticFeedback('selection'));

  const grab = (index: number) => {
    setIsDragging(true);
    setGrabbed(index);
    tap();
  };
  const move = (distance: Point) => {
    eye.current?.lookAt({ x: distance.x + cardWidth / 2, y: distance.y - cardHeight / 2 });
    const isOver = isInZone(distance.y);
    // Felt on entering the zone only, not at each movement within it.
    if (isOver && !isOverZone) tap();
    if (isOver !== isOverZone) setIsOverZone(isOver);
  };
  const release = (index: number, distance?: number) => {
    setIsDragging(false);
    // No distance means the system ended the drag, which must not count as an answer wherever the
    // card was.
    if (distance !== undefined && isInZone(distance)) choose(index);
    else setIsOverZone(false);
  };
  const choose = (index: number) => {
    const option = options[index]!;
    // The keyboard and screen reader actions aren't held back by the card's lock, so it is checked
    // here as well.
    if (isAnswered.current || isLocked) return;
    isAnswered.current = true;
    logEventDeprecated(AnalyticEvents.DRAGGABLE_CAROUSEL_ANSWER, { item: option, index });
    setGrabbed(index);
    // Freezes the scroll offset together with the answer, as the places below are worked out from
    // it.
    setAnswer({ index, scrolledBy: offset.current });
    onReleaseInDropZone(option);
    if (isQuiz && option.correct) dispatch(setShouldFireConfetti(true));
  };

  const placeOf = (index: number): Point => {
    if (!answer) return slotOf(index, cardWidth);
    const { scrolledBy } = answer;
    // Places count from the start of the scrolled content, so the offset is added: at x = 112 and
    // scrolled by 80, the card goes to 192 and appears at 112.
    if (index === answer.index) return { x: zone.x + scrolledBy, y: zone.y };
    // The others close ranks, with the gap above the zone.
    return isQuiz
      ? { x: scrolledBy + (index - answer.index) * cardWidth + zone.x, y: 0 }
      : slotOf(index, cardWidth);
  };

  // Cards, gap and zone together: 150 + 34 + 150 = 334 for cards 150 high.
  const height = zone.y + cardHeight;
  return (
    <View style={styles.block} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {isQuiz && answer && (
        <AnswerImage
          isCorrect={Boolean(options[answer.index]?.correct)}
          cardWidth={cardWidth}
          cardHeight={cardHeight}
        />
      )}
      <View style={{ height }}>
        <DropZone
          ref={eye}
          width={cardWidth}
          height={cardHeight}
          isActive={isOverZone}
          hasEye={hasEyeTarget}
        />
        <ScrollView
          horizontal
          scrollEnabled={!isDragging && !answer}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={12}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.x;
          }}
          style={[styles.row, { height }]}
          contentContainerStyle={{ width: cardWidth * options.length + 2 * TO_EDGE }}
        >
          {options.map((option, index) => (
            <DraggableCard
              // biome-ignore lint/suspicious/noArrayIndexKey: the cards stay in their order
              key={index}
              option={option}
              cardWidth={cardWidth}
              cardHeight={cardHeight}
              place={placeOf(index)}
              isOnTop={index === grabbed}
              isLocked={isLocked || Boolean(answer)}
              onGrab={() => grab(index)}
              onMove={move}
              onRelease={distance => release(index, distance)}
              onChoose={() => choose(index)}
            />
          ))}
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * The negative margin takes the row out to the edges, and the TO_EDGE in slotOf brings the first
 * card back in. The zIndex keeps dragged cards above the zone.
 */
const styles = StyleSheet.create({
  block: { marginTop: 12 },
  row: { zIndex: 1, marginHorizontal: -TO_EDGE, overflow: 'visible' },
});
