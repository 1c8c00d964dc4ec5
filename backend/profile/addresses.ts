/*
 * Keeps the addresses that people add beside their home, and answers the app's address search from
 * a small table of streets. Each user's book holds the added addresses and the id of the one
 * chosen for post, while home is derived from the person's record whenever it is needed and never
 * stored in the book. The routes change the book, and shippingAddressOf reads it for other code,
 * turning the API's field names back into those of a person's address.
 */
import { type Backend, type BackendModule, open, refuse } from '../backend';
import { type Person, people } from '../people';

type Address = { line_1: string; line_2: string; postcode: string; city: string; us_state: string };
type Book = { shipping?: string; added: { id: string; address: Address }[] };

const bookOf = (backend: Backend, userId: string): Book => {
  const all = backend.keep('addresses', () => ({}) as Record<string, Book>);
  // The book is made on first use and kept in the shared record, so callers can change what they
  // get and the change lasts.
  all[userId] ??= { added: [] };
  return all[userId];
};

const HOME = 'home';
const NO_CHOICE = 'fallback_address';
const homeOf = ({ address }: Person) => ({
  id: HOME,
  address: {
    line_1: address.line1,
    line_2: address.line2,
    postcode: address.zip,
    city: address.city,
    us_state: address.state,
  },
});

/** Where post goes: the address of an id, else the one that was chosen, else home. */
export function shippingAddressOf(backend: Backend, person: Person, id?: string) {
  const { added, shipping } = bookOf(backend, person.id);
  // An id that is given wins over the stored choice, even if it matches nothing: with shipping at
  // "address-1", asking for "home" finds no added address and so returns the person's own.
  const chosen = added.find(each => each.id === (id ?? shipping));
  if (!chosen) return person.address;
  const { line_1: line1, line_2: line2, city, us_state: state, postcode: zip } = chosen.address;
  return { line1, line2, city, state, zip };
}

/** Some streets for whoever has no service that knows them all. */
const streets = [
  ['Juniper Street', 'Portland', 'OR', '97205'],
  ['Maple Avenue', 'Austin', 'TX', '78704'],
  ['Harbor Road', 'Baltimore', 'MD', '21230'],
  ['Sunset Drive', 'Phoenix', 'AZ', '85004'],
  ['Mill Lane', 'Columbus', 'OH', '43215'],
] as const;

export const addresses: BackendModule = backend => {
  const all = (userId: string) => {
    const home = homeOf(people(backend).find(userId)!);
    // A person without a first address line has no home entry, which also makes "home" an unknown
    // id for the PATCH route.
    return [...(home.address.line_1 ? [home] : []), ...bookOf(backend, userId).added];
  };

  return {
    'GET api/v1/addresses': ({ userId }) => {
      const list = all(userId);
      const { shipping } = bookOf(backend, userId);
      const home = list.find(({ id }) => id === HOME) ?? null;
      return {
        id_address: home,
        // Whoever has chosen none is offered where they live, under an id that is no choice.
        shipping_address: list.find(({ id }) => id === shipping) ?? (home && { ...home, id: NO_CHOICE }),
        addresses: list,
      };
    },
    'POST api/v1/addresses': ({ userId, body }) => {
      const { line_1, line_2 = '', postcode, city, us_state, purpose } = body ?? {};
      // Five digits are needed, with four more allowed after a dash: 97205 and 97205-1234 pass,
      // 9720 doesn't. The second line may be left out.
      if (!(line_1 && city && us_state && /^\d{5}(-\d{4})?$/.test(postcode ?? ''))) {
        throw refuse(422, { errors: [{ code: 'invalid' }] });
      }
      const book = bookOf(backend, userId);
      // Ids follow the length of the list, so the third address becomes "address-3". They stay
      // unique because addresses are only ever appended here.
      const id = `address-${book.added.length + 1}`;
      book.added.push({ id, address: { line_1, line_2, postcode, city, us_state } });
      if (purpose === 'shipping') book.shipping = id;
      return { id };
    },
    'PATCH api/v1/user_addresses/:id': ({ userId, params: { id = '' }, body }) => {
      // "home" is accepted if it is listed, and choosing it sends post to the person's own address
      // again. The fallback id is in no list, so it gets a 404.
      if (!all(userId).some(address => address.id === id)) throw refuse(404, { error: 'not_found' });
      if (body?.purpose === 'shipping') bookOf(backend, userId).shipping = id;
      return { id };
    },

    'GET _backend/places/autocomplete/json': open(({ query }) => {
      // Splits a house number from the start of a street: "12 ma" gives "12" and "ma", which
      // matches Maple Avenue and yields the place id "12-1". Without a number, 18 stands in;
      // without a name, each street matches.
      const [, number = '18', name = ''] = /^\s*(\d*)\s*(.*?)\s*$/.exec(query.input ?? '') ?? [];
      const predictions = streets.flatMap(([street, city, state], index) =>
        street.toLowerCase().startsWith(name.toLowerCase())
          ? [
              {
                place_id: `${number || 18}-${index}`,
                description: `${number || 18} ${street}, ${city}, ${state}, USA`,
              },
            ]
          : [],
      );
      return { status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions };
    }),
    'GET _backend/places/details/json': open(({ query }) => {
      // Undoes the place id made above: "12-1" is number 12 in the street at index 1. Without a
      // dash the index becomes NaN, which finds no street.
      const [number = '', index] = (query.place_id ?? '').split('-');
      const found = streets[Number(index)];
      if (!found) return { status: 'NOT_FOUND' };
      const [street, city, state, zip] = found;
      const part = (type: string, name: string) => ({ long_name: name, short_name: name, types: [type] });
      return {
        status: 'OK',
        result: {
          address_components: [
            part('street_number', number),
            part('route', street),
            part('locality', city),
            part('administrative_area_level_1', state),
            part('postal_code', zip),
          ],
        },
      };
    }),
  };
};
