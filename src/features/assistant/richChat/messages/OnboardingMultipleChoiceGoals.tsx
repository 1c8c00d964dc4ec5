/*
 * Shows a check box for each goal in the payload and one button that sends the choices as a single
 * postback string. The ticks live in component state and go when the component unmounts, while the
 * fact of having answered sits in the store and disables the button. Answering dispatches three
 * actions, the first two tied together by one uuid made here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QuickReply } from '@/features/assistant/chat/components/answers/QuickReplies';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import {
  hasAnsweredOnboardingGoals,
  sendMessage,
  setOnboardingGoalsAnswer,
} from '@/features/assistant/chat/state/actions';
import { selectHasAnsweredOnboardingGoals } from '@/features/assistant/chat/state/selectors';
import { randomness } from '@/platform/randomness';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { CheckBox, CheckBoxLabelSide } from '@/ui/choices/CheckBox';
import { isValidSVGComponentName, SVGComponent } from '@/ui/icons/SVGComponent';
import type { SVGName } from '@/ui/icons/SVGName';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.MULTIPLE_CHOICE_GOALS>;

/** What newcomers may want of the app, by the backend's ids. */
const checkboxImages: Record<string, string> = {
  control_spending: 'eyes',
  cash_advance: 'coinsbill',
  credit_score: 'piggyBank',
  money_habits: 'wingedDollar',
  dont_know: 'planet',
};

/** Asks a newcomer what the app is to help with. It is answered once. */
export default function OnboardingMultipleChoiceGoals({ jsonPayload }: Props) {
  // The text is both the button's label and the message that is sent. Without it no button is
  // drawn.
  const { text, postback, checkbox } = jsonPayload;
  const dispatch = useAppDispatch();
  // Read from the store, not kept locally, so the button stays disabled after a restart and opens
  // again when the message could not be sent. The tests in messages.test.tsx rely on both.
  const isAnswered = useAppSelector(selectHasAnsweredOnboardingGoals);
  // Fixed at the first render: a later payload changes neither the boxes nor the order in the
  // postback.
  const [items] = useState(checkbox.items);
  // An id that was never pressed is missing here and counts as unticked, hence the Boolean around
  // each lookup.
  const [checked, setChecked] = useState<Record<string, boolean>>({});
  const updateCheckedItems = (id: string | number) => setChecked({ ...checked, [id]: !checked[id] });

  // Writes every item in list order, ticked or not. With the postback GOALS and two items of which
  // only the second is ticked, the result is GOALS#control_spending=false#cash_advance=true.
  const answer = () => {
    const choices = items.map(({ id }) => `#${id}=${Boolean(checked[id])}`);
    // Made before the dispatches because both the message and the stored answer need the same id;
    // with different ids the answer could not be matched to its message.
    const uuid = randomness.uuid();
    dispatch(sendMessage.request({ text, postback: postback + choices.join(''), baseMessage: { uuid } }));
    dispatch(setOnboardingGoalsAnswer(uuid));
    dispatch(hasAnsweredOnboardingGoals(true));
  };

  return (
    <View style={styles.column}>
      {items.map(({ id, text }) => (
        <OnboardingMultipleChoiceGoalsCheckbox
          key={id}
          isChecked={Boolean(checked[id])}
          onPress={() => updateCheckedItems(id)}
          image={checkboxImages[id]}
          text={text}
        />
      ))}
      {Boolean(text) && (
        <QuickReply
          text={text}
          onPress={answer}
          disabled={isAnswered || !Object.values(checked).some(Boolean)}
          style={styles.chip}
        />
      )}
    </View>
  );
}

type CheckboxProps = { isChecked: boolean; onPress: () => void; image?: string; text?: string };

/**
 * A missing or unknown picture name falls back to piggyBank, so an id that checkboxImages lacks
 * still gets an icon.
 */
const OnboardingMultipleChoiceGoalsCheckbox = ({ isChecked, onPress, image, text }: CheckboxProps) => (
  <CheckBox
    isBoxed
    isChecked={isChecked}
    onPress={onPress}
    labelSide={CheckBoxLabelSide.LEFT}
    style={[styles.box, isChecked && styles.checked]}
  >
    <View style={styles.content}>
      <SVGComponent
        name={(isValidSVGComponentName(image) ? image : 'piggyBank') as SVGName}
        width={36}
        height={36}
      />
      {Boolean(text) && <Text style={styles.text}>{text}</Text>}
    </View>
  </CheckBox>
);

/**
 * The border has the colour of the fill in both states, so a tick changes the colour and shifts
 * nothing. The two flexShrink values let a long label give way inside the box.
 */
const styles = StyleSheet.create({
  column: { width: '80%', alignSelf: 'center', gap: 8 },
  box: {
    height: 48,
    paddingVertical: 0,
    paddingHorizontal: 12,
    backgroundColor: rebrandColors.white,
    borderColor: rebrandColors.white,
  },
  checked: { backgroundColor: rebrandColors.greenTint3, borderColor: rebrandColors.greenTint3 },
  content: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  text: { marginLeft: 12, flexShrink: 1 },
  chip: { alignSelf: 'center' },
});
