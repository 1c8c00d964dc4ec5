/*
 * Asks for the social security number and sends it along with the stored user data, naming the
 * checklist as the place to go on success. Loading state and errors come from the user slice, so
 * errors already there at mount are told apart from new ones.
 */
import { useEffect, useState } from 'react';
import { RegistrationFlowId } from '@/features/profile/stages/registrationFlowIds';
import { getFieldError } from '@/features/profile/user/details/fieldErrors';
import { UserDetailsUpdateFlow, updateUserDetails } from '@/features/profile/user/userDetailsUpdate';
import {
  selectIsUpdatingUserDetails,
  selectUpdatingUserErrors,
  selectUserData,
} from '@/features/profile/user/userSlice';
import { SSNPage } from '@/features/profile/verification/identity/SSNPage';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

const source = RegistrationFlowId.CREDIT_BUILDER_CARD_KYC_AFTER_SUBSCRIPTION;

/** The number is written down for now, and checked when the card is ordered. */
export default function CreditBuilderCardOnboardingSSNSoftCheck() {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUserData);
  const isLoading = useAppSelector(selectIsUpdatingUserDetails);
  const errors = useAppSelector(selectUpdatingUserErrors);
  // Complaints from before this page are not about what is typed here.
  const [old] = useState(errors);
  const [refusal, setRefusal] = useState<string>();
  // Compared by identity, not content: the same complaint counts as new when it arrives in a new
  // errors value.
  const newest = errors === old ? undefined : getFieldError(errors, 'ssn');
  useEffect(() => {
    // Kept in local state so the text stays on the page after the slice clears its errors; only
    // another refusal replaces it.
    if (newest) setRefusal(newest);
  }, [newest]);

  return (
    <SSNPage
      isLoading={isLoading}
      error={refusal}
      onSubmit={ssn =>
        dispatch(
          updateUserDetails.request({
            userData: { ...user, ssn, source },
            flow: UserDetailsUpdateFlow.CBC_ONBOARDING,
            onSuccessGoToRoute: Routes.CreditBuilderCardOnboardingChecklistScreen,
          }),
        )
      }
    />
  );
}
