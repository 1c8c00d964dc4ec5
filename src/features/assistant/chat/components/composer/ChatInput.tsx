/*
 * Lays out one line of text entry: an optional fixed prefix, then the field itself. It keeps no
 * state. The text comes in as a property and each change goes out through a callback, so the owner
 * must hand the new text back for it to show. The prefix is a separate text beside the field, so
 * neither the value nor the callbacks contain it.
 */
import type { Ref } from 'react';
import {
  type NativeSyntheticEvent,
  StyleSheet,
  Text,
  TextInput,
  type TextInputKeyPressEventData,
  type TextInputProps,
  View,
} from 'react-native';
import { noBrowserOutline } from '@/ui/fields/fieldStyles';
import { getFontFamily, TextWeight } from '@/ui/text/typefaces';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { chatCopy } from '../../copy/chatCopy';
import type { MessageInputTemplate } from '../../state/chatState';

/**
 * Used only where the template leaves the same setting open.
 */
export type FieldFallbacks = Pick<TextInputProps, 'keyboardType' | 'autoComplete' | 'textContentType'>;

type Props = FieldFallbacks & {
  ref?: Ref<TextInput>;
  template: MessageInputTemplate;
  text: string;
  onSubmit: () => void;
  onFocus?: () => void;
  /**
   * Gets the bare key name, such as "Backspace", not the native event.
   */
  onKeyPress?: (key: string) => void;
  onChangeText: (text: string) => void;
};

/** A field that may begin with words that are fixed. */
export function ChatInput({
  ref,
  template,
  text,
  onSubmit,
  onFocus,
  onKeyPress,
  onChangeText,
  ...fallbacks
}: Props) {
  const { prefix, placeholder } = template;
  // An empty placeholder falls back as well as a missing one. The keyboard settings below use ??
  // instead, so there only null and undefined give way.
  const hint = placeholder || chatCopy.FENU_INPUT_PLACEHOLDER;
  return (
    <View style={styles.line}>
      {Boolean(prefix) && (
        <Text numberOfLines={1} style={[styles.text, styles.prefix]}>
          {prefix}
        </Text>
      )}
      <TextInput
        ref={ref}
        value={text}
        placeholder={hint}
        placeholderTextColor={rebrandColors.blackTint2}
        accessibilityLabel={hint}
        returnKeyType="send"
        enterKeyHint="send"
        blurOnSubmit={false}
        autoCorrect
        autoCapitalize={template.autoCapitalize ?? 'sentences'}
        keyboardType={template.keyboardType ?? fallbacks.keyboardType ?? 'default'}
        autoComplete={
          (template.autoComplete as TextInputProps['autoComplete']) ?? fallbacks.autoComplete ?? 'off'
        }
        textContentType={
          (template.textContentType as TextInputProps['textContentType']) ?? fallbacks.textContentType
        }
        onSubmitEditing={onSubmit}
        onFocus={onFocus}
        onKeyPress={({ nativeEvent }: NativeSyntheticEvent<TextInputKeyPressEventData>) =>
          onKeyPress?.(nativeEvent.key)
        }
        onChangeText={onChangeText}
        style={[styles.text, styles.field, Boolean(prefix) && styles.afterPrefix, noBrowserOutline]}
      />
    </View>
  );
}

/**
 * The prefix may take 60% of the line at most, which leaves room to type. After a prefix the
 * field's left padding drops from 10 to 1, so that both read as one sentence; this works because
 * afterPrefix comes later in the style list.
 */
const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 10 },
  text: { fontFamily: getFontFamily(TextWeight.REGULAR), fontSize: 14, color: colors.black },
  prefix: { paddingLeft: 10, maxWidth: '60%' },
  field: { flex: 1, minWidth: 0, height: '100%', padding: 0, paddingLeft: 10 },
  afterPrefix: { paddingLeft: 1 },
});
