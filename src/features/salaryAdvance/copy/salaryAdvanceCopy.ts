import { quickCoverCopy } from './quickCoverCopy';
import { requestCopy } from './requestCopy';
import { tabCopy } from './tabCopy';

/** Every text about advances, in three parts. */
export const salaryAdvanceCopy = { ...tabCopy, ...requestCopy, QUICK_COVER: quickCoverCopy } as const;
