import { walletOf } from '../advances/cards';
import type { Backend } from '../backend';
import { people } from '../people';

/** What is known of a stage before anything is reckoned: that it has been done, and what it holds. */
type Stage = { completed?: boolean; inputs?: Record<string, unknown> };

/** Whoever had the paid tier from the beginning has been through these. */
export const behindSubscribers = ['main_account_confirmation', 'user_details', 'kyc_check'];

/** By person, and by the stage's name. */
export const stages = (backend: Backend) =>
  backend.keep('registrationStages', () => {
    const subscribers = people(backend).all.filter(({ plan }) => plan === 'subscribed');
    // Their cards are theirs, whatever becomes of the subscription.
    for (const { id } of subscribers) walletOf(backend, id);
    const done = () => Object.fromEntries(behindSubscribers.map(name => [name, { completed: true }]));
    return Object.fromEntries(subscribers.map(({ id }) => [id, done()])) as Record<
      string,
      Record<string, Stage>
    >;
  });

/** What a user has done towards a paid product. */
export function stagesOf(backend: Backend, userId: string) {
  const all = stages(backend);
  all[userId] ??= {};
  return all[userId];
}

export function completeStage(backend: Backend, userId: string, ...names: string[]) {
  for (const name of names) stagesOf(backend, userId)[name] = { completed: true };
}
