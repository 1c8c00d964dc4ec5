/*
 * Runs a quiz in which several options can be right. A tap toggles one record in `press`, and
 * `update` counts, judges when enough are chosen, stores the result and reports it once through
 * `onAnswer`. The refs hold the truth between renders, and the state copy is there to draw from.
 * What remains of the props after the options are the colours, which go to each `Option`
 * unchanged.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { getItemPosition } from '@/features/assistant/chat/components/message/getItemPosition';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useOnOpen } from '@/utils/hooks';
import type { FlowFields } from '../flow/richChatFlow';
import { Option } from './Option';
import { type OptionRecord, OptionStatus } from './optionRecord';

type Props = FlowFields['multi_select_quiz'] & { onAnswer: (isCorrect: boolean) => void };

const PER_ROW = 4;
const { SELECTED, UNSELECTED, CORRECT, INCORRECT } = OptionStatus;
const isSelected = ({ status }: OptionRecord) => status === SELECTED;

const log = (data: object) =>
  logEventDeprecated(AnalyticEvents.INSIGHTS_RICH_CHAT_COMPONENT_INTERACTED, {
    component: 'MultiSelectQuiz',
    ...data,
  });

/**
 * With A and B right, and A and C chosen: A becomes CORRECT and earns `isAnsweredCorrectly`, the
 * missed B is shown as CORRECT without it, C becomes INCORRECT, and D is made inactive.
 */
function judge(option: OptionRecord): OptionRecord {
  if (isSelected(option)) {
    return option.correct
      ? { ...option, status: CORRECT, isAnsweredCorrectly: true }
      : { ...option, status: INCORRECT };
  }
  return option.correct ? { ...option, status: CORRECT } : { ...option, inactive: true };
}

/** Days to choose from. It judges once as many are chosen as are right. */
export function MultiSelectQuiz({ options, onAnswer, ...backgroundColors }: Props) {
  const [records, setRecords] = useState(() =>
    (options ?? []).map((option): OptionRecord => ({ ...option, status: UNSELECTED })),
  );
  // Zero until the first layout, then a quarter of it is the side of each option.
  const [width, setWidth] = useState(0);
  // Two quick taps both see what the other has done.
  const newest = useRef(records);
  const isFinished = useRef(false);

  function update(next: OptionRecord[]) {
    const correctAnswerCount = next.filter(({ correct }) => correct).length;
    const answeredCount = next.filter(isSelected).length;
    // Each tap changes the count by one, so the quiz ends as soon as the counts meet. With no
    // options, or none right, 0 >= 0 ends it at once, and it counts as correct.
    isFinished.current = answeredCount >= correctAnswerCount;
    newest.current = isFinished.current ? next.map(judge) : next;
    setRecords(newest.current);
    if (!isFinished.current) return;
    // Has to look at `next`, since `judge` has already replaced SELECTED in the stored records.
    const isCorrect =
      answeredCount === correctAnswerCount && next.every(option => !isSelected(option) || option.correct);
    log({ isCorrect, correctAnswerCount, answeredCount });
    onAnswer(isCorrect);
  }
  // A quiz without right answers is over when it shows.
  useOnOpen(() => update(records));

  function press(index: number) {
    // The ref is set within the tap that ends the quiz, so a second tap before the next render can
    // neither change the verdict nor answer twice.
    if (isFinished.current) return;
    const selected = newest.current[index]!;
    // Logs the record as it was before this tap toggles it.
    log({ index, selected });
    const status = isSelected(selected) ? UNSELECTED : SELECTED;
    update(newest.current.map((option, at) => (at === index ? { ...option, status } : option)));
  }

  return (
    <View style={styles.quiz} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {records.map((option, index) => (
        <Option
          // biome-ignore lint/suspicious/noArrayIndexKey: the options stay in their places
          key={index}
          option={option}
          backgroundColors={backgroundColors}
          onPress={() => press(index)}
          width={width / PER_ROW}
          directions={getItemPosition(index, records.length, PER_ROW)}
          renderDelay={index * AnimationDurations.short}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  quiz: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: 24 },
});
