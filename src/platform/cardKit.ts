import type { I2CPushCardEventType, I2CPushCardOtpChannel } from '@/config/enumerations';

/** A short-lived token of the backend's, and the card's name at its processor. */
export type CardAccess = { authToken: string; cardRefNumber: string };

export type CardKitAnswer = {
  success: boolean;
  errorCode?: string;
  errorDescription?: string;
  /** The kit isn't built in: nobody has seen a window of it. */
  isMissing?: boolean;
};

export type PushCardEvent = {
  eventType: I2CPushCardEventType;
  /** Until a new code may be asked for. */
  payload?: { seconds?: number };
};

export type WalletStatusAnswer = CardKitAnswer & {
  payload?: { status?: { iphone?: string }; activationUrl?: string };
};
export type PushCardAnswer = CardKitAnswer & { payload?: { status?: string } };

/**
 * The card processor's own windows: they show the card's number, activate it, take its PIN and put it into the phone's
 * wallet. The app learns how that ended, and nothing of what was typed or shown there. No call fails.
 */
export type CardKit = {
  displayCardDetails(access: CardAccess): Promise<CardKitAnswer>;
  activateCard(access: CardAccess): Promise<CardKitAnswer>;
  setPin(access: CardAccess): Promise<CardKitAnswer>;
  changePin(access: CardAccess): Promise<CardKitAnswer>;
  closeWindow(): void;
  getHasWallet(): Promise<CardKitAnswer>;
  getWalletStatus(access: CardAccess): Promise<WalletStatusAnswer>;
  initializePushCard(access: CardAccess & { otpChannel?: I2CPushCardOtpChannel }): Promise<PushCardAnswer>;
  /** Of a wrong code an event tells, and it waits for another. */
  verifyOtpCode(code: { otpCode: string }): Promise<CardKitAnswer>;
  resendOtpCode(): Promise<CardKitAnswer>;
  /** Gives back how to stop listening. */
  onPushCardEvent(handler: (event: PushCardEvent) => void): () => void;
};

export declare const cardKit: CardKit;
