import Constants from 'expo-constants';

/** A key that is empty or the text "false" turns its service off. Its kit is then never loaded. */
export const isSet = (key: string) => key !== '' && key !== 'false';

/**
 * Some kits take their keys from the native project. Their services are on when the project was made with the
 * keys: see app.config.js.
 */
export const isBuiltIn = (service: 'bugsnag' | 'firebase' | 'intercom') =>
  Boolean(Constants.expoConfig?.extra?.services?.includes(service));
