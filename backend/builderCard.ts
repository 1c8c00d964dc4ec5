import type { BackendModule } from './backend';
import { startClosings } from './builder/closing';
import { startDays } from './builder/days';
import { passcodeRoutes } from './builder/passcodes';
import { processorRoutes } from './builder/processor';
import { cardRequests } from './builder/requests';
import { signUpRoutes } from './builder/signUp';
import { cardControls } from './builder/states';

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
