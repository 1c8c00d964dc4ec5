/*
 * Introduces the income set-up with big words over coins and offers up to two ways on: adding an
 * income, or setting a monthly limit without one. The first dispatches openIncome, whose worker
 * picks the next page from what is stored. The second asks for the limit set-up.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { getLimitSetup } from '@/features/money/budget/budgetActions';
import { LimitCreationSource } from '@/features/money/budget/budgetEnums';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { Pictures } from '@/ui/templates/InterstitialIntroScreenTemplate';
import { rebrandColors } from '@/ui/tokens/colors';
import { openIncome } from '../incomeActions';
import { incomeCopy } from '../incomeCopy';
import { BudgetCycleType, IncomeStage } from '../incomeEnums';
import { selectIsLoading } from '../incomeSelectors';
import { BigWordsPage } from './BigWordsPage';
import { introCoins } from './introCoins';
import { useLatestIncomes } from './useLatestIncomes';

const copy = incomeCopy[IncomeStage.INTRO];

/** The older way into the set-up, which the backend still opens by name. */
export default function IncomeIntroScreen() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoading);
  // With the alternate budget switched on, the way without an income is not offered.
  const hasAlternateBudget = useIsInFeatureFlag(FeatureFlag.DASHBOARD_ALTERNATE_BUDGET);
  useLatestIncomes();

  // Only this button logs an event here, since the worker behind openIncome logs its own.
  const openMonthlyTargetSetterScreen = () => {
    logEventDeprecated(AnalyticEvents.INCOME_NO_INCOME_BUTTON_PRESSED);
    const source = LimitCreationSource.ONBOARDING;
    dispatch(getLimitSetup.request({ frequency: BudgetCycleType.MONTHLY, source }));
  };
  // Shared by both buttons. The search for candidates counts as loading, so neither can be pressed
  // until it ends, and openIncome does not decide on a list that is still on its way.
  const busy = { isLoading, disabled: isLoading };
  return (
    <BigWordsPage
      backgroundColor={rebrandColors.white}
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      FixedFooter={
        <>
          <Button {...busy} label={copy.BUTTON} onPress={() => dispatch(openIncome())} />
          {!hasAlternateBudget && (
            <SecondaryButton
              {...busy}
              label={copy.NO_INCOME_BUTTON}
              onPress={openMonthlyTargetSetterScreen}
            />
          )}
        </>
      }
    >
      {introCoins.map(coins => (
        <Pictures key={coins.icon} {...coins} />
      ))}
    </BigWordsPage>
  );
}
