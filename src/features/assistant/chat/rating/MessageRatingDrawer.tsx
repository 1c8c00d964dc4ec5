/*
 * Draws a drawer that asks whether an answer of the assistant was useful, and then why. The
 * route's params bring the questions, the options and the uuid of the message; `Rating` keeps the
 * current step and goes from the verdict to the options that fit it, and from there closes or
 * moves on to a text field. The verdict and the reason are separate requests, tied to the message
 * by its uuid. The smaller components draw one step and report back through callbacks.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { InputField } from '@/ui/fields/InputField';
import { Bubble } from '@/ui/pictures/Bubble';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { type BotResponseRating, ChatMessageRating } from '../api/chatApi';
import type { PayloadOf, RatingOption } from '../api/messagePayload';
import { messageRatingCopy } from '../copy/messageRatingCopy';
import type { INTERACTIVE_MESSAGE_TYPES } from '../messageClasses';
import { sendBotResponseRating } from '../state/actions';

type RatingPayload = PayloadOf<typeof INTERACTIVE_MESSAGE_TYPES.CHAT_MESSAGE_RATING>;
type MessageRatingDrawerParams = { jsonPayload: RatingPayload; messageUuid: string };

/** What is being asked, each with the height it takes. */
const MessageRatingDrawerContent = {
  INITIAL_QUESTION: 240,
  USEFUL: 380,
  NOT_USEFUL: 380,
  TEXT_FEEDBACK: 240,
} as const;
type Content = keyof typeof MessageRatingDrawerContent;

const { EMOJIS, SAY_SOMETHING } = messageRatingCopy;
const OTHER = 'other';

/**
 * Adds the params of this screen to the shared RouteParams interface by declaration merging, so
 * they are declared beside the code that reads them.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    MessageRatingDrawer: MessageRatingDrawerParams;
  }
}

export default function MessageRatingDrawer({ route }: ScreenProps<'MessageRatingDrawer'>) {
  // The empty object stands in for absent params, so both fields are then undefined and reading
  // them doesn't throw.
  const { jsonPayload, messageUuid } = route.params ?? {};
  const finish = useFinishDrawer();
  const hasAnswer = jsonPayload && messageUuid;
  // Called before the conditional result below, as React needs the same hooks in the same order at
  // each render.
  useLeaveUnless(hasAnswer);

  return hasAnswer && <Rating jsonPayload={jsonPayload} messageUuid={messageUuid} onClose={finish} />;
}

/** Asks whether an answer was any use, and why. Each step is sent at once, so leaving early loses nothing. */
function Rating({ jsonPayload, messageUuid, onClose }: MessageRatingDrawerParams & { onClose: () => void }) {
  // The names of the steps are also the keys of the height table, so a new step changes the
  // drawer's `maxHeight` with it: from 240 to 380 once a verdict is given, and back to 240 for the
  // text field.
  const [content, setContent] = useState<Content>('INITIAL_QUESTION');
  const drawer = useRef<DrawerWrapperRef>(null);
  const dispatch = useAppDispatch();

  const tell = (rating: { rating: ChatMessageRating } | { reason: string; free_typed_reply?: string }) =>
    dispatch(
      sendBotResponseRating.request({ bot_response_uuid: messageUuid, ...rating } as BotResponseRating),
    );
  // The next step is shown without waiting for the request, so a verdict that fails to arrive
  // doesn't hold the user up.
  const judge = (rating: ChatMessageRating) => {
    tell({ rating });
    setContent(rating === ChatMessageRating.USEFUL ? 'USEFUL' : 'NOT_USEFUL');
  };
  // For an option pressed there is no reply, and spreading undefined adds no field to the request.
  // Closing goes through the drawer's ref, while `onClose` itself is handed to the DrawerWrapper.
  const explain = (reason: string, reply?: { free_typed_reply: string }) => {
    tell({ reason, ...reply });
    drawer.current?.triggerAnimateClose();
  };
  // The key 'other' is not sent when pressed but opens the text field, and goes out as the reason
  // together with the typed words. Another key, such as 'funny', is sent as it is and closes the
  // drawer.
  const choose = (key: string) => (key === OTHER ? setContent('TEXT_FEEDBACK') : explain(key));

  return (
    <DrawerWrapper
      ref={drawer}
      maxHeight={MessageRatingDrawerContent[content]}
      onClose={onClose}
      withKeyboardAvoidingView
    >
      {content === 'INITIAL_QUESTION' && <InitialQuestion question={jsonPayload.question} onJudge={judge} />}
      {content === 'USEFUL' && <FeedbackOptions {...jsonPayload.useful} onChoose={choose} />}
      {content === 'NOT_USEFUL' && <FeedbackOptions {...jsonPayload.notUseful} onChoose={choose} />}
      {content === 'TEXT_FEEDBACK' && (
        <TextFeedback
          question={jsonPayload.freeTypedReplyQuestion}
          onSubmit={text => explain(OTHER, { free_typed_reply: text })}
        />
      )}
    </DrawerWrapper>
  );
}

