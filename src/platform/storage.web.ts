/*
 * Keeps ordinary entries in a database apart from the secrets.
 */
import { withReadAhead } from './readAhead';
import { textDatabase } from './textDatabase.web';

export const storage = withReadAhead(textDatabase('fenu'));
