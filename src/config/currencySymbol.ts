import { getKeys } from '@/utils/lists';
import { UserCurrencyCode, UserCurrencySymbol } from './enumerations';

/** The dollar sign stands in for currencies that the app does not know. */
export function currencySymbol(code: string | null | undefined): string {
  const currency = getKeys(UserCurrencyCode).find(key => UserCurrencyCode[key] === code);
  return currency ? UserCurrencySymbol[currency] : UserCurrencySymbol.USD;
}
