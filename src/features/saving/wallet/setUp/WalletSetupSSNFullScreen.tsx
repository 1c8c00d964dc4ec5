/*
 * Collects all nine digits of the social security number and submits them to create the payments
 * user. The digits live in the wallet slice rather than in this page, so the submit action carries
 * none: onSubmitCreateDwollaUser reads them from the store and decides which page comes next.
 */
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { walletCopy } from '../walletCopy';
import { WalletLogAction, WalletSetupStage } from '../walletEnums';
import { selectIsWalletLoading, selectSSN, submitCreateDwollaUser } from '../walletSlice';
import { FormPage } from './FormPage';
import { SSNField } from './SSNField';
import { useWalletLog } from './useWalletLog';

const copy = walletCopy[WalletSetupStage.SSN_FULL];
const LENGTH = 9;

/** For those whom the last four digits did not find. */
export default function WalletSetupSSNFullScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { log } = useWalletLog(WalletSetupStage.SSN_FULL);
  const isLoading = useAppSelector(selectIsWalletLoading);
  // The last-four page reads the same stored value with its own length. Four digits left over from
  // there count as incomplete here, as 4 is not 9, and the button stays disabled.
  const isComplete = useAppSelector(state => selectSSN(state).length === LENGTH);
  const submit = () => {
    log(WalletLogAction.SUBMIT);
    dispatch(submitCreateDwollaUser.request());
  };
  return (
    <FormPage
      hasCloseButton
      hasBackButton
      onBack={() => navigation.navigate(Routes.WalletSetupRetryScreen)}
      heading={copy.HEADER}
      subheading={copy.SUBHEADER}
      FixedFooter={
        <Button
          label={copy.BUTTON}
          disabled={!isComplete || isLoading}
          isLoading={isLoading}
          onPress={submit}
        />
      }
    >
      <SSNField label={copy.LABEL} placeholder={copy.PLACEHOLDER} length={LENGTH} note={copy.SAFE} />
    </FormPage>
  );
}
