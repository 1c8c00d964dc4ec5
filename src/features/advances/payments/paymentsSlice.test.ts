/*
 * Checks the slice's flags for repaying an advance and linking a card by running sequences of
 * actions through the bare reducer, without a store or sagas.
 */
import type { AnyAction } from '@/state/reducer';
import { getSalaryAdvanceData } from '../salaryAdvance/salaryAdvanceActions';
import { cardLinkEnded, getPaymentMethods, linkCard, repayAdvance } from './paymentActions';
import { paymentsSlice } from './paymentsSlice';

const { reducer, initialState } = paymentsSlice;
/**
 * Folds the actions over the initial state from left to right, so their order in a test is the
 * order in which they happen.
 */
const after = (...actions: AnyAction[]) => actions.reduce(reducer, initialState);
const pay = repayAdvance.request({ source: 'manage_salary_advance_ui' });
const advance = (state: string, loanStatus?: string) =>
  getSalaryAdvanceData.success({ state, loanStatus } as never);

// A row holds its title, the actions, and the expected processingRepayment and isAdvanceRepaid.
// The last two rows on records differ only in loanStatus: 'processing_repayment' keeps the repaid
// mark, 'active' clears it.
it.each<[string, AnyAction[], boolean, boolean]>([
  ['a payment is on its way', [pay], true, false],
  ['the books are read meanwhile', [pay, advance('active-loan')], true, false],
  ['it has gone through', [pay, repayAdvance.success()], false, true],
  ['it is asked for once more', [pay, repayAdvance.success(), pay], false, true],
  [
    'the record still says that it is being paid',
    [pay, repayAdvance.success(), advance('active-loan', 'processing_repayment')],
    false,
    true,
  ],
  ['there is another advance', [pay, repayAdvance.success(), advance('active-loan', 'active')], false, false],
  ['it has failed', [pay, repayAdvance.failure()], false, false],
])('while %s', (_, actions, isProcessing, isRepaid) => {
  const { processingRepayment, isAdvanceRepaid } = after(...actions);
  expect([processingRepayment, isAdvanceRepaid]).toEqual([isProcessing, isRepaid]);
});

it('keeps the button of a card’s link busy while other things are fetched, and until its page leaves', () => {
  // The failed fetch lowers isLoading, so only isLinkingCard can still show that the link is
  // running.
  const link = [linkCard.request({} as never), getPaymentMethods.request(), getPaymentMethods.failure()];
  const { isLinkingCard, isLoading } = after(...link);
  expect([isLinkingCard, isLoading]).toEqual([true, false]);
  expect(after(...link, linkCard.success()).isLinkingCard).toBe(true);
  expect(after(...link, linkCard.success(), cardLinkEnded()).isLinkingCard).toBe(false);
});
