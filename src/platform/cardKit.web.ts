/*
 * Plays the card processor's windows with panels in the page. A panel collects what is typed or
 * lets the user pick an outcome, processor() takes it to the local backend, and the result comes
 * back as the kit's answer. One-time codes also use events: sendCode reports the countdown and
 * verifyOtpCode a wrong code to whoever listens. The listeners and the countdown belong to the
 * module, so all calls share them.
 */
import { I2CCardStatus, I2CPushCardEventType, I2CPushCardResponseErrorCode } from '@/config/enumerations';
import type { CardAccess, CardKit, CardKitAnswer, PushCardAnswer, PushCardEvent } from './cardKit';

const listeners = new Set<(event: PushCardEvent) => void>();
const tell = (event: PushCardEvent) => {
  for (const handler of listeners) handler(event);
};

/** The local backend plays the processor: it knows the token, and what is printed on the card. */
async function processor<Answer extends object>(what: string, access: CardAccess, typed: object = {}) {
  // A failed request and a refusing status both come out as undefined, so callers need a single
  // check.
  const response = await fetch(`/_backend/card-processor/${what}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ ...access, ...typed }),
  }).catch(() => undefined);
  return response?.ok ? ((await response.json()) as Answer) : undefined;
}

/**
 * "04/27" becomes "0427".
 */
const digits = (text: string) => text.replace(/\D/g, '');

async function askForPin(title: string, access: CardAccess): Promise<CardKitAnswer> {
  const { element, openPanel } = await import('./browserPanel.web');
  const pin = await openPanel<string>(title, close => {
    const field = element('input', {
      type: 'password',
      inputMode: 'numeric',
      maxLength: 4,
      ariaLabel: 'PIN',
    });
    // With anything but four digits the button does nothing and the panel stays open. The PIN
    // remains text, so "0123" keeps its zero.
    return [
      element('p', {}, 'Four digits, known to you and the card’s processor.'),
      field,
      element('button', { onclick: () => /^\d{4}$/.test(field.value) && close(field.value) }, 'Save the PIN'),
    ];
  });
  // Without a PIN the backend isn't asked. With one, any reply with a good status counts as
  // success, whatever is in it.
  return { success: Boolean(pin && (await processor('pin', access, { pin }))) };
}

const CODE = '123456';
/** Until another code may be asked for, in seconds. */
const PAUSE = 30;
/**
 * Kept outside sendCode, so that the next code can end the countdown of the one before.
 */
let countdown: ReturnType<typeof setInterval> | undefined;

/** A panel stands for the e-mail or text message in which the code would come. */
async function sendCode(): Promise<PushCardAnswer> {
  const { choose } = await import('./browserPanel.web');
  const answer = await choose<PushCardAnswer>('A message for you', `Your code for Wallet is ${CODE}`, {
    'Got it': { success: true },
    'It can’t be sent': { success: false, errorCode: 'E2', errorDescription: 'No such address' },
  });
  // A message that wasn't sent starts no countdown, and the button for another code stays as it
  // was.
  if (!answer?.success) return answer ?? { success: false };
  // Two timers would tell the listeners two different times.
  clearInterval(countdown);
  tell({ eventType: I2CPushCardEventType.DISABLE_RESEND_OTP_BUTTON });
  let seconds = PAUSE;
  // It counts down before it tells: from 30, the first event comes after a second and says 29. The
  // thirtieth says 0, and the event that allows another code follows at once.
  countdown = setInterval(() => {
    tell({ eventType: I2CPushCardEventType.TIME_LEFT_TO_RESEND_OTP, payload: { seconds: --seconds } });
    if (seconds > 0) return;
    clearInterval(countdown);
    tell({ eventType: I2CPushCardEventType.ENABLE_RESEND_OTP_BUTTON });
  }, 1000);
  // The answer doesn't wait for the countdown, which goes on by events alone.
  return answer;
}

/** A browser has no kit: panels take its place, and play every way in which it can answer. */
export const cardKit: CardKit = {
  async displayCardDetails(access) {
    const card = await processor<{ number: string; expiry: string; cvv: string }>('details', access);
    // The card is fetched first, so without it no panel opens.
    if (!card) return { success: false };
    const { element, openPanel } = await import('./browserPanel.web');
    // The number is set in groups of four, "1234567812345678" as "1234 5678 1234 5678"; the
    // lookahead keeps a space from the end. The answer waits until the panel is closed.
    await openPanel('Your card', close => [
      element('p', {}, card.number.replace(/(\d{4})(?=\d)/g, '$1 ')),
      element('p', {}, `Expires ${card.expiry}\nCVV ${card.cvv}`),
      element('button', { onclick: () => close() }, 'Done'),
    ]);
    return { success: true };
  },

  async activateCard(access) {
    const { element, openPanel } = await import('./browserPanel.web');
    const typed = await openPanel<{ expiry: string; cvv: string }>('Activate your card', close => {
      const expiry = element('input', {
        inputMode: 'numeric',
        placeholder: 'MM/YY',
        ariaLabel: 'Expiry date',
      });
      const cvv = element('input', {
        type: 'password',
        inputMode: 'numeric',
        maxLength: 3,
        ariaLabel: 'CVV',
      });
      return [
        element('p', {}, 'Both stand on the card that came by mail.'),
        expiry,
        cvv,
        element(
          'button',
          { onclick: () => close({ expiry: digits(expiry.value), cvv: cvv.value }) },
          'Activate it',
        ),
      ];
    });
    // Nothing was sent to the backend, and no error code says why.
    if (!typed) return { success: false };
    // Here the backend's reply is itself the answer, so it can refuse with a code of its own. 'GE'
    // is for no reply or a bad status.
    return (await processor<CardKitAnswer>('activate', access, typed)) ?? { success: false, errorCode: 'GE' };
  },

  setPin: access => askForPin('Choose a PIN', access),
  changePin: access => askForPin('Choose another PIN', access),
  // Goes by the class, so it closes open panels whichever call they came from.
  closeWindow: () => {
    for (const panel of document.querySelectorAll<HTMLDialogElement>('dialog.panel')) panel.close();
  },

  // A browser passes for an iPhone, which has a wallet.
  getHasWallet: async () => ({ success: true }),
  async getWalletStatus(access) {
    const status = await processor<{ status: string }>('wallet', access);
    return status
      ? { success: true, payload: { status: { iphone: status.status } } }
      : { success: false, errorDescription: 'The processor doesn’t answer' };
  },
  // A card that needs a code comes here twice: first without a channel, which yields
  // REQUIRES_ACTIVATION, then with one, which only sends the code. The channel is split off, so it
  // isn't posted along with the access.
  async initializePushCard({ otpChannel, ...access }) {
    if (otpChannel) return sendCode();
    const { choose } = await import('./browserPanel.web');
    const { ACTIVATED, REQUIRES_ACTIVATION } = I2CCardStatus;
    const answer = await choose<PushCardAnswer>('Add the card to Wallet?', '', {
      Add: { success: true, payload: { status: ACTIVATED } },
      'Ask for a code first': { success: true, payload: { status: REQUIRES_ACTIVATION } },
      'Something goes wrong': { success: false, errorCode: 'E1', errorDescription: 'Refused' },
      Cancel: { success: false, errorCode: I2CPushCardResponseErrorCode.CANCELED },
    });
    // Only the first two choices have a payload. A refusal or a cancellation leaves the backend as
    // it was.
    if (answer?.payload) await processor('wallet', access, { status: answer.payload.status });
    // A panel left without a choice counts as cancelled.
    return answer ?? { success: false, errorCode: I2CPushCardResponseErrorCode.CANCELED };
  },
  async verifyOtpCode({ otpCode }) {
    if (otpCode === CODE) return { success: true };
    // Whoever mistypes may try again: the kit waits for the right one.
    tell({ eventType: I2CPushCardEventType.INVALID_OTP });
    // This never settles, so code after an await of it doesn't run. The next attempt is a new call
    // with its own promise.
    return new Promise(() => {});
  },
  resendOtpCode: () => sendCode(),
  onPushCardEvent(handler) {
    listeners.add(handler);
    // The set holds a handler once, however often it is added, so a single call removes it.
    return () => listeners.delete(handler);
  },
};
