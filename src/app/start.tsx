import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { crashReporter } from '@/platform/crashReporter';
import { splash } from '@/platform/splash';
import { App } from './App';
import { createAppStore } from './store';

// Each is about the one platform that lacks what the other one has.
LogBox.ignoreLogs([
  '<InputAccessoryView> is not supported on Android yet.',
  '`setBackgroundColor` is only available on Android',
]);

splash.keep();
const { store, persistor } = createAppStore();
crashReporter.start();

registerRootComponent(() => <App store={store} persistor={persistor} />);
