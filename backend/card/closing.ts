import { addBusinessDays } from 'date-fns';
import type { Backend } from '../backend';
import { startJob, whenJobEnds } from '../jobs';
import { formatMoney } from '../money/ledger/amounts';
import { people } from '../people';
import { endSubscription } from '../plus/subscription';
import { sendPush } from '../shell/pushes';
import { balanceOf, bookOf, enter, mainAccountOf, openBookOf, tellOfCard } from './book';

/** Whoever gives the card up reads where the rest of their money goes. */
function confirm(backend: Backend, userId: string, cents: number) {
  const { email, currency } = people(backend).find(userId)!;
  const refund = cents > 0 ? ` ${formatMoney(cents, currency)} is on its way to your bank account.` : '';
  backend.send({
    to: email,
    kind: 'email',
    text: `Your credit builder card is being closed, and your subscription with it.${refund}`,
  });
}

/** How long it takes until the money is on its way, in working days. */
const CLOSING_DAYS = 3;
const CLOSED = 'builderCardClosed';

/** From now on nothing moves; what is left goes to an account of the holder, or else to the main one. */
export function startClosing(backend: Backend, userId: string, account?: string) {
  const book = openBookOf(backend, userId);
  if (!book || book.closing) return;
  Object.assign(book, { state: 'lost', closing: { account }, schedule: undefined });
  const now = backend.now();
  const takes = addBusinessDays(now, CLOSING_DAYS).getTime() - now.getTime();
  startJob(backend, { takes, atEnd: { name: CLOSED, details: { userId, id: book.id } } });
  confirm(backend, userId, balanceOf(book, now));
  tellOfCard(backend, userId);
}

export function close(backend: Backend, userId: string) {
  const book = bookOf(backend, userId)!;
  const rest = balanceOf(book, backend.now());
  const account = book.closing?.account ?? mainAccountOf(people(backend).find(userId)!);
  if (rest > 0) {
    enter(backend, userId, {
      kind: 'closing',
      name: 'Account closed',
      deposit: -rest,
      ...(account && { bank: { account, cents: rest } }),
    });
  }
  book.closedAt = backend.now().toISOString();
  endSubscription(backend, people(backend).find(userId)!);
  sendPush(backend, userId, 'credit_builder_card_account_closure_completed');
}

export const startClosings = (backend: Backend) =>
  whenJobEnds(backend, CLOSED, ({ userId, id }: { userId: string; id: string }) => {
    const book = openBookOf(backend, userId);
    if (book?.id === id && book.closing) close(backend, userId);
  });
