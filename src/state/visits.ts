let visits = 0;

/**
 * One after the other visits the app: a user, a visitor without an account, another user. What goes on for longer than
 * one call compares the visit it began in with the current one, since it may be meant for somebody who is gone.
 */
export const currentVisit = () => visits;

export const endVisit = () => {
  visits++;
};
