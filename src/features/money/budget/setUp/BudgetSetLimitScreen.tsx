/*
 * Edits a spending limit, either as one amount or as category limits that add up to it, and
 * submits it. The proposal comes from the route params or else from useLimitSetup, with a waiting
 * page until there is one. The form copies it into local state, so edits stay on the page until
 * submit dispatches them, and a callback reports the outcome. The switch between the two modes
 * decides which amount counts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectScheduledIncomeMain } from '@/features/money/income/incomeSelectors';
import { selectFilteredTransactions } from '@/features/money/transactions/state/selectors';
import { sumList } from '@/features/money/transactions/transactionLists';
import { type PostedTransaction, TransactionType } from '@/features/money/transactions/transactionRecords';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { getNewestItem } from '@/utils/dates';
import { useOnOpen } from '@/utils/hooks';
import { getBudgets, getLimitSetupDetails, submitCategoryLimits } from '../budgetActions';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage, type LimitCreationSource } from '../budgetEnums';
import type { CategoryLimit, LimitSetup } from '../budgetRecords';
import {
  selectCurrentBudget,
  selectDateRange,
  selectHasCategoryLimits,
  selectHasCurrentBudget,
  selectIsLoading,
} from '../budgetSelectors';
import { TargetSetter } from '../messages/TargetSetter';
import {
  AdditionalInfoWrap,
  BudgetIncome,
  CategoryLimitListItem,
  MonthlySpends,
  ToggleWithHeader,
} from './LimitParts';
import { useLimitSetup } from './useLimitSetup';

const copy = budgetCopy[BudgetStage.LIMIT_SETTING];

type Params = {
  budgetLimitSetup: LimitSetup;
  /** The category that the user came for: it stands first. */
  categoryId?: string;
  source?: LimitCreationSource;
};

declare module '@/navigation/routes' {
  interface RouteParams {
    BudgetSetLimitScreen: Params;
  }
}

/** Sets what may be spent, in all or category by category. A link brings no proposal. */
export default function BudgetSetLimitScreen({ route }: ScreenProps<'BudgetSetLimitScreen'>) {
  // The params may be missing, and the empty object keeps the destructuring from throwing. The
  // category and the source go on to either form.
  const { budgetLimitSetup: setup, ...params } = route.params ?? {};
  // The form reads the proposal into its state only when it mounts, so the key remounts it for a
  // proposal with other content. An equal proposal in a new object gives the same key and keeps
  // the edits.
  return setup ? (
    <LimitForm key={JSON.stringify(setup)} {...params} budgetLimitSetup={setup} />
  ) : (
    <OwnLimitForm {...params} />
  );
}

function OwnLimitForm(params: Omit<Params, 'budgetLimitSetup'>) {
  const setup = useLimitSetup();
  // There is no key here: if the hook later returns another proposal, the mounted form keeps its
  // state and with it the user's edits.
  if (setup) return <LimitForm {...params} budgetLimitSetup={setup} />;
  return (
    <ScreenTemplate hasCloseButton>
      <Fetched requests={[getBudgets.request(), getLimitSetupDetails.request()]} />
    </ScreenTemplate>
  );
}

/** The highest first. */
const byLimit = (limits: readonly CategoryLimit[]) => [...limits].sort((a, b) => a.limit - b.limit).reverse();
/**
 * Compares as text, so 7 and '7' count as the same category. A missing second id turns into
 * 'undefined', which no ordinary id equals.
 */
const isSame = (a: CategoryLimit['categoryId'], b?: CategoryLimit['categoryId']) => String(a) === String(b);

