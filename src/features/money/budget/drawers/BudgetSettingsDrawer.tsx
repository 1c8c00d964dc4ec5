/*
 * Shows the income that the budget is linked to and a control to refresh the budget. The income
 * comes from the store, and pressing it opens the update screen with that same income as a
 * parameter. Without an income the linked part is left out, and the heading and the refresh
 * control remain.
 */
import { StyleSheet, View } from 'react-native';
import { IncomeHeader } from '@/features/money/income/IncomeHeader';
import { selectIsLoading, selectScheduledIncomeMain } from '@/features/money/income/incomeSelectors';
import { CategoryName } from '@/features/money/transactions/transactionRecords';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { Text, TextWeight } from '@/ui/text/Text';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';
import { ScheduledListItem } from '../overview/listItems';
import { Refresh } from './Refresh';

const copy = budgetCopy[BudgetStage.SETTINGS];

/** The pay that the budget follows, and the way to change it. */
export default function BudgetSettingsDrawer() {
  // The drawer opens the update screen itself and names its own route as the origin, so a renamed
  // route has to be changed there too.
  const navigation = useStackNavigation();
  const finish = useFinishDrawer();
  const { bottom } = useSafeArea();
  const income = useAppSelector(selectScheduledIncomeMain);
  // This is the loading state of the income. Refresh selects that of the budget by itself.
  const isLoading = useAppSelector(selectIsLoading);
  return (
    <DrawerWrapper
      maxHeight={380}
      onClose={finish}
      contentStyle={[styles.content, { paddingBottom: bottom }]}
    >
      <IncomeHeader uppercase title={copy.TITLE} subtitle={copy.SUBTITLE} />
      {income && (
        <View>
          <Text size={18} weight={TextWeight.MEDIUM}>
            {copy.LINKED}
          </Text>
          <ScheduledListItem
            item={income}
            isLoading={isLoading}
            categoryId={CategoryName.RECURRING_INCOME}
            onPress={() =>
              navigation.navigate(Routes.IncomeUpdateScreen, { income, origin: Routes.BudgetSettingsDrawer })
            }
          />
        </View>
      )}
      <Refresh />
    </DrawerWrapper>
  );
}

/**
 * At full height, space-between holds the heading at the top and Refresh at the bottom, however
 * little there is between them.
 */
const styles = StyleSheet.create({
  content: { minHeight: '100%', justifyContent: 'space-between', gap: Spacing.S },
});
