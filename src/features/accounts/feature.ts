import type { Feature } from '@/navigation/feature';
import { accountsApi, accountsSlice } from './accountsSlice';

export const accounts: Feature = { slices: { accounts: accountsSlice }, api: { accounts: accountsApi } };
