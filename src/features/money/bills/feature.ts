/*
 * Registers what the bills feature adds to the app: its state, screens, chat messages, API and
 * payloads. The slice is imported directly, while the rest sits behind functions with dynamic
 * imports, so those modules aren't loaded by this one until their function is called.
 */
import { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import type { Feature } from '@/navigation/feature';
import { billsSlice } from './billsSlice';

export const bills: Feature = {
  slices: {
    bills: {
      ...billsSlice,
      lateSagas: () => import('./billsWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  screens: {
    // This route and the next one load the same module, so a change to that screen shows under
    // both names.
    BillsIntroScreen: () => import('./setUp/BillsIntroNew'),
    BillsIntroScreenNew: () => import('./setUp/BillsIntroNew'),
    BillCandidatesScreen: () => import('./setUp/BillCandidatesScreen'),
    EditBillCandidateScreen: () => import('./setUp/EditBillCandidateScreen'),
    BillsAddRemainingScreen: () => import('./setUp/BillsAddRemainingScreen'),
    BillAddCandidateScreen: () => import('./setUp/BillAddCandidateScreen'),
    BillsSuccessfulScreen: () => import('./setUp/BillsSuccessfulScreen'),
    BillEditScreen: () => import('./BillEditScreen'),
  },
  messages: {
    [INTERACTIVE_MESSAGE_TYPES.BILL_ZWIDDLE]: () => import('./swipe/BillZwiddleInteractiveMessage'),
    bill_zwiddle: () => import('./swipe/BillZwiddleRichChat'),
    bill_zwiddle_summary: () => import('./swipe/BillZwiddleSummaryRichChat'),
    bills_carousel: () => import('./cards/BillsCarousel'),
  },
  api: { bills: () => import('./billsApi').then(({ billsApi }) => billsApi) },
  payloads: () => import('./billsPayloads').then(({ billsPayloads }) => billsPayloads),
};
