/*
 * Collects a free text about the budget, posts it and then thanks the user and closes. The drawer
 * owns whether the text was sent, which picks the stage; the input stage owns the text and the
 * state of its request. They meet in a context, through which the input reports success. That
 * switches the stage and starts the timer that closes the drawer.
 */
import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { interactionsApi } from '@/analytics/interactionsApi';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { StageSwitcher } from '@/ui/drawers/StageSwitcher';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { InputField } from '@/ui/fields/InputField';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { timeout } from '@/utils/timeout';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';

const copy = budgetCopy[BudgetStage.FEEDBACK];
const THANKS = 'Thanks for your feedback!';

/** In milliseconds: how long the thanks stay, and how long a connection may take. */
const UNTIL_CLOSED = AnimationDurations.connectionManagerStatus;
const LONGEST_POST = 15_000;

/**
 * The stages are listed as components without props, so this is how the input reaches the drawer.
 * The default does nothing outside a provider.
 */
const SentContext = createContext(() => {});

/** Resolves to whether the backend has it. */
const post = async (feedback: string) => {
  // Whichever settles first decides. The race ends the wait and not the call itself.
  const answer = await Promise.race([
    interactionsApi.logInteraction(AnalyticEvents.BETA_BUDGET_FEEDBACK_TRAY, { feedback }),
    timeout(LONGEST_POST),
  ]);
  // An answer that is missing or has no success counts as not sent.
  return Boolean(answer?.success);
};

const FeedbackInput = () => {
  const onSent = useContext(SentContext);
  const [text, setText] = useState('');
  // Undefined until the first try. After a failure the field can be edited again and still holds
  // the text, so the user can submit it once more.
  const [state, setState] = useState<'sending' | 'failed'>();
  const send = async () => {
    // The field may submit again while a post is under way; this keeps it to one at a time.
    if (state === 'sending') return;
    setState('sending');
    // Only the posted copy is trimmed; the field keeps what was typed. On success the state stays
    // at sending, as the thanks replace this stage.
    if (await post(text.trim())) onSent();
    else setState('failed');
  };
  return (
    <View style={styles.stage}>
      <Text centered size={TextSize.BODY}>
        {copy.FEEDBACK_TITLE}
      </Text>
      <InputField
        value={text}
        onChangeText={setText}
        placeholder={copy.FEEDBACK_PLACEHOLDER}
        editable={state !== 'sending'}
        errorMessage={state === 'failed' ? budgetCopy.DECLINE_INCOME_API_FAILURE : undefined}
        onSubmit={send}
      />
    </View>
  );
};

const FeedbackThanks = () => (
  <View style={[styles.stage, styles.thanks]}>
    <Text centered size={TextSize.BODY}>
      {THANKS}
    </Text>
    <Image name={ImageName.THUMBS_UP} width={85} height={85} />
  </View>
);

/**
 * Defined outside the drawer so that the components keep their identity. Made anew on each render,
 * they would be mounted again and lose the typed text.
 */
const stages = [
  { stageKey: 'input', Component: FeedbackInput },
  { stageKey: 'thanks', Component: FeedbackThanks },
];

/** Takes what the user has to say about the budget, in their own words. */
export default function UserFeedbackDrawer() {
  const finish = useFinishDrawer();
  const drawer = useRef<DrawerWrapperRef>(null);
  // Only ever goes from false to true, so there is no way back from the thanks to the input.
  const [isSent, setIsSent] = useState(false);
  // Runs on opening and again once the text is sent; the keyboard is put away both times, but the
  // timer starts only the second time.
  useEffect(() => {
    Keyboard.dismiss();
    if (!isSent) return;
    // Closes through the wrapper's own animation. The cleanup stops the timer if the user has
    // closed the drawer earlier.
    const timer = setTimeout(() => drawer.current?.triggerAnimateClose(), UNTIL_CLOSED);
    return () => clearTimeout(timer);
  }, [isSent]);
  return (
    <DrawerWrapper
      ref={drawer}
      maxHeight={530}
      withKeyboardAvoidingView
      onClose={finish}
      contentStyle={styles.drawer}
    >
      <SentContext value={() => setIsSent(true)}>
        <StageSwitcher stages={stages} activeStageKey={isSent ? 'thanks' : 'input'} />
      </SentContext>
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({
  drawer: { height: '100%', paddingHorizontal: 0 },
  stage: { gap: Spacing.S, padding: Spacing.S },
  thanks: { alignItems: 'center' },
});