function LimitForm({ budgetLimitSetup: setup, categoryId, source }: Params) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoading);
  const hadCategoryLimits = useAppSelector(selectHasCategoryLimits);
  const ownCycle = useAppSelector(selectCurrentBudget)?.cycleType;
  // The store only gives the switch its first position; after that the form's own state counts.
  const [hasCategoryLimits, setHasCategoryLimits] = useState(hadCategoryLimits);
  // Kept in whole units by rounding down: 1250.8 becomes 1250.
  const [ownLimit, setOwnLimit] = useState(Math.floor(setup.limit));
  const [hasFailed, setHasFailed] = useState(false);
  // Sorted once at mount, so rows don't jump while their limits are edited. Limits of 50, 200 and
  // 120 start out as 200, 120, 50.
  const [categoryLimits, setCategoryLimits] = useState(() => byLimit(setup.categoryLimits));
  // Wrapped because sumList expects items with an amount. The total is rounded and not the parts:
  // 10.6 and 20.6 give 31, where rounding each first would give 30.
  const sum = Math.floor(sumList(categoryLimits.map(({ limit }) => ({ amount: limit }))));
  const limit = hasCategoryLimits ? sum : ownLimit;
  // NaN stands for an entry that is no amount. A single one disables the submit button, in either
  // mode.
  const isUnclear = categoryLimits.some(each => Number.isNaN(each.limit));

  // The payload for both the opening and the submit event. In the single-limit mode
  // category_limits is null, although the rows are still held in state.
  const details = (amount: number) => ({
    limit: amount,
    budget_type: setup.frequency,
    has_category_limits: hasCategoryLimits,
    category_limits: hasCategoryLimits ? categoryLimits : null,
  });
  // Only what the page begins with.
  useOnOpen(() => logEventDeprecated(AnalyticEvents.BUDGET_CATEGORY_INITIAL_LIMITS, details(ownLimit)));

  // Entries without an amount are restored in both directions. Otherwise one that is no longer
  // visible after switching off would keep the button disabled.
  const toggle = (isEnabled: boolean) => {
    logEventDeprecated(AnalyticEvents.BUDGET_CATEGORY_LIMIT_TOGGLE, { toggle_is_enabled: isEnabled });
    // The user goes on from what the categories came to.
    if (!isEnabled) setOwnLimit(sum);
    // What was no amount is gone with its entry: the limit from before stands there again.
    const before = (id: CategoryLimit['categoryId']) =>
      setup.categoryLimits.find(({ categoryId }) => isSame(categoryId, id))?.limit ?? 0;
    // A row at NaN whose proposal said 80 goes back to 80; one that the proposal doesn't know gets
    // 0. Valid edits stay untouched.
    setCategoryLimits(limits =>
      limits.map(each => (Number.isNaN(each.limit) ? { ...each, limit: before(each.categoryId) } : each)),
    );
    setHasCategoryLimits(isEnabled);
  };
  // Replaces the row with the same id where it stands, so the order is kept.
  const update = (changed: CategoryLimit) =>
    setCategoryLimits(limits =>
      limits.map(each => (isSame(each.categoryId, changed.categoryId) ? changed : each)),
    );
  // Serves the button as well as a press on the error block, so an earlier failure is cleared
  // first. The category limits are sent in both modes, with hasCategoryLimits telling which one is
  // on. Where the proposal has no frequency, the current budget's cycle is used.
  const submit = () => {
    setHasFailed(false);
    logEventDeprecated(AnalyticEvents.BUDGET_SET_LIMIT_SUBMITTED, { ...details(limit), source });
    dispatch(
      submitCategoryLimits.request({
        amount: limit,
        budgetType: setup.frequency ?? ownCycle,
        categoryLimits,
        hasCategoryLimits,
        source,
        // Only a failure shows on this page; after a success the form does no navigation of its
        // own.
        onSettled: isSaved => setHasFailed(!isSaved),
      }),
    );
  };

  const isAskedFor = (each: CategoryLimit) => isSame(each.categoryId, categoryId);
  // Moves the requested category to the front and leaves the rest in order: A, B, C with B asked
  // for becomes B, A, C. Without a requested category the order stays as it is.
  const rows = [...categoryLimits.filter(isAskedFor), ...categoryLimits.filter(each => !isAskedFor(each))];
  // The target shows the active amount in both modes, but its buttons are hidden while the
  // categories determine it. A limit of zero or less can't be submitted.
  return (
    <ScreenTemplate
      hasCloseButton
      contentContainerStyle={styles.content}
      FixedFooter={
        <>
          {hasFailed && <ErrorBlock msg={budgetCopy.DECLINE_INCOME_API_FAILURE} onPress={submit} />}
          <Button
            label={budgetCopy[BudgetStage.TARGET_SETTING].BUTTON}
            onPress={submit}
            disabled={limit <= 0 || isUnclear}
            isLoading={isLoading}
          />
        </>
      }
    >
      <Header centered size={TextSize.PAGE_TITLE} lineHeight={44} weight={HeaderWeight.BOLD}>
        {copy.SET_LIMIT}
      </Header>
      <Text
        centered
        size={TextSize.HEADLINE}
        lineHeight={20}
        color={rebrandColors.mehGrey}
        style={styles.period}
      >
        {copy.LIMIT_DATE_RANGE(setup.startDate, setup.endDate)}
      </Text>

      <TargetSetter
        target={limit}
        updateTarget={value => setOwnLimit(Math.floor(value))}
        hideIncome
        hideButtons={hasCategoryLimits}
      />
      <Text centered size={15} color={rebrandColors.blackTint1} style={styles.including}>
        {copy.INCLUDING_BILLS}
      </Text>

      <ToggleWithHeader
        isEnabled={hasCategoryLimits}
        setIsEnabled={toggle}
        header={copy.CATEGORY_LIMITS}
        subheader={copy.AVERAGE_SPENDING}
      />
      {hasCategoryLimits ? (
        <View style={styles.categories}>
          {rows.map(each => (
            <CategoryLimitListItem key={each.categoryId} categoryLimit={each} onUpdate={update} />
          ))}
        </View>
      ) : setup.previousMonthlySpends?.length ? (
        <AdditionalInfoWrap header={copy.MONTHLY_SPENDS}>
          <MonthlySpends previousSpends={setup.previousMonthlySpends} />
        </AdditionalInfoWrap>
      ) : (
        <OtherIncome />
      )}
    </ScreenTemplate>
  );
}

/**
 * One shared array, because a new [] on each run of the selector would look like a change and
 * cause needless renders.
 */
const none: PostedTransaction[] = [];

/** What came in during the current budget besides the pay that it follows. */
function OtherIncome() {
  const hasBudget = useAppSelector(selectHasCurrentBudget);
  const period = useAppSelector(selectDateRange);
  const payments = useAppSelector(selectScheduledIncomeMain)?.transactions ?? [];
  const incomes = useAppSelector(state =>
    hasBudget
      ? selectFilteredTransactions(state, {
          ...period,
          transactionType: TransactionType.INCOME,
          hideExcluded: true,
        })
      : none,
  );
  // Only the newest payment of the main income counts as the pay that the budget follows. With pay
  // on the 1st and the 15th in one period, the 15th is left out and the 1st stays listed.
  const latestPay = getNewestItem(incomes.filter(({ id }) => payments.some(payment => payment.id === id)));
  // Compares by reference, which relies on getNewestItem handing back an element of the list
  // itself.
  const others = incomes.filter(income => income !== latestPay);
  if (!others.length) return null;
  return (
    <AdditionalInfoWrap header={copy.OTHER_INCOME}>
      {others.map(income => (
        <BudgetIncome key={income.id} income={income} />
      ))}
    </AdditionalInfoWrap>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
  period: { marginTop: Spacing.XS, marginBottom: Spacing.M },
  including: { marginTop: Spacing.S, marginBottom: 44 },
  categories: { marginTop: Spacing.M, gap: Spacing.S },
});
