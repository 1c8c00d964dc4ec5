import type { KeyValueStorage } from './storage';
import { textDatabase } from './textDatabase.web';

// A browser has no keychain. Apart from the rest, secrets at least stay out of what is copied or shown of it.
export const secureStorage: KeyValueStorage = textDatabase('fenu-secrets');
