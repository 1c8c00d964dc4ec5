import { useEffect, useLayoutEffect } from 'react';
import { useAppDispatch } from '@/state/hooks';
import { setRegistrationError } from '../registrationSlice';

/** What the forms for signing in and up do when they open. */
export function useFormOpening() {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    // What went wrong the last time is over.
    dispatch(setRegistrationError(undefined));
  }, [dispatch]);
  useEffect(loadNextScreens, []);
}

/** Fetches what follows the form while the user is still busy: a screen that loads late shows empty. */
const loadNextScreens = () =>
  void Promise.all([
    import('./CheckEmailScreen'),
    import('./EnterCodeScreen'),
    import('./ResendSignUpEmailDrawer'),
    import('./VerifyingEmailScreen'),
    import('./EmailVerificationSucessScreen'),
    import('./EmailVerificationFailureScreen'),
  ]).catch(() => {}); // the screen itself tells when it can't be loaded
