import { currentVisit } from '@/state/visits';
import type { ApiResponse } from './endpoint';

/** Remembers what the backend has said last, in this run of the app, to whoever uses it now. */
export function remembering<Data, Said = Data>(
  fetch: () => Promise<ApiResponse<Data>>,
  read: (answer: ApiResponse<Data>) => Said | undefined = ({ data }) => data as Said | undefined,
) {
  let last: { visit: number; said: Said } | undefined;
  let turn = 0;
  async function ask() {
    const visit = currentVisit();
    const asked = turn;
    const answer = await fetch();
    const said = read(answer);
    if (said !== undefined && visit === currentVisit() && asked === turn) last = { visit, said };
    return answer;
  }
  return {
    ask,
    /** Asks anew; undefined where the answer says nothing. */
    look: async () => read(await ask()),
    /** Undefined as long as it has said nothing. */
    last: () => (last?.visit === currentVisit() ? last.said : undefined),
    /** What has been said, or is on its way, holds no longer. */
    forget() {
      turn++;
      last = undefined;
    },
  };
}
