/*
 * Picks the personal details out of the user's data and decides whether they are complete and of
 * age.
 */
import type { UserData } from '@/features/profile/user/userData';
import { isUnderAge } from '@/utils/dates';
import { isSSN } from './socialSecurityNumber';

export type AboutYou = Pick<
  UserData,
  'firstName' | 'lastName' | 'dateOfBirth' | 'email' | 'phoneNumber' | 'ssn'
>;

/**
 * False when there is no date of birth, so a missing date has to be checked separately.
 */
export const isUnder18 = (details?: Partial<AboutYou>) =>
  Boolean(details?.dateOfBirth) && isUnderAge(18, new Date(), details!.dateOfBirth!);

export function isAboutYouValid(details: AboutYou | undefined, requireSsn = false) {
  if (!details) return false;
  const { firstName, lastName, email, phoneNumber, dateOfBirth, ssn } = details;
  // Names, email and phone number only have to be non-empty: "ada@" passes.
  return (
    [firstName, lastName, email, phoneNumber, dateOfBirth].every(Boolean) &&
    !isUnder18(details) &&
    (!requireSsn || isSSN(ssn))
  );
}