const Question = ({ children }: { children: string }) => (
  <Text size={TextSize.BODY} lineHeight={22} centered style={styles.question}>
    {children}
  </Text>
);

type InitialQuestionProps = { question: string; onJudge: (rating: ChatMessageRating) => void };

const InitialQuestion = ({ question, onJudge }: InitialQuestionProps) => (
  <>
    <Question>{question}</Question>
    <View style={styles.verdicts}>
      <Verdict emoji={EMOJIS.THUMBS_DOWN} onPress={() => onJudge(ChatMessageRating.NOT_USEFUL)} />
      <Verdict emoji={EMOJIS.THUMBS_UP} onPress={() => onJudge(ChatMessageRating.USEFUL)} />
    </View>
  </>
);

/**
 * The emoji ignores the font size set on the device, because the bubble around it keeps its size
 * of 80 and larger text could outgrow it.
 */
const Verdict = ({ emoji, onPress }: { emoji: string; onPress: () => void }) => (
  <OnPressScale onPress={onPress}>
    <Bubble size={80} color={colors.background}>
      <Text size={TextSize.PAGE_TITLE} lineHeight={56} allowFontScaling={false}>
        {emoji}
      </Text>
    </Bubble>
  </OnPressScale>
);

type FeedbackOptionsProps = { text: string; options: RatingOption[]; onChoose: (key: string) => void };

/**
 * The `key` of an option is what gets reported, and it must be unique within the list since React
 * tells the rows apart by it; `text` is only shown.
 */
const FeedbackOptions = ({ text, options, onChoose }: FeedbackOptionsProps) => (
  <>
    <Question>{text}</Question>
    {options.map(option => (
      <OnPressScale key={option.key} onPress={() => onChoose(option.key)} style={styles.option}>
        <Text size={TextSize.BODY} color={rebrandColors.blue} centered>
          {option.text}
        </Text>
      </OnPressScale>
    ))}
  </>
);

/**
 * The draft lives here and not in `Rating`, so typing redraws this step alone. Submitting an
 * untouched field hands on an empty string, which is still sent as a reply.
 */
function TextFeedback({ question, onSubmit }: { question: string; onSubmit: (text: string) => void }) {
  const [text, setText] = useState('');
  return (
    <>
      <Question>{question}</Question>
      <InputField
        placeholder={SAY_SOMETHING}
        value={text}
        onChangeText={setText}
        onSubmit={() => onSubmit(text)}
        returnKeyType="done"
        inputStyle={styles.field}
      />
    </>
  );
}

const styles = StyleSheet.create({
  question: { marginBottom: 20 },
  verdicts: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
  option: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 20,
    marginBottom: 12,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: rebrandColors.blue,
  },
  field: { borderRadius: 24 },
});
