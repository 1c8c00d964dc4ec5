/*
 * Collects a social security number and submits it for verification. The digits live in local
 * state only once `SSNInput` reports a complete entry, and that enables the button. The button
 * dispatches a request carrying the number and the route's params. The outcome comes back through
 * the store, as the loading flag and the status that the selectors read, and a failed status turns
 * into an error block unless the user is in the experiment's B side.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlowType } from '@/config/enumerations';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { KYCScreenTemplate } from '@/features/kyc/KYCScreenTemplate';
import { SSNInput } from '@/features/kyc/SSNInput';
import { SSN_TOTAL_LENGTH } from '@/features/kyc/socialSecurityNumber';
import type { ScreenProps } from '@/navigation/navigationHooks';
import type { RouteName } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { dismissKeyboard } from '@/state/shared/actions';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { isSmallDevice, scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { submitSSNForVerification, verificationFlowTrackingEvent } from '../verificationActions';
import { verificationCopy } from '../verificationCopy';
import { VerificationEvent } from '../verificationEvents';
import { selectIsVerificationLoading, selectSSNVerificationStatus } from '../verificationSlice';
import { VerificationStatus } from '../verificationStatus';

declare module '@/navigation/routes' {
  interface RouteParams {
    VerifySSNScreen: { onSuccessGoToRoute?: RouteName; onFailureGoToRoute?: RouteName };
  }
}

const copy = verificationCopy.VerifySSNScreen;
/**
 * Both sizes have nearly the same proportions: 127 × 86 is half of 254 × 172, so the card isn't
 * distorted on either kind of device.
 */
const picture = scaleSmallDevice({ width: 127, height: 86 }, { width: 254, height: 172 });

export default function VerifySSNScreen({ route }: ScreenProps<'VerifySSNScreen'>) {
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectSSNVerificationStatus);
  const isLoading = useAppSelector(selectIsVerificationLoading);
  // On the B side a failed status never sets `hasFailed`, so this screen shows no error of its own
  // there.
  const isChecked = useIsInMultivariateTest(
    MultivariateTests.CBC_KYC_AFTER_SUBSCRIPTION,
    MultivariateTestBucket.B_SIDE,
  );
  // Empty until the whole number has been entered; partial input stays inside `SSNInput`.
  const [ssn, setSSN] = useState('');
  // Once set, it stays set until the screen unmounts: a later change of status, such as a new
  // attempt being processed, doesn't take the error away.
  const [hasFailed, setHasFailed] = useState(false);
  // A ref rather than state, since nothing drawn depends on it and a change needs no new render.
  const hasLoggedFocus = useRef(false);

  useEffect(() => {
    const event = VerificationEvent.VERIFY_SSN_PAGE_LOAD;
    dispatch(verificationFlowTrackingEvent({ event, type: FlowType.SUCCESS }));
  }, [dispatch]);
  // Also runs on mount, so a status that is already `FAILED` in the store shows the error straight
  // away.
  useEffect(() => {
    if (status === VerificationStatus.FAILED && !isChecked) setHasFailed(true);
  }, [status, isChecked]);

  const onSSNEntryComplete = (complete: string) => {
    setSSN(complete);
    dispatch(dismissKeyboard());
  };
  // Logs one focus at most for each mount, and only when a completed number is already held.
  const onFocus = () => {
    if (!ssn || hasLoggedFocus.current) return;
    hasLoggedFocus.current = true;
    const event = VerificationEvent.VERIFY_SSN_FOCUS;
    dispatch(verificationFlowTrackingEvent({ event, type: FlowType.EVENT }));
  };

  return (
    <KYCScreenTemplate
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      buttonLabel={copy.BUTTON}
      isDisabled={ssn.length !== SSN_TOTAL_LENGTH}
      isLoading={isLoading}
      onButtonPress={() => dispatch(submitSSNForVerification.request({ ...route.params, ssn }))}
    >
      <View style={styles.body}>
        {/* On a low screen it makes room for what went wrong. */}
        {!(isSmallDevice && hasFailed) && <Image name={ImageName.SSN_CARD} {...picture} />}
        <Text size={TextSize.FOOTNOTE}>{copy.INPUT_LABEL}</Text>
        <View style={styles.boxes}>
          <SSNInput onComplete={onSSNEntryComplete} onFocus={onFocus} />
        </View>
        <Text hasRichText centered size={TextSize.FOOTNOTE} lineHeight={14}>
          {copy.SAFETY_MESSAGE}
        </Text>
        {hasFailed && <ErrorBlock hideRightChevron msg={copy.INCORRECT_SSN} />}
      </View>
    </KYCScreenTemplate>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Spacing.S },
  boxes: { width: '70%' },
});
