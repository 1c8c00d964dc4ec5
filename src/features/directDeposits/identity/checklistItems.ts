/*
 * Builds the rows of the identity checklist from the statuses in the registration flow.
 * generateChecklistItemsFromKycState keeps the types that have a status, in the order of
 * kycDocumentTypes, and reduces each status to complete or incomplete. generateKycChecklistItems
 * then drops repeats and adds the words, route and test id that belong to the type.
 */
import { directDepositScreensCopy } from '@/features/directDeposits/state/directDepositScreensCopy';
import { kycDocumentTypes, type Stage } from '@/features/directDeposits/state/kyc/identityDocuments';
import { unbroken } from '@/features/plus/upsells/unbroken';
import {
  DirectDepositKYCRegistrationFlowStageInputs,
  type DirectDepositKYCRegistrationFlowStageInputs as DocumentType,
} from '@/features/profile/stages/registrationFlowIds';
import { VerificationStatus } from '@/features/profile/verification/verificationStatus';
import { type RouteName, Routes } from '@/navigation/routes';
import { type ChecklistItem, ChecklistItemStatus } from '@/ui/cards/checklist';

const { DIRECT_DEPOSITS_ID, DIRECT_DEPOSITS_ADDRESS, DIRECT_DEPOSITS_SSN } =
  DirectDepositKYCRegistrationFlowStageInputs;
const { COMPLETE, INCOMPLETE } = ChecklistItemStatus;
const { LIST_ITEMS } = directDepositScreensCopy.DirectDepositConfirmIdentityChecklistScreen;

/** Of the social security number there is only one document: nothing to choose. */
const steps: Record<DocumentType, { route: RouteName; testId: string }> = {
  [DIRECT_DEPOSITS_ID]: { route: Routes.DirectDepositKYCSelectDocumentScreen, testId: 'verify_id_item' },
  [DIRECT_DEPOSITS_ADDRESS]: {
    route: Routes.DirectDepositKYCSelectDocumentScreen,
    testId: 'verify_address_item',
  },
  [DIRECT_DEPOSITS_SSN]: { route: Routes.DirectDepositKYCPictureTipsScreen, testId: 'verify_ssn_item' },
};

type Entry = { type: DocumentType; status: ChecklistItemStatus };
export type DocumentItem = ChecklistItem & { key: DocumentType; onPressGoToRoute: RouteName };

/** Each document once, with those that are done on top. */
export function generateKycChecklistItems(entries: Entry[] = []): DocumentItem[] {
  // Where a type comes twice the first entry wins, with its status, because findIndex stops at the
  // first match. The type serves as the key of its row and so has to be unique.
  const items = entries
    .filter(({ type }, index) => entries.findIndex(entry => entry.type === type) === index)
    .map(({ type, status }) => ({
      key: type,
      title: unbroken(LIST_ITEMS[type].LABEL),
      subtitle: unbroken(LIST_ITEMS[type].DESCRIPTION),
      status,
      subItems: [],
      onPressGoToRoute: steps[type].route,
      routeParams: { type },
      testId: steps[type].testId,
    }));
  // One pass for each status keeps the incoming order within both groups: address processing, SSN
  // unverified and ID failed come out as address, ID, SSN. A status other than these two would
  // drop its row from the list.
  return [COMPLETE, INCOMPLETE].flatMap(wanted => items.filter(({ status }) => status === wanted));
}

/** What has been sent is done here, whatever the bank says of it. */
export const generateChecklistItemsFromKycState = (stage?: Stage) =>
  generateKycChecklistItems(
    kycDocumentTypes
      .filter(type => stage?.inputs?.[type])
      .map(type => ({
        type,
        status: stage!.inputs[type] === VerificationStatus.UNVERIFIED ? INCOMPLETE : COMPLETE,
      })),
  );
