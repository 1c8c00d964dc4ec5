/*
 * Registers the credit score with the app: its state, API, screens, sections and chat message. The
 * slice is imported directly, so its reducer and initial state are there at once; the rest sits
 * behind dynamic imports and is loaded when its function is called.
 */
import { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import type { Feature } from '@/navigation/feature';
import { creditScoreSlice } from './creditScoreSlice';

export const creditScore: Feature = {
  slices: {
    creditScore: {
      ...creditScoreSlice,
      // Resolves to the saga itself and not to its module.
      lateSagas: () => import('./creditScoreWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { creditScore: () => import('./creditScoreApi').then(({ creditScoreApi }) => creditScoreApi) },
  screens: {
    PlusCreditScoreScreen: () => import('./tab/PlusCreditScoreScreen'),
    CreditScoreAuthStartScreen: () => import('./setUp/CreditScoreAuthStartScreen'),
    CreditScoreAuthEndScreen: () => import('./setUp/CreditScoreAuthEndScreen'),
    CreditScoreEducationDrawer: () => import('./setUp/CreditScoreEducationDrawer'),
    CreditScoreHistoryTimelineScreen: () => import('./timeline/CreditScoreHistoryTimelineScreen'),
    CreditReportModal: () => import('./gauge/CreditReportModal'),
  },
  sections: {
    // Both cards are named exports of one module, so each is wrapped as a default export, the form
    // in which the modal screen also comes.
    CreditScoreCBCSlimUpsellCard: () =>
      import('./offers/SlimUpsell').then(({ CreditScoreCBCSlimUpsellCard }) => ({
        default: CreditScoreCBCSlimUpsellCard,
      })),
    CreditScoreCBCSlimUpsellCardV2: () =>
      import('./offers/SlimUpsell').then(({ CreditScoreCBCSlimUpsellCardV2 }) => ({
        default: CreditScoreCBCSlimUpsellCardV2,
      })),
  },
  messages: {
    [INTERACTIVE_MESSAGE_TYPES.CREDIT_SCORE_SIMULATOR]: () =>
      import('./simulator/CreditScoreSimulatorInteractiveMessage'),
  },
};
