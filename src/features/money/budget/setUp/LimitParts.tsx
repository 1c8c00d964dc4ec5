/*
 * Small building blocks for pages about limits and income: a switch with a heading, a row that
 * edits the limit of one category, a titled section, and rows for past months and for an income.
 * None of them keeps state. Values come in as props or, for a category's name, from the store, and
 * changes go back out through the callbacks, so the parent has to pass the new value in again
 * before it shows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CategoryIcon } from '@/features/money/transactions/components/CategoryIcon';
import { selectCategory } from '@/features/money/transactions/state/selectors';
import type { PostedTransaction } from '@/features/money/transactions/transactionRecords';
import { useAppSelector } from '@/state/hooks';
import { FenuSwitch } from '@/ui/choices/FenuSwitch';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import TransactionIcon, { ICON_SIZE } from '@/ui/pictures/TransactionIcon';
import { Currency } from '@/ui/text/Currency';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate } from '@/utils/dates';
import type { CategoryLimit, LimitSetup } from '../budgetRecords';
import { TargetSetterMini } from './TargetSetterMini';

type ToggleProps = {
  isEnabled: boolean;
  setIsEnabled: (isEnabled: boolean) => void;
  header: string;
  subheader?: string;
};

export const ToggleWithHeader = ({ isEnabled, setIsEnabled, header, subheader }: ToggleProps) => (
  <View style={styles.toggle}>
    <View style={styles.row}>
      <Header uppercase size={TextSize.SMALL_TITLE} lineHeight={22} weight={HeaderWeight.BOLD}>
        {header}
      </Header>
      <FenuSwitch aria-label={header} value={isEnabled} onValueChange={setIsEnabled} />
    </View>
    {subheader && (
      <Text size={TextSize.BODY} color={rebrandColors.blackTint1}>
        {subheader}
      </Text>
    )}
  </View>
);

/**
 * The limit that onUpdate receives can be NaN, while the text in the field is no amount. A parent
 * that adds limits up or submits them has to expect that.
 */
type LimitProps = { categoryLimit: CategoryLimit; onUpdate: (limit: CategoryLimit) => void };

export function CategoryLimitListItem({ categoryLimit, onUpdate }: LimitProps) {
  const { categoryId } = categoryLimit;
  // Undefined as long as the store has no such category. The row then shows no name, and the
  // setter falls back to its own default label, 'Limit'.
  const name = useAppSelector(state => selectCategory(state, { categoryId })?.name);
  return (
    <View style={styles.row}>
      <View style={styles.category}>
        <CategoryIcon categoryId={categoryId} size={36} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
      <TargetSetterMini categoryLimit={categoryLimit} updateTarget={onUpdate} label={name} />
    </View>
  );
}

export const AdditionalInfoWrap = ({ header, children }: { header: string; children?: ReactNode }) => (
  <View style={styles.info}>
    <Header uppercase size={22} lineHeight={22} weight={HeaderWeight.BOLD}>
      {header}
    </Header>
    <View style={styles.rows}>{children}</View>
  </View>
);

/**
 * Picked by position in the list, not by month. A fourth entry, at index 3, finds no colour here
 * and takes the first one again.
 */
const monthColours = [rebrandColors.purpleTint2, '#6B73FF', '#3884B9'];

/**
 * Returns bare rows without a wrapper, so the gap between them has to come from the parent, as it
 * does inside AdditionalInfoWrap. Without previous spends it returns undefined, and nothing is
 * drawn. The start date is the key, so no two entries may share one.
 */
export const MonthlySpends = ({ previousSpends }: { previousSpends: LimitSetup['previousMonthlySpends'] }) =>
  previousSpends?.map(({ startDate, amount }, index) => (
    <View key={startDate} style={styles.row}>
      <Bubble size={ICON_SIZE} color={monthColours[index] ?? monthColours[0]}>
        <SVGComponent name={SVGName.COINS_BILL} width={23} height={29} />
      </Bubble>
      <Text size={TextSize.BODY} style={styles.text}>
        {formatDate(startDate, 'MMMM')}
      </Text>
      <Currency isSplitStyle amount={amount} size={TextSize.BODY} fractionalSize={TextSize.CALLOUT} />
    </View>
  ));

/** What the backend sends for income that has no picture of its own. */
const isDefaultIncomeIcon = (icon?: string) =>
  icon?.includes('income-2f6ef0227770edb967e9c698357b38d360f280a899e2975b232a9856ce813729.png');

/**
 * The default picture is swapped for a money bag drawn here. An income with no icon at all doesn't
 * count as default and goes to TransactionIcon with an undefined source. The amount is text in the
 * record, so '12.50' is parsed to 12.5 for Currency.
 */
export const BudgetIncome = ({ income }: { income: PostedTransaction }) => (
  <View style={styles.row}>
    {isDefaultIncomeIcon(income.icon) ? (
      <Bubble size={ICON_SIZE} color={rebrandColors.litLavendar}>
        <SVGComponent name={SVGName.MONEY_BAG} width={23} height={29} />
      </Bubble>
    ) : (
      <TransactionIcon primarySrc={income.icon} />
    )}
    <View style={styles.text}>
      <Text numberOfLines={1}>{income.description}</Text>
      <Text size={TextSize.FOOTNOTE} color={rebrandColors.mehGrey}>
        {formatDate(income.date, 'Do MMMM')}
      </Text>
    </View>
    <Currency isSplitStyle amount={Number.parseFloat(income.amount)} size={15} fractionalSize={12} />
  </View>
);

/**
 * In the rows of months and incomes, the text style takes up the width that the icon and the
 * amount leave. That keeps the amounts at the right edge and makes a long description shorten
 * instead of pushing them out.
 */
const styles = StyleSheet.create({
  toggle: { gap: Spacing.XS },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  category: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  name: { flexShrink: 1 },
  info: { marginTop: 44, gap: Spacing.M },
  rows: { gap: Spacing.XS },
  text: { flex: 1, marginHorizontal: Spacing.S, gap: Spacing.XXXS },
});
