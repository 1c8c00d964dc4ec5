/*
 * Renders a centred footnote that ends in a pressable link to the privacy page. A press logs the
 * opening, then dispatches a webview request that carries its own close callback, so both ends of
 * the visit are logged from this component.
 */
import { StyleSheet } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { requestCopy } from '../requestCopy';

const { ABOUT, SECURITY_PRIVACY } = requestCopy.SalaryAdvancePaymentOptionsScreen.CARD_ENTRY.LEARN;

export function SecurityAndPrivacyLink() {
  const dispatch = useAppDispatch();
  const open = () => {
    logEventDeprecated(AnalyticEvents.SA_PAYMENT_OPTIONS_VIEW_SECURITY_PRIVACY_WEBVIEW_OPENED);
    dispatch(
      openWebviewURL({
        url: externalLinks(externalURL.PRIVACY),
        // Logged from the callback and not after the dispatch, because a line placed there would
        // run while the page is still being opened.
        onClose: () =>
          logEventDeprecated(AnalyticEvents.SA_PAYMENT_OPTIONS_VIEW_SECURITY_PRIVACY_WEBVIEW_CLOSED),
      }),
    );
  };
  return (
    <Text centered size={TextSize.FOOTNOTE} style={styles.text}>
      {ABOUT}
      <Text accessibilityRole="link" size={TextSize.FOOTNOTE} color={rebrandColors.blue} onPress={open}>
        {SECURITY_PRIVACY}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({ text: { marginVertical: Spacing.S } });
