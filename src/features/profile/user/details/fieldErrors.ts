/*
 * Turns the backend's complaints about single fields into text, either to be looked up by name or
 * to be pushed into a form's own errors.
 */
import { useEffect, useEffectEvent } from 'react';
import { toStartCase } from '@/utils/text';
import type { FieldError } from '../userDetailsUpdate';

export const toErrorText = ({ fieldName, errorMessage }: FieldError) =>
  `${toStartCase(fieldName)}: ${errorMessage}`;

/**
 * The order of the names decides, not that of the errors: the first name with a complaint wins.
 */
export const getFieldError = (errors: readonly FieldError[], ...fieldNames: string[]) =>
  fieldNames.flatMap(name => errors.find(({ fieldName }) => fieldName === name) ?? [])[0]?.errorMessage;

/** Puts what the backend says of single fields onto a form. */
export function usePipeReduxErrorsToForm(
  errors: readonly FieldError[],
  setFieldError: (fieldName: string, text: string) => void,
) {
  // Callers may pass a new function on every render; the effect still runs only when the errors
  // change, and calls the latest one.
  const set = useEffectEvent(setFieldError);
  useEffect(() => {
    for (const error of errors) set(error.fieldName, toErrorText(error));
  }, [errors]);
}
