/*
 * Shows the consent checkbox with a sentence that links to four agreements. The sentence is built
 * twice from the same list: once as plain text for screen readers, once as nested links for the
 * eye. Tapping a link logs its name and opens the document in the PDF modal. Whether the box is
 * ticked belongs to the parent, which passes the state in and changes it through onChange.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { AGREEMENTS_PATH, CBC_AGREEMENTS } from '@/features/card/state/agreements';
import { depositAgreementUri } from '@/features/directDeposits/state/directDepositConstants';
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { eSignCopy, Link } from '@/features/plus/billing/ESignAgreement';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { CheckBox } from '@/ui/choices/CheckBox';
import { Text } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';

const { TERMS } = directDepositScreensCopy.DirectDepositReviewYourDetailsScreen;
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.DirectDepositReviewYourDetailsScreen);

/** The names are those that the backend's reports know. */
const documents = [
  { label: TERMS.DEPOSIT_AGREEMENT, component: 'deposit_agreement_link', uri: depositAgreementUri },
  {
    label: TERMS.TERMS_OF_USE,
    component: 'terms_of_use_link',
    uri: AGREEMENTS_PATH + CBC_AGREEMENTS.CARD_HOLDER,
  },
  {
    label: TERMS.PRIVACY_POLICY,
    component: 'privay_policy_link',
    uri: AGREEMENTS_PATH + CBC_AGREEMENTS.PRIVACY_NOTICE,
  },
  {
    label: eSignCopy.AGREEMENT,
    component: 'e_sign_agreement_link',
    uri: AGREEMENTS_PATH + CBC_AGREEMENTS.E_SIGN,
  },
];
const last = documents.length - 1;
/**
 * Gives what stands before a label: false for the first, a comma for the middle ones, and a comma
 * with the joining word for the last. With four documents last is 3, so the labels read A, B, C,
 * and D.
 */
const joint = (index: number) => index > 0 && (index === last ? `, ${TERMS.AND} ` : ', ');
/**
 * React renders false as nothing, but adding it to a string would give the word false, hence the
 * fallback to an empty string. Built once on load, since the list does not change.
 */
const spoken = TERMS.AGREEMENT + documents.map(({ label }, index) => (joint(index) || '') + label).join('');

type Props = { isAccepted: boolean; onChange: () => void };

/** What whoever opens the account agrees to. */
export function ConsentRow({ isAccepted, onChange }: Props) {
  const navigation = useStackNavigation();
  return (
    <CheckBox isChecked={isAccepted} onPress={onChange} testID="consent_checkbox" accessibilityLabel={spoken}>
      <Text lineHeight={20} style={styles.text}>
        {TERMS.AGREEMENT}
        {documents.map(({ label, component, uri }, index) => (
          <Fragment key={component}>
            {joint(index)}
            <Link
              onPress={() => {
                // The component name goes to the log and also serves as the React key, so it must
                // be unique in the list.
                logTap(component);
                navigation.navigate(Routes.PDFModal, { uri });
              }}
            >
              {label}
            </Link>
          </Fragment>
        ))}
      </Text>
    </CheckBox>
  );
}

/**
 * The text takes the width beside the box, so the long sentence wraps.
 */
const styles = StyleSheet.create({ text: { flex: 1, marginLeft: Spacing.XS } });
