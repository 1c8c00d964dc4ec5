import { withReadAhead } from './readAhead';
import { textDatabase } from './textDatabase.web';

// A browser has no keychain. Apart from the rest, secrets at least stay out of what is copied or shown of it.
export const secureStorage = withReadAhead(textDatabase('fenu-secrets'));
