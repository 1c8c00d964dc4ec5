import { asyncAction } from '@/state/actions';

/** The user's guess, from 0 to 100. */
export const onGuess = asyncAction<number>()('ON_GUESS_REQUEST', 'ON_GUESS_SUCCESS', 'ON_GUESS_FAILURE');
