/*
 * Lets the user check or correct their e-mail address, give consent and ask for the verification
 * mail. The button only dispatches the request; moving on is left to the effect that watches the
 * verification status in the store. PROCESSING leads to the page that waits for the link, VERIFIED
 * straight to the target. That target comes from the route and is handed both to the request and
 * to the waiting page.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { z } from 'zod';
import { FlowType } from '@/config/enumerations';
import { selectUserData } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { CheckBox } from '@/ui/choices/CheckBox';
import { InputField } from '@/ui/fields/InputField';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { TestIds } from '@/utils/testIds';
import { submitEmailForVerification, verificationFlowTrackingEvent } from '../verificationActions';
import { verificationCopy } from '../verificationCopy';
import { VerificationEvent } from '../verificationEvents';
import { selectEmailVerificationStatus, selectIsVerificationLoading } from '../verificationSlice';
import { VerificationStatus } from '../verificationStatus';

declare module '@/navigation/routes' {
  interface RouteParams {
    VerifyEmailAddressScreen: { onSuccessGoToRoute?: RouteName; sourceRegistrationFlow?: string };
  }
}

const copy = verificationCopy.VerifyEmailAddressScreen;
/**
 * The pipe goes on to the format check only when the first one has passed, so an empty field gives
 * MISSING alone and `abc` gives INVALID.
 */
const emailVerification = z.string().min(1, copy.MISSING).pipe(z.email(copy.INVALID));

/** Confirms the address to which the proof is sent. */
export default function VerifyEmailAddressScreen({
  navigation,
  route,
}: ScreenProps<'VerifyEmailAddressScreen'>) {
  const { onSuccessGoToRoute, sourceRegistrationFlow } = route.params ?? {};
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectEmailVerificationStatus);
  const isLoading = useAppSelector(selectIsVerificationLoading);
  // The stored address is only the starting value: a later change of the user data does not
  // overwrite what has been typed. Without a stored address the field starts empty.
  const [email, setEmail] = useState(useAppSelector(selectUserData).email ?? '');
  // Consent starts as false on each opening of the page and is not part of the request; it just
  // holds the button back.
  const [isConsentGiven, setIsConsentGiven] = useState(false);
  // Worked out anew on each render, so the button and the message under the field agree about the
  // same text. An empty field therefore shows its message from the start.
  const check = emailVerification.safeParse(email);

  useOnOpen(() => {
    const event = VerificationEvent.VERIFY_EMAIL_PAGE_LOAD;
    dispatch(verificationFlowTrackingEvent({ event, type: FlowType.SUCCESS }));
  });

  // A status that changes while another page lies above is for that page.
  const isFirst = useRef(true);
  // The first run counts even if the page has no focus yet, so a status that is already PROCESSING
  // or VERIFIED on opening moves the user on at once. Later runs count only while the page is in
  // front; otherwise this page and the one above it could both navigate on the same change.
  useOnChange(() => {
    const counts = isFirst.current || navigation.isFocused();
    isFirst.current = false;
    if (!counts) return;
    if (status === VerificationStatus.PROCESSING) {
      // The target goes along, because the later pages have no other source for it.
      navigation.navigate(Routes.VerifyEmailAddressSentScreen, { ...sideways, onSuccessGoToRoute });
    } else if (status === VerificationStatus.VERIFIED && onSuccessGoToRoute) {
      // Without a target, a verified address leaves the user on this page.
      navigation.navigate(onSuccessGoToRoute, sideways);
    }
  }, [status]);

  return (
    <ScreenTemplate
      hasBackButton
      testID={TestIds.VERIFY_EMAIL_ADDRESS_SCREEN}
      onBack={() => {
        // Once the page has lost focus, a further press would otherwise be tracked again and take
        // away another page.
        if (!navigation.isFocused()) return;
        const event = VerificationEvent.CHECKLIST_PAGE_HEADER_ACTION;
        dispatch(verificationFlowTrackingEvent({ event, type: FlowType.EVENT, data: { action: 'back' } }));
        navigation.goBack();
      }}
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button
          label={copy.CTA}
          disabled={!check.success || !isConsentGiven}
          isLoading={isLoading}
          onPress={() =>
            dispatch(
              submitEmailForVerification.request({ email, onSuccessGoToRoute, sourceRegistrationFlow }),
            )
          }
        />
      }
    >
      <Header centered uppercase weight={HeaderWeight.BOLD} size={44} lineHeight={48}>
        {copy.TITLE}
      </Header>
      <Text centered color={rebrandColors.blackTint1} lineHeight={20} style={styles.subtitle}>
        {copy.SUBTITLE}
      </Text>
      <InputField
        label={copy.EMAIL}
        placeholder={copy.EMAIL_PLACEHOLDER}
        value={email}
        onChangeText={text => setEmail(text.trim())}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoCapitalize="none"
        returnKeyType="done"
        errorMessage={check.error?.issues[0]?.message}
      />
      <CheckBox
        label={copy.CONSENT}
        labelProps={{ color: rebrandColors.grey, lineHeight: 20 }}
        isChecked={isConsentGiven}
        onPress={() => setIsConsentGiven(!isConsentGiven)}
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S, paddingBottom: Spacing.M, gap: Spacing.S },
  subtitle: { marginBottom: Spacing.S },
});
