import { registerRootComponent } from 'expo';
import { crashReporter } from '@/platform/crashReporter';
import { splash } from '@/platform/splash';
import { App } from './App';
import { createAppStore } from './store';

splash.keep();
const { store, persistor } = createAppStore();
crashReporter.start();

registerRootComponent(() => <App store={store} persistor={persistor} />);
