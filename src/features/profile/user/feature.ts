/*
 * Registers the user's state with its sagas, the screens and the API calls under one feature.
 * Screens are given as functions, so their code is imported only when called for.
 */
import type { Feature } from '@/navigation/feature';
import { userApi } from './userApi';
import { userSlice } from './userSlice';
import { rootSaga } from './userWorkers';

export const user: Feature = {
  slices: { user: { ...userSlice, sagas: rootSaga } },
  screens: {
    ProfileSettingsModal: () => import('./profile/ProfileSettingsModal'),
    EditUserScreen: () => import('./details/EditUserScreen'),
    PendingDeletionScreen: () => import('./deletion/PendingDeletionScreen'),
  },
  api: { user: userApi },
};
