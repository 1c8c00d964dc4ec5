/*
 * Renders the consent checkbox with its two agreement links, and below it the statements that
 * confirming implies. It holds no state: the tick comes from the parent, and presses on the box or
 * on a link go back up through the callbacks.
 */
import { StyleSheet } from 'react-native';
import { CBC_AGREEMENTS } from '@/features/card/state/agreements';
import { CheckBox } from '@/ui/choices/CheckBox';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { AgreementLink, LegalsSection, type OpenAgreement } from './LegalsSection';
import { orderCopy } from './orderCopy';

const copy = orderCopy.CreditBuilderCardOnboardingLegalsScreen;
/**
 * Four pieces of one sentence, split where the links begin and end. READ and AND carry the spaces
 * around the links, so trimming them would glue the words together, both on screen and in the
 * accessibility label, which joins the same pieces.
 */
const { READ, CARDHOLDER_AGREEMENT, AND, PRIVACY_NOTICE } = copy.CARDHOLDER_AGREEMENT_PRIVACY;

/**
 * The checkbox callback passes no new value; the parent flips its own state.
 */
type Props = { isAgreedToTerms: boolean; onCheckboxPress: () => void; onLinkPress: OpenAgreement };

/** Nobody orders a card without having agreed to this. */
export const TermsConditions = ({ isAgreedToTerms, onCheckboxPress, onLinkPress }: Props) => (
  <>
    <LegalsSection header={copy.READ_THIS}>
      <CheckBox
        testID="agree_to_terms"
        accessibilityLabel={READ + CARDHOLDER_AGREEMENT + AND + PRIVACY_NOTICE}
        isChecked={isAgreedToTerms}
        onPress={onCheckboxPress}
        style={styles.consent}
      >
        <Text size={TextSize.CALLOUT} lineHeight={20} style={styles.label}>
          {READ}
          <AgreementLink
            label={CARDHOLDER_AGREEMENT}
            onPress={() => onLinkPress(CBC_AGREEMENTS.CARD_HOLDER)}
          />
          {AND}
          <AgreementLink label={PRIVACY_NOTICE} onPress={() => onLinkPress(CBC_AGREEMENTS.PRIVACY_NOTICE)} />
        </Text>
      </CheckBox>
    </LegalsSection>
    <LegalsSection header={copy.AND_THIS}>
      <Text lineHeight={20}>{copy.BY_CONFIRMING}</Text>
      <Text lineHeight={20}>{copy.PAYMENTS_MADE}</Text>
    </LegalsSection>
  </>
);

/**
 * The label can run over several lines, so the row is aligned to its top, and flex lets the text
 * take the width that remains.
 */
const styles = StyleSheet.create({
  consent: { alignItems: 'flex-start' },
  label: { flex: 1, marginLeft: Spacing.XS },
});
