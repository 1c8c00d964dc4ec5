/*
 * Draws the page on which a cell number is entered and then proved with a code. All state and all
 * requests live in usePhoneCheck; the page only picks what to show from its flags and passes
 * presses and text back to it. Three bodies take turns: a spinner while the experiment is being
 * looked up, the number with its consents, and the code entry. The footer changes along with them,
 * between sending the number and asking for a new code.
 */
import { StyleSheet, View } from 'react-native';
import { PasscodeEntry } from '@/features/wayIn/twoFactor/PasscodeEntry';
import type { ScreenProps } from '@/navigation/navigationHooks';
import type { RouteName } from '@/navigation/routes';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { CheckBox } from '@/ui/choices/CheckBox';
import { InputField } from '@/ui/fields/InputField';
import { LineIcon, LineIconMargin, LineIconSize } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { TestIds } from '@/utils/testIds';
import { maskUSPhoneNumber, typedUSPhoneNumber } from '@/utils/text';
import { verificationCopy } from '../verificationCopy';
import { type PhoneCheck, usePhoneCheck } from './usePhoneCheck';

declare module '@/navigation/routes' {
  interface RouteParams {
    VerifyPhoneNumberScreen: {
      onSuccessGoToRoute?: RouteName;
      /**
       * Changes the title of the number entry, and nothing else on the page.
       */
      isChangingNumber?: boolean;
      /** The number is settled, and only shown. */
      uneditablePhoneNumber?: string;
      /**
       * Unlike uneditablePhoneNumber, this keeps the input field on the page, but disabled.
       */
      phoneNumberEditingDisabled?: boolean;
      /**
       * Travels with the analytics events and picks the flow that they name; the page looks the
       * same with it.
       */
      isCBCOffboarding?: boolean;
      /**
       * Sent along with the number when it is submitted for verification.
       */
      sourceRegistrationFlow?: string;
      /**
       * Counts as true when left out. The notice also gives way to the second checkbox when both
       * consents are asked for.
       */
      show2FANotice?: boolean;
      /** The number is looked up, and gets no code. */
      isInSignInFlow?: boolean;
    };
  }
}

const copy = verificationCopy.VerifyPhoneNumberScreen;
/**
 * The number of boxes in the code entry, which must match the length of the codes that are sent.
 */
const CODE_LENGTH = 4;

/** Takes a cell number, and the code that was sent to it. */
export default function VerifyPhoneNumberScreen({ route }: ScreenProps<'VerifyPhoneNumberScreen'>) {
  // The hook destructures the params and looks for a key with the in operator. Both would throw on
  // undefined, so a page opened without params gets an empty object.
  const params = route.params ?? {};
  const check = usePhoneCheck(params);
  const { isEnteringCode, phoneNumber } = check;
  // The order matters: while a code is being entered its title wins, even for somebody who is
  // changing the number.
  const title = () => {
    if (isEnteringCode) return copy.TITLE_CODE_ENTRY;
    if (params.isChangingNumber) return copy.TITLE_UPDATING;
    return check.isSigningIn ? copy.TITLE_SIGN_IN_FLOW : copy.TITLE;
  };
  const subtitle = isEnteringCode ? copy.IT_WAS_SENT_TO(maskUSPhoneNumber(phoneNumber)) : copy.SUBTITLE;
  // Preparing comes first, because the bucket of the experiment decides which checkboxes the
  // number entry shows. Drawn earlier, the form could change under the user's finger.
  const body = () => {
    if (check.isPreparing) return <Preparing />;
    if (!isEnteringCode) return <NumberEntry check={check} params={params} />;
    return (
      <PasscodeEntry
        digits={CODE_LENGTH}
        onComplete={check.submitCode}
        isProcessing={check.isLoading}
        hasError={check.hasCodeError}
      />
    );
  };

  // The button for a new code sends nothing by itself. It leads back to the number entry, where
  // the number has to be submitted again.
  return (
    <ScreenTemplate
      hasBackButton
      onBack={check.goBack}
      testID={TestIds.VERIFY_PHONE_NUMBER_SCREEN}
      contentContainerStyle={styles.content}
      FixedFooter={
        isEnteringCode ? (
          <SecondaryButton label={copy.NEW_CODE} onPress={check.askForNewCode} />
        ) : (
          <Button
            label={check.isSigningIn ? copy.CTA_SIGN_IN_FLOW : copy.CTA}
            disabled={!check.canSubmit}
            isLoading={check.isPreparing || check.isLoading}
            onPress={check.submit}
          />
        )
      }
    >
      <View style={styles.heading}>
        <Header centered uppercase weight={HeaderWeight.BOLD} size={44} lineHeight={48}>
          {title()}
        </Header>
        {!check.isPreparing && (
          <Text centered size={TextSize.BODY} lineHeight={22} color={rebrandColors.grey}>
            {subtitle}
          </Text>
        )}
      </View>
      {body()}
    </ScreenTemplate>
  );
}

