/*
 * Shows a card over a dimmed page and holds the user there until the parent hides it. Visibility
 * belongs to the parent: the buttons it passes as children have to change `isVisible`, since the
 * modal has no closing action. While it is visible the back navigation is blocked, and its
 * appearance is logged under the same name that serves as test id.
 */
import type { ReactNode } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { RenderEvents } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { useBlockedBack } from '@/navigation/navigationHooks';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { useOnChange } from '@/utils/hooks';

type Props = {
  /**
   * Also drives the back block and the log, so keep the component mounted and switch this prop.
   */
  isVisible: boolean;
  /** Its name in the logs, and its test id. */
  component: string;
  header: string;
  description: string;
  /** Over the header. */
  picture?: ReactNode;
  /** The buttons: nothing else closes it. */
  children: ReactNode;
};

/** Wants an answer before anything else. */
export function AskingModal({ isVisible, component, header, description, picture, children }: Props) {
  // Called on each render with the current flag, so the block ends when the modal is hidden.
  useBlockedBack(isVisible);
  // Runs on a change of visibility, which includes hiding; the condition keeps that from being
  // logged as a rendering.
  useOnChange(() => {
    if (isVisible) logEvent({ component, renderEvent: RenderEvents.RENDERED });
  }, [isVisible]);

  // On Android the back button calls `onRequestClose` while a modal is open. The empty handler
  // swallows it, so the question stays. The content scrolls, so long texts or large fonts do not
  // push the buttons out of reach.
  return (
    <Modal visible={isVisible} transparent animationType="fade" onRequestClose={() => {}}>
      <View style={styles.backdrop}>
        <ScrollView testID={component} aria-modal style={styles.card} contentContainerStyle={styles.content}>
          {picture}
          <Header
            centered
            uppercase
            weight={HeaderWeight.BLACK}
            size={TextSize.PAGE_TITLE}
            lineHeight={42}
            color={rebrandColors.blue}
          >
            {header}
          </Header>
          <Text centered size={TextSize.BODY} lineHeight={24} style={styles.description}>
            {description}
          </Text>
          {children}
        </ScrollView>
      </View>
    </Modal>
  );
}

/**
 * A scroll view grows to fill its parent by default; `flexGrow: 0` lets the card be as tall as its
 * content. Its width follows the space up to 400: with 340 available it is 340, with 700 it is 400
 * and centred.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.S,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    flexGrow: 0,
    width: '100%',
    maxWidth: 400,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.white,
  },
  content: { gap: Spacing.XS, padding: Spacing.M },
  description: { marginBottom: Spacing.XXS },
});
