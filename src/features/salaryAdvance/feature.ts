import type { Feature } from '@/navigation/feature';
import { salaryAdvanceSlice } from './repayment';

export const salaryAdvance: Feature = { slices: { salaryAdvance: salaryAdvanceSlice } };
