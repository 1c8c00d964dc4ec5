/*
 * The set-up page for personal details, joining the shared user details form to the wallet's own
 * submit step. Edits go through set into details, and the button hands those details to submit,
 * which is given the address screen as the next route. Errors from the form and the age check are
 * shown together.
 */
import { AboutYouForm } from '@/features/profile/kyc/AboutYouForm';
import { isAboutYouValid, isUnder18 } from '@/features/profile/kyc/aboutYou';
import { useUserDetailsForm } from '@/features/profile/user/details/useUserDetailsForm';
import { Routes } from '@/navigation/routes';
import { Button } from '@/ui/buttons/Button';
import { walletCopy } from '../walletCopy';
import { WalletSetupStage } from '../walletEnums';
import { FormPage } from './FormPage';
import { useDetailsSubmit } from './useDetailsSubmit';

const copy = walletCopy[WalletSetupStage.ABOUT_YOU];

/** Who the wallet is to belong to. */
export default function WalletSetupAboutYouScreen() {
  const { details, errors, isUpdating, set } = useUserDetailsForm();
  // A retry hides the back button below, leaving only the close button.
  const { isRetry, submit } = useDetailsSubmit(WalletSetupStage.ABOUT_YOU, Routes.WalletSetupAddressScreen);
  // Worked out on every render from the current details, so the message comes and goes as the date
  // changes. It has the shape of the form's other errors, which lets both go into one list.
  const ageErrors = isUnder18(details) ? [{ fieldName: 'dateOfBirth', errorMessage: copy.UNDER_18 }] : [];
  return (
    <FormPage
      hasCloseButton
      hasBackButton={!isRetry}
      heading={copy.HEADER}
      subheading={copy.SUBHEADER}
      FixedFooter={
        <Button
          label={copy.BUTTON}
          disabled={!isAboutYouValid(details) || isUpdating}
          isLoading={isUpdating}
          onPress={() => submit(details)}
        />
      }
    >
      <AboutYouForm
        userData={details}
        onChange={(field, value) => set({ [field]: value })}
        errors={[...errors, ...ageErrors]}
      />
    </FormPage>
  );
}
