/*
 * Collects an e-mail address and starts the sign-in request, naming the screen that should follow.
 * The text lives in local state, while the loading flag and the error come from the registration
 * slice, so an error found here and one set elsewhere appear in the same place. The experiment's
 * side changes the wording and is logged with each submission; it does not change what is sent.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { onNoNetworkPress } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectNetworkConnected } from '@/state/shared/selectors';
import { Button } from '@/ui/buttons/Button';
import { InputField } from '@/ui/fields/InputField';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { isValidEmail } from '@/utils/emailAddress';
import { REBRANDED_INPUT_STRINGS as fieldCopy, SIGN_IN_STRINGS } from '../copy/registrationCopy';
import {
  selectRegistrationError,
  selectRegistrationLoading,
  setRegistrationError,
  signIn,
} from '../registrationSlice';
import { SignInType } from '../signInEnums';
import { FormHeading } from './FormHeading';
import { useFormOpening } from './useFormOpening';

/** Asks for the address to which a link and a code go. */
export default function SignInScreen() {
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState('');
  // Carries word from onPasted to the onChangeText that follows it. As a ref it is readable at
  // once, without waiting for a render, and it draws nothing.
  const wasPasted = useRef(false);
  const isLoading = useAppSelector(selectRegistrationLoading);
  const error = useAppSelector(selectRegistrationError);
  const isOnline = useAppSelector(selectNetworkConnected);
  const isBSide = useIsInMultivariateTest(MultivariateTests.BETTER_LOGIN_UX, MultivariateTestBucket.B_SIDE);

  useFormOpening();

  // Pasted text loses its outer blanks straight away, while typed text stays as it is until
  // submission. The mark is cleared after each change, so one paste does not affect the typing
  // that follows.
  const onChangeText = (text: string) => {
    setEmail(wasPasted.current ? text.trim() : text);
    wasPasted.current = false;
  };

  // Called by the button and by the keyboard's send key. An empty field disables the button but
  // not this function, so the check of the address further down is needed too. The tap is logged
  // first, even if nothing is sent.
  const onLoginSubmit = () => {
    logEvent({
      route: Routes.SignInScreen,
      component: 'primary_button',
      action: AnalyticsEventAction.TAPPED,
      extra: { isInLoginUXBSide: isBSide },
    });
    // Being offline is dealt with before the address is looked at, so an invalid one brings no
    // error message until there is a connection.
    if (!isOnline) return onNoNetworkPress();
    if (isValidEmail(email)) {
      // Phone keyboards add a blank to what they complete.
      const address = { type: SignInType.EMAIL, email: email.trim() };
      dispatch(signIn.request({ ...address, goToRoute: Routes.CheckEmailScreen }));
    } else {
      // Goes into the store and not into local state, because the field reads its message from
      // there.
      dispatch(setRegistrationError(fieldCopy.INVALID_EMAIL));
    }
  };

  return (
    <ScreenTemplate
      hasBackButton
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button
          label={SIGN_IN_STRINGS.BUTTON(isBSide)}
          onPress={onLoginSubmit}
          disabled={!email}
          isLoading={isLoading}
        />
      }
    >
      <FormHeading title={SIGN_IN_STRINGS.HEADER(isBSide)} text={SIGN_IN_STRINGS.TEXT(isBSide)} />
      <InputField
        label={fieldCopy.EMAIL_LABEL}
        placeholder={fieldCopy.EMAIL_PLACEHOLDER}
        value={email}
        onChangeText={onChangeText}
        // Told before the change itself.
        onPasted={() => {
          wasPasted.current = true;
        }}
        onSubmit={onLoginSubmit}
        errorMessage={error}
        keyboardType="email-address"
        returnKeyType="send"
        textContentType="emailAddress"
        autoComplete="email"
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingBottom: 24 } });
