import { canBorrow, chooseRepaymentDate } from './requestRules';

it.each([
  [true, true, true],
  [true, false, false],
  [false, true, false],
  [false, false, false],
])('terms agreed to: %s, bank account: %s; can borrow: %s', (isTermsChecked, isACHPermissionChecked, can) =>
  expect(canBorrow({ isTermsChecked, isACHPermissionChecked })).toBe(can),
);

it.each([
  [{ proposed: '2027-03-12' }, '2027-03-12'],
  [{ chosen: '2027-03-19', proposed: '2027-03-12' }, '2027-03-19'],
  [{ payday: '2027-03-26', chosen: '2027-03-19', proposed: '2027-03-12' }, '2027-03-26'],
  [{}, undefined],
])('repays %j on %s', (days, day) => expect(chooseRepaymentDate(days)).toBe(day));
