/*
 * Shows the section of a budget that lists the bills due in its period. Two sources decide what
 * appears: the store says whether the user has bills at all, and the budget brings those of the
 * period. Without bills in the store, the section requests them and offers the set-up; with bills
 * but none due, it says so; otherwise it shows a row of tiles that ends with the one for adding
 * more. The header leads to the overview of all bills only when there are some and the budget
 * isn't a future one.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/config/features';
import { budgetCopy } from '@/features/money/budget/budgetCopy';
import { BudgetKind, BudgetStage } from '@/features/money/budget/budgetEnums';
import { isJustSalaryAdvance } from '@/features/money/budget/budgetHelpers';
import type { Budget } from '@/features/money/budget/budgetRecords';
import { sectionStyles } from '@/features/money/budget/tab/sectionStyles';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { CardHeader } from '@/ui/cards/CardHeader';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ListItem } from '@/ui/lists/ListItem';
import { Fetched } from '@/ui/notices/Fetched';
import { Bubble } from '@/ui/pictures/Bubble';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import type { BillRow } from '../billRecord';
import { getBills, selectHasBills } from '../billsSlice';
import { AddBillCard, BillCard, FenuBillCard } from './BillCard';
import { MiniUpsellCard, SetUpBillsPromptCard } from './SetUpBills';

const copy = budgetCopy[BudgetStage.BREAKDOWN];

/** What is still due in a budget's period. */
export function UpcomingBillsSection({ budget }: { budget: Pick<Budget, 'kind' | 'upcomingBills'> }) {
  const navigation = useStackNavigation();
  const hasBills = useAppSelector(selectHasBills);
  const openAll = () => navigation.navigate(Routes.BudgetBillsOverviewScreen, sideways);
  return (
    <View>
      <CardHeader
        header={copy.BILLS_DUE}
        onPress={hasBills && budget.kind !== BudgetKind.FUTURE ? openAll : undefined}
        wrapperStyles={sectionStyles.header}
      />
      <UpcomingBillsModule bills={budget.upcomingBills} />
    </View>
  );
}

/** Bills that nobody has confirmed are not shown as such: the way to do so stands in their place. */
function UpcomingBillsModule({ bills }: { bills: readonly BillRow[] }) {
  const hasBills = useAppSelector(selectHasBills);
  if (!hasBills) {
    // `Fetched` gets no children here. Once the store has bills, the selector makes this component
    // render again, and the branch is left. The `!` on `bills[0]` relies on `isJustSalaryAdvance`
    // being false for an empty list.
    return (
      <Fetched
        requests={[getBills.request()]}
        empty={isJustSalaryAdvance(bills) ? <AdvanceOnly repayment={bills[0]!} /> : <SetUpBillsPromptCard />}
      />
    );
  }
  // Reached only when the user has bills, so an empty list means that none is due in this period,
  // not that the set-up is still to be done.
  if (bills.length === 0) return <NoUpcomingBills />;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      contentContainerStyle={styles.cards}
    >
      {bills.map(bill => (
        <BillCard key={`bill-card-${bill.id}`} bill={bill} />
      ))}
      <AddBillCard />
    </ScrollView>
  );
}

/**
 * Both cards have the same height; the bill keeps its fixed width and the invitation takes the
 * rest of the row.
 */
const AdvanceOnly = ({ repayment }: { repayment: BillRow }) => (
  <View style={styles.row}>
    <FenuBillCard bill={repayment} />
    <MiniUpsellCard />
  </View>
);

function NoUpcomingBills() {
  // The flag changes nothing but the wording.
  const isPaycycle = useIsInFeatureFlag(FeatureFlag.DASHBOARD_ALTERNATE_BUDGET);
  return (
    <ListItem
      Avatar={
        <Bubble size={72} color="#FF9595">
          <SVGComponent name={SVGName.DOLLAR_BILL} width={48} height={48} />
        </Bubble>
      }
      Left={<Text size={TextSize.BODY}>{copy.NO_UPCOMING_BILLS(isPaycycle)}</Text>}
      containerStyles={styles.none}
    />
  );
}

/** Marks stick out over the tiles' corners. */
const ABOVE = 4;

/**
 * The margins and paddings of the scrolling row cancel each other out: -4 and +4 at the top,
 * -`Spacing.S` and +`Spacing.S` at the sides. The tiles start where they would without them, but
 * the scrolling area is larger, so it doesn't clip the marks above the tiles, and tiles can slide
 * to the screen's edge. Change both of a pair together.
 */
const styles = StyleSheet.create({
  // From edge to edge of the screen, past the margins in which the section stands.
  scroller: { marginHorizontal: -Spacing.S, marginTop: -ABOVE },
  cards: { paddingTop: ABOVE, paddingHorizontal: Spacing.S, gap: Spacing.XXS },
  row: { flexDirection: 'row', gap: Spacing.XXS },
  none: { paddingHorizontal: 0, paddingVertical: Spacing.XXS },
});
