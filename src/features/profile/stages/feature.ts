/*
 * Bundles the slice and the API of the registration flows under the key `registrationFlow`, where
 * the slice's selectors look.
 */
import type { Feature } from '@/navigation/feature';
import { registrationFlowApi } from './registrationFlowApi';
import { registrationFlowSlice } from './registrationFlowSlice';

export const registrationFlow: Feature = {
  slices: { registrationFlow: registrationFlowSlice },
  api: { registrationFlow: registrationFlowApi },
};
