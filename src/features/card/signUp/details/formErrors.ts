import type { z } from 'zod';

/** By the field, as "firstName" or "address.city". */
export type Complaints = Partial<Record<string, string>>;

/** The first complaint about each field. */
export function complaintsOf(schema: z.ZodType, values: unknown): Complaints {
  const issues = schema.safeParse(values).error?.issues ?? [];
  return Object.fromEntries(issues.map(({ path, message }) => [path.join('.'), message]).reverse());
}

const ADDRESS = 'address.';
const addressParts = ['line1', 'line2', 'city', 'state', 'usState', 'zip', 'postcode'];

/** The backend may name a part of the address alone. */
export const toFormField = (field: string) => (addressParts.includes(field) ? ADDRESS + field : field);

/** The complaints about an address, by its parts. */
export const addressComplaints = (complaints: Complaints) => ({
  address: Object.fromEntries(
    Object.entries(complaints).flatMap(([field, text]) =>
      field.startsWith(ADDRESS) ? [[field.slice(ADDRESS.length), text]] : [],
    ),
  ),
});
