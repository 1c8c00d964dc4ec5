/*
 * Collects legal identity and address in one form, sends both as a single request, and moves on to
 * the checklist once that request has succeeded. What the fields show, whether the button is
 * enabled and which errors appear come from useSignUpDetailsForm, while progress comes from the
 * store. AboutYouForm is keyed by isKnown, so it is mounted afresh when the backend's details
 * arrive.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import { updatePersonalDetails } from '@/features/card/state/cardActions';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectCreditBuilderCardRequestState } from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { AddressField } from '@/features/profile/addresses/AddressField';
import { AboutYouForm } from '@/features/profile/kyc/AboutYouForm';
import { personalDetailsSchema } from '@/features/profile/kyc/schemas';
import { type ScreenProps, useBackAs } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnChange } from '@/utils/hooks';
import { useStepEvents } from '../useStepEvents';
import { withoutCard } from '../withoutCard';
import { detailsCopy } from './detailsCopy';
import { useSignUpDetailsForm } from './useSignUpDetailsForm';

const copy = detailsCopy.CreditBuilderCardOnboardingPersonalDetailsScreen;
/**
 * Progress and field errors are both looked up by this key, so it has to be the one that
 * updatePersonalDetails reports under.
 */
const request = CreditBuilderCardRequest.PERSONAL_DETAILS;

/** Who somebody is by law, and where they live. */
export default withoutCard(function CreditBuilderCardOnboardingPersonalDetailsScreen({
  navigation,
}: ScreenProps) {
  const dispatch = useAppDispatch();
  const track = useStepEvents(OnboardingEvent.CBC_DETAILS_PAGE_LOAD);
  const state = useAppSelector(current => selectCreditBuilderCardRequestState(current, request));
  const form = useSignUpDetailsForm({
    schema: personalDetailsSchema,
    request,
    // This page has no wording of its own for the backend's messages: they reach toErrorText as
    // they are.
    explain: code => code,
  });

  const isFocused = useIsFocused();
  // Focus is watched along with the state, so a success that arrives while another screen is in
  // front is acted on once this one has focus.
  useOnChange(() => {
    if (isFocused && state === RequestState.SUCCESSFUL) {
      navigation.navigate(Routes.CreditBuilderCardOnboardingChecklistScreen, {});
    }
  }, [isFocused, state]);

  const goBack = () => {
    track(OnboardingEvent.CBC_DETAILS_FORM_HEADER_ACTION, { action: 'back' });
    navigation.goBack();
  };
  useBackAs(goBack);
  const send = () => {
    // The values are the stored details with the typed changes laid over them, so fields nobody
    // touched are sent too.
    dispatch(updatePersonalDetails.request(form.values));
    // Hides the schema's complaints until a field is changed again. Refusals are kept apart from
    // this list: if the backend names "city", it shows as "address.city" although nothing is
    // touched.
    form.forgetTouched();
    logEventDeprecated(CardEvents.CREDIT_BUILDER_CARD_PERSONAL_DETAILS_STAGE_CTA_TAPPED);
  };

  return (
    <OnboardingScreenTemplate
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      buttonLabel={copy.CTA}
      isDisabled={!form.isValid}
      isLoading={state === RequestState.PROCESSING}
      onButtonPress={send}
      onBack={goBack}
    >
      <View style={styles.form}>
        <AboutYouForm
          key={String(form.isKnown)}
          userData={{ ...form.values, ssn: '' }}
          errors={form.errors}
          onChange={(field, value) => form.change(field, value)}
        />
        <AddressField
          address={form.values.address}
          errors={form.addressErrors}
          onAddressChange={form.changeAddress}
        />
      </View>
    </OnboardingScreenTemplate>
  );
});

const styles = StyleSheet.create({ form: { marginVertical: Spacing.M } });
