import { selectDirectDepositKyc } from '@/features/directDeposits/state/directDepositSelectors';
import { useAppSelector } from '@/state/hooks';

/** How it stands with the identity documents, and which one decides. */
export const useDirectDepositKycStatus = () => useAppSelector(selectDirectDepositKyc);
