/** How far a user had come on leaving the bank's pages: those that the app has words for. */
const LinkExitStatus = {
  REQUIRES_QUESTIONS: 'requires_questions',
  REQUIRES_CODE: 'requires_code',
  CHOOSE_DEVICE: 'choose_device',
  REQUIRES_SELECTIONS: 'requires_selections',
  REQUIRES_CREDENTIALS: 'requires_credentials',
} as const;

type ErrorKind = 'REQUIRES_QUESTIONS' | 'REQUIRES_SELECTIONS' | 'REQUIRES_CREDENTIALS' | 'GENERIC';

const kinds: Record<string, ErrorKind> = {
  [LinkExitStatus.REQUIRES_QUESTIONS]: 'REQUIRES_QUESTIONS',
  [LinkExitStatus.REQUIRES_CODE]: 'REQUIRES_QUESTIONS',
  [LinkExitStatus.CHOOSE_DEVICE]: 'REQUIRES_QUESTIONS',
  [LinkExitStatus.REQUIRES_SELECTIONS]: 'REQUIRES_SELECTIONS',
  [LinkExitStatus.REQUIRES_CREDENTIALS]: 'REQUIRES_CREDENTIALS',
};

export const toErrorKind = (status = ''): ErrorKind =>
  Object.hasOwn(kinds, status) ? kinds[status]! : 'GENERIC';
