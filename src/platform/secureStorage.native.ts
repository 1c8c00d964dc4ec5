import * as SecureStore from 'expo-secure-store';
import { withReadAhead } from './readAhead';

// A push may start the app while the phone is locked: secrets that can't be read then would look like a log-out.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStorage = withReadAhead({
  getItem: key => SecureStore.getItemAsync(key, options),
  setItem: (key, value) => SecureStore.setItemAsync(key, value, options),
  removeItem: key => SecureStore.deleteItemAsync(key, options),
});
