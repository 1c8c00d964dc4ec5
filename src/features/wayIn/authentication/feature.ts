/*
 * Registers the authentication state, both service clients and the log-out drawer, whose code is
 * imported only on demand.
 */
import type { Feature } from '@/navigation/feature';
import { authApi, authenticationApi } from './authApi';
import { authenticationSlice } from './authenticationSlice';

export const authentication: Feature = {
  slices: { authentication: authenticationSlice },
  api: { auth: authApi, authentication: authenticationApi },
  screens: {
    LogoutDrawer: () => import('./LogoutDrawer'),
  },
};
