/*
 * Draws a practice bank's pages in a window and leads the user from the list of banks to a public
 * token. Each page replaces the last one through show, while bank and status keep how far the user
 * is, for the report on leaving. The flow ends in leave, which calls onExit, or in succeed, which
 * calls onSuccess; both close the window first. After each wait isOpen is asked, so banks or a
 * token that come too late are dropped.
 */
import { buildConfig } from '@/config/buildConfig';
import { timeout } from '@/utils/timeout';
import type { BankLink, LinkEvent, LinkExit } from './bankLink';
import { element } from './browserPanel.web';
import { button, credentials, logoOf, openPracticeWindow, searchAmong } from './practiceWindow.web';

type Bank = {
  id: string;
  name: string;
  color: string;
  logo?: string;
  accounts: { id: string; name: string; subtype: string }[];
};
type Session = Parameters<BankLink['open']>[0];

/** It lets nobody in, so that the way out can be seen too. */
const stubbornBank: Bank = { id: 'ins_900', name: 'Moonstone Bank', color: '#5b5b73', accounts: [] };
const WRONG_PASSWORD = 'wrong';
/** A bank takes its time, in milliseconds. */
const THINKING = 900;

/**
 * Without a body this is a GET, with one a POST. fetch rejects only when the request itself fails,
 * so a status such as 404 has to be thrown by hand.
 */
async function ask<Answer>(token: string, body?: object): Promise<Answer> {
  const address = `${buildConfig.BASE_API_URL}/_backend/bank_link/${encodeURIComponent(token)}`;
  const init = body && { method: 'POST', body: JSON.stringify(body) };
  const response = await fetch(address, { credentials: 'omit', ...init });
  if (!response.ok) throw new Error(`The bank link answers with ${response.status}`);
  return response.json();
}

