/*
 * Shows two consents as checkboxes, one for the privacy notice and one for ACH. It keeps no state
 * of its own: the values and their setters come from the parent, which needs both to be true
 * before its button can be pressed. A tap on a box goes through flip, which logs the new value and
 * hands it up. The first label also contains a link, with a press handler of its own that opens
 * the notice.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { AnalyticEvents, logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { PRIVACY_AGREEMENT_PATH } from '@/features/card/state/agreements';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { CheckBox } from '@/ui/choices/CheckBox';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { plusBillingCopy } from '../plusBillingCopy';
import { useIsInUpdateButtonTest } from './updateButtonTest';

export const privacyCheckBoxTestId = 'privacyCheckBoxTestId';
export const achCheckBoxTestId = 'achCheckBoxTestId';

const { AGREEMENT_PRIVACY, AGREEMENT_MASS_ACH } = plusBillingCopy.PlusOnboardingConfirmSubscriptionScreen;
const { PLUS_SUBSCRIBE_PRESS_TERMS_CHECKBOX, PLUS_SUBSCRIBE_PRESS_ACH_PERMISSIONS_CHECKBOX } = AnalyticEvents;
/**
 * Shared by the labels and the nested link, so that the link doesn't differ in size or line height
 * from the sentence around it.
 */
const label = { size: TextSize.CALLOUT, lineHeight: 20 };

type Props = {
  /**
   * Belongs to the privacy box, and goes out as userHasAcceptedPrivacyNotice when the parent
   * subscribes.
   */
  agreedToTerms: boolean;
  /**
   * Goes out as userHasAgreedToMassACH.
   */
  agreedToMassACH: boolean;
  setAgreedToTerms: (agrees: boolean) => void;
  setAgreedToMassACH: (agrees: boolean) => void;
};

/** What everybody has to agree to before they pay. */
export function ConsentPanel({
  agreedToTerms,
  agreedToMassACH,
  setAgreedToTerms,
  setAgreedToMassACH,
}: Props) {
  const navigation = useStackNavigation();
  // Only for the log entry of the link; the consents are the same for everybody.
  const isInUpdateButtonTest = useIsInUpdateButtonTest();

  // The nested text takes the press for itself, so reading the notice doesn't tick the box around
  // it.
  const openPrivacyNotice = () => {
    logEvent({
      component: 'view_privacy_agreement_cta',
      action: AnalyticsEventAction.TAPPED,
      route: Routes.PlusOnboardingConfirmSubscriptionScreen,
      extra: { isInPaymentMethodsReviewSubscriptionScreenCardUpdateButtonBSide: isInUpdateButtonTest },
    });
    navigation.navigate(Routes.PDFModal, { uri: PRIVACY_AGREEMENT_PATH });
  };
  // Gives back a handler that sets the opposite of the rendered value: with isChecked false it
  // logs checked: true and calls change(true). The value is fixed at render, so two taps before
  // the next render both ask for the same result instead of cancelling each other out.
  const flip = (event: string, isChecked: boolean, change: (agrees: boolean) => void) => () => {
    logEventDeprecated(event, { checked: !isChecked });
    change(!isChecked);
  };

  // The sentence of the first box is split in two so that its second half can be a link; its
  // accessibility label joins the halves again.
  return (
    <View style={styles.panel}>
      <CheckBox
        testID={privacyCheckBoxTestId}
        accessibilityLabel={AGREEMENT_PRIVACY.READ + AGREEMENT_PRIVACY.PRIVACY_NOTICE}
        isChecked={agreedToTerms}
        onPress={flip(PLUS_SUBSCRIBE_PRESS_TERMS_CHECKBOX, agreedToTerms, setAgreedToTerms)}
        style={styles.row}
      >
        <Text {...label} style={styles.label}>
          {AGREEMENT_PRIVACY.READ}
          <Text
            {...label}
            accessibilityRole="link"
            color={colorRoles.content.accent}
            onPress={openPrivacyNotice}
            style={styles.link}
          >
            {AGREEMENT_PRIVACY.PRIVACY_NOTICE}
          </Text>
        </Text>
      </CheckBox>
      <CheckBox
        testID={achCheckBoxTestId}
        accessibilityLabel={AGREEMENT_MASS_ACH}
        isChecked={agreedToMassACH}
        onPress={flip(PLUS_SUBSCRIBE_PRESS_ACH_PERMISSIONS_CHECKBOX, agreedToMassACH, setAgreedToMassACH)}
        style={styles.row}
      >
        <Text {...label} style={styles.label}>
          {AGREEMENT_MASS_ACH}
        </Text>
      </CheckBox>
    </View>
  );
}

/**
 * The label takes the rest of the row, so long text wraps beside the box, and flex-start keeps the
 * box at the top of it rather than halfway down.
 */
const styles = StyleSheet.create({
  panel: {
    gap: Spacing.M,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.background,
  },
  row: { alignItems: 'flex-start' },
  label: { flex: 1, marginLeft: Spacing.XS },
  link: { textDecorationLine: 'underline' },
});
