import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { UserData } from '../userData';
import { UserDetailsUpdateFlow, updateUserDetails } from '../userDetailsUpdate';
import { resetUserDetailsForm, selectUpdatingUserState, selectUserData } from '../userSlice';

type Address = UserData['address'];

/** What was typed while the backend took the rest is still the user's. */
const withoutSent = <Changes extends object>(changes: Changes, sent: Changes) =>
  Object.fromEntries(
    Object.entries(changes).filter(([field, value]) => sent[field as keyof Changes] !== value),
  ) as Changes;

/**
 * The stored details under what the user has typed over them. A fetch brings only the fields that nobody has touched;
 * once the backend has taken the changes, there are none any more.
 */
export function useUserDetailsForm() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(selectUserData);
  const { isUpdating, errors, hasFailed } = useAppSelector(selectUpdatingUserState);
  const [changes, setChanges] = useState<Partial<UserData>>({});
  const [addressChanges, setAddressChanges] = useState<Partial<Address>>({});
  const sent = useRef({ changes, addressChanges });
  const [updates, setUpdates] = useState(0);

  const wasUpdating = useRef(false);
  useEffect(() => {
    if (wasUpdating.current && !isUpdating && !hasFailed) {
      setChanges(current => withoutSent(current, sent.current.changes));
      setAddressChanges(current => withoutSent(current, sent.current.addressChanges));
      setUpdates(count => count + 1);
    }
    wasUpdating.current = isUpdating;
  }, [isUpdating, hasFailed]);
  useEffect(() => () => void dispatch(resetUserDetailsForm()), [dispatch]);

  const details: UserData = { ...stored, ...changes, address: { ...stored.address, ...addressChanges } };
  /** The backend judges the whole anew: none of its old complaints stands in the way. */
  const clearErrors = () => errors.length > 0 && dispatch(resetUserDetailsForm());
  return {
    stored,
    details,
    errors,
    isUpdating,
    /** How often the backend has taken changes: fields that keep their text begin anew with each. */
    updates,
    set(change: Partial<UserData>) {
      setChanges(current => ({ ...current, ...change }));
      clearErrors();
    },
    setAddress(change: Partial<Address>) {
      setAddressChanges(current => ({ ...current, ...change }));
      clearErrors();
    },
    submit() {
      sent.current = { changes, addressChanges };
      dispatch(updateUserDetails.request({ userData: details, flow: UserDetailsUpdateFlow.PROFILE_PAGE }));
    },
  };
}
