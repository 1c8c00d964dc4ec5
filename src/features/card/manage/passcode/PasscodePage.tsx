import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RequestState } from '@/config/enumerations';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import type { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { PASSCODE_DIGITS } from '@/features/card/state/creditBuilderCardConstants';
import { creditBuilderCardCopy as copy } from '@/features/card/state/creditBuilderCardCopy';
import { PasscodeEntry } from '@/features/wayIn/twoFactor/PasscodeEntry';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { SecondaryButton } from '@/ui/buttons/Button';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { passcodeCopy } from './passcodeCopy';
import { usePasscodeTries } from './usePasscodeTries';

type Props = {
  /** What the passcode is asked for. */
  subheading?: string;
  /** Tells whether it was right. */
  request: CreditBuilderCardRequest;
  /** What it was typed for before is still under way. */
  isBusy?: boolean;
  onComplete: (passcode: string) => void;
};

/** Asks for the four digits without which the card does nothing that matters. */
export function PasscodePage({ subheading, request, isBusy = false, onComplete }: Props) {
  const navigation = useStackNavigation();
  const state = usePasscodeTries(request);
  const hasFailed = useHasFailed(state);
  return (
    <ScreenTemplate hasCloseButton contentContainerStyle={styles.content}>
      <PageHeading title={copy.ENTER_PASSCODE} text={subheading} />
      <PasscodeEntry
        secureTextEntry
        digits={PASSCODE_DIGITS}
        onComplete={onComplete}
        isProcessing={isBusy || state === RequestState.PROCESSING}
        isSuccessful={state === RequestState.SUCCESSFUL}
        hasError={state === RequestState.FAILURE}
      />
      {hasFailed && (
        <Text centered role="alert" color={rebrandColors.red}>
          {passcodeCopy.TRY_AGAIN}
        </Text>
      )}
      <SecondaryButton
        label={copy.THINK_I_FORGOT}
        onPress={() => navigation.navigate(Routes.CreditBuilderCardPasscodeResetScreen)}
      />
    </ScreenTemplate>
  );
}

/** Whether the last try on this page failed. The boxes are red for a moment only; the words stay until the next try. */
function useHasFailed(state: RequestState) {
  const [result, setResult] = useState<RequestState>();
  const isResult = state === RequestState.PROCESSING || (result && state === RequestState.FAILURE);
  if (isResult && state !== result) setResult(state);
  return result === RequestState.FAILURE;
}

const styles = StyleSheet.create({ content: { gap: Spacing.S, paddingHorizontal: Spacing.S } });
