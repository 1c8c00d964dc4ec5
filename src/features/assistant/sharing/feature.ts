/*
 * Registers the sharing feature: its state, APIs, screen and chat messages. Only the slice is
 * imported at once; the rest sits behind functions that import on call, so its code loads when
 * first asked for.
 */
import { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import type { Feature } from '@/navigation/feature';
import { toneOfVoiceSlice } from './toneOfVoiceSlice';

export const sharing: Feature = {
  slices: {
    toneOfVoice: {
      ...toneOfVoiceSlice,
      // Added to the slice's own fields, so the sagas can arrive later than the state they work
      // on.
      lateSagas: () => import('./toneOfVoiceWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: {
    sharing: () => import('./sharingApi').then(({ sharingApi }) => sharingApi),
    // Comes from the same module as the entry above, which is evaluated only once.
    toneOfVoice: () => import('./sharingApi').then(({ toneOfVoiceApi }) => toneOfVoiceApi),
  },
  screens: { ShareTovConversationModal: () => import('./modal/ShareTovConversationModal') },
  messages: {
    // Screens and messages resolve to the whole module, unlike the entries above, which pick out a
    // named export.
    [INTERACTIVE_MESSAGE_TYPES.TOV_SHARE]: () => import('./messages/TovShareMessage'),
    [INTERACTIVE_MESSAGE_TYPES.TOV_SHARE_NATIVE]: () => import('./messages/TovShareMessageNative'),
  },
};
