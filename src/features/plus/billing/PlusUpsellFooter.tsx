/*
 * Puts the note and the links to terms and privacy under an offer. Both links are made by one
 * helper, which ties a text to its analytics event and its path; a tap logs the event and then
 * opens the page in a web view through the store.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { plusBillingCopy as copy } from './plusBillingCopy';

const { PLUS_UPSELL_TAPPED_TERMS, PLUS_UPSELL_TAPPED_PRIVACY } = AnalyticEvents;
/**
 * Spread into the links as well as the paragraphs, so that the links match the text around them.
 */
const small = { size: TextSize.FOOTNOTE, lineHeight: 18 };

/** What stands under every offer of the paid tier. */
export function PlusUpsellFooter() {
  const dispatch = useAppDispatch();
  // A plain function that returns an element, called inside the sentence; it is not a component
  // and must not use hooks.
  const link = (text: string, event: string, path: string) => (
    <Text
      {...small}
      accessibilityRole="link"
      color={rebrandColors.blue}
      onPress={() => {
        // Logged before the page opens, so the tap is counted even if the page does not load.
        logEventDeprecated(event);
        dispatch(openWebviewURL({ url: externalLinks(path) }));
      }}
    >
      {text}
    </Text>
  );

  // JSX drops the line breaks between these pieces, so the spaces around the links have to be in
  // the copy. The one before the last piece is written out here, on the same line.
  return (
    <View style={styles.footer}>
      <Text {...small} centered color={colors.darkGrey}>
        {copy.FOOTER_NOTE}
      </Text>
      <Text {...small} centered color={colors.darkGrey}>
        {copy.READ_FENU}
        {link(copy.TERMS, PLUS_UPSELL_TAPPED_TERMS, externalURL.TERMS)}
        {copy.AND}
        {link(copy.PRIVACY, PLUS_UPSELL_TAPPED_PRIVACY, externalURL.PRIVACY)} {copy.AGREE}
      </Text>
    </View>
  );
}

/**
 * The gap parts the two paragraphs; the sides are left to the parent.
 */
const styles = StyleSheet.create({ footer: { gap: Spacing.XXXS, paddingVertical: Spacing.XS } });
