/*
 * Asks for a passcode twice and sends it when both entries match. The stage says which entry is on
 * screen, and the submission state says whether it is being typed, was sent or is wrong. A
 * mismatch or a refused request leads to the error state, from which a timer returns to the first
 * entry. The digits stay in local state until they go out with the request, whose progress is read
 * back from the store.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RequestState } from '@/config/enumerations';
import { setPasscode } from '@/features/card/state/cardActions';
import { PasscodeStage, PasscodeSubmissionState } from '@/features/card/state/cardEnums';
import { useIsInAffordabilityPasscodeAfterSubscriptionTest } from '@/features/card/state/cardHooks';
import { selectCreditBuilderCardRequestState, selectIsLoading } from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { PASSCODE_DIGITS } from '@/features/card/state/creditBuilderCardConstants';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { PasscodeEntry } from '@/features/wayIn/twoFactor/PasscodeEntry';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/rootState';
import { dismissKeyboard } from '@/state/shared/actions';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { OnboardingScreenTemplate } from '@/ui/templates/OnboardingScreenTemplate';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { useBackToIntro } from '../useBackTo';
import { useStepEvents } from '../useStepEvents';
import { withoutCard } from '../withoutCard';
import { passcodeCopy as copy } from './passcodeCopy';

const { INITIAL, CONFIRM } = PasscodeStage;
const { DEFAULT, CONFIRMED, ERROR } = PasscodeSubmissionState;
const selectRequest = (state: RootState) =>
  selectCreditBuilderCardRequestState(state, CreditBuilderCardRequest.PASSCODE);

/** The four digits without which the card does nothing that matters. They live on this page alone. */
export default withoutCard(function CreditBuilderCardOnboardingPasscodeScreen() {
  const dispatch = useAppDispatch();
  const track = useStepEvents(OnboardingEvent.CBC_PASSCODE_PAGE_LOAD);
  const isAfterSubscription = useIsInAffordabilityPasscodeAfterSubscriptionTest();
  // Covers the loading that the store knows of; the button also counts as loading while the
  // submission is confirmed, which bridges the time around the request.
  const isLoading = useAppSelector(selectIsLoading);
  const request = useAppSelector(selectRequest);
  const [stage, setStage] = useState<PasscodeStage>(INITIAL);
  const [submission, setSubmission] = useState<PasscodeSubmissionState>(DEFAULT);
  // One slot per stage, because the first code must still be there for comparison once the second
  // is complete.
  const [codes, setCodes] = useState({ [INITIAL]: '', [CONFIRM]: '' });
  // Separate from the error state, as it lasts longer: the red digits go after the delay, but the
  // message stays until a new first code is submitted. A refused request doesn't set it.
  const [isMismatchShown, setIsMismatchShown] = useState(false);
  const hasTrackedFocus = useRef(false);
  const goBack = useBackToIntro(OnboardingEvent.CBC_PASSCODE_HEADER_ACTION);

  // Wrong digits stay red for a moment; then the code is chosen anew.
  useEffect(() => {
    // Runs for errors alone. Returning to the first stage also changes the key of the entry, which
    // mounts it afresh.
    if (submission !== ERROR) return;
    const timer = setTimeout(() => {
      setSubmission(DEFAULT);
      setStage(INITIAL);
    }, AnimationDurations.delayed);
    // Stops the timer when the page goes away or the submission state changes, so a late reset
    // can't disturb what follows.
    return () => clearTimeout(timer);
  }, [submission]);
  // Reads the submission without being triggered by it. Were it a dependency, a FAILURE left in
  // the store from the last try would turn the next CONFIRMED into an error before the new request
  // had even begun.
  const judge = useEffectEvent(() => {
    if (submission === CONFIRMED && request === RequestState.FAILURE) setSubmission(ERROR);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: an earlier refusal is none of this code
  useEffect(() => judge(), [request]);

  const isConfirming = stage === CONFIRM;
  const isComplete = codes[stage].length === PASSCODE_DIGITS;
  // One button for both stages: the first press moves on to the confirmation, the second compares
  // and sends.
  const press = () => {
    track(OnboardingEvent.CBC_PASSCODE_SUBMIT, { stage });
    hasTrackedFocus.current = false;
    if (!isConfirming) {
      setIsMismatchShown(false);
      setStage(CONFIRM);
    } else if (codes[CONFIRM] === codes[INITIAL]) {
      // Set before the dispatch, since judge ignores a failure unless the submission is confirmed.
      setSubmission(CONFIRMED);
      dispatch(
        setPasscode.request({
          code: codes[INITIAL],
          confirmCode: codes[CONFIRM],
          onSuccessGoToRoute: isAfterSubscription
            ? Routes.CreditBuilderCardOnboardingCardHomeScreen
            : undefined,
        }),
      );
    } else {
      // Nothing is sent on a mismatch. With 1234 and then 1243, the message appears, the digits
      // turn red and the button is disabled until the timer has run.
      setIsMismatchShown(true);
      setSubmission(ERROR);
    }
  };
  // Tracks a focus on an entry that is already full, and at most once between two presses of the
  // button.
  const onFocus = () => {
    if (!isComplete || hasTrackedFocus.current) return;
    hasTrackedFocus.current = true;
    track(OnboardingEvent.CBC_PASSCODE_FOCUS);
  };

  return (
    <OnboardingScreenTemplate
      noScrollView
      header={isConfirming ? copy.HEADER_CONFIRM : copy.HEADER}
      subheader={isConfirming ? copy.SUBHEADER_CONFIRM : copy.SUBHEADER}
      buttonLabel={isConfirming ? copy.BUTTON_CONFIRM : copy.BUTTON}
      isDisabled={!isComplete || submission === ERROR}
      isLoading={isLoading || submission === CONFIRMED}
      onButtonPress={press}
      onBack={goBack}
    >
      <View style={styles.entry}>
        <PasscodeEntry
          key={stage}
          secureTextEntry
          digits={PASSCODE_DIGITS}
          returnKeyType="done"
          isProcessing={isLoading}
          isSuccessful={submission === CONFIRMED}
          hasError={submission === ERROR}
          onFocus={onFocus}
          onChange={code => {
            // Updates from the current value, so that typing the confirmation leaves the first
            // code as it was.
            setCodes(current => ({ ...current, [stage]: code }));
            if (code.length === PASSCODE_DIGITS) dispatch(dismissKeyboard());
          }}
        />
        {isMismatchShown && <ErrorBlock hideRightChevron msg={copy.ERROR_MESSAGE} />}
      </View>
    </OnboardingScreenTemplate>
  );
});

const styles = StyleSheet.create({ entry: { gap: Spacing.M, marginTop: Spacing.L } });
