/*
 * Checks which values redactSensitiveParams masks, by key and by place, and which it leaves alone.
 * One test follows a whole record through it, two tables try spellings of secret keys and harmless
 * lookalikes, and the last test covers secrets that spread to what lies below them.
 */
import { redactSensitiveParams } from './redaction';

it('masks the card and the address, as long as they were, and keeps the shape of the rest', () => {
  const data = {
    cardNumber: '4242424242424242',
    expiryMonth: 12,
    address: { line1: '1 Main St', line2: null, city: 'Reno', state: 'NV', zip: 89501 },
    names: ['Ann', 'Bo'],
    errors: [{ field: 'zip', zip: '1' }, ['kept', { city: 'Rome' }]],
    amount: 25,
    on: new Date(0),
  };
  const copy = redactSensitiveParams(data);
  // A mask is as long as the value written as text: 12 gives two asterisks, null gives four and
  // 89501 gives five. The address is a record and keeps its shape, with line1 readable, and the
  // date is returned untouched.
  expect(copy).toEqual({
    cardNumber: '****************',
    expiryMonth: '**',
    address: { line1: '1 Main St', line2: '****', city: '****', state: '**', zip: '*****' },
    names: ['Ann', 'Bo'],
    errors: [{ field: 'zip', zip: '*' }, ['kept', { city: '****' }]],
    amount: 25,
    on: new Date(0),
  });
  expect(data.cardNumber).toBe('4242424242424242');
});

it.each([
  ['card_number', 'CARD-NUMBER', 'debitCardNumber', 'cardnumber', 'CardNo', 'card_num'],
  ['securityCode', 'security-code', 'CVV', 'cvc2', 'cardCvv', 'card_verification_value'],
  ['passcode', 'newPassCode', 'PIN', 'current_pin', 'password'],
  ['ssn', 'SSN', 'userSSN', 'ssnLast4', 'SSNLast4', 'social_security_number'],
  ['accountNumber', 'account_number', 'routingNumber', 'ROUTING-NUMBER'],
  ['token', 'accessToken', 'processor_token', 'tokens', 'Authorization'],
])('masks secrets however their keys are spelt: %s, %s, %s …', (...keys) => {
  // The key stands beside the result so that a failing comparison shows which spelling was missed.
  for (const key of keys)
    expect([key, redactSensitiveParams({ [key]: 'abc' })]).toEqual([key, { [key]: '***' }]);
});

// Each of these comes close to a rule: "businessname" contains "ssn", "company" contains "pan",
// and "card not" begins like "card no". Short names must match as whole words, and "state" must be
// the entire key.
it.each(['businessName', 'business_name', 'spinner', 'company', 'cardNotActive', 'pinnedAt', 'statement'])(
  'does not take %s for a secret',
  key => expect(redactSensitiveParams({ [key]: 'abc' })).toEqual({ [key]: 'abc' }),
);

it('finds secrets in lists, in records, and in the request of a failure', () => {
  const failure = Object.assign(new Error('Refused'), { configuration: { body: '{"pin":"1234"}' } });
  // "number" is no secret by itself but becomes one below "card" or "cards", while brand stays
  // readable. Below token everything is masked, and the error shrinks to its message, so its
  // configuration is gone.
  expect(
    redactSensitiveParams({
      passcode: ['1', '2'],
      token: { value: 'abc', scopes: ['read'] },
      card: { number: '4242', brand: 'visa' },
      cards: [{ number: '4242' }],
      error: failure,
    }),
  ).toEqual({
    passcode: ['*', '*'],
    token: { value: '***', scopes: ['****'] },
    card: { number: '****', brand: 'visa' },
    cards: [{ number: '****' }],
    error: 'Refused',
  });
});
