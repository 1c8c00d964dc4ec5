type Step = () => Generator<any, any, any>;

/**
 * Steps of the start-up that features run again, after a sign-in for instance. The app sets them: it stands above
 * the features.
 */
export const startUpSteps: { initialize: Step } = {
  *initialize() {},
};