/** The pages of a bank, as a phone would show them over the app: choose it, log in, choose what to share. */
export async function openBankPages({ token, onSuccess, onExit }: Session, tell: (event: LinkEvent) => void) {
  const linkSessionId = crypto.randomUUID();
  const report = (eventName: string, metadata: Record<string, unknown> = {}) =>
    tell({ eventName, metadata: { linkSessionId, timestamp: new Date().toISOString(), ...metadata } });

  // leave is a const declared further down: naming it directly here would throw, while the arrow
  // reads it when called. It also passes no error, as closing the window is none.
  const { isOpen, show, end } = openPracticeWindow('Connect your bank', () => leave());
  let bank: Bank | undefined;
  /** How far the user has come: it goes along when they leave. */
  let status: string | undefined;

  // An exit without an error is the user's own choice. Before a bank is chosen, the institution is
  // undefined.
  const leave = (error?: LinkExit['error']) => {
    end();
    const institution = bank && { id: bank.id, name: bank.name };
    report('EXIT', { exitStatus: status, institutionId: bank?.id, institutionName: bank?.name });
    onExit({ error, metadata: { status, institution, linkSessionId } });
  };

  function chooseBank(banks: Bank[]) {
    // Who leaves here has not found their bank.
    status = 'requires_selections';
    // The user may come back here from a login page; without this, leaving would still name the
    // bank they gave up.
    bank = undefined;
    const found = searchAmong('bank', banks, {
      onChoose: each => logIn(each, banks),
      onSearch: text => report('SEARCH_INSTITUTION', { institutionSearchQuery: text }),
    });
    show(element('h1', {}, 'Choose your bank'), ...found);
  }

  function logIn(chosen: Bank, banks: Bank[]) {
    bank = chosen;
    status = 'requires_credentials';
    report('SELECT_INSTITUTION', { institutionId: chosen.id, institutionName: chosen.name });
    const problem = element('p', { className: 'problem', role: 'alert', hidden: true });
    const { name, password, submit } = credentials(chosen.color);
    const form = element('form', {}, name, password, problem, submit);
    const refuse = (text: string) => {
      problem.textContent = text;
      problem.hidden = false;
    };
    form.onsubmit = async event => {
      // Otherwise the browser would submit the form itself and load a new page over the app.
      event.preventDefault();
      if (!name.value.trim()) return refuse('Type a user name. Any will do.');
      problem.hidden = true;
      // Keeps a second attempt from starting while the first one waits.
      submit.disabled = true;
      submit.textContent = 'Logging in…';
      report('SUBMIT_CREDENTIALS', { institutionId: chosen.id, institutionName: chosen.name });
      await timeout(THINKING);
      // The window may have closed during the wait; going on would draw and report for a session
      // that is over.
      if (!isOpen()) return;
      // Compared as an object and not by id, which works because the list holds this very object.
      if (chosen === stubbornBank) return turnAway(chosen);
      // The check lets every password but this one through, an empty one too.
      if (password.value !== WRONG_PASSWORD) return chooseAccounts(chosen);
      reportError('INVALID_CREDENTIALS', 'The name or the password is wrong');
      refuse('That’s not the right password.');
      submit.disabled = false;
      submit.textContent = 'Log in';
    };
    show(
      logoOf(chosen),
      element('h1', {}, `Log in to ${chosen.name}`),
      element('p', { className: 'hint' }, 'A practice bank: any name gets you in.'),
      form,
      ...(banks.length > 1 ? [button('Choose another bank', () => chooseBank(banks), 'quiet')] : []),
    );
    // A field can take the focus only once it is in the document, so this comes after show.
    name.focus();
  }

  // Reads the bank at the time of the call, so an error before the choice names none.
  const reportError = (errorCode: string, errorMessage: string) =>
    report('ERROR', { errorCode, errorMessage, institutionId: bank?.id, institutionName: bank?.name });

  function turnAway(chosen: Bank) {
    // Leaving by the button or by closing the window carries this status, but only the button adds
    // the error.
    status = 'requires_questions';
    const errorMessage = `${chosen.name} wants you to call them first`;
    reportError('USER_SETUP_REQUIRED', errorMessage);
    show(
      logoOf(chosen),
      element('h1', {}, `${chosen.name} said no`),
      element('p', { className: 'hint' }, `${errorMessage}, before other apps may look at your account.`),
      button('Back to Fenu', () =>
        leave({ errorCode: 'USER_SETUP_REQUIRED', errorType: 'ITEM_ERROR', errorMessage }),
      ),
    );
  }

  function chooseAccounts(chosen: Bank) {
    status = 'requires_account_selection';
    // One box for each account, in the same order: the rows below pair them by index. All start
    // checked.
    const boxes = chosen.accounts.map(({ id }) =>
      element('input', { type: 'checkbox', value: id, checked: true }),
    );
    const share = button('Share with Fenu', async () => {
      share.disabled = true;
      share.textContent = 'One moment…';
      const shared = boxes.filter(({ checked }) => checked).map(({ value }) => value);
      try {
        // The request and the pause run together: an answer after 200 ms shows at 900, one after
        // 2000 ms at 2000. A failed request rejects without waiting for the pause.
        const [{ public_token }] = await Promise.all([
          ask<{ public_token: string }>(token, { bank: chosen.id, accounts: shared }),
          timeout(THINKING),
        ]);
        if (isOpen()) succeed(chosen, public_token, shared);
      } catch (error) {
        reportError('INTERNAL_SERVER_ERROR', String(error));
        // The page and its boxes stay as they are, so the same choice can be sent again.
        share.disabled = false;
        share.textContent = 'Try again';
      }
    });
    const update = () => {
      // Runs at each change of a box, so that unchecking the last one blocks sharing.
      share.disabled = !boxes.some(({ checked }) => checked);
    };
    show(
      logoOf(chosen),
      element('h1', {}, 'What may Fenu see?'),
      element('p', { className: 'hint' }, 'Balances and transactions, to read only.'),
      ...chosen.accounts.map(({ name, subtype }, index) => {
        boxes[index]!.onchange = update;
        const texts = element('span', {}, name, element('small', {}, subtype));
        return element('label', { className: 'row' }, texts, boxes[index]!);
      }),
      share,
    );
  }

  function succeed(chosen: Bank, publicToken: string, shared: string[]) {
    const institution = { id: chosen.id, name: chosen.name };
    // Only ids were sent to the backend; the caller gets the whole accounts, in the bank's order
    // and not that of the ids.
    const accounts = chosen.accounts.filter(({ id }) => shared.includes(id));
    end();
    report('HANDOFF', { institutionId: chosen.id, institutionName: chosen.name });
    const metadataJson = JSON.stringify({ public_token: publicToken, institution, accounts });
    onSuccess({ publicToken, metadata: { institution, accounts, linkSessionId, metadataJson } });
  }

  show(element('p', { className: 'hint', role: 'status' }, 'Looking for banks…'));
  report('OPEN');

  try {
    const banks = await ask<Bank[]>(token);
    if (!isOpen()) return;
    // To repair a connection there is only the one bank to log in to.
    if (banks.length === 1 && banks[0]) logIn(banks[0], banks);
    else chooseBank([...banks, stubbornBank]);
  } catch (error) {
    // Reported before leaving, so subscribers hear of ERROR first and of EXIT after it.
    reportError('INTERNAL_SERVER_ERROR', String(error));
    leave({ errorCode: 'INTERNAL_SERVER_ERROR', errorType: 'API_ERROR', errorMessage: String(error) });
  }
}
