import { randomness } from '@/platform/randomness';
import { AutoSaveCategory, AutoSaveState } from '../savingsEnums';
import type { AutoSaveRuleRecord, FinedMerchant } from '../savingsRecords';

/** A stashtip that nobody has saved yet. The backend gives it an id of its own. */
export function generateAutoSaveRule(
  category: AutoSaveCategory,
  merchant: FinedMerchant = {},
): AutoSaveRuleRecord {
  const common = {
    id: randomness.uuid(),
    dayOfWeek: 3,
    adjustmentFactor: 1,
    state: AutoSaveState.ACTIVE,
  };
  if (category === AutoSaveCategory.MERCHANT_SAVE) {
    return { ...common, category, amount: 1, amountFormatted: '', merchant };
  }
  return category === AutoSaveCategory.SET_AND_FORGET
    ? { ...common, category, amount: 1 }
    : { ...common, category };
}
