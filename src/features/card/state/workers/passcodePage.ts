import { type FailureKind, isPlainNo } from '@/api/exchange';
import { RequestState } from '@/config/enumerations';
import { pageInFront } from '@/navigation/navigationService';
import { sayThatItFailed } from '@/notices/toasts';
import { CreditBuilderCardRequest } from '../cardState';
import { setRequest } from './requests';

const { PASSCODE_AUTH } = CreditBuilderCardRequest;

/** Who has asked: for the answer to find them. */
export type Asked = { page?: string; turn: number };
let lastTurn = 0;

/** All that takes the passcode shares one state, which belongs to whoever has asked last. */
export function* askWithPasscode(): Generator<any, Asked, any> {
  const asked = { page: pageInFront(), turn: ++lastTurn };
  yield* setRequest(PASSCODE_AUTH, RequestState.PROCESSING);
  return asked;
}

/** Whether the page that asked is still in front. The boxes of any other page wait for digits, and take no colour. */
export function* answerPasscodePage({ page, turn }: Asked, state: RequestState) {
  const isInFront = pageInFront() === page;
  if (turn === lastTurn) yield* setRequest(PASSCODE_AUTH, isInFront ? state : RequestState.NONE);
  return isInFront;
}

/** The digits turn red all the same, but nobody is to take a lost connection for a forgotten passcode. */
export function* tellUnlessWrong(kind?: FailureKind) {
  if (kind && !isPlainNo(kind)) yield* sayThatItFailed();
}
