/*
 * Renders one sentence with two links in it, each of which logs the tap and opens its agreement in
 * the PDF modal.
 */
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { AGREEMENTS_PATH, CBC_AGREEMENTS } from '@/features/card/state/agreements';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { registrationComponentStrings } from '../registration/copy/registrationCopy';

const copy = registrationComponentStrings.TERMS_CONDITIONS_PRIVACY;
/**
 * Taps are logged under this one route, so they would count as its own even if another screen
 * showed the sentence.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.RegistrationIntentScreen);

/** What whoever goes on agrees to. */
export function TermsConditionsPrivacy() {
  const { navigate } = useStackNavigation();
  // Returns a `Text` to be nested in the sentence's own `Text`, so a link flows and wraps with the
  // words around it as a row of views wouldn't. The path and `agreement` are joined as they are,
  // with no separator added.
  const link = (text: string, agreement: string) => (
    <Text
      accessibilityRole="link"
      onPress={() => {
        logTap('terms_conditions_privacy', { agreement });
        navigate(Routes.PDFModal, { uri: AGREEMENTS_PATH + agreement });
      }}
      style={[styles.text, styles.link]}
    >
      {text}
    </Text>
  );

  return (
    <Text centered lineHeight={18} style={styles.text}>
      {copy.BY_CONTINUING}
      {link(copy.TERMS_CONDITIONS, CBC_AGREEMENTS.CARD_HOLDER)}
      {copy.AND}
      {link(copy.PRIVACY_POLICY, CBC_AGREEMENTS.PRIVACY_NOTICE)}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: TextSize.FOOTNOTE, fontWeight: '500', color: colorRoles.content.inversePrimary },
  link: { textDecorationLine: 'underline' },
});
