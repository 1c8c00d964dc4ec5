/*
 * Lays out a question in two blocks: title and subtitle above, extra content and buttons below. It
 * keeps no state and passes on each press, so guarding against a second answer is up to the
 * caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { sharedStrings } from '@/utils/copy';

type Props = {
  title: string;
  subtitle?: string;
  /**
   * Stands in the lower block, above the buttons.
   */
  children?: ReactNode;
  /** Each button is there only with its callback. */
  onConfirm?: () => void;
  onCancel?: () => void;
  /**
   * Goes to the confirm button alone; the cancel button doesn't change with it.
   */
  isLoading?: boolean;
  /**
   * Missing or empty text gives the shared DELETE label, so a caller that deletes nothing must
   * pass its own.
   */
  confirmText?: string;
  cancelText?: string;
};

export function ConfirmDrawerContent({
  title,
  subtitle,
  children,
  onConfirm,
  onCancel,
  isLoading,
  confirmText,
  cancelText,
}: Props) {
  return (
    <View style={styles.column}>
      <View style={styles.block}>
        <Header
          size={TextSize.LARGE_TITLE}
          weight={HeaderWeight.BOLD}
          centered
          uppercase
          style={styles.title}
        >
          {title}
        </Header>
        {Boolean(subtitle) && (
          <Text size={TextSize.BODY} lineHeight={22} centered>
            {subtitle}
          </Text>
        )}
      </View>
      <View style={styles.block}>
        {children}
        {onConfirm && (
          <Button
            label={confirmText || sharedStrings.DELETE}
            onPress={() => onConfirm()}
            isLoading={isLoading}
          />
        )}
        {onCancel && (
          <SecondaryButton label={cancelText || sharedStrings.CANCEL} onPress={() => onCancel()} />
        )}
      </View>
    </View>
  );
}

/**
 * `space-between` parts the blocks only where the column is higher than both together.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, justifyContent: 'space-between' },
  block: { padding: 12, alignItems: 'center' },
  title: { paddingBottom: 12 },
});
