/*
 * Finds addresses in two steps: the text typed so far yields suggestions, and the `place_id` of a
 * chosen one yields the parts of its address. Both steps share one request function, which logs a
 * failure and answers undefined instead of throwing.
 */
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { httpTransport } from '@/platform/httpTransport';
import type { AddressComponent } from './addressSuggestions';
import { placesSite } from './placesSite';

export type PlaceSuggestion = { place_id: string; description: string };

/** No header of ours goes along: the service is somebody else's. */
async function ask<Answer>(path: string, params: Record<string, string>): Promise<Answer | undefined> {
  try {
    const url = `${placesSite()}/${path}/json?${new URLSearchParams(params)}`;
    const { status, body } = await httpTransport.send({ method: 'get', url, headers: {} });
    const answer = JSON.parse(body);
    // A status of 200 isn't enough, as the service reports its own errors in the body.
    // ZERO_RESULTS is a proper answer with nothing in it, so it isn't logged.
    if (status !== 200 || !['OK', 'ZERO_RESULTS'].includes(answer.status)) {
      throw new Error(String(answer.status ?? status));
    }
    return answer;
  } catch (error) {
    const { GOOGLE_AUTOCOMPLETE } = ErrorCodes;
    logError(GOOGLE_AUTOCOMPLETE, ErrorMessage.GOOGLE_AUTOCOMPLETE_ERROR, error);
    return undefined;
  }
}

export async function suggestPlaces(input: string, key: string): Promise<PlaceSuggestion[]> {
  const params = { input, key, language: 'en', components: 'country:us' };
  const answer = await ask<{ predictions: PlaceSuggestion[] }>('autocomplete', params);
  // A failed request and a search without matches look the same to the caller: both give an empty
  // list.
  return answer?.predictions ?? [];
}

export async function getPlaceParts(placeId: string, key: string): Promise<AddressComponent[] | undefined> {
  const params = { place_id: placeId, key, language: 'en', fields: 'address_components' };
  const answer = await ask<{ result?: { address_components?: AddressComponent[] } }>('details', params);
  return answer?.result?.address_components;
}
