/*
 * Explains why an income is worth adding and offers to begin, or to set a limit instead. Beginning
 * goes through openIncome, so the worker chooses the page. Declining goes through a budget
 * request. This is the intro that the workers themselves open, both at the start and after a
 * deletion that redirects.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { declineIncomeSetup } from '@/features/money/budget/budgetActions';
import { LimitCreationSource } from '@/features/money/budget/budgetEnums';
import {
  selectChecklistHasLimit,
  selectIsLoading as selectIsBudgetLoading,
} from '@/features/money/budget/budgetSelectors';
import { StepButton, StepIntro, StepSecondaryButton } from '@/features/money/budget/setUp/StepIntro';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { openIncome } from '../incomeActions';
import { incomeCopy } from '../incomeCopy';
import { IncomeStage } from '../incomeEnums';
import { selectIsLoading } from '../incomeSelectors';
import { introCoins } from './introCoins';
import { useLatestIncomes } from './useLatestIncomes';

const copy = incomeCopy[IncomeStage.INTRO_NEW];

/** What an income is added for. */
export default function IncomeIntroScreenNew() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoading);
  // Affects the second button alone, because declining is the budget's request; adding an income
  // need not wait for it.
  const isBudgetLoading = useAppSelector(selectIsBudgetLoading);
  // A user who already has a limit gets no second button, as there is nothing left for it to set.
  const hasLimit = useAppSelector(selectChecklistHasLimit);
  useLatestIncomes();

  // Logs the press on this page in particular. The worker logs a further event with what it found
  // in the store.
  const begin = () => {
    logEventDeprecated(AnalyticEvents.INCOME_INTRO_NEW_ADD_INCOME_BUTTON);
    dispatch(openIncome());
  };
  const handleSetterScreenNavigation = () => {
    logEventDeprecated(AnalyticEvents.INCOME_INTRO_NEW_SET_LIMIT_BUTTON);
    dispatch(declineIncomeSetup.request({ source: LimitCreationSource.ONBOARDING }));
  };
  return (
    <StepIntro header={copy.HEADER} chatMessages={copy.CHAT_BUBBLES} coins={introCoins}>
      <StepButton label={copy.BUTTON} onPress={begin} isLoading={isLoading} />
      {!hasLimit && (
        <StepSecondaryButton
          label={copy.SET_LIMIT_BUTTON}
          onPress={handleSetterScreenNavigation}
          isLoading={isLoading || isBudgetLoading}
        />
      )}
    </StepIntro>
  );
}
