/*
 * Shows the stored address, or the one the user has typed instead, and sends it together with the
 * rest of the stored user. The typed address lives in the slice, so it outlasts this page when the
 * user goes back and on again. As on the page before, useDetailsRoad decides which request is sent
 * and whose errors are shown. Complaints are hidden from the moment the address is edited until a
 * new answer brings others.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, AnalyticFlow } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { selectSalaryAdvanceIsLoading } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { AddressField } from '@/features/profile/addresses/AddressField';
import { UpdateUserProduct, UpdateUserStage } from '@/features/profile/kyc/kycApi';
import { updateUser } from '@/features/profile/kyc/kycSlice';
import { toErrorText } from '@/features/profile/user/details/fieldErrors';
import { UserDetailsUpdateFlow, updateUserDetails } from '@/features/profile/user/userDetailsUpdate';
import { selectUserData } from '@/features/profile/user/userSlice';
import { DwollaVerificationStatus } from '@/features/saving/wallet/walletEnums';
import { selectDwollaVerificationStatus } from '@/features/saving/wallet/walletSlice';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { plusOnboardingCopy } from '../plusOnboardingCopy';
import { selectTypedAddress, setTypedAddress } from '../plusOnboardingSlice';
import { useExitPlusFlow } from '../useExitPlusFlow';
import { useDetailsRoad } from './useDetailsRoad';

const route = Routes.PlusOnboardingAddressScreen;
const copy = plusOnboardingCopy[route];
const flow = UserDetailsUpdateFlow.PLUS_ONBOARDING_ADDRESS;
/**
 * Complaints about the city, state or zip scroll to the end of the page instead.
 */
const upperFields = ['line1', 'line2'];

/** Where the user lives, as their bank knows it. */
export default function PlusOnboardingAddressScreen() {
  const dispatch = useAppDispatch();
  const exit = useExitPlusFlow();
  const stored = useAppSelector(selectUserData);
  const typed = useAppSelector(selectTypedAddress);
  // A typed address replaces the stored one as a whole; the two are not merged part by part. It is
  // undefined until the first edit, and again once the page before has been unmounted.
  const address = typed ?? stored.address;
  const isRetry = useAppSelector(selectDwollaVerificationStatus) === DwollaVerificationStatus.RETRY;
  const isLending = useAppSelector(selectSalaryAdvanceIsLoading);
  const { isIdentityCheck, errors, isSending, scrollViewProps } = useDetailsRoad(upperFields);
  /** Complaints about an address that has changed since. */
  const [settled, setSettled] = useState(errors);
  // Compared by reference: after '7870' is refused, the errors are a new array and are shown. The
  // next edit settles that array and hides it, and the next refusal brings another. This holds as
  // long as the selector returns the same array between answers. Errors already there on opening
  // are settled from the start.
  const complaints = (errors === settled ? [] : errors).map(error => {
    // The backend may name a part alone, or as one of the address.
    const fieldName = error.fieldName.split('.').at(-1)!;
    // For example 'address.zip' and 'zip' both become 'zip', the key AddressField gets the text
    // under. If two errors name the same part, the later one wins in Object.fromEntries.
    return [fieldName, toErrorText({ ...error, fieldName })];
  });

  // On the profile road the work goes on with the lender after the update itself, so the button
  // stays blocked through that as well.
  const isBusy = isSending || isLending;
  // Checks just that the parts are filled in. The second line may be empty, and a zip of '7870'
  // passes here and is left for the backend to refuse.
  const isWhole = [address.line1, address.city, address.state, address.zip].every(Boolean);
  const goOn = () => {
    const userData = { ...stored, address };
    logEventDeprecated(AnalyticEvents.ADDRESS_CONFIRMED, {
      page_name: route,
      flow: AnalyticFlow.PLUS_SIGN_UP,
    });
    if (!isIdentityCheck) {
      // Whoever lends is told next, and that leads on.
      dispatch(updateUserDetails.request({ userData, flow }));
      return;
    }
    // The nested params are for the phone page: it is told to lead on to the checklist when it is
    // done, and that the number may not be edited there.
    dispatch(
      updateUser.request({
        product: UpdateUserProduct.SALARY_ADVANCE,
        stage: UpdateUserStage.ADDRESS,
        userData,
        flow,
        onSuccessGoToRoute: Routes.VerifyPhoneNumberScreen,
        onSuccessParams: {
          onSuccessGoToRoute: Routes.PlusOnboardingChecklistScreen,
          phoneNumberEditingDisabled: true,
        },
      }),
    );
  };

  return (
    <OnboardingScreenTemplate
      hasCloseButton
      hasBackButton={!isRetry}
      onClose={exit}
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      scrollViewProps={scrollViewProps}
      FixedFooter={
        <Snackbars>
          <Button
            trackEvent
            label={copy.BUTTON}
            disabled={isBusy || !isWhole}
            isLoading={isBusy}
            onPress={goOn}
          />
        </Snackbars>
      }
    >
      <View style={styles.form}>
        <AddressField
          address={address}
          onAddressChange={next => {
            dispatch(setTypedAddress(next));
            // Settles the whole list, not just the part that was edited: one edit to the city
            // hides a complaint about the zip too.
            setSettled(errors);
          }}
          errors={{ address: Object.fromEntries(complaints) }}
        />
      </View>
    </OnboardingScreenTemplate>
  );
}

const styles = StyleSheet.create({ form: { marginVertical: Spacing.M } });
