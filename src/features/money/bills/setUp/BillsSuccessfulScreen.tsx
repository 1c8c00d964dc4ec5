/*
 * Fills the shared interstitial of the budget set-up with the headers and picture for bills, and
 * tells it that the bills step of the checklist is the current one.
 */
import { budgetCopy } from '@/features/money/budget/budgetCopy';
import { BudgetStage, ChecklistSteps } from '@/features/money/budget/budgetEnums';
import { BudgetInterstitial } from '@/features/money/budget/setUp/BudgetInterstitial';
import { ImageName } from '@/ui/pictures/generated/pictureTable';

/** The bills are set up. */
const BillsSuccessfulScreen = () => (
  <BudgetInterstitial
    checklistStep={ChecklistSteps.BILLS}
    headers={budgetCopy[BudgetStage.SUCCESS].BILLS_HEADERS}
    image={ImageName.MONEY_BAG_WINGS}
  />
);
export default BillsSuccessfulScreen;
