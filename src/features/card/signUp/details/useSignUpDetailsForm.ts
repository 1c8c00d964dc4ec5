import { useEffect, useEffectEvent, useState } from 'react';
import type { z } from 'zod';
import { AsyncJobErrorType } from '@/api/jobEnumerations';
import type { PersonalDetails } from '@/features/card/state/cardActions';
import { useCBCRegistrationFlowId } from '@/features/card/state/cardHooks';
import { selectCreditBuilderCardRequestErrors } from '@/features/card/state/cardSelectors';
import type { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { getRegistrationFlow, selectRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import { toErrorText } from '@/features/profile/user/details/fieldErrors';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';
import { getKeys } from '@/utils/lists';
import { addressComplaints, type Complaints, complaintsOf, toFormField } from './formErrors';

type Address = PersonalDetails['address'];
type KnownDetails = Partial<Omit<PersonalDetails, 'address'>> & {
  address?: { line1?: string; line2?: string; city?: string; postcode?: string; usState?: string } | null;
};

const toDetails = ({ address, ...person }: KnownDetails = {}): PersonalDetails => ({
  firstName: person.firstName ?? '',
  lastName: person.lastName ?? '',
  phoneNumber: person.phoneNumber ?? '',
  email: person.email ?? '',
  dateOfBirth: person.dateOfBirth ?? '',
  address: {
    line1: address?.line1 ?? '',
    line2: address?.line2,
    city: address?.city ?? '',
    state: address?.usState ?? '',
    zip: address?.postcode ?? '',
  },
});

type Options = {
  schema: z.ZodType;
  request: CreditBuilderCardRequest;
  /** What the page makes of the backend's code for what is wrong with a field. */
  explain: (code: string) => string;
};

/**
 * Who somebody is, as the backend knows it, with what they have typed over it: no refresh takes that away. A field says
 * what is wrong with it once it was changed, or named by the backend.
 */
export function useSignUpDetailsForm({ schema, request, explain }: Options) {
  const dispatch = useAppDispatch();
  const registrationFlowId = useCBCRegistrationFlowId();
  // A link may open a page that stands in another sign-up than the user's, whose stages have other names.
  const known = useAppSelector(state =>
    selectRegistrationFlow(state, registrationFlowId)
      ?.stages.map(({ inputs }): KnownDetails | undefined => inputs?.userDetails)
      .find(Boolean),
  );
  // The device keeps no copy of it, and links lead here, too.
  useOnOpen(() => {
    if (!known) dispatch(getRegistrationFlow.request({ registrationFlowId }));
  });

  const [changes, setChanges] = useState<Partial<PersonalDetails>>({});
  const [address, setAddress] = useState<Partial<Address>>({});
  const stored = toDetails(known);
  const values = { ...stored, ...changes, address: { ...stored.address, ...address } };

  const [touched, setTouched] = useState<readonly string[]>([]);
  const [refusals, setRefusals] = useState<Complaints>({});
  const touch = (fields: readonly string[]) => {
    setTouched(current => [...current, ...fields]);
    setRefusals(current => ({ ...current, ...Object.fromEntries(fields.map(field => [field, undefined])) }));
  };

  const errors = useAppSelector(state => selectCreditBuilderCardRequestErrors(state, request));
  const show = useEffectEvent(() => {
    const refused = errors.flatMap(error => {
      if (error.type !== AsyncJobErrorType.FORM_ERROR) return [];
      const { field: fieldName, message } = error;
      return [[toFormField(fieldName), toErrorText({ fieldName, errorMessage: explain(message) })]];
    });
    setRefusals(Object.fromEntries(refused));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer is shown once
  useEffect(() => show(), [errors]);

  const complaints = complaintsOf(schema, values);
  const shown: Complaints = {
    ...Object.fromEntries(Object.entries(complaints).filter(([field]) => touched.includes(field))),
    ...Object.fromEntries(Object.entries(refusals).filter(([, text]) => text)),
  };
  return {
    values,
    /** Fields that follow only the user begin anew with it. */
    isKnown: Boolean(known),
    isValid: Object.keys(complaints).length === 0,
    errors: Object.entries(shown).map(([fieldName, text]) => ({ fieldName, errorMessage: text! })),
    addressErrors: addressComplaints(shown),
    change(field: Exclude<keyof PersonalDetails, 'address'>, value: string) {
      setChanges(current => ({ ...current, [field]: value }));
      touch([field]);
    },
    changeAddress(next: Address) {
      const parts = getKeys(next).filter(part => next[part] !== values.address[part]);
      setAddress(current => ({ ...current, ...Object.fromEntries(parts.map(part => [part, next[part]])) }));
      touch(parts.map(part => `address.${part}`));
    },
    /** What is sent is judged anew. */
    forgetTouched: () => setTouched([]),
  };
}
