/*
 * Presents a failed bank link as a chat-style page. The exit status picks the heading and the chat
 * lines, and two small components supply the buttons: one opens the link again, the other leaves
 * the flow.
 */
import { StyleSheet } from 'react-native';
import { InterstitialSupertype } from '@/features/assistant/richChat/InterstitialSupertype';
import { useStackNavigation } from '@/navigation/navigationHooks';
import type { LinkExitMetadata } from '@/platform/bankLink';
import { SecondaryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { bankConnectCopy } from './bankConnectCopy';
import { toErrorKind } from './linkExitStatus';
import { PlaidWidget } from './PlaidWidget';
import { useLeaveForLater } from './useLeaveForLater';

const copy = bankConnectCopy.BankConnect.BANK_CONNECT_ERROR;

/**
 * The copy is looked up by kind without a fallback, so each kind toErrorKind can return needs an
 * entry here with HEADING and CHAT.
 */
const getErrorMessage = (status?: string) => copy.ERRORS[toErrorKind(status)];

/**
 * This and NotNow are defined at module level because they are passed as component types. Created
 * during render, they would be new types each time and would remount.
 */
const TryAnother = () => <PlaidWidget label={copy.CTA_PRIMARY} />;

function NotNow() {
  const navigation = useStackNavigation();
  // When there is no handler for leaving, the press falls back to popping to the first page of the
  // stack.
  const leaveForLater = useLeaveForLater();
  return (
    <SecondaryButton
      label={copy.CTA_SECONDARY}
      onPress={leaveForLater ?? (() => navigation.popToTop())}
      style={styles.notNow}
      textStyle={styles.notNowText}
    />
  );
}

/** The redesigned error stage: the assistant breaks the news. */
export function BankConnectErrorInterstitial({ metadata }: { metadata?: LinkExitMetadata }) {
  const { HEADING, CHAT } = getErrorMessage(metadata?.status);
  return (
    <InterstitialSupertype
      backgroundColor={colorRoles.background.lightNegative}
      image={{ name: ImageName.BANK_BURNING, width: 113, height: 176 }}
      headingLines={HEADING}
      headingFontSize={72}
      headingStyle={{ color: colorRoles.content.negative }}
      chatFlow={CHAT}
      buttons={[]}
      buttonComponents={[TryAnother, NotNow]}
    />
  );
}

const styles = StyleSheet.create({
  notNow: { marginTop: Spacing.XXS, borderWidth: 1, borderColor: colorRoles.content.accent },
  notNowText: { color: colorRoles.content.accent },
});
