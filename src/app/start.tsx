import { registerRootComponent } from 'expo';
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { crashReporter } from '@/platform/crashReporter';
import { splash } from '@/platform/splash';
import { onFault } from '@/state/faults';
import { App } from './App';
import { createAppStore } from './store';

splash.keep();
onFault(error => logError(ErrorCodes.API_ERROR, ErrorMessage.API_ERROR, error));
const { store, persistor } = createAppStore();
crashReporter.start();

registerRootComponent(() => <App store={store} persistor={persistor} />);
