/*
 * Encrypts a card with the public keys of a test backend and lets that backend read it back, which
 * proves the format as well as the encryption. It also covers input that must give nothing, and
 * the payload that is built from the entries of a link.
 */
import { keysOf, readSynapseCard, readTabapayCard } from '@backend/advances/cards';
import { createBackend } from '@backend/backend';
import { device } from '@/platform/testing/device';
import { encryptSynapseCardData, encryptTabapayCardData } from './cardEncryption';
import { createTabapayPayloadFormat, generateLinkCardPayload } from './linkPayloads';

// The encryption logs events as it goes. This stub swallows the interactions.
jest.mock('@/analytics/interactionsApi', () => ({ interactionsApi: { logInteraction: () => {} } }));

const backend = createBackend([]);
const { synapse, tabapay } = keysOf(backend);
/**
 * The number has spaces and the year two digits, 31, which must come back as 2031.
 */
const card = {
  complete: true,
  number: '4242 4242 4242 4242',
  cvc: '123',
  expiryMonth: 9,
  expiryYear: 31,
  last4: '4242',
};
const facts = { last4: '4242', month: 9, year: 2031, brand: 'visa' };

beforeEach(() => device.reset());

it('encrypts a card so that its provider can read it, and nobody else', async () => {
  const text = encryptTabapayCardData(tabapay.publicKey, card)!;
  // Letters, digits, underscore and hyphen only: no plus, slash or padding is left.
  expect(text).toMatch(/^[\w-]+$/);
  expect(readTabapayCard(backend, text)).toEqual({ card: facts, code: '123' });

  const encrypted = (await encryptSynapseCardData(synapse.publicKey, card))!;
  const { encryptedCardNumber, encryptedExpiryDate } = encrypted;
  // The first six digits, counted after the spaces are taken out.
  expect(encrypted).toMatchObject({ cardBin: '424242', expiryYear: 2031 });
  expect(readSynapseCard(backend, encryptedCardNumber, encryptedExpiryDate)).toEqual(facts);
  // The same card never looks the same.
  expect(encryptTabapayCardData(tabapay.publicKey, card)).not.toBe(text);
});

it('gives nothing for a card that lacks a part, or for a key that is none', async () => {
  // A month of 0 counts as missing, just as an absent one does.
  expect(encryptTabapayCardData(tabapay.publicKey, { ...card, expiryMonth: 0 })).toBeUndefined();
  // Here every part is present, but the key can't be read. The failure is caught and becomes
  // undefined.
  expect(encryptTabapayCardData('local', card)).toBeUndefined();
  expect(await encryptSynapseCardData('', card)).toBeUndefined();
  expect(await encryptSynapseCardData(synapse.publicKey, { complete: false })).toBeUndefined();
});

it('links a card for what its entries are good for', () => {
  const stripe = { provider: 'stripe', payload: {} } as const;
  // Given both an encrypted card and the id of a stored one, the payload carries the id alone.
  const stored = createTabapayPayloadFormat({ encryptedTabapayCardData: 'x', encryptedCardId: 'copy-1' });
  expect(stored.payload).toEqual({ encrypted_card_id: 'copy-1' });
  // The purposes are not passed in: they follow from the two entries.
  expect(generateLinkCardPayload({ stripePayload: stripe, tabapayPayload: stored })).toEqual({
    purposes: ['subscription', 'cash_advance'],
    card_details: [stripe, stored],
  });
});
