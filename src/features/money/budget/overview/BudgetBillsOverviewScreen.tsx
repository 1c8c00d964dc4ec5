/*
 * Draws a drilldown page with two lists of bills: those that the budget's selector returns, and
 * future ones grouped under a heading for each day. Budgets and bills are requested through the
 * fetch layer while the rows come from the store, and nothing is listed until the budget is known.
 * A callback in the route params takes over the back action and is handed on when the bills are
 * confirmed in the roundup flow.
 */
import { View } from 'react-native';
import { selectIsInRoundupFlow } from '@/features/assistant/insights/insightSelectors';
import { returnToRoundup } from '@/features/assistant/insights/insightsSlice';
import { addMoreBills, getBills, selectFutureBillsByNextExpectedAt } from '@/features/money/bills/billsSlice';
import { EmptyStateView } from '@/features/money/transactions/components/listParts';
import { CategoryName } from '@/features/money/transactions/transactionRecords';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { SVGName } from '@/ui/icons/SVGName';
import { Fetched } from '@/ui/notices/Fetched';
import { DrilldownScreenTemplate } from '@/ui/templates/DrilldownScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStrings } from '@/utils/copy';
import { formatDate } from '@/utils/dates';
import { getBudgets } from '../budgetActions';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';
import {
  selectDateRangeString,
  selectHasCurrentBudget,
  selectUpcomingBills,
  selectUpcomingBillsTotalAmount,
} from '../budgetSelectors';
import { PageSection, ScheduledListItem } from './listItems';

const copy = budgetCopy[BudgetStage.BREAKDOWN];
/**
 * Built once at module level, so that each render hands useFetch the same array and the same
 * request.
 */
const budgets = [getBudgets.request()];

declare module '@/navigation/routes' {
  interface RouteParams {
    /** A flow of the assistant's that has opened the page goes on when this is called. */
    BudgetBillsOverviewScreen: { onComplete?: () => void };
  }
}

/** The bills that the budget reckons with, and those that come after it. */
export default function BudgetBillsOverviewScreen({
  navigation,
  route,
}: ScreenProps<'BudgetBillsOverviewScreen'>) {
  // The params may be missing altogether, hence the optional chaining. Without a callback the back
  // action falls to navigation.goBack.
  const onComplete = route.params?.onComplete;
  const dispatch = useAppDispatch();
  // A budget that is already in the store counts as known even before the fetch below reaches its
  // 'fetched' state.
  const hasBudget = useAppSelector(selectHasCurrentBudget);
  /** Until then nobody can tell which bills it reckons with, and which come later. */
  const isBudgetKnown = useFetch(budgets).state === 'fetched' || hasBudget;
  const bills = useAppSelector(selectUpcomingBills);
  const total = useAppSelector(selectUpcomingBillsTotalAmount);
  const period = useAppSelector(selectDateRangeString);
  const isInRoundup = useAppSelector(selectIsInRoundupFlow);
  const futureBills = useAppSelector(selectFutureBillsByNextExpectedAt);
  // Matches by id, not by object identity. With upcoming ids 1 and 2 and future ids 2, 3 and 4,
  // the bills 3 and 4 are left.
  const laterBills = futureBills.filter(({ id }) => !bills.some(bill => bill.id === id));
  // A Set keeps the order of first insertion, so the days follow the order in which the selector
  // delivers the bills. Due days A, A, B become A, B.
  const laterDays = [...new Set(laterBills.map(({ nextPaymentExpected }) => nextPaymentExpected!))];

  // Shared by both sections. The later one passes hideDate, as the day already stands above its
  // group.
  const row = (bill: (typeof bills)[number] | (typeof futureBills)[number], hideDate?: boolean) => (
    <ScheduledListItem
      key={bill.id}
      item={bill}
      hideDate={hideDate}
      categoryId={CategoryName.BILLS}
      onPress={() => navigation.navigate(Routes.BillEditScreen, { bill, ...sideways })}
    />
  );
  const add = () => dispatch(addMoreBills.request());
  // Doesn't call the callback itself but sends it along with the request. The guard keeps a
  // request without one from being dispatched.
  const confirm = () => {
    if (onComplete) dispatch(returnToRoundup.request(onComplete));
  };
  // The total comes from a selector of its own and not from the rows below, so it covers the
  // upcoming bills and not the future ones.
  return (
    <DrilldownScreenTemplate
      title={copy.BILLS_DUE}
      total={total}
      subtitle={copy.THIS_BUDGET}
      svgName={SVGName.DOLLAR_BILL}
      onBack={onComplete ?? navigation.goBack}
      FixedFooter={
        isInRoundup ? (
          <>
            <Button label={copy.CONFIRM_BILLS} onPress={confirm} />
            <SecondaryButton label={copy.ADD_NEW_BILL} onPress={add} />
          </>
        ) : (
          <Button label={copy.ADD_NEW_BILL} onPress={add} />
        )
      }
    >
      <Fetched
        requests={[...budgets, getBills.request()]}
        empty={<EmptyStateView text={sharedStrings.NOTHING_YET} />}
      >
        {isBudgetKnown && bills.length + laterDays.length > 0 && (
          <>
            {bills.length > 0 && (
              <PageSection
                title={copy.BILLS_THIS_BUDGET}
                subtitle={period}
                subtitleStyle={{ fontSize: TextSize.CALLOUT, color: rebrandColors.blackTint1 }}
              >
                {bills.map(bill => row(bill))}
              </PageSection>
            )}
            {laterDays.length > 0 && (
              <PageSection title={copy.FUTURE_BILLS}>
                {laterDays.map(day => (
                  <View key={day}>
                    <Text color={rebrandColors.blackTint1}>{formatDate(day)}</Text>
                    {futureBills
                      .filter(({ nextPaymentExpected }) => nextPaymentExpected === day)
                      .map(bill => row(bill, true))}
                  </View>
                ))}
              </PageSection>
            )}
          </>
        )}
      </Fetched>
    </DrilldownScreenTemplate>
  );
}
