/*
 * Lays out the costs of the card as a small table in a tinted box, followed by the billing rights
 * with a link to the card agreement. The table is built from two local pieces, a row and a dashed
 * line, and its texts come from the shared order copy. Pressing the link only reports which
 * agreement is wanted; opening it is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { CBC_AGREEMENTS } from '@/features/card/state/agreements';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { AgreementLink, LegalsSection, type OpenAgreement } from './LegalsSection';
import { orderCopy } from './orderCopy';

const copy = orderCopy.CreditBuilderCardOnboardingLegalsScreen.FEES;

/**
 * A row with its label on the left and, if given, a fee on the right. Leaving the fee out makes a
 * bare heading, as for transactions, whose own fees follow in the rows beneath it. isHeading
 * affects the label alone, since a fee is bold in any case. Only the fee is rendered as rich text,
 * so tags in a label would not be interpreted.
 */
const Fee = ({ item, fee, isHeading }: { item: string; fee?: string; isHeading?: boolean }) => (
  <View style={styles.fee}>
    <Text weight={isHeading ? TextWeight.BOLD : undefined} style={styles.item}>
      {item}
    </Text>
    {fee && (
      <Text hasRichText weight={TextWeight.BOLD}>
        {fee}
      </Text>
    )}
  </View>
);
/**
 * An empty view has no height, so its top border is all that shows. The space around it comes from
 * the gap of the box.
 */
const Rule = () => <View style={styles.rule} />;

/** What the card costs, and what to do about wrong bills. */
export const Fees = ({ onLinkPress }: { onLinkPress: OpenAgreement }) => (
  <LegalsSection header={copy.HEADER}>
    <Text lineHeight={20}>{copy.DESCRIPTION}</Text>
    <Text weight={TextWeight.BOLD}>{copy.FEES}</Text>
    <View style={styles.box}>
      <Fee isHeading item={copy.ANNUAL} fee={copy.NONE} />
      <Rule />
      <Fee isHeading item={copy.TRANSACTION} />
      <Fee item={copy.CARD_ADVANCE} fee={copy.CARD_ADVANCE_FEE} />
      <Fee item={copy.FOREIGN_TRANSACTION} fee={copy.NONE} />
      <Rule />
      <Fee isHeading item={copy.PENALTY} fee={copy.NONE} />
      <Rule />
      <Text color={rebrandColors.grey}>{copy.FOOTNOTE}</Text>
    </View>
    <Text lineHeight={20}>
      <Text lineHeight={20} weight={TextWeight.BOLD}>
        {copy.BILLING_RIGHTS}
      </Text>
      {copy.BILLING_RIGHTS_DESCRIPTION}
      <AgreementLink
        label={copy.CARD_AGREEMENT_LINK}
        onPress={() => onLinkPress(CBC_AGREEMENTS.CARD_HOLDER)}
      />
    </Text>
  </LegalsSection>
);

/**
 * Letting the label shrink makes a long one wrap within the row. React Native doesn't shrink items
 * by default, so it would otherwise push the fee out of the box.
 */
const styles = StyleSheet.create({
  box: {
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
  fee: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.XS },
  item: { flexShrink: 1 },
  rule: { borderTopWidth: 1, borderStyle: 'dashed', borderColor: rebrandColors.blackTint2 },
});
