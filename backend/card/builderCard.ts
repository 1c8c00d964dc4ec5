import type { BackendModule } from '../backend';
import { startClosings } from './closing';
import { startDays } from './days';
import { passcodeRoutes } from './passcodes';
import { processorRoutes } from './processor';
import { cardRequests } from './requests';
import { signUpRoutes } from './signUp';
import { cardControls } from './states';

/** The credit-builder card: a deposit that can be spent, statements, and a plastic card that comes by mail. */
export const builderCard: BackendModule = backend => {
  startDays(backend);
  startClosings(backend);
  return {
    ...passcodeRoutes(backend),
    ...processorRoutes(backend),
    ...cardRequests(backend),
    ...signUpRoutes(backend),
    ...cardControls(backend),
  };
};
