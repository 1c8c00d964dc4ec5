import type { Backend } from '../backend';
import { people } from '../people';
import { shippingAddressOf } from '../profile/addresses';
import { bookOf, tellOfCard } from './book';

type Order = { isReplacement?: boolean; addressId?: string };

/** Sends a plastic card to an address of theirs, to the one that was chosen for such things, or home. */
export function orderCard(backend: Backend, userId: string, { isReplacement, addressId }: Order = {}) {
  const book = bookOf(backend, userId)!;
  const at = backend.now().toISOString();
  const address = shippingAddressOf(backend, people(backend).find(userId)!, addressId);
  book.order = { at, address, isReplacement };
  if (isReplacement) {
    book.externalId = `${book.id}-${backend.now().getTime()}`;
    book.replacedAt = at;
  }
  tellOfCard(backend, userId);
}
