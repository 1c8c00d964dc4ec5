/*
 * Links cards for the subscription and for advances. Each linking route turns what the app sent
 * into CardFacts, asks fateOf what becomes of such a card, and starts a job that either carries a
 * failure or stores the card in the wallet when it ends. Until then the wallet names no new card.
 * A setup intent has to be created before link_card can use a Stripe card, and copies can be added
 * only to a card that is already in the wallet.
 */
import { type Backend, type BackendModule, refuse } from '../backend';
import { startJob, whenJobEnds } from '../jobs';
import {
  addCard,
  type CardFacts,
  cardAnswer,
  fateOf,
  keysOf,
  type Purpose,
  readSynapseCard,
  readTabapayCard,
  toCard,
  walletOf,
} from './cards';

/**
 * Carries facts rather than a Card, because a new card gets its place in the wallet only when the
 * job ends.
 */
type Linked = { userId: string; card: CardFacts; purposes: Purpose[] };
type Detail = { provider: string; payload: Record<string, any> };

const NO_PREPAID = {
  reason: 'cannot_use_prepaid_card',
  friendly_error_messages: ['Prepaid cards don’t work here. Try a debit card'],
};
/**
 * Only makes the refusal; callers throw it, so that nothing after it runs.
 */
const unknown = (field: string) => refuse(422, { errors: [{ field, code: 'unknown' }] });

/** "pm_visa_4242_3_2027_1f6": the browser's stand-in says what the card kit's maker would know by the id. */
function readPaymentMethod(id: unknown): CardFacts {
  // The example above gives visa, 4242, 3 and 2027. A missing id becomes the text "undefined",
  // which doesn't match and is refused like any other unknown one.
  const [, brand, last4, month, year] = /^pm_([a-z]+)_(\d{4})_(\d+)_(20\d\d)_/.exec(String(id)) ?? [];
  if (!brand || !last4) throw unknown('stripe_payment_method_id');
  return { brand, last4, month: Number(month), year: Number(year) };
}

/** The card that advances are to come to, and the security code if there was one. */
function readAdvanceCard(backend: Backend, userId: string, details: Detail[]) {
  const entry = (provider: string) => details.find(each => each.provider === provider)?.payload;
  const [synapse, tabapay] = [entry('synapse'), entry('tabapay')];
  // cardAnswer hands out "copy-" and the card's id for a card that has a copy. Sent back, it
  // stands for that card without any number, and it is looked up in the user's own wallet only.
  const copy = synapse?.encrypted_card_id ?? tabapay?.encrypted_card_id;
  if (copy) {
    const card = walletOf(backend, userId).cards.find(({ id }) => `copy-${id}` === copy);
    if (!card) throw unknown('encrypted_card_id');
    return { card };
  }
  // Test builds send one fixed card to the one provider: what was typed is what the other one gets.
  const fixed = synapse && readSynapseCard(backend, synapse.card_number, synapse.exp_date);
  const typed = tabapay && readTabapayCard(backend, tabapay.encrypted_card_data);
  // With both providers, tabapay's card wins and brings its security code; synapse's comes without
  // one.
  return typed ?? { card: fixed! };
}

