/*
 * Tells users where a sign-in e-mail went, gives tips for finding it, and lets them ask for
 * another once a countdown is over. Whether a verified phone number is in the store decides both
 * the address shown and the kind of request sent. The other way out replaces the drawer with the
 * sign-in screen.
 */
import { View } from 'react-native';
import { navigatorReplace } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SecondaryButton } from '@/ui/buttons/Button';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { selectMatchedEmailDetails, selectVerifiedPhoneNumber } from '../authentication/authenticationSlice';
import { resendRegistrationEmail, selectRegistrationEmail } from '../registration/registrationSlice';
import { SignInType } from '../registration/signInEnums';
import { CountDownButton } from './CountDownButton';
import { LoginDrawerStage, useLoginDrawerActions } from './loginDrawerStage';
import { troubleShootingStrings as copy } from './loginHelpCopy';
import { Hint, logTap, StageContent } from './StageContent';

/**
 * The count starts afresh whenever this stage is mounted.
 */
const SECONDS_BEFORE_RESEND = 10;

const stageKey = LoginDrawerStage.TROUBLESHOOTING_TIPS;

/** For an e-mail that did not arrive. */
export function TroubleshootingTips() {
  const { finish } = useLoginDrawerActions();
  const phoneNumber = useAppSelector(selectVerifiedPhoneNumber);
  const { maskedEmail } = useAppSelector(selectMatchedEmailDetails);
  // The address the user typed, in full; it serves only where there is no verified phone number.
  const email = useAppSelector(selectRegistrationEmail);
  const dispatch = useAppDispatch();

  const resend = () => {
    logTap('countdown_button', { stageKey, cta: copy.RESEND });
    // The phone number is tested first and wins even if an address was typed as well. With
    // neither, the drawer closes and nothing is requested.
    finish(() => {
      // A masked address reaches nobody: whoever came by phone is written to by phone number.
      if (phoneNumber) {
        dispatch(resendRegistrationEmail.request({ phoneNumber, type: SignInType.PHONE, maskedEmail }));
      } else if (email) {
        dispatch(resendRegistrationEmail.request({ email, type: SignInType.EMAIL }));
      }
    });
  };

  // The address in the text is chosen by the same test as in resend. Change both together, or the
  // text will name another address than the one written to.
  return (
    <StageContent stageKey={stageKey} header={copy.HEADER}>
      <Text size={TextSize.BODY} lineHeight={22}>
        {copy.SENT_TO}
        <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
          {phoneNumber ? maskedEmail : email}
        </Text>
      </Text>
      {copy.TIPS.map(tip => (
        <Hint key={tip.header} {...tip} />
      ))}
      <View>
        <CountDownButton
          label={copy.RESEND}
          onPress={resend}
          countdownSeconds={SECONDS_BEFORE_RESEND}
          backgroundColor={rebrandColors.blue}
          textColor={rebrandColors.white}
        />
        <SecondaryButton label={copy.WRONG_EMAIL} onPress={() => navigatorReplace(Routes.SignInScreen)} />
      </View>
    </StageContent>
  );
}
