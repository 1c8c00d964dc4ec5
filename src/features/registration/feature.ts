/*
 * Registers the registration slice, with its workers attached, and the chat API under the names
 * the app uses for them.
 */
import type { Feature } from '@/navigation/feature';
import { localChatApi } from './localChatApi';
import { registrationSlice } from './registrationSlice';
import { rootSaga } from './registrationWorkers';

export const registration: Feature = {
  slices: { registration: { ...registrationSlice, sagas: rootSaga } },
  api: { localChat: localChatApi },
};