/** How a card gets from the app's fields to whoever it is to pay, and be paid. */
export const cardLinking: BackendModule = backend => {
  const linked = whenJobEnds(backend, 'cardLinked', ({ userId, card: facts, purposes }: Linked) => {
    // addCard returns the known card if its last digits and expiry are the same, so linking it
    // again only changes what it is used for.
    const card = addCard(backend, userId, facts);
    const wallet = walletOf(backend, userId);
    for (const purpose of purposes) wallet[purpose] = card.id;
    // From now on cardAnswer gives this card an encrypted_card_id, which readAdvanceCard accepts
    // in place of a number.
    if (purposes.includes('advance')) card.isCopied = true;
  });
  const intents = () => backend.keep('setupIntents', () => ({}) as Record<string, string>);

  // toCard doesn't store anything. For a second card the answer already says "card-<user>-2", the
  // id that addCard gives at the end if the wallet hasn't grown meanwhile.
  const answerOf = (userId: string, facts: CardFacts) => {
    const { checks, ...card } = cardAnswer(backend, toCard(backend, userId, facts));
    return card;
  };
  const linkForSubscription = (userId: string, card: CardFacts) => {
    // Despite its name, advanceRefusal also supplies the text for a dead card here. Cards that are
    // refused for advances alone, like 1002 and 1003, pass and can pay for the subscription.
    const { isPrepaid, isDead, advanceRefusal } = fateOf(card.last4);
    if (isDead) {
      const friendly_error_messages = [advanceRefusal?.text];
      const failure = { reason: 'declined', friendly_error_messages };
      return startJob(backend, { failure, errors: [{ reason: 'exception' }] });
    }
    if (isPrepaid) return startJob(backend, { failure: NO_PREPAID, errors: [] });
    return startJob(backend, {
      extra: answerOf(userId, card),
      atEnd: linked({ userId, card, purposes: ['subscription'] }),
    });
  };

  // Of each pair only the public half goes out. The private one decrypts what the app sends back,
  // in readTabapayCard and readSynapseCard.
  return {
    'GET api/v1/public_keys': () => ({
      data: Object.entries(keysOf(backend)).map(([provider, { publicKey }]) => ({
        id: `key-${provider}`,
        type: 'public_key',
        attributes: { provider, value: { pem: publicKey } },
      })),
    }),

    'POST api/v2/payment_methods/create_stripe_setup_intent': ({ userId }) => {
      // Intents are not removed here, so counting them gives a new id each time: seti_1, then
      // seti_2.
      const id = `seti_${Object.keys(intents()).length + 1}`;
      intents()[id] = userId;
      return startJob(backend, { takes: 1000, extra: { client_secret: `${id}_secret_local` } });
    },

    'POST api/v2/payment_methods/link_card': ({ userId, body }) => {
      const { purposes = [], card_details: details = [] }: { purposes?: string[]; card_details?: Detail[] } =
        body;
      if (!details.length || !purposes.length) throw unknown('purposes');
      const stripe = details.find(({ provider }) => provider === 'stripe')?.payload;
      // An intent that doesn't exist fails this as well as one that was made for somebody else.
      if (stripe && intents()[stripe.stripe_setup_intent_id] !== userId)
        throw unknown('stripe_setup_intent_id');

      const paying = stripe && readPaymentMethod(stripe.stripe_payment_method_id);
      const advance: { card: CardFacts; code?: string } | undefined = purposes.includes('cash_advance')
        ? readAdvanceCard(backend, userId, details)
        : undefined;
      // The security code can outweigh the digits: 4242 with the code 902 meets the fate of 1002,
      // avs_failed.
      const advanceFate = advance && fateOf(advance.card.last4, advance.code);
      const payingFate = paying && fateOf(paying.last4);
      // Any refusal for advances stops the whole request, the subscription's part included. The
      // paying card stops it only when it is dead, so a prepaid one may still pay.
      const refusal =
        advanceFate?.advanceRefusal ?? (payingFate?.isDead ? payingFate.advanceRefusal : undefined);
      if (refusal) {
        const { reason, category, text } = refusal;
        const errors = text ? [{ reason: text }] : [];
        return startJob(backend, { failure: { reason, error_category: category }, errors });
      }
      const own: Purpose[] = [];
      if (paying) own.push('subscription');
      if (advance) own.push('advance');
      // When both were sent, the paying card's facts are stored for both purposes. An advance card
      // alone is linked without being described in the answer.
      return startJob(backend, {
        extra: paying ? { stripe: answerOf(userId, paying) } : {},
        atEnd: linked({ userId, card: paying ?? advance!.card, purposes: own }),
      });
    },

    'POST api/v2/payment_methods/link_stripe_card': ({ userId, body }) =>
      linkForSubscription(userId, readPaymentMethod(body.stripe_payment_method_id)),

    'POST api/v1/payment_methods/change_default_stripe_card': ({ userId, body }) => {
      const card = walletOf(backend, userId).cards.find(({ id }) => id === body.id);
      if (!card) throw unknown('id');
      // The card is known already, so the job's end adds none and only points the subscription at
      // it.
      return linkForSubscription(userId, card);
    },

    'POST api/v2/payment_methods/desirable_card/subscription': ({ body }) => {
      const { reason, ...messages } = NO_PREPAID;
      return fateOf(String(body.last_4_digits)).isPrepaid
        ? { desirable: false, failure_reason: reason, ...messages }
        : { desirable: true };
    },

    /** Copies of a card that was just linked, by which it can serve advances one day. */
    'POST api/v1/encrypted_cards': ({ userId, body }) => {
      const { stripe_fingerprint, encrypted_tabapay_card_details: tabapay } = body;
      const { encrypted_card_number: number, encrypted_expiry_date: expiry } = body;
      const card = walletOf(backend, userId).cards.find(
        ({ id }) => `fingerprint-${id}` === stripe_fingerprint,
      );
      if (!card) throw unknown('stripe_fingerprint');
      // The results are dropped: reading only proves that the copy can be decrypted. A copy that
      // can't be throws before the card is marked.
      if (tabapay) readTabapayCard(backend, tabapay);
      if (number) readSynapseCard(backend, number, expiry);
      // Once set, the mark stays, even if a later request brings no copy.
      card.isCopied ||= Boolean(tabapay || number);
    },
  };
};
