type Step = () => Generator<any, any, any>;

/**
 * Steps of the start-up that features run again, after a sign-in for instance. The app sets them: it stands above
 * the features.
 */
export const startUpSteps: { initialize: Step; endLeaving: Step } = {
  *initialize() {},
  /** Writes everything, and forgets that a user is leaving: a restart would otherwise log out whoever comes next. */
  *endLeaving() {},
};
