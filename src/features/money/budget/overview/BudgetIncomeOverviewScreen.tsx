/*
 * Settles on a period and lists the income received in it, split into main and other income, with
 * the sum at the top. The outer component merges the current budget's period with the route params
 * and shows a waiting page until both ends are there. The inner one then passes the period's
 * requests to Fetched and reads the matching transactions from the store.
 */
import { selectScheduledMainIncomeIds } from '@/features/money/income/incomeSelectors';
import { EmptyStateView } from '@/features/money/transactions/components/listParts';
import { selectFilteredTransactions } from '@/features/money/transactions/state/selectors';
import { sumList } from '@/features/money/transactions/transactionLists';
import { TransactionType } from '@/features/money/transactions/transactionRecords';
import { usePeriodRequests } from '@/features/money/transactions/usePeriodRequests';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useFetch } from '@/state/fetches';
import { useAppSelector } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { SVGName } from '@/ui/icons/SVGName';
import { Fetched } from '@/ui/notices/Fetched';
import { DrilldownScreenTemplate } from '@/ui/templates/DrilldownScreenTemplate';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { sharedStrings } from '@/utils/copy';
import type { DateArgument } from '@/utils/dates';
import { getBudgets } from '../budgetActions';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';
import { getPeriod, getSortedIncomes } from '../budgetHelpers';
import { selectCurrentBudget } from '../budgetSelectors';
import { IncomeListItem, PageSection } from './listItems';

const copy = budgetCopy[BudgetStage.BREAKDOWN];
const budgets = [getBudgets.request()];

type Period = { from: DateArgument; to: DateArgument };

declare module '@/navigation/routes' {
  interface RouteParams {
    BudgetIncomeOverviewScreen: Period;
  }
}

/** What has come in during a period; a link means the current one. */
export default function BudgetIncomeOverviewScreen({ route }: ScreenProps<'BudgetIncomeOverviewScreen'>) {
  const current = useAppSelector(selectCurrentBudget);
  // The route params are spread last, so they win key by key. With a budget from the 1st to the
  // 31st and params from the 10th to the 20th, the page shows the 10th to the 20th. With neither,
  // both ends are undefined.
  const { from, to } = { ...(current && getPeriod(current)), ...route.params };
  const hasPeriod = Boolean(from && to);
  const { state } = useFetch(budgets);
  // The condition turns false only when the budgets have been fetched and there is still no
  // period; while they load it holds.
  useLeaveUnless(hasPeriod || state !== 'fetched');
  // The overview is a component of its own because its hooks need both ends, and hooks mustn't be
  // called conditionally.
  if (hasPeriod) return <IncomeOverview from={from!} to={to!} />;
  return (
    <ScreenTemplate hasBackButton>
      <Fetched requests={budgets} />
    </ScreenTemplate>
  );
}

function IncomeOverview(period: Period) {
  const requests = usePeriodRequests(period);
  const mainIds = useAppSelector(selectScheduledMainIncomeIds);
  const incomes = useAppSelector(state =>
    selectFilteredTransactions(state, {
      ...period,
      transactionType: TransactionType.INCOME,
      hideExcluded: true,
    }),
  );
  const { mainIncomes, otherIncomes } = getSortedIncomes(incomes, mainIds);
  // An empty list gives false, which React renders as nothing, so no heading stands without rows.
  const section = (title: string, list: typeof incomes) =>
    list.length > 0 && (
      <PageSection title={title}>
        {list.map(income => (
          <IncomeListItem key={income.id} transaction={income} />
        ))}
      </PageSection>
    );
  // The total is taken from the list before the split, so it covers both sections.
  return (
    <DrilldownScreenTemplate
      title={copy.INCOME}
      total={sumList(incomes)}
      subtitle={budgetCopy.RECEIVED_THIS_BUDGET}
      svgName={SVGName.MONEY_BAG}
    >
      <Fetched requests={requests} empty={<EmptyStateView text={sharedStrings.NOTHING_YET} />}>
        {incomes.length > 0 && (
          <>
            {section(copy.INCOME, mainIncomes)}
            {section(copy.OTHER_INCOME, otherIncomes)}
          </>
        )}
      </Fetched>
    </DrilldownScreenTemplate>
  );
}