/**
 * Stands in for the form until the hook knows which consents to ask for.
 */
const Preparing = () => (
  <View style={styles.preparing}>
    <LoadingSpinner isAlternate style={styles.spinner} />
    <Text centered>{copy.LOADING}</Text>
  </View>
);

/**
 * The params are never undefined here, since the screen has already put an empty object in their
 * place.
 */
type EntryProps = {
  check: PhoneCheck;
  params: NonNullable<ScreenProps<'VerifyPhoneNumberScreen'>['route']['params']>;
};

/**
 * Shows the number as plain text, in a disabled field or in an open one, depending on the params.
 * The identity consent is always asked for; below the number there is either the second consent
 * or, at most, the notice, never both.
 */
function NumberEntry({ check, params }: EntryProps) {
  const { uneditablePhoneNumber, phoneNumberEditingDisabled, show2FANotice = true } = params;
  // The mask is for display only: the hook keeps 2025550199 while the field shows (202) 555-0199.
  // Typed text therefore goes through typedUSPhoneNumber, together with the previous number,
  // before it is stored.
  const masked = maskUSPhoneNumber(check.phoneNumber);
  return (
    <View style={styles.form}>
      {uneditablePhoneNumber ? (
        <View>
          <Text size={TextSize.FOOTNOTE}>{copy.CELL_NUMBER}</Text>
          <Text size={TextSize.BODY}>{masked}</Text>
        </View>
      ) : (
        <InputField
          label={copy.CELL_NUMBER}
          placeholder={copy.CELL_NUMBER_PLACEHOLDER}
          value={masked}
          textContentType="telephoneNumber"
          keyboardType="number-pad"
          returnKeyType="done"
          editable={!phoneNumberEditingDisabled}
          isDisabled={phoneNumberEditingDisabled}
          onChangeText={text => check.setPhoneNumber(typedUSPhoneNumber(text, check.phoneNumber))}
        />
      )}
      {!check.needsBothConsents && show2FANotice && (
        <View style={styles.notice}>
          <LineIcon
            name={LineIconName.PADLOCK_LOCKED}
            size={LineIconSize.LARGE}
            margin={LineIconMargin.NONE}
            color={colorRoles.content.tertiary}
          />
          <Text lineHeight={20} color={colorRoles.content.tertiary} style={styles.noticeText}>
            {copy.AUTH_NOTE}
          </Text>
        </View>
      )}
      <CheckBox
        label={copy.IDENTITY_VERIFICATION_CHECKBOX}
        labelProps={{ color: rebrandColors.grey, lineHeight: 20 }}
        isChecked={check.consents.consentsToIdentityVerification}
        onPress={check.handleIdentityVerificationCheckboxPress}
      />
      {check.needsBothConsents && (
        <CheckBox
          label={copy.TWO_FA_CHECKBOX}
          labelProps={{ color: rebrandColors.grey, lineHeight: 20 }}
          isChecked={check.consents.consentsToPhoneNumberTwoFA}
          onPress={check.handleTwoFACheckboxCheckboxPress}
        />
      )}
    </View>
  );
}

/**
 * Read only when a component renders, so it may stand below the components that use it.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S, paddingBottom: Spacing.M },
  heading: { gap: Spacing.XXS, marginTop: Spacing.XXS, marginBottom: Spacing.L },
  form: { gap: Spacing.M },
  preparing: { alignItems: 'center', gap: Spacing.S },
  spinner: { width: 100, height: 100 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  noticeText: { flex: 1 },
});
