/*
 * The set-up page for the home address, built on the same form hook and submit step as the page
 * for personal details, with the SSN screen as the next route. Errors are renamed to the bare
 * address parts before AddressField gets them. The button stays disabled while a required part is
 * empty or an update is running.
 */
import { AddressField } from '@/features/profile/addresses/AddressField';
import { toErrorText } from '@/features/profile/user/details/fieldErrors';
import { useUserDetailsForm } from '@/features/profile/user/details/useUserDetailsForm';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { walletCopy } from '../walletCopy';
import { WalletSetupStage } from '../walletEnums';
import { FormPage } from './FormPage';
import { useDetailsSubmit } from './useDetailsSubmit';

const copy = walletCopy[WalletSetupStage.ADDRESS];

/** Where the wallet's owner lives. */
export default function WalletSetupAddressScreen() {
  const { details, errors, isUpdating, setAddress } = useUserDetailsForm();
  const { isRetry, submit } = useDetailsSubmit(WalletSetupStage.ADDRESS, Routes.WalletSetupSSNLast4Screen);
  // These four parts are required: with an empty zip, every(Boolean) is false and the button stays
  // disabled.
  const { line1, city, state, zip } = details.address;
  // The backend may name a part alone, or as one of the address.
  const complaints = errors.map(error => {
    // Both "address.zip" and "zip" become "zip". The assertion holds because split gives at least
    // one piece, even for an empty name.
    const fieldName = error.fieldName.split('.').at(-1)!;
    // Pairs for Object.fromEntries below. If two errors end in the same part, the later one is
    // shown.
    return [fieldName, toErrorText({ ...error, fieldName })];
  });
  return (
    <FormPage
      hasCloseButton
      hasBackButton={!isRetry}
      heading={copy.HEADER}
      subheading={copy.SUBHEADER}
      FixedFooter={
        <Button
          label={copy.BUTTON}
          disabled={![line1, city, state, zip].every(Boolean) || isUpdating}
          isLoading={isUpdating}
          onPress={() => submit(details)}
        />
      }
    >
      <AddressField
        address={details.address}
        onAddressChange={setAddress}
        errors={{ address: Object.fromEntries(complaints) }}
      />
    </FormPage>
  );
}
