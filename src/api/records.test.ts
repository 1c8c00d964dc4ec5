/*
 * Pins down how JSON:API documents, key names, flags and job errors from the backend become what
 * the app works with. Whole results are compared, so a changed key or order fails too.
 */
import { buildAsyncJobErrors } from './jobErrors';
import {
  convertStringToBoolean,
  deserializeJsonObject,
  hyphenatedObjectPropsToCamelCase,
  toSnakeCase,
} from './records';

it('reads a document with its related records, also where they lead back', () => {
  const login = { type: 'login', id: '1' };
  const account = { type: 'account', id: '7' };
  const document = {
    data: [
      { ...login, attributes: { 'provider-name': 'Bank' }, relationships: { accounts: { data: [account] } } },
    ],
    included: [
      {
        ...account,
        attributes: { balance_now: 5 },
        relationships: { 'bank-login': { data: login }, owner: { data: null }, branch: null },
      },
    ],
  };

  // The account's fields come from `included`. Its `bank-login` leads back to login/1, which
  // already stands above it, so only id and type remain there: otherwise the two would nest
  // without end. `owner` keeps its null, while `branch`, which has no data at all, gives no field.
  expect(deserializeJsonObject(document)).toEqual([
    {
      ...login,
      providerName: 'Bank',
      accounts: [{ ...account, balanceNow: 5, bankLogin: login, owner: null }],
    },
  ]);
});

it('keeps the backend’s odd rules for names and flags', () => {
  expect(['vordaMonthly', 'plan12', 'plan0', 'Plan', ''].map(toSnakeCase)).toEqual([
    'vorda_monthly',
    'plan_1_2',
    'plan0',
    '_plan',
    '',
  ]);
  expect(hyphenatedObjectPropsToCamelCase([{ 'a-b': [{ c_d: null }] }])).toEqual([{ aB: [{ cD: null }] }]);
  // Only the exact text counts: even the boolean `true` gives false.
  expect(convertStringToBoolean({ a: 'true', b: 'TRUE', c: true, d: '1' })).toEqual({
    a: true,
    b: false,
    c: false,
    d: false,
  });
});

it('puts the errors of a job beside the fields they are about', () => {
  const errors = [
    { field: 'address.us_state', code: 'x' },
    { field: 'base', code: 'y' },
    { field: 'city', code: 'z' },
  ];
  // The error on `base` gives way to the job's reason, and its code is dropped.
  expect(buildAsyncJobErrors(errors, 'why')).toEqual([
    { type: 'form-error', field: 'address.state', message: 'x' },
    { type: 'normal', reason: 'why' },
    { type: 'form-error', field: 'city', message: 'z' },
  ]);
  expect(buildAsyncJobErrors([], '')).toEqual([{ type: 'normal', reason: '' }]);
});
