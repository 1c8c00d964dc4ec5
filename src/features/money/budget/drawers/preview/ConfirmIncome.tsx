/*
 * Draws the income candidate as a row of picture, description and amount, with two tiles below for
 * the next payday and the frequency. The candidate comes out of the store through usePreview, so
 * the stage can be on screen before there is one and fills in when it arrives. The footer's two
 * answers go back to the same hook: both close the drawer first, then one creates an income from
 * the candidate and the other opens the recent incomes.
 */
import { StyleSheet, View } from 'react-native';
import { CategoryIcon } from '@/features/money/transactions/components/CategoryIcon';
import { CategoryName } from '@/features/money/transactions/transactionRecords';
import TransactionIcon from '@/ui/pictures/TransactionIcon';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { formatDate } from '@/utils/dates';
import { budgetCopy } from '../../budgetCopy';
import { BudgetStage } from '../../budgetEnums';
import { DrawerHeader } from '../DrawerHeader';
import { Answers, Stage } from './Stage';
import { usePreview } from './usePreviewDrawer';

const copy = budgetCopy[BudgetStage.PREVIEW];

type Props = {
  title: string;
  subtitle: string;
  lineHeight: number;
  dateFormat: string;
  /**
   * The two button labels aren't picked out in the parameters below; they reach Answers through
   * the rest object.
   */
  button: string;
  secondaryButton: string;
};

/** Asks whether the pay that was found is the one that the budget is to follow. */
export function ConfirmIncome({ title, subtitle, lineHeight, dateFormat, ...labels }: Props) {
  const { candidate, confirmIncome, rejectIncome } = usePreview();
  // Without a candidate these are all undefined: the income category's icon takes the picture's
  // place and both tiles get an empty string. Confirming in that state closes the drawer and
  // creates nothing.
  const { icon, description, amountMax, nextTransactionDate, frequency } = candidate ?? {};
  return (
    <Stage footer={<Answers {...labels} onPress={confirmIncome} onSecondaryPress={rejectIncome} />}>
      <DrawerHeader title={title} subtitle={subtitle} lineHeight={lineHeight} />
      <View style={styles.row}>
        {icon ? (
          <TransactionIcon primarySrc={icon} />
        ) : (
          <CategoryIcon categoryId={CategoryName.INCOME} size={36} disableBubble />
        )}
        <Text numberOfLines={1} size={TextSize.BODY} style={styles.name}>
          {description}
        </Text>
        <Currency isSplitStyle amount={amountMax} size={TextSize.HEADLINE} fractionalSize={12} />
      </View>
      <View style={styles.tiles}>
        <Tile
          label={copy.NEXT_PAYDAY}
          value={nextTransactionDate ? formatDate(nextTransactionDate, dateFormat) : ''}
        />
        <Tile label={copy.HOW_OFTEN} value={inTitleCase(frequency ?? '')} />
      </View>
    </Stage>
  );
}

/** "four_weekly" gives "Four Weekly". */
const inTitleCase = (text: string) =>
  text.replace(/_/g, ' ').replace(/(^|\s)\S/g, letter => letter.toUpperCase());

/**
 * An empty value still leaves the tile with its label, so the row keeps its two halves.
 */
const Tile = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.tile}>
    <Text size={TextSize.FOOTNOTE} color={rebrandColors.mehGrey}>
      {label}
    </Text>
    <Text weight={TextWeight.SEMIBOLD}>{value}</Text>
  </View>
);

/**
 * The name takes the width that icon and amount leave, so a long description is cut at its one
 * line and doesn't push the amount out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  name: { flex: 1 },
  tiles: { flexDirection: 'row', gap: Spacing.XS },
  tile: {
    flex: 1,
    padding: Spacing.XS,
    gap: Spacing.XXXS,
    borderRadius: Radii.M,
    backgroundColor: rebrandColors.trustyBlue,
  },
});
