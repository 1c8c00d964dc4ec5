/*
 * Shows the income that the budget is tied to and asks whether it is still the main pay. A yes
 * opens the page where its details can be changed, and a no requests its deletion. The income
 * comes from the store, filled by the request given to `Fetched`, and the buttons appear only once
 * it is there. Either answer is logged before anything else happens.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { ScheduledListItem } from '@/features/money/budget/overview/listItems';
import { CategoryName } from '@/features/money/transactions/transactionRecords';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { IncomeHeader } from '../IncomeHeader';
import { deleteExistingIncome, getIncome } from '../incomeActions';
import { incomeCopy } from '../incomeCopy';
import { IncomeStage } from '../incomeEnums';
import { selectIsLoading, selectScheduledIncomeMain } from '../incomeSelectors';

const copy = incomeCopy[IncomeStage.INCOME_CONFIRM_EXISTING];

const logAnswer = (isMain: boolean) =>
  logEventDeprecated(AnalyticEvents.INCOME_IS_MAIN_PAYCHECK, { is_main: isMain });

/** Whether the budget still follows the right pay. */
export default function IncomeConfirmExistingScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const income = useAppSelector(selectScheduledIncomeMain);
  const isLoading = useAppSelector(selectIsLoading);
  // Shared by both buttons, so that while a request runs neither answer can be given, and the
  // income can't be opened for editing while it is being deleted.
  const busy = { isLoading, disabled: isLoading };
  // Footer and list item both need the income, so they are left out while the store has none. The
  // header shows regardless.
  return (
    <ScreenTemplate
      hasBackButton
      contentContainerStyle={styles.content}
      FixedFooter={
        income && (
          <View style={styles.buttons}>
            <Button
              {...busy}
              label={copy.LOOKS_RIGHT}
              onPress={() => {
                logAnswer(true);
                // The income travels as a parameter, so the next page edits the one shown here. No
                // `origin` is given, and saving there doesn't lead back to this page.
                navigation.navigate(Routes.IncomeUpdateScreen, {
                  income,
                  ...sideways,
                });
              }}
            />
            <SecondaryButton
              {...busy}
              label={copy.NOT_MAIN_PAYCHECK}
              onPress={() => {
                // The answer is logged even if the deletion fails afterwards.
                logAnswer(false);
                // There is no navigation here, because the outcome isn't known yet. If the request
                // fails, the user stays on this page and can press again; if it succeeds, he is
                // taken on to choose other pay.
                dispatch(deleteExistingIncome.request({ id: income.id }));
              }}
              style={styles.other}
              textStyle={styles.otherLabel}
            />
          </View>
        )
      }
    >
      <IncomeHeader title={copy.HEADER} subtitle={copy.SUBHEADER} />
      <Fetched requests={[getIncome.request()]}>
        {income && (
          <View style={styles.income}>
            <Text size={18} weight={TextWeight.MEDIUM} accessibilityRole="header">
              {copy.LINKED_PAYCHECK}
            </Text>
            <ScheduledListItem
              item={income}
              isLoading={isLoading}
              categoryId={CategoryName.RECURRING_INCOME}
            />
          </View>
        )}
      </Fetched>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.S, gap: Spacing.M },
  income: { marginHorizontal: Spacing.S },
  buttons: { gap: Spacing.XXS },
  other: { borderWidth: 1, borderColor: rebrandColors.red },
  otherLabel: { color: rebrandColors.red },
});
