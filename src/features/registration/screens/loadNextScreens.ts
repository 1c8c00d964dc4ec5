/** Fetches what follows a form or a link while the user is still busy: a screen that loads late shows empty. */
export const loadNextScreens = () =>
  void Promise.all([
    import('./CheckEmailScreen'),
    import('./EnterCodeScreen'),
    import('./ResendSignUpEmailDrawer'),
    import('./VerifyingEmailScreen'),
    import('./EmailVerificationSucessScreen'),
    import('./EmailVerificationFailureScreen'),
  ]).catch(() => {}); // the screen itself tells when it can't be loaded
