/*
 * Collects name and other personal details, the SSN and the address on one page and submits them
 * together. Three separate inputs feed one form hook, which holds the values, judges them by the
 * schema and supplies the errors; sending dispatches those values. The state of the request comes
 * from the store and drives the button's spinner. The button goes into the footer by hand, unlike
 * on the affordability page, so that it can be wrapped in Snackbars.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import { updatePersonalDetailsKYC } from '@/features/card/state/cardActions';
import { selectCreditBuilderCardRequestState } from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { getErrorMessage } from '@/features/card/state/creditBuilderCardMath';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { AddressField } from '@/features/profile/addresses/AddressField';
import { AboutYouForm } from '@/features/profile/kyc/AboutYouForm';
import { SSNInput } from '@/features/profile/kyc/SSNInput';
import { personalDetailsKYCSchema } from '@/features/profile/kyc/schemas';
import { getFieldError } from '@/features/profile/user/details/fieldErrors';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { useBackTo } from '../useBackTo';
import { useStepEvents } from '../useStepEvents';
import { withoutCard } from '../withoutCard';
import { detailsCopy } from './detailsCopy';
import { useSignUpDetailsForm } from './useSignUpDetailsForm';

const route = Routes.CreditBuilderCardOnboardingPersonalDetailsSSNScreen;
/**
 * Keyed by route name, so the copy needs an entry with exactly this name.
 */
const copy = detailsCopy[route];
/**
 * Names the request for both the spinner and the form hook. The two have to agree, or the button
 * would follow one request and the form another.
 */
const request = CreditBuilderCardRequest.PERSONAL_DETAILS_KYC;

/** As the page of the details, with the number by which they are checked at once. */
export default withoutCard(function CreditBuilderCardOnboardingPersonalDetailsSSNScreen() {
  const dispatch = useAppDispatch();
  // Called for the page's load event; the returned tracker isn't needed, as taps and focus are
  // logged with logEvent.
  useStepEvents(OnboardingEvent.CBC_DETAILS_KYC_PAGE_LOAD);
  const state = useAppSelector(current => selectCreditBuilderCardRequestState(current, request));
  // The values reach AboutYouForm with the SSN blanked, since SSNInput is the field that handles
  // it. That form is also keyed by isKnown: when the flag flips, the key changes from "false" to
  // "true" and React mounts the form afresh, so any starting values it holds are taken again from
  // the current data.
  const form = useSignUpDetailsForm({
    schema: personalDetailsKYCSchema,
    request,
    // Passes this page's messages and its default along with the code, so that the wording stays
    // in the copy file.
    explain: code => getErrorMessage(code, copy.DEFAULT_ERROR, copy.ERRORS),
  });

  // Names the checklist outright because the page before this one varies: the checklist opens this
  // page directly once the phone number is verified, and otherwise by way of another page.
  const goBack = useBackTo(
    OnboardingEvent.CBC_DETAILS_KYC_FORM_HEADER_ACTION,
    Routes.CreditBuilderCardOnboardingChecklistScreen,
  );
  // Reached through a button that is disabled while the form is invalid, so there is no second
  // check here.
  const send = () => {
    // Sends everything the hook holds, the SSN included, and not the blanked copy made for
    // AboutYouForm.
    dispatch(updatePersonalDetailsKYC.request(form.values));
    form.forgetTouched();
    logEvent({ route, component: 'submit_button', action: AnalyticsEventAction.TAPPED });
  };

  return (
    <OnboardingScreenTemplate
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      onBack={goBack}
      FixedFooter={
        <Snackbars>
          <Button
            label={copy.CTA}
            disabled={!form.isValid}
            isLoading={state === RequestState.PROCESSING}
            onPress={send}
          />
        </Snackbars>
      }
    >
      <View style={styles.form}>
        <AboutYouForm
          key={String(form.isKnown)}
          hidePhoneNumber
          userData={{ ...form.values, ssn: '' }}
          errors={form.errors}
          onChange={(field, value) => form.change(field, value)}
        />
        <View style={styles.number}>
          <SSNInput
            showLabel
            updateOnChangeText
            onComplete={ssn => form.change('ssn', ssn)}
            onFocus={() => logEvent({ route, component: 'ssn_input', action: AnalyticsEventAction.FOCUSED })}
            inputFieldError={getFieldError(form.errors, 'ssn')}
            safetyMessage={copy.SAFETY_SSN_MESSAGE}
          />
        </View>
        <AddressField
          address={form.values.address}
          errors={form.addressErrors}
          onAddressChange={form.changeAddress}
        />
      </View>
    </OnboardingScreenTemplate>
  );
});

/**
 * The SSN field gets its own bottom margin to keep it apart from the address below, as the form
 * style sets no gap between its children.
 */
const styles = StyleSheet.create({
  form: { marginVertical: Spacing.M },
  number: { marginBottom: Spacing.M },
});
