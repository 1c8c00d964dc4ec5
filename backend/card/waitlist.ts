import type { Backend } from '../backend';

/** Who waits for the card where it can’t be had yet, by person. */
const list = (backend: Backend) => backend.keep('cardWaitlist', () => ({}) as Record<string, boolean>);

export const isOnWaitlist = (backend: Backend, userId: string) => Boolean(list(backend)[userId]);
export function joinWaitlist(backend: Backend, userId: string) {
  list(backend)[userId] = true;
}
