/*
 * Lets the user correct their name, date of birth and social security number, starting from what
 * the store holds. On focus the user is fetched again behind a spinner; what has been typed lies
 * as an overlay on the stored details, so a fetch does not overwrite it. The button sends the
 * merged details on the road that useDetailsRoad picks, and both roads name the address page as
 * the next route. Complaints from that road are shown together with those found on this page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, AnalyticFlow } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { AboutYouForm } from '@/features/profile/kyc/AboutYouForm';
import { type AboutYou, isAboutYouValid, isUnder18 } from '@/features/profile/kyc/aboutYou';
import { UpdateUserProduct, UpdateUserStage } from '@/features/profile/kyc/kycApi';
import { updateUser } from '@/features/profile/kyc/kycSlice';
import { SSNInput } from '@/features/profile/kyc/SSNInput';
import { isSSN } from '@/features/profile/kyc/socialSecurityNumber';
import { getFieldError } from '@/features/profile/user/details/fieldErrors';
import { UserDetailsUpdateFlow, updateUserDetails } from '@/features/profile/user/userDetailsUpdate';
import {
  getUserData,
  selectIsGetUserDataLoading,
  selectUserData,
  setUserData,
} from '@/features/profile/user/userSlice';
import { useOnFocus } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { selectIsSharedLoading } from '@/state/shared/selectors';
import { getState } from '@/state/store';
import { Button } from '@/ui/buttons/Button';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Text } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { plusOnboardingCopy } from '../plusOnboardingCopy';
import { setTypedAddress } from '../plusOnboardingSlice';
import { useExitPlusFlow } from '../useExitPlusFlow';
import { useDetailsRoad } from './useDetailsRoad';

const route = Routes.PlusOnboardingAboutYouScreen;
const copy = plusOnboardingCopy[route];
const flow = UserDetailsUpdateFlow.PLUS_ONBOARDING;
const onSuccessGoToRoute = Routes.PlusOnboardingAddressScreen;
/**
 * A backend complaint about one of these scrolls to the top, one about any other field, such as
 * ssn, to the end. The names must match the last part of the backend's field name.
 */
const upperFields = ['firstName', 'lastName', 'dateOfBirth'];

/**
 * Kept as a plain selector because it is used twice: for rendering, and on the store directly in
 * the effect that ends the spinner.
 */
const selectIsPreparing = (state: RootState) =>
  selectIsGetUserDataLoading(state) || selectIsSharedLoading(state);

/** Who the user is by law: an advance goes to nobody else. */
export default function PlusOnboardingAboutYouScreen() {
  const dispatch = useAppDispatch();
  const exit = useExitPlusFlow();
  const stored = useAppSelector(selectUserData);
  const isLoading = useAppSelector(selectIsPreparing);
  const { isIdentityCheck, errors: complaints, isSending, scrollViewProps } = useDetailsRoad(upperFields);
  /** Only what the user has changed: everything else follows the backend. */
  const [changes, setChanges] = useState<Partial<AboutYou>>({});
  // The order matters: changes win. With changes { firstName: 'Jo' }, a fetch that brings lastName
  // 'Black' gives Jo Black. A field the user has emptied stays empty and does not fall back to the
  // stored value.
  const details = { ...stored, ...changes };

  // Once the form is there it stays, whatever is fetched: somebody may be typing.
  const [isOpening, setIsOpening] = useState(true);
  useOnFocus(() => {
    // Runs on a return to this page as well. The spinner then takes the form's place for a while,
    // but the changes are kept in this component's state and are merged again when the form is
    // back.
    setIsOpening(true);
    dispatch(getUserData.request());
  });
  // The rendered value can lag behind the store: on the first run isLoading may still be false
  // although the fetch has begun, and the spinner would end too early. The store is therefore
  // asked as well, and the run after loading turns false again ends it.
  useEffect(() => {
    // The store knows already of what has just been asked for.
    if (!isLoading && !selectIsPreparing(getState())) setIsOpening(false);
  }, [isLoading]);
  // The address page is unmounted on going back, so what was typed there is kept in the slice.
  // This page stays mounted below it, and clearing the address here drops it when the user leaves
  // the details altogether.
  useEffect(() => () => void dispatch(setTypedAddress(undefined)), [dispatch]);

  // The last two are worked out on every render and go away as soon as the input is right. An
  // empty number brings no complaint, while '900' does. Neither scrolls the page, as
  // useDetailsRoad sees just its own errors.
  const errors = [
    ...complaints,
    ...(isUnder18(details) ? [{ fieldName: 'dateOfBirth', errorMessage: copy.UNDER_18 }] : []),
    ...(details.ssn && !isSSN(details.ssn) ? [{ fieldName: 'ssn', errorMessage: copy.SSN_ERROR }] : []),
  ];
  // Also blocks the button while a request is running, so the same details are not sent twice.
  const isBusy = isOpening || isLoading || isSending;
  const goOn = () => {
    logEventDeprecated(AnalyticEvents.PERSONAL_DETAILS_CONFIRMED, {
      page_name: route,
      flow: AnalyticFlow.PLUS_SIGN_UP,
      nextRoute: onSuccessGoToRoute,
    });
    if (isIdentityCheck) {
      const [product, stage] = [UpdateUserProduct.SALARY_ADVANCE, UpdateUserStage.ABOUT_YOU];
      dispatch(updateUser.request({ product, stage, userData: details, flow, onSuccessGoToRoute }));
    } else {
      // Hands the details to the user slice before they are sent. The address page builds its own
      // request from the stored user, so it needs the new name and number there.
      dispatch(setUserData(details));
      dispatch(updateUserDetails.request({ userData: details, flow, onSuccessGoToRoute }));
    }
  };

  return (
    <OnboardingScreenTemplate
      hasCloseButton
      onClose={exit}
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      scrollViewProps={scrollViewProps}
      performanceMeasure={{ screenName: route, interactive: true }}
      FixedFooter={
        <Snackbars>
          <Button
            trackEvent
            label={copy.BUTTON}
            disabled={isBusy || !isAboutYouValid(details, true)}
            isLoading={isBusy}
            onPress={goOn}
          />
        </Snackbars>
      }
    >
      {isOpening ? (
        <View style={styles.opening}>
          <LoadingSpinner isAlternate style={styles.spinner} />
          <Text centered>{copy.LOADING}</Text>
        </View>
      ) : (
        <View style={styles.form}>
          <AboutYouForm
            userData={details}
            errors={errors}
            onChange={(field, value) => setChanges(current => ({ ...current, [field]: value }))}
          />
          <SSNInput
            showLabel
            updateOnChangeText
            onComplete={ssn => setChanges(current => ({ ...current, ssn }))}
            onFocus={() => logEventDeprecated(AnalyticEvents.SSN_FOCUS)}
            inputFieldError={getFieldError(errors, 'ssn')}
            safetyMessage={copy.SSN_SAFETY_MESSAGE}
          />
        </View>
      )}
    </OnboardingScreenTemplate>
  );
}

const styles = StyleSheet.create({
  opening: { alignItems: 'center', gap: Spacing.S, marginTop: Spacing.XL },
  spinner: { width: 100, height: 100 },
  form: { marginVertical: Spacing.M },
});
