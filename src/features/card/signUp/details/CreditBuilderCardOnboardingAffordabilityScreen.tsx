/*
 * Asks for income, debt and military status and sends the answers off. The answers live in the
 * store, not in the page, so they are still there when it is mounted again; the page itself
 * remembers just which fields have been touched. Each render checks all answers against the
 * schema: the full result decides whether the button works, and the part for touched fields is
 * shown. One experiment changes the header, the place of the e-sign agreement and the page that
 * follows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AGREEMENTS_PATH, CBC_AGREEMENTS } from '@/features/card/state/agreements';
import { keepAffordability, setAffordability } from '@/features/card/state/cardActions';
import { useIsInAffordabilityPasscodeAfterSubscriptionTest } from '@/features/card/state/cardHooks';
import { selectAffordability, selectIsLoading } from '@/features/card/state/cardSelectors';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { ESignAgreement } from '@/features/plus/billing/ESignAgreement';
import { affordabilitySchema } from '@/features/profile/kyc/schemas';
import { useProfiledDispatchedNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { getKeys } from '@/utils/lists';
import { useBackToIntro } from '../useBackTo';
import { useStepEvents } from '../useStepEvents';
import { withoutCard } from '../withoutCard';
import { AffordabilityForm } from './AffordabilityForm';
import { detailsCopy } from './detailsCopy';
import { complaintsOf } from './formErrors';

const route = Routes.CreditBuilderCardOnboardingAffordabilityScreen;
/**
 * The copy is keyed by route name, so this is the same entry that the form reads its labels from.
 */
const copy = detailsCopy[route];

/** Whether somebody can afford the card: the issuer has to ask. */
export default withoutCard(function CreditBuilderCardOnboardingAffordabilityScreen() {
  const dispatch = useAppDispatch();
  const track = useStepEvents(OnboardingEvent.CBC_AFFORDABILITY_PAGE_LOAD);
  const startProfiling = useProfiledDispatchedNavigation(route);
  const isAfterSubscription = useIsInAffordabilityPasscodeAfterSubscriptionTest();
  const isLoading = useAppSelector(selectIsLoading);
  const values = useAppSelector(selectAffordability);
  // Fields that already hold an answer on mounting count as touched, so a kept but invalid answer
  // shows its error at once, while an empty field stays quiet until edited. With income "2000" and
  // debt "" just income is in the list. The answers are strings, so "0" counts as filled. The
  // function form runs on mounting and not on later renders.
  const [touched, setTouched] = useState<readonly string[]>(() => getKeys(values).filter(key => values[key]));
  // Covers untouched fields too, so the button can be disabled with no message in sight.
  const complaints = complaintsOf(affordabilitySchema, values);
  const goBack = useBackToIntro(OnboardingEvent.CBC_AFFORDABILITY_HEADER_ACTION);

  const send = () => {
    startProfiling();
    // Those in the test go on to the passcode next; for the others the action carries undefined,
    // which leaves the next page to whatever handles it.
    const onSuccessGoToRoute = isAfterSubscription
      ? Routes.CreditBuilderCardOnboardingPasscodeScreen
      : undefined;
    const answer = { ...values, onSuccessGoToRoute };
    track(OnboardingEvent.CBC_AFFORDABILITY_FORM, answer);
    dispatch(setAffordability.request(answer));
  };

  return (
    <OnboardingScreenTemplate
      header={isAfterSubscription ? copy.HEADER_TEST : copy.HEADER}
      subheader={copy.SUBHEADER}
      buttonLabel={copy.CTA}
      isDisabled={Object.keys(complaints).length > 0}
      isLoading={isLoading}
      onButtonPress={send}
      onBack={goBack}
      performanceMeasure={{ screenName: route, interactive: true }}
    >
      <View style={styles.form}>
        <AffordabilityForm
          values={values}
          errors={Object.fromEntries(Object.entries(complaints).filter(([field]) => touched.includes(field)))}
          onChange={(field, value) => {
            // Replaces a single field and keeps the rest, since the action takes the whole set of
            // answers.
            dispatch(keepAffordability({ ...values, [field]: value }));
            // Repeated edits add the same name again, which makes no difference to the membership
            // check. The updater form works on the latest list even when several edits come before
            // the next render.
            setTouched(current => [...current, field]);
          }}
        />
        {!isAfterSubscription && (
          <ESignAgreement eSignAgreementPath={AGREEMENTS_PATH + CBC_AGREEMENTS.E_SIGN} style={styles.eSign} />
        )}
      </View>
    </OnboardingScreenTemplate>
  );
});

const styles = StyleSheet.create({ form: { marginVertical: Spacing.M }, eSign: { marginTop: Spacing.S } });
