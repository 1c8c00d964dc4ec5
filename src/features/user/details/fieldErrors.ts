import { useEffect, useEffectEvent } from 'react';
import type { FieldError } from '../userDetailsUpdate';

/** "dateOfBirth" becomes "Date Of Birth", "line1" becomes "Line 1". */
const toStartCase = (name: string) =>
  (name.match(/[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g) ?? [])
    .map(word => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

export const toErrorText = ({ fieldName, errorMessage }: FieldError) =>
  `${toStartCase(fieldName)}: ${errorMessage}`;

export const getFieldError = (errors: readonly FieldError[], ...fieldNames: string[]) =>
  fieldNames.flatMap(name => errors.find(({ fieldName }) => fieldName === name) ?? [])[0]?.errorMessage;

/** Puts what the backend says of single fields onto a form. */
export function usePipeReduxErrorsToForm(
  errors: readonly FieldError[],
  setFieldError: (fieldName: string, text: string) => void,
) {
  const set = useEffectEvent(setFieldError);
  useEffect(() => {
    for (const error of errors) set(error.fieldName, toErrorText(error));
  }, [errors]);
}
