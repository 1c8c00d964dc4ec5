import type { KeyValueStorage } from './storage';
import { textDatabase } from './textDatabase.web';

export const storage: KeyValueStorage = textDatabase('fenu');
