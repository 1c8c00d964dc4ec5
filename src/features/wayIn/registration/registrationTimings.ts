/** In milliseconds. */
export const registrationTimings = {
  /** Before the first element of a staged animation shows. */
  START_TIME: 1100,
  /** Added for each further element. */
  OFFSET_TIME: 400,
  /** How long sign-up and sign-in rest before they move on, so that the busy button can be seen. */
  UI_DELAY: 1000,
} as const;
