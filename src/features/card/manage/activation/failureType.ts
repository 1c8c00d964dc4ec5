/*
 * Sorts the processor's failure codes into the few kinds that have words of their own.
 */
import {
  CreditBuilderCardActivationFailureCode as Code,
  CreditBuilderCardActivationFailureType as Type,
} from '@/features/card/state/cardEnums';

/**
 * A code that isn't listed here counts as generic.
 */
const types: Partial<Record<string, Type>> = {
  [Code.INVALID_EXPIRATION_DATE]: Type.WRONG_NUMBERS,
  [Code.BAD_CCV2]: Type.WRONG_NUMBERS,
  [Code.REQUEST_TIMED_OUT]: Type.CONNECTIVITY,
  [Code.CERTIFICATE_FAILURE]: Type.CONNECTIVITY,
};

/**
 * The own-property check keeps a code such as "constructor" from finding something inherited from
 * Object.
 */
export const getFailureType = (code = ''): Type =>
  (Object.hasOwn(types, code) && types[code]) || Type.GENERIC;
