/*
 * Runs the card entry against a mocked kit, to see that only ids come back and that a rejected
 * call becomes an answer.
 */
import { cardEntry } from './cardEntry.native';

/**
 * Jest lifts jest.mock above this line and lets its factory use outer variables only if their
 * names begin with "mock". The kit is required inside a call, by which time this is set.
 */
const mockKit = { createPaymentMethod: jest.fn(), confirmSetupIntent: jest.fn() };
jest.mock('@stripe/stripe-react-native', () => mockKit);
// Beside the field for practice, this is the real thing.
jest.mock('./practiceCardEntry', () => ({ isTypedHere: () => false }));

it('hands the kit no more than the postal code, and takes names or an error from it', async () => {
  const paymentMethod = { id: 'pm_1', Card: { last4: '4242' } };
  mockKit.confirmSetupIntent.mockResolvedValueOnce({ setupIntent: { id: 'seti_1', paymentMethod } });
  expect(await cardEntry.confirmSetupIntent('secret', '97205')).toEqual({
    setupIntent: { id: 'seti_1', paymentMethodId: 'pm_1' },
  });
  expect(mockKit.confirmSetupIntent).toHaveBeenCalledWith('secret', {
    paymentMethodType: 'Card',
    paymentMethodData: { billingDetails: { address: { postalCode: '97205' } } },
  });

  // Rejected, not answered with an error: this takes the path through the catch.
  mockKit.createPaymentMethod.mockRejectedValueOnce(new Error('not ready'));
  expect(await cardEntry.createPaymentMethod('97205')).toEqual({ error: { message: 'Error: not ready' } });
});
