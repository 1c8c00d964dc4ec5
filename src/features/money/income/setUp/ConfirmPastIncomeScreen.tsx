/*
 * Shows the picked paycheck with the payments that resemble it, and lets the user swipe away those
 * that are not pay. Route params are checked first, and the list itself is drawn by an inner
 * component that can rely on them. Rejections stay in local state until the button sends the
 * remaining payments as a candidate request, whose worker opens the next page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { TransactionListItem } from '@/features/money/transactions/components/TransactionListItem';
import type { PostedTransaction } from '@/features/money/transactions/transactionRecords';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { SwipeableItem } from '@/ui/lists/SwipeableItem';
import { RemoveUnderlay } from '@/ui/lists/UnderlayDelete';
import { isCategoryIcon } from '@/ui/pictures/TransactionIcon';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, MONTH_DAY_FORMAT } from '@/utils/dates';
import { IncomeHeader } from '../IncomeHeader';
import { getCandidate } from '../incomeActions';
import { incomeCopy } from '../incomeCopy';
import { IncomeStage } from '../incomeEnums';
import { selectIsLoading } from '../incomeSelectors';

const copy = incomeCopy[IncomeStage.CONFIRM_PAST_INCOME];

/**
 * The worker for similar transactions fills these when it navigates here.
 */
type Params = { incomes: PostedTransaction[]; selectedId: string };
declare module '@/navigation/routes' {
  interface RouteParams {
    ConfirmPastIncomeScreen: Params;
  }
}

/** Which of the payments that look like the latest paycheck are paychecks, too. */
export default function ConfirmPastIncomeScreen({ route }: ScreenProps<'ConfirmPastIncomeScreen'>) {
  // The hook runs on every render, ahead of the condition, as hooks must. Returning null keeps the
  // inner component from reading a list that is not there.
  useLeaveUnless(route.params?.incomes);
  return route.params?.incomes ? <Paychecks {...(route.params as Params)} /> : null;
}

function Paychecks({ incomes, selectedId }: Params) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoading);
  // Holds ids only; the incomes from the route are never changed. With payments A, B and C and B
  // swiped away, the row of B is hidden and the request carries A and C.
  const [rejected, setRejected] = useState<readonly string[]>([]);
  // If no payment has the selected id, latest is undefined: its section is left out and every
  // payment is listed among the others. The picked one has no swipe, so it cannot be rejected.
  const latest = incomes.find(({ id }) => id === selectedId);
  const others = incomes.filter(income => income !== latest);

  const reject = (income: PostedTransaction) => {
    // The updater form builds on the newest list, so two swipes in quick succession are both kept.
    setRejected(all => [...all, income.id]);
    logEventDeprecated(AnalyticEvents.INCOME_CANDIDATE_DELETED, income);
  };
  // The button is busy during any request the slice counts as loading, not just its own. Only the
  // first row plays the demo gesture, which is enough to show that rows can be swiped.
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button
          label={copy.BUTTON}
          isLoading={isLoading}
          onPress={() => dispatch(getCandidate.request(incomes.filter(({ id }) => !rejected.includes(id))))}
        />
      }
    >
      <IncomeHeader title={copy.HEADER} subtitle={copy.SUBHEADER} style={styles.header} />
      {latest && (
        <View>
          <Heading>{copy.LATEST}</Heading>
          <Paycheck income={latest} />
        </View>
      )}
      <View>
        <Heading>{copy.PREVIOUS(others.length)}</Heading>
        {others.map((income, index) => (
          <SwipeableItem
            key={income.id}
            Underlay={RemoveUnderlay}
            overshootRight={false}
            demoGesture={index === 0}
            isHidden={rejected.includes(income.id)}
            onRightWillOpen={() => reject(income)}
          >
            <Paycheck income={income} />
          </SwipeableItem>
        ))}
      </View>
    </ScreenTemplate>
  );
}

/**
 * The header role lets screen readers announce these as headings and jump between them.
 */
const Heading = ({ children }: { children: string }) => (
  <Text size={18} weight={TextWeight.MEDIUM} accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

/**
 * The amount arrives as text and is parsed for the list item. An icon that merely stands for a
 * category is withheld, and the category id is passed in any case.
 */
const Paycheck = ({
  income: { description, date, amount, icon, category },
}: {
  income: PostedTransaction;
}) => (
  <TransactionListItem
    title={description}
    subtitle={formatDate(date, MONTH_DAY_FORMAT)}
    amount={Number.parseFloat(amount)}
    icon={isCategoryIcon(icon) ? undefined : icon}
    categoryId={category.id}
    currencyStyles={styles.amount}
  />
);

/**
 * The content has no side padding, so that rows can span the page; the header and headings bring
 * their own.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.S, gap: Spacing.M },
  // The rows go from edge to edge.
  header: { paddingHorizontal: Spacing.S },
  heading: { marginHorizontal: Spacing.S, marginBottom: Spacing.XXXS },
  amount: { color: rebrandColors.black },
});
