/*
 * Shows the last questions before the settings are sent: a switch to opt in and a checkbox for the
 * terms, with a link that opens the terms in a webview. Both controls are driven by the drawer's
 * choice, so a tap logs the new value, reports it through onChange and shows up when the choice
 * comes back as a prop. Nothing is submitted here; the drawer's main button waits until both are
 * on.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { Routes } from '@/navigation/routes';
import { externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { CheckBox } from '@/ui/choices/CheckBox';
import { Toggler } from '@/ui/choices/Toggler';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { quickCoverCopy } from '../quickCoverCopy';
import { readThreshold } from '../threshold';
import { QuickCoverSetupDrawerStage, type StageProps } from './stage';

const copy = quickCoverCopy.SETUP.OPT_IN_TERMS;
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, Routes.QuickCoverSetupDrawer);

export function QuickCoverSetupOptInTermsStage({ choice, onChange }: StageProps) {
  const dispatch = useAppDispatch();
  // The value a tap would lead to, not the present one. With choice.optedIn false this is true,
  // and the same true is both logged and sent, so the two can't differ.
  const optedIn = !choice.optedIn;
  const termsAndConditionsAccepted = !choice.termsAndConditionsAccepted;
  // Opening the terms doesn't tick the checkbox: reading and accepting are separate taps, and
  // closing the webview is merely logged.
  const readTerms = () => {
    logTapped('terms_and_conditions_cta', { stageKey: QuickCoverSetupDrawerStage.OPT_IN_TERMS });
    const onClose = () => logTapped('terms_and_conditions_webview_close_button');
    dispatch(openWebviewURL({ url: externalURL.ADVANCE_TERMS, onClose }));
  };
  return (
    <View style={styles.stage}>
      <Text hasRichText size={TextSize.BODY} lineHeight={24}>
        {copy.SUBHEADER}
      </Text>
      <Toggler
        hasRichText
        label={copy.TOGGLE_TITLE}
        subtitle={copy.TOGGLE_SUBTITLE(readThreshold(choice.balanceThreshold) ?? '')}
        value={choice.optedIn}
        onValueChange={() => {
          logTapped('quick_cover_toggle_switch', { optedIn });
          onChange({ optedIn });
        }}
      />
      <CheckBox
        accessibilityLabel={copy.AGREEMENT_TERMS + copy.AGREEMENT_TERMS_CTA}
        isChecked={choice.termsAndConditionsAccepted}
        onPress={() => {
          logTapped('quick_cover_terms_checkbox', { termsAndConditionsAccepted });
          onChange({ termsAndConditionsAccepted });
        }}
      >
        <Text lineHeight={20} style={styles.terms}>
          {copy.AGREEMENT_TERMS}
          <Text accessibilityRole="link" color={rebrandColors.blue} onPress={readTerms}>
            {copy.AGREEMENT_TERMS_CTA}
          </Text>
        </Text>
      </CheckBox>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { gap: Spacing.M },
  terms: { flex: 1, marginLeft: Spacing.XS },
});
