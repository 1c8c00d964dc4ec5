/*
 * Joins the verification slice and its API into one `Feature`, both imported statically.
 */
import type { Feature } from '@/navigation/feature';
import { verificationApi } from './verificationApi';
import { verificationSlice } from './verificationSlice';

export const verification: Feature = {
  slices: { verification: verificationSlice },
  api: { verification: verificationApi },
};
