/*
 * Passes each operation to an optional native module under the same name, and turns a missing
 * module or a failing call into an answer, so that callers have nothing to catch.
 */
import { requireOptionalNativeModule } from 'expo';
import type { CardKit, CardKitAnswer, PushCardEvent } from './cardKit';

/**
 * These share one shape, details in and an answer out, so asking can make them all. The two left
 * out are written by hand.
 */
type Operation = Exclude<keyof CardKit, 'closeWindow' | 'onPushCardEvent'>;
type NativeKit = Record<Operation, (details?: object) => Promise<CardKitAnswer>> & {
  closeWindow(): void;
  addListener(name: 'pushCard', handler: (event: PushCardEvent) => void): { remove(): void };
};

/** Built in only with what the processor gives to those who work with it. */
const kit = () => requireOptionalNativeModule<NativeKit>('CardKit');

const asking = (operation: Operation) => async (details?: object) => {
  try {
    // Without the module the chain gives undefined, which becomes isMissing; a call that throws
    // gets a plain failure instead.
    return (await kit()?.[operation](details)) ?? { success: false, isMissing: true };
  } catch {
    return { success: false };
  }
};

export const cardKit: CardKit = {
  displayCardDetails: asking('displayCardDetails'),
  activateCard: asking('activateCard'),
  setPin: asking('setPin'),
  changePin: asking('changePin'),
  getHasWallet: asking('getHasWallet'),
  getWalletStatus: asking('getWalletStatus'),
  initializePushCard: asking('initializePushCard'),
  verifyOtpCode: asking('verifyOtpCode'),
  resendOtpCode: asking('resendOtpCode'),
  closeWindow: () => kit()?.closeWindow(),
  onPushCardEvent(handler) {
    const subscription = kit()?.addListener('pushCard', handler);
    // Without the module there is no subscription, and stopping does nothing.
    return () => subscription?.remove();
  },
};
