/*
 * Shows whether signing in uses a code by text message, and leads to the phone number screen to
 * turn that on or to change the number. Nothing is switched on this screen itself: both buttons go
 * through verifyNumber, which resets the stored verification status and then navigates, naming
 * SecurityScreen as the place to return to. What is drawn follows from the feature flag and the
 * user data in the store.
 */
import { StyleSheet, View } from 'react-native';
import { FeatureAccess } from '@/config/features';
import { selectUserData } from '@/features/profile/user/userSlice';
import { setVerificationStatus } from '@/features/profile/verification/verificationSlice';
import { VerificationStatus, VerificationType } from '@/features/profile/verification/verificationStatus';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useIsUsingFeature } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { maskUSPhoneNumber } from '@/utils/text';

const copy = sharedStrings.TWOFA.SecurityScreen;

/** Whether signing in takes a code by text message, and the number it goes to. */
export default function SecurityScreen({ navigation }: ScreenProps) {
  // This one flag picks the layout. On: the masked number and the link to change it. Off: the
  // description and the button in the footer.
  const isOn = useIsUsingFeature(FeatureAccess.TWO_FACTOR_AUTHENTICATION_SMS_OTP);
  const { bestPhoneNumber } = useAppSelector(selectUserData);
  const dispatch = useAppDispatch();

  // Called with nothing to turn the feature on, and with isChangingNumber to replace a number in
  // use. The reset has to come before navigate, so that the next screen already finds UNVERIFIED
  // when it first reads the store.
  const verifyNumber = (params?: { isChangingNumber: true }) => {
    // The next screen closes as soon as a number is verified: an earlier one must not count.
    dispatch(
      setVerificationStatus({
        type: VerificationType.PHONE_NUMBER_TWO_FACTOR_AUTHENTICATION,
        status: VerificationStatus.UNVERIFIED,
      }),
    );
    // Later entries win in this merge, so a caller's params could override the two before them.
    // Turning on passes just the horizontal transition and the return route; changing the number
    // adds isChangingNumber: true.
    navigation.navigate(Routes.VerifyPhoneNumberScreen, {
      ...sideways,
      onSuccessGoToRoute: Routes.SecurityScreen,
      ...params,
    });
  };

  // While the feature is on, the footer gets false instead of an element and the link in the
  // heading takes its place, so there is one way to verifyNumber at a time.
  return (
    <ScreenTemplate
      title={copy.TITLE}
      hasBackButton
      contentContainerStyle={styles.content}
      FixedFooter={!isOn && <Button label={copy.TURN_ON_CTA} onPress={() => verifyNumber()} />}
    >
      <View style={styles.heading}>
        <Header size={TextSize.MEDIUM_TITLE} weight={HeaderWeight.BOLD}>
          {copy.TWO_STEP_TITLE}
        </Header>
        {isOn && (
          <Touchable
            accessibilityRole="button"
            reach={12}
            onPress={() => verifyNumber({ isChangingNumber: true })}
          >
            <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} color={rebrandColors.blue}>
              {copy.CHANGE_CTA}
            </Text>
          </Touchable>
        )}
      </View>
      {isOn ? (
        <>
          <Text color={colorRoles.content.secondary}>{copy.IN_USE}</Text>
          <Text size={TextSize.HEADLINE} lineHeight={28} weight={TextWeight.MEDIUM}>
            {maskUSPhoneNumber(bestPhoneNumber)}
          </Text>
        </>
      ) : (
        <Text size={TextSize.BODY} lineHeight={24}>
          {copy.TWO_STEP_DESCRIPTION}
        </Text>
      )}
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { padding: Spacing.S, paddingTop: Spacing.M },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: Spacing.S,
  },
});
