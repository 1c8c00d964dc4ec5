/*
 * Fills the shared budget interstitial with the income step, the success headers for income and a
 * thumbs-up picture; it keeps no state and decides nothing itself.
 */
import { budgetCopy } from '@/features/money/budget/budgetCopy';
import { BudgetStage, ChecklistSteps } from '@/features/money/budget/budgetEnums';
import { BudgetInterstitial } from '@/features/money/budget/setUp/BudgetInterstitial';
import { ImageName } from '@/ui/pictures/generated/pictureTable';

/** The income is there. */
const IncomeSuccessfulScreen = () => (
  <BudgetInterstitial
    checklistStep={ChecklistSteps.INCOME}
    headers={budgetCopy[BudgetStage.SUCCESS].INCOME_HEADERS}
    image={ImageName.THUMBS_UP}
  />
);
export default IncomeSuccessfulScreen;
