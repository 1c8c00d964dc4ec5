/*
 * Shows the form for a social security number and hands a valid one to the caller. The input
 * reports a number when it is complete; that number is kept in state, where it decides the button,
 * the message and what is submitted. Sending and its outcome belong to the caller, who passes back
 * `isLoading` and `error`.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlowType } from '@/config/enumerations';
import { KYCScreenTemplate } from '@/features/profile/kyc/KYCScreenTemplate';
import { SSNInput } from '@/features/profile/kyc/SSNInput';
import { IMPOSSIBLE_SSN, isSSN } from '@/features/profile/kyc/socialSecurityNumber';
import { useAppDispatch } from '@/state/hooks';
import { dismissKeyboard } from '@/state/shared/actions';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize } from '@/ui/text/Text';
import { isSmallDevice, scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { verificationFlowTrackingEvent } from '../verificationActions';
import { verificationCopy } from '../verificationCopy';
import { VerificationEvent } from '../verificationEvents';

const copy = verificationCopy.VerifySSNScreen;
/**
 * Both sizes have the same proportions, the larger being exactly twice the smaller, so the picture
 * is not distorted on either kind of device.
 */
const picture = scaleSmallDevice({ width: 127, height: 86 }, { width: 254, height: 172 });

type Props = {
  /** Takes the last number that was complete. */
  onSubmit: (ssn: string) => void;
  /**
   * Set by the caller for as long as its request runs; the page has no loading state of its own.
   */
  isLoading: boolean;
  /** What was wrong with it. */
  error?: string;
};

/** Asks for the whole social security number. */
export function SSNPage({ onSubmit, isLoading, error: refusal }: Props) {
  const dispatch = useAppDispatch();
  const [ssn, setSSN] = useState('');
  // A complete but impossible number hides the caller's message, since that one belongs to an
  // earlier attempt. With no number yet, or a valid one, the caller's message shows, and it stays
  // until the caller changes it.
  const error = ssn && !isSSN(ssn) ? IMPOSSIBLE_SSN : refusal;
  const hasLoggedFocus = useRef(false);
  const track = (event: VerificationEvent, type: FlowType) =>
    dispatch(verificationFlowTrackingEvent({ event, type }));
  // `void` drops what the dispatch returns, so the callback gives nothing back to the hook.
  useOnOpen(() => void track(VerificationEvent.VERIFY_SSN_PAGE_LOAD, FlowType.SUCCESS));

  const onFocus = () => {
    // The first focus on empty boxes is not tracked; what counts is a return to a number already
    // completed, and that once per opening of the page. A ref is enough, because nothing on the
    // page depends on it.
    if (!ssn || hasLoggedFocus.current) return;
    hasLoggedFocus.current = true;
    track(VerificationEvent.VERIFY_SSN_FOCUS, FlowType.EVENT);
  };
  // The button follows the same `isSSN` check as the message, so an impossible number cannot be
  // submitted. Completing the boxes also closes the keyboard, which gives the button and any
  // message their room back.
  return (
    <KYCScreenTemplate
      header={copy.HEADER}
      subheader={copy.SUBHEADER}
      buttonLabel={copy.BUTTON}
      isDisabled={!isSSN(ssn)}
      isLoading={isLoading}
      onButtonPress={() => onSubmit(ssn)}
    >
      <View style={styles.body}>
        {/* On a low screen it makes room for what went wrong. */}
        {!(isSmallDevice && error) && <Image name={ImageName.SSN_CARD} {...picture} />}
        <Text size={TextSize.FOOTNOTE}>{copy.INPUT_LABEL}</Text>
        <View style={styles.boxes}>
          <SSNInput
            onComplete={complete => {
              setSSN(complete);
              dispatch(dismissKeyboard());
            }}
            onFocus={onFocus}
          />
        </View>
        <Text hasRichText centered size={TextSize.FOOTNOTE} lineHeight={14}>
          {copy.SAFETY_MESSAGE}
        </Text>
        {error && <ErrorBlock hideRightChevron msg={error} />}
      </View>
    </KYCScreenTemplate>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: Spacing.S },
  boxes: { width: '70%' },
});
