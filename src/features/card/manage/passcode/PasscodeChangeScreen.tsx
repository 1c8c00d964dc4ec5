/*
 * Takes a new passcode in two stages and sends it together with the token from the route. The
 * first stage fills `passcode`, the second `confirmation`, and both use the same entry, which
 * React mounts anew whenever its key changes. A mismatch clears the second code only, so the user
 * retypes it against the first. The button sends the request once both codes are complete and
 * equal.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { requestCreditBuilderCardPasscodeChange } from '@/features/card/state/cardActions';
import { PasscodeStage } from '@/features/card/state/cardEnums';
import { PASSCODE_DIGITS } from '@/features/card/state/creditBuilderCardConstants';
import { PASSCODE_STATE_DELAY, PasscodeEntry } from '@/features/wayIn/twoFactor/PasscodeEntry';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { dismissKeyboard } from '@/state/shared/actions';
import { Button } from '@/ui/buttons/Button';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { passcodeCopy as copy } from './passcodeCopy';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** The token comes from an e-mailed link, and proves that the user asked for it. */
    CreditBuilderCardPasscodeChangeScreen: { token: string };
  }
}

/**
 * Checks the length and nothing else; what may be typed is left to the entry.
 */
const isComplete = (code: string) => code.length === PASSCODE_DIGITS;

/** Another passcode, typed twice. */
export default function PasscodeChangeScreen({
  route: { params },
}: ScreenProps<'CreditBuilderCardPasscodeChangeScreen'>) {
  const dispatch = useAppDispatch();
  const [stage, setStage] = useState<PasscodeStage>(PasscodeStage.INITIAL);
  const [passcode, setPasscode] = useState('');
  const [confirmation, setConfirmation] = useState('');
  // Matters only as a part of the entry's key: a mismatch takes it from 1 to 2, the key changes,
  // and an empty entry is mounted.
  const [attempt, setAttempt] = useState(1);
  const [isLoading, setIsLoading] = useState(false);

  const isFirst = stage === PasscodeStage.INITIAL;
  // While the second code is still being typed, neither this nor `isMismatch` holds, so no verdict
  // shows too early. With four digits and a passcode of 1234, a confirmation of 12 is neither,
  // 1234 is a match and 1235 a mismatch.
  const isMatch = isComplete(confirmation) && confirmation === passcode;
  const isMismatch = isComplete(confirmation) && confirmation !== passcode;

  const choose = (code: string) => {
    setPasscode(code);
    if (isComplete(code)) dispatch(dismissKeyboard());
  };
  const confirm = (code: string) => {
    setConfirmation(code);
    if (!isComplete(code)) return;
    // Compares the `code` just typed, because `confirmation` still has the value of the last
    // render at this point.
    if (code === passcode) {
      // The button may lie beneath it.
      dispatch(dismissKeyboard());
      return;
    }
    // The wrong code stays in state until the delay is over, since `hasError` is worked out from
    // it; cleared at once, the error would be gone before anybody saw it.
    setTimeout(() => {
      setConfirmation('');
      setAttempt(attempt + 1);
    }, PASSCODE_STATE_DELAY);
  };
  const submit = () => {
    setIsLoading(true);
    dispatch(
      requestCreditBuilderCardPasscodeChange.request({
        passcode,
        passcodeConfirm: confirmation,
        token: params?.token,
      }),
    );
  };

  return (
    <ScreenTemplate hasCloseButton contentContainerStyle={styles.content}>
      <PageHeading
        title={isFirst ? copy.RESET_YOUR_PASSCODE : copy.TYPE_AGAIN}
        text={isFirst ? copy.MEMORABLE : copy.CONFIRM_MEMORABLE}
      />
      <PasscodeEntry
        // Empty for each stage and each try.
        key={`${stage} ${attempt}`}
        secureTextEntry
        digits={PASSCODE_DIGITS}
        onChange={isFirst ? choose : confirm}
        isProcessing={isLoading}
        isSuccessful={!isFirst && isMatch}
        hasError={!isFirst && isMismatch}
      />
      <Button
        label={isFirst ? copy.CHOOSE_CTA : copy.CORRECT_CTA}
        disabled={isFirst ? !isComplete(passcode) : !isMatch}
        isLoading={isLoading}
        onPress={isFirst ? () => setStage(PasscodeStage.CONFIRM) : submit}
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.M, paddingHorizontal: Spacing.S } });
