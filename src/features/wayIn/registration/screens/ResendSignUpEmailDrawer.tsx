/*
 * Offers two ways on when an e-mail is missing, in a drawer that closes before either takes
 * effect. Pressing resend closes the drawer with the result 'resend', and the close callback then
 * dispatches the request; closing it without a result sends nothing. Choosing another address goes
 * through `finish` instead, which is handed the clean-up and the navigation. The address comes
 * from the store, and useLeaveUnless is given it before the drawer is drawn.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { navigatorPop } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { selectVerifiedPhoneNumber } from '../../authentication/authenticationSlice';
import { RESEND_MODAL_STRINGS as copy } from '../copy/registrationCopy';
import {
  registrationLoading,
  resendRegistrationEmail,
  selectIsNewUser,
  selectRegistrationEmail,
} from '../registrationSlice';
import { SignInType } from '../signInEnums';

/** For an e-mail that did not arrive: send it again, or type another address. */
export default function ResendSignUpEmailDrawer() {
  const dispatch = useAppDispatch();
  const email = useAppSelector(selectRegistrationEmail);
  useLeaveUnless(email);
  const phoneNumber = useAppSelector(selectVerifiedPhoneNumber);
  // The type parameter names the one result with which the drawer may be closed. The callback
  // tests merely whether there is a result, so a second kind would need a check of its own there.
  const drawer = useRef<DrawerWrapperRef<'resend'>>(null);

  // Chooses the request by whether a verified phone number is in the store. If there is one, the
  // address goes along as `maskedEmail` and not as the address to send to.
  const resend = () =>
    dispatch(
      resendRegistrationEmail.request(
        // After a sign-in by phone the address is masked: only the number leads to the mailbox.
        phoneNumber
          ? { type: SignInType.PHONE, phoneNumber, maskedEmail: email }
          : { type: SignInType.EMAIL, email },
      ),
    );

  return (
    <DrawerWrapper
      ref={drawer}
      maxHeight={250}
      onClose={navigatorPop}
      onCloseCallback={result => result && resend()}
      contentStyle={styles.content}
    >
      <ResendEmail email={email} onResend={() => drawer.current?.triggerAnimateClose('resend')} />
    </DrawerWrapper>
  );
}

/**
 * Rendered within DrawerWrapper, so useFinishDrawer is called from beneath the wrapper and not
 * beside it. Resending is left to the parent, which holds the drawer's ref.
 */
function ResendEmail({ email, onResend }: { email: string; onResend: () => void }) {
  const dispatch = useAppDispatch();
  const { navigate } = useStackNavigation();
  const isNewUser = useAppSelector(selectIsNewUser);
  const finish = useFinishDrawer();

  const tryDifferentEmail = () =>
    finish(() => {
      // The form shows its button as loading while registration loads, so the flag is cleared
      // before going there. Otherwise a request still marked as running could leave that button
      // loading.
      dispatch(registrationLoading(false));
      // The same flag that marks a new user picks the form, so the user returns to the kind of
      // form that fits them.
      navigate(isNewUser ? Routes.SignUpScreen : Routes.SignInScreen);
    });

  return (
    <>
      <Text centered size={TextSize.BODY} lineHeight={22}>
        <Text weight={TextWeight.BOLD} size={TextSize.BODY}>
          {email}
        </Text>
        {copy.INTRO}
      </Text>
      <Button label={copy.RESEND} onPress={onResend} style={styles.button} />
      <SecondaryButton label={copy.DIFFERENT_EMAIL} onPress={tryDifferentEmail} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: Spacing.XXS, paddingBottom: Spacing.XXS },
  button: { marginTop: Spacing.S },
});
