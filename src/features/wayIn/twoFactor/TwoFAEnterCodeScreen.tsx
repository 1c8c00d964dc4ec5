/*
 * Collects a four-digit code and hands it to the callback in the route params. The outcome doesn't
 * come back from that callback but through the shared TWO_FA_CODE request state, which locks the
 * entry while PROCESSING and marks it as wrong on FAILURE. A failure is shown for a moment and
 * then set back to NONE, which makes room for another try. On success this screen does nothing of
 * its own. A code typed without a connection waits in useSendOnceOnline.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { RequestState } from '@/config/enumerations';
import { selectRegistrationEmail } from '@/features/wayIn/registration/registrationSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { openIntercomWithInitialMessage, setSharedRequestState } from '@/state/shared/actions';
import { selectTwoFASharedRequestState } from '@/state/shared/selectors';
import { SharedRequest } from '@/state/shared/sharedState';
import { SecondaryButton } from '@/ui/buttons/Button';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { PASSCODE_STATE_DELAY, PasscodeEntry } from './PasscodeEntry';
import { useSendOnceOnline } from './useSendOnceOnline';

/**
 * PasscodeEntry calls submit as soon as this many cells are filled; there is no button to send the
 * code.
 */
const DIGITS = 4;
const { TITLE, RESEND_CTA, HELP_CTA, templates } = sharedStrings.TWOFA.TwoFAEnterCodeScreen;

declare module '@/navigation/routes' {
  interface RouteParams {
    TwoFAEnterCodeScreen: {
      /** Hands the code to the call that waits for it. */
      onCodeEntry?: (code: string) => void;
      /** The end of the phone number that the code went to. */
      sentToDigits?: string;
      /**
       * Not used for checking the code: it is passed on to ResendConfirmationDrawer, which sends
       * it with the resend request.
       */
      checkpointId?: string;
    };
  }
}

/** Asks for the code that the backend has sent by text message. Whoever opened it takes it away. */
export default function TwoFAEnterCodeScreen({ navigation, route }: ScreenProps<'TwoFAEnterCodeScreen'>) {
  const { onCodeEntry, sentToDigits = '', checkpointId = '' } = route.params ?? {};
  // Without a callback the optional call in send would drop the code silently, and the entry would
  // stay locked in PROCESSING.
  useLeaveUnless(onCodeEntry);
  const state = useAppSelector(selectTwoFASharedRequestState);
  const email = useAppSelector(selectRegistrationEmail);
  const dispatch = useAppDispatch();

  // A PROCESSING or FAILURE left over from an earlier visit would otherwise lock the cells from
  // the start.
  useEffect(() => {
    dispatch(setSharedRequestState({ key: SharedRequest.TWO_FA_CODE, value: RequestState.NONE }));
  }, [dispatch]);

  useEffect(() => {
    // Going back to NONE unlocks PasscodeEntry, which then empties its full row and focuses the
    // first cell. A refused 0000 thus stays in view for 1000 ms before the cells are blank again.
    if (state !== RequestState.FAILURE) return;
    const timer = setTimeout(
      () => dispatch(setSharedRequestState({ key: SharedRequest.TWO_FA_CODE, value: RequestState.NONE })),
      PASSCODE_STATE_DELAY,
    );
    // Runs when the state changes or the screen goes away, so a late timer can't overwrite a newer
    // state with NONE.
    return () => clearTimeout(timer);
  }, [state, dispatch]);

  const send = useSendOnceOnline(code => onCodeEntry?.(code));
  const submit = (code: string) => {
    // Set before the code is handed over, since an outcome that arrived first would be overwritten
    // by it. It is also set without a connection: the cells stay locked, so the code that waits is
    // the one on show.
    dispatch(setSharedRequestState({ key: SharedRequest.TWO_FA_CODE, value: RequestState.PROCESSING }));
    send(code);
  };
  const getHelp = () => {
    const initialMessage = templates.INTERCOM_MESSAGE(email, sentToDigits);
    dispatch(openIntercomWithInitialMessage({ initialMessage }));
  };

  return (
    <ScreenTemplate
      hasCloseButton
      contentContainerStyle={styles.content}
      FixedFooter={
        <>
          <SecondaryButton
            label={RESEND_CTA}
            onPress={() => navigation.navigate(Routes.ResendConfirmationDrawer, { checkpointId })}
          />
          <SecondaryButton label={HELP_CTA} onPress={getHelp} />
        </>
      }
    >
      <Header size={TextSize.MODAL_TITLE} weight={HeaderWeight.BOLD} uppercase centered>
        {TITLE}
      </Header>
      <Text size={TextSize.BODY} lineHeight={22} centered style={styles.text}>
        {templates.SENT_CODE(sentToDigits)}
      </Text>
      <PasscodeEntry
        digits={DIGITS}
        onComplete={submit}
        isProcessing={state === RequestState.PROCESSING}
        hasError={state === RequestState.FAILURE}
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.S, paddingTop: Spacing.L },
  text: { marginTop: Spacing.XS, marginBottom: Spacing.XL },
});
