/*
 * Fills the shared interstitial with the limit step, its headings and its picture; which step
 * follows is worked out there and not here.
 */
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage, ChecklistSteps } from '../budgetEnums';
import { BudgetInterstitial } from './BudgetInterstitial';

/** The limit is set. */
const BudgetSetLimitSuccessfulScreen = () => (
  <BudgetInterstitial
    checklistStep={ChecklistSteps.LIMIT}
    headers={budgetCopy[BudgetStage.SUCCESS].LIMIT_HEADERS}
    image={ImageName.HEAVEN_MONEY}
  />
);
export default BudgetSetLimitSuccessfulScreen;
