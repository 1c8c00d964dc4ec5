import { selectNetworkConnected } from '@/state/shared/selectors';
import { getState } from '@/state/store';
import { currentVisit } from '@/state/visits';
import type { ApiResponse } from './endpoint';
import { isPlainNo } from './exchange';
import { sayingSo, untilTold } from './untilTold';

type Found<Data> = Data extends undefined ? true : Data;

/**
 * For standing orders, and for whatever else isn't to be made twice. Without a good answer or a plain no, the books tell
 * whether it was made: `look` gives what it finds there, false where it isn't there, and undefined where they don't answer.
 * What may be made twice (`canRepeat`) is asked for again before that.
 *
 * A failure of the kind "no_answer" says that nobody knows; any other, that it has not been made.
 */
export async function makeSure<Data>(
  ask: () => Promise<ApiResponse<Data>>,
  look: () => Promise<Found<Data> | false | undefined>,
  canRepeat = false,
): Promise<ApiResponse<Data>> {
  const visit = currentVisit();
  const isCertain = ({ success, kind }: ApiResponse<Data>) => success || isPlainNo(kind);
  const wasConnected = selectNetworkConnected(getState());
  let answer = await ask();
  // It has never left the phone.
  if (!wasConnected && answer.kind === 'no_answer') return { success: false, kind: 'refused' };
  if (canRepeat && !isCertain(answer) && visit === currentVisit()) answer = await ask();
  if (isCertain(answer)) return answer;

  // Whoever has answered, if badly, is no longer at work on it: what the books say then holds at once.
  const since = answer.kind === 'no_answer' ? Date.now() : 0;
  const found = await sayingSo('order', () => untilTold(look, since));
  if (!found) return { success: false, kind: found === false ? 'refused' : 'no_answer' };
  return { success: true, data: found as Data };
}
