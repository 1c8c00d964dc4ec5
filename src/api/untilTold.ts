import type { AnyAction } from '@/state/reducer';
import { paymentIsBeingChecked, paymentIsChecked } from '@/state/shared/actions';
import { dispatch } from '@/state/store';
import { currentVisit } from '@/state/visits';
import { timeout } from '@/utils/timeout';
import { POLL_PAUSE } from './serverJobs';

/** How long nobody can say that something hasn't been done, in milliseconds: a card may take half a minute and more. */
const UNTIL_A_NO_COUNTS = 120_000;
/** So many looks without an answer, and the wait ends. They are counted, since a phone sleeps in its pocket. */
const MOST_LOST = 200;
/** The books often tell at once: nobody needs to read that they are being looked at. */
const UNTIL_SAID = 1000;

/**
 * For what was sent and got no answer: looks at the books until they tell what has become of it. `look` gives what it
 * finds there, `false` where it isn't there, and undefined where the books don't answer.
 *
 * Gives what was found; `false` once the books say, two minutes after `since` or later, that it isn't there; and undefined
 * where nobody knows: they haven't answered for long, or whoever asked has left.
 */
export async function untilTold<Found>(
  look: () => Promise<Found | false | undefined>,
  since = Date.now(),
): Promise<Found | false | undefined> {
  const visit = currentVisit();
  let lost = 0;
  for (let looks = 0; lost < MOST_LOST && visit === currentVisit(); looks++) {
    // Whoever sets the clock back doesn't wait for longer: the pauses count, too.
    const passed = Math.max(Date.now() - since, looks * POLL_PAUSE);
    const found = await look();
    if (found || (found === false && passed >= UNTIL_A_NO_COUNTS)) return found;
    if (found === undefined) lost++;
    await timeout(POLL_PAUSE);
  }
  return undefined;
}

/** Says meanwhile that the books are being looked at, and takes that back in the end. */
export async function sayingSo<Found>(name: string, check: () => Promise<Found>): Promise<Found> {
  const visit = currentVisit();
  const tell = (news: AnyAction) => visit === currentVisit() && dispatch(news);
  let isSaid = false;
  const saying = setTimeout(() => {
    isSaid = true;
    tell(paymentIsBeingChecked(name));
  }, UNTIL_SAID);
  const found = await check();
  clearTimeout(saying);
  if (isSaid) tell(paymentIsChecked({ name, isFound: Boolean(found) }));
  return found;
}
