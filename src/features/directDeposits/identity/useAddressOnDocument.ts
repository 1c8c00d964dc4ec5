import { formatAddressAndSeparateEachLine } from '@/features/directDeposits/state/depositAddress';
import { selectDirectDepositsUserDetails } from '@/features/directDeposits/state/directDepositSelectors';
import {
  DirectDepositKYCRegistrationFlowStageInputs,
  type DirectDepositKYCRegistrationFlowStageInputs as DocumentType,
} from '@/features/profile/stages/registrationFlowIds';
import { useAppSelector } from '@/state/hooks';

/** What has to stand on the document that proves where somebody lives; undefined for all others. */
export function useAddressOnDocument(type?: DocumentType) {
  const address = useAppSelector(selectDirectDepositsUserDetails)?.address;
  const isWanted = type === DirectDepositKYCRegistrationFlowStageInputs.DIRECT_DEPOSITS_ADDRESS;
  return isWanted && address ? formatAddressAndSeparateEachLine(address) : undefined;
}
