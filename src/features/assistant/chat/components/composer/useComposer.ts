import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { RootState } from '@/state/rootState';
import { untilDrawn } from '@/utils/untilDrawn';
import { withoutLongNumbers } from '../../messageHelpers';
import { resetMessageInputTemplate, sendMessage, setChatInputContents } from '../../state/actions';
import type { MessageInputTemplate } from '../../state/chatState';
import { selectChatInputContents, selectMessageInputTemplate } from '../../state/selectors';

/** What would be sent: the prefix, then what is typed, or else what the hint suggests. */
const composeText = ({ prefix, placeholder }: MessageInputTemplate, contents: string) =>
  (prefix ?? '') + (contents.trim() || (placeholder ?? ''));

/** Ways to end the typing. They read the store when they are called: a fast typist may be ahead of the screen. */
export function useComposer() {
  const { dispatch, getState } = useStore<RootState>();

  const clear = useCallback(() => dispatch(setChatInputContents('')), [dispatch]);
  /** With nothing to say, nothing happens. */
  const submit = useCallback(
    (canSend = true) => {
      const text = composeText(selectMessageInputTemplate(getState()), selectChatInputContents(getState()));
      if (!text) return;
      // Emptied first: a second tap has nothing to send any more.
      clear();
      if (!canSend) return;
      dispatch(sendMessage.request({ text }));
      const details = { text: withoutLongNumbers(text) };
      untilDrawn().then(() => logEventDeprecated(AnalyticEvents.CHAT_MANUALLY_TYPED_MESSAGE, details));
    },
    [dispatch, getState, clear],
  );
  const cancel = useCallback(() => {
    dispatch(resetMessageInputTemplate());
    clear();
  }, [dispatch, clear]);

  return { submit, cancel };
}
