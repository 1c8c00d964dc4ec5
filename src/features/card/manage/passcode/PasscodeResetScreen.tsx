/*
 * Asks for a reset link by e-mail, shows the address found in the user's data, and offers the
 * support chat to those who cannot get at it. The request is sent without a payload, so the
 * address on screen is for reading only. The button's loading state follows a timer and not the
 * request, whose outcome is not read here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { requestCreditBuilderCardPasscodeReset } from '@/features/card/state/cardActions';
import { selectUserData } from '@/features/profile/user/userSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { openIntercom } from '@/state/shared/actions';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { passcodeCopy as copy } from './passcodeCopy';

/** Milliseconds in which a second press counts as the first. */
const ONE_PRESS = 1000;

/** Whoever has forgotten the passcode gets a link to another one by e-mail. */
export default function PasscodeResetScreen() {
  const dispatch = useAppDispatch();
  // Undefined as long as there is no user data. The box with the address is left out then, but the
  // link can still be asked for.
  const email = useAppSelector(selectUserData)?.email;
  const [isLoading, setIsLoading] = useState(false);
  const send = () => {
    setIsLoading(true);
    // Counts from the press and not from the answer: after 1000 ms both buttons are free again
    // even if the request is still under way, so a slow or failed one cannot leave them stuck.
    setTimeout(() => setIsLoading(false), ONE_PRESS);
    dispatch(requestCreditBuilderCardPasscodeReset.request());
  };
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      contentContainerStyle={styles.content}
      FixedFooter={
        <>
          <Button label={copy.SEND_CTA} isLoading={isLoading} onPress={send} />
          <SecondaryButton
            label={copy.NO_ACCESS_CTA}
            disabled={isLoading}
            onPress={() => dispatch(openIntercom())}
          />
        </>
      }
    >
      <PageHeading title={copy.RESET_CODE} text={copy.SEND_LINK} />
      {email && (
        <View style={styles.email}>
          <Text weight={TextWeight.BOLD}>{copy.EMAIL}</Text>
          <Text size={TextSize.BODY}>{email}</Text>
        </View>
      )}
      <Text lineHeight={20} color={rebrandColors.grey}>
        {copy.HEADS_UP}
      </Text>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S, paddingHorizontal: Spacing.S },
  email: {
    gap: Spacing.XXXS,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
});
