/*
 * Runs form rules and the email check on sample texts and compares the first error message, or its
 * absence, with the expected one. Birthdays are computed from the current date, so the age limit
 * is tested to the day.
 */
import { subDays, subYears } from 'date-fns';
import { formatDate, US_DOB_DATE_FORMAT } from './dates';
import { isValidEmail } from './emailAddress';
import { validationRules } from './validation';

/**
 * Undefined means the value passed.
 */
const messageOf = (rule: keyof typeof validationRules, value: unknown) =>
  validationRules[rule].safeParse(value).error?.issues[0]?.message;

it('tells amounts and phone numbers from other texts', () => {
  const refused = (rule: 'currency' | 'phoneNumber', texts: string[]) =>
    texts.filter(text => messageOf(rule, text));
  // Without the m flag, $ matches only at the very end, so even a trailing line break is refused.
  expect(refused('currency', ['12', '12.5', '12.50', '12.', '.5', '12.505', '1,200', '-3', '12\n'])).toEqual([
    '12.',
    '.5',
    '12.505',
    '1,200',
    '-3',
    '12\n',
  ]);
  expect(refused('phoneNumber', ['1234567890', '(123) 456-7890', '123456789', '12345678901'])).toHaveLength(
    3,
  );
});

it('lets in adults only', () => {
  const birthday = subYears(new Date(), 18);
  // Subtracting -1 adds a day: this person turns 18 tomorrow.
  const dayLater = subDays(birthday, -1);
  expect(messageOf('dob', formatDate(birthday, US_DOB_DATE_FORMAT))).toBeUndefined();
  expect(messageOf('dob', formatDate(dayLater, US_DOB_DATE_FORMAT))).toBe(
    'You must be 18 or over to use Fenu',
  );
  // An unreadable date counts as under age.
  expect(messageOf('dob', '31 Foo 1990')).toBe('You must be 18 or over to use Fenu');
  expect([messageOf('dob', ''), messageOf('dob', undefined)]).toEqual(
    Array(2).fill('This is a required field'),
  );
});

it('takes a text that holds an address for an address', () => {
  // Spaces around the @ break up the last one.
  expect(['Mail ada@fenu.test now', 'ada@fenu', '@fenu.test', 'ada @ fenu.test'].map(isValidEmail)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
