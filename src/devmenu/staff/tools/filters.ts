import type { TestingNotification, TestingUser } from '../../pawGateRecords';

const MOST_LETTERS = 40;

/** A long name gives its first 40 letters, or 40 in all, dots included. */
export const truncateName = (name: string, areDotsIncluded = false) =>
  name.length > MOST_LETTERS ? `${name.slice(0, MOST_LETTERS - (areDotsIncluded ? 3 : 0))}...` : name;

export const filterTestingUsers = (users: TestingUser[], term: string) => {
  const wanted = term.toLowerCase();
  return users.filter(({ id, name }) => id.includes(wanted) || name.toLowerCase().includes(wanted));
};

/** Keys are in lower case. */
export const filterNotifications = (notifications: TestingNotification[], term: string) =>
  notifications.filter(({ key }) => key.includes(term.toLowerCase()));
