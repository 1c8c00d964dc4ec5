/*
 * Plays the document capture with a panel of buttons, and gives a random id as the fingerprint.
 */
import { SocureDocVErrorCodes } from '@/config/enumerations';
import type { CaptureOutcome, IdentityKit } from './identityKit';

/** A browser has no document scanner: a panel plays every way in which a capture can end. */
export const identityKit: IdentityKit = {
  async captureDocuments() {
    // Loaded only when a capture starts.
    const { element, openPanel } = await import('./browserPanel.web');
    const outcome = await openPanel<CaptureOutcome>('Photos of your ID', close => [
      element('p', {}, 'On a phone, the camera opens here.'),
      element('button', { onclick: () => close({ docUUID: `good-${Date.now()}` }) }, 'Take good photos'),
      element(
        'button',
        { onclick: () => close({ docUUID: `blurred-${Date.now()}` }) },
        'Take blurred photos',
      ),
      element('button', { onclick: () => close() }, 'Cancel'),
    ]);
    // "Cancel" closes the panel without an outcome, which becomes the code for a user who has
    // cancelled.
    return outcome ?? { statusCode: SocureDocVErrorCodes.CANCELED_BY_USER };
  },

  // New at each call, so it can't recognise a browser from one call to the next.
  fingerprint: async () => crypto.randomUUID(),
};
