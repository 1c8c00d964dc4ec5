/*
 * Draws the head of the payment options: a title, a line with the chosen amount, a link to the
 * explanation of that amount, and a stamp showing it. The amount comes in as a prop, while the
 * direct deposit flag is read from the store and changes nothing but colours. Pressing the link
 * opens a drawer by route, so no callback is needed from the parent.
 */
import { StyleSheet, View } from 'react-native';
import { selectIsSalaryAdvanceDirectDepositEnabled } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { AmountStamp } from '../AmountStamp';
import { requestCopy } from '../requestCopy';

/**
 * The same section of the copy feeds PayoutTypeSelection, so a change to it can show in both.
 */
const copy = requestCopy.SalaryAdvancePaymentOptionsScreen;

/** The amount that was chosen, and why it is what it is. */
export function AmountCardHeader({ selectedAmount }: { selectedAmount: number }) {
  const navigation = useStackNavigation();
  // The flag switches three colours that belong together: the background of the row, the stamp and
  // its fill. Where it is false, the style array ignores the entry and the spread adds no
  // fillColor, which leaves that colour to AmountStamp.
  const isByDirectDeposit = useAppSelector(selectIsSalaryAdvanceDirectDepositEnabled);
  return (
    <View style={[styles.row, isByDirectDeposit && styles.byDirectDeposit]}>
      <View style={styles.texts}>
        <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.LARGE_TITLE}>
          {copy.HEADER}
        </Header>
        <Text hasRichText size={TextSize.CALLOUT} weight={TextWeight.BOLD} color={rebrandColors.grey}>
          {copy.SUBHEADER(selectedAmount).trimEnd()}
        </Text>
        <Text
          accessibilityRole="link"
          size={TextSize.CALLOUT}
          weight={TextWeight.BOLD}
          color={rebrandColors.blue}
          onPress={() => navigation.navigate(Routes.SalaryAdvanceWhyThisAmountDrawer)}
        >
          {copy.SUBHEADER_CTA}
        </Text>
      </View>
      <AmountStamp
        size={96}
        stampColor={isByDirectDeposit ? rebrandColors.purpleTint2 : rebrandColors.blueTint3}
        amount={selectedAmount}
        scale={0.45}
        customStyle={{
          hasShadow: true,
          wrapperStyle: styles.card,
          ...(isByDirectDeposit && { fillColor: rebrandColors.purple }),
        }}
      />
    </View>
  );
}

/**
 * The row hides its overflow so that the stamp is cut off at the rounded corners. byDirectDeposit
 * has to follow row in the style array, because the later backgroundColor wins. The texts take the
 * free width through flex.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: Radii.XL,
    overflow: 'hidden',
    backgroundColor: rebrandColors.surfacePrimarySelected,
  },
  byDirectDeposit: { backgroundColor: rebrandColors.purpleTint3 },
  texts: { flex: 1, gap: Spacing.XXXS },
  card: { position: 'absolute' },
});
