/*
 * Connects the field and its button to the store. Typed text is dispatched on every change and
 * comes back through a selector, while submitting and cancelling go through the composer hook,
 * which reads the store afresh. A template with a prefix also pulls the focus into the field.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { setChatInputContents } from '../../state/actions';
import { selectChatInputContents, selectMessageInputTemplate } from '../../state/selectors';
import { ChatInput, type FieldFallbacks } from './ChatInput';
import { ChatInputButton } from './ChatInputButton';
import { useComposer } from './useComposer';

type Props = FieldFallbacks & { isFocused: boolean; onFocus?: () => void };

/** The field with its button. What is typed lives in the store: other screens may begin a message. */
export function ChatInputComposer({ isFocused, ...field }: Props) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(isAuthenticatedUser);
  const template = useAppSelector(selectMessageInputTemplate);
  const contents = useAppSelector(selectChatInputContents);
  const { submit, cancel } = useComposer();
  const input = useRef<TextInput>(null);
  // Whoever has asked for a sentence that lacks its end can type that at once.
  useEffect(() => {
    // Each new template object runs this again, as does the return to this screen.
    if (isFocused && template.prefix !== null) input.current?.focus();
  }, [isFocused, template]);

  // Signed out, a submit still empties the field but sends no message.
  const send = () => submit(isSignedIn);
  const pressKey = (key: string) => {
    // The key is reported before the text changes. With "a" in the field, the first Backspace
    // still sees "a" and just deletes it; the second finds the field empty and removes the
    // template.
    if (key === 'Backspace' && contents === '' && template.prefix !== null) cancel();
  };
  return (
    <>
      <ChatInput
        {...field}
        ref={input}
        template={template}
        text={contents}
        onSubmit={send}
        onKeyPress={pressKey}
        onChangeText={text => dispatch(setChatInputContents(text))}
      />
      <View style={styles.button}>
        <ChatInputButton
          text={contents}
          messageInputTemplate={template}
          isFocused={isFocused}
          onPress={template.placeholder === null || contents.trim() ? send : cancel}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ button: { marginRight: 15, justifyContent: 'center' } });
