import type { Feature } from '@/navigation/feature';
import { finStrengthApi } from './finStrengthApi';
import { rootSaga } from './finStrengthWorker';

/** A guess at how strong one's finances are, and the truth. */
export const financialStrength: Feature = {
  screens: { FinancialStrengthDrawer: () => import('./FinancialStrengthDrawer') },
  workers: { finStrength: rootSaga },
  api: { finStrength: finStrengthApi },
};
