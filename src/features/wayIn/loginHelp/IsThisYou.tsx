/*
 * Shows the masked address of the account matched to a verified phone number, and asks the user
 * whether it is theirs. Both the address and the number come from the store. A yes closes the
 * drawer and requests a sign-in by phone number; a no moves the same drawer on to the support
 * stage.
 */
import { differenceInDays, isValid } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { readDate } from '@/utils/dates';
import { selectMatchedEmailDetails, selectVerifiedPhoneNumber } from '../authentication/authenticationSlice';
import { signIn } from '../registration/registrationSlice';
import { SignInType } from '../registration/signInEnums';
import { LoginDrawerStage, useLoginDrawerActions } from './loginDrawerStage';
import { isThisYouStrings as copy } from './loginHelpCopy';
import { logTap, StageContent } from './StageContent';

const stageKey = LoginDrawerStage.IS_THIS_YOU;

/** The account that was found for a phone number. */
export function IsThisYou() {
  const { finish, goToStage } = useLoginDrawerActions();
  const { maskedEmail, lastUsed } = useAppSelector(selectMatchedEmailDetails);
  const phoneNumber = useAppSelector(selectVerifiedPhoneNumber);
  const dispatch = useAppDispatch();
  // Undefined when there is no usable date, which leaves out the line below the address; 0 is a
  // real answer and still shows, hence the explicit comparison with undefined.
  const daysSince = toDaysSince(lastUsed);

  const confirm = () => {
    logTap('primary_cta', { stageKey, cta: copy.YES });
    const goToRoute = Routes.CheckEmailScreen;
    // The request goes by phone number because the address known here is masked. It is handed to
    // finish as an action, so that closing the drawer and signing in stay one step.
    finish(() => dispatch(signIn.request({ phoneNumber, goToRoute, maskedEmail, type: SignInType.PHONE })));
  };
  const askForHelp = () => {
    logTap('secondary_cta', { stageKey });
    goToStage(LoginDrawerStage.CS_INFO);
  };

  return (
    <StageContent stageKey={stageKey} header={copy.HEADER}>
      <Text size={TextSize.BODY} lineHeight={22}>
        {copy.TEXT}
      </Text>
      <View style={styles.account}>
        <Text size={TextSize.BODY} lineHeight={22} weight={TextWeight.MEDIUM}>
          {maskedEmail}
        </Text>
        {daysSince !== undefined && (
          <Text size={TextSize.FOOTNOTE} lineHeight={18} color={colorRoles.content.secondary}>
            {copy.LAST_USED(daysSince)}
          </Text>
        )}
      </View>
      <View>
        <Button label={copy.YES} onPress={confirm} />
        <SecondaryButton label={copy.NO} onPress={askForHelp} />
      </View>
    </StageContent>
  );
}

/** Whole days; none for a date that is missing or can't be read. */
function toDaysSince(text: string) {
  // Days are full ones, cut off and not rounded: 47 hours ago gives 1. A date two days ahead of
  // the device gives -2, which is raised to 0.
  const date = readDate(text);
  // The device's clock may be behind the backend's.
  return isValid(date) ? Math.max(0, differenceInDays(new Date(), date)) : undefined;
}

const styles = StyleSheet.create({
  account: {
    padding: Spacing.S,
    borderWidth: 1,
    borderRadius: Radii.M,
    borderColor: colorRoles.border.accent,
  },
});
