import { advanceGroups } from './advanceGroups';
import { cardGroups } from './cardGroups';
import { depositGroups } from './depositGroups';
import { otherGroups } from './otherGroups';

const launchpadButtonGroups = [...advanceGroups, ...cardGroups, ...depositGroups, ...otherGroups];

/** The groups with those of their buttons that hold the term; the names of groups don't count. */
export function filterGroups(term: string) {
  const wanted = term.toLowerCase();
  return launchpadButtonGroups.flatMap(([name, ...buttons]) => {
    const found = buttons.filter(([label]) => label.toLowerCase().includes(wanted));
    return found.length ? [{ name, buttons: found }] : [];
  });
}
