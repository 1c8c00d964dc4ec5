/*
 * Turns the typed components of a Google place into the app's own address, and tells whether an
 * address has anything in it. A missing component becomes empty strings, so decoding needs no
 * checks.
 */
import type { UserData } from '@/features/profile/user/userData';

type Address = UserData['address'];
export type AddressComponent = { long_name: string; short_name: string; types: string[] };

const nothing: AddressComponent = { short_name: '', long_name: '', types: [] };

export const extractAddressPart = (type: string, components: readonly AddressComponent[]) =>
  components.find(({ types }) => types.includes(type)) ?? nothing;

/** Without a house number or a street the first line is the user's to type. */
export function decodeGoogleAddressSuggestion(
  components: readonly AddressComponent[],
): Omit<Address, 'line2'> {
  const part = (type: string) => extractAddressPart(type, components);
  const [number, street] = [part('street_number').long_name, part('route').long_name];
  // "12" and "Main Street" give "12 Main Street". Where there is no locality, the postal town
  // serves as the city.
  return {
    line1: number && street ? `${number} ${street}` : '',
    city: part('locality').short_name || part('postal_town').short_name,
    state: part('administrative_area_level_1').short_name,
    zip: part('postal_code').long_name,
  };
}

export const addressHasValues = (address: Address) => Object.values(address).some(Boolean);
