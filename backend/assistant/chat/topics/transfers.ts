import type { Question } from '../reading/question';
import { drawn, goTo, next, noWallet, onlyLooking, open, press, say, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/** The whole of a number: "1.250" and "1 250" are neither 1 nor 1.25. */
const SUM = '[$£]?(\\d+(?:\\.\\d{1,2})?)\\b(?! ?[.\\d])';
/** What the app's own buttons write. */
const wanted = new RegExp(`^(deposit|withdraw|take out)(?:al)? ${SUM}$`);
/** "Put 20 in my savings", "set 20 aside", "move $50 from savings to checking", but not what somebody would do every week. */
const told = new RegExp(
  `^(?:(?:please|can|could|you|i|want|would|like|to|lets) )*(add|deposit|get|move|put|set|stash|take|transfer|withdraw) ${SUM}(?!.*\\b(?:an?|each|every|per) (?:day|week|month))(?: (?:aside|away|out$)\\b(?!.*\\bfrom\\b)|(.*)\\b(?:fund|pot|savings|wallet)\\b)`,
);

const quick_replies = next('savings');

/** Why the money can't be moved, if it can't. */
function refusalOf(talk: Talk, cents: number): Tale | undefined {
  const { money, cash } = talk;
  const { source } = money.wallet;
  if (!money.wallet.isOpen) return noWallet('You have no wallet yet. Let’s get you one.');
  if (!source) {
    const text = 'Your wallet has lost its bank. Pick another account, and I’m all yours.';
    return { text, buttons: [open('Wallet settings', '/wallet/settings')] };
  }
  if (cents > 0 && source.cents < cents) {
    return { text: `${source.name} only has ${cash(source.cents)}. Dream smaller?`, quick_replies };
  }
  if (cents < 0 && money.wallet.cents < -cents) {
    return { text: `There’s only ${cash(money.wallet.cents)} in your wallet.`, quick_replies };
  }
  return undefined;
}

/** A picture with a sum on it. The app sets the currency before that. */
export const justSaved = (text: string, sum?: string) =>
  drawn('Shared::WalletDepositSuccessImage', text, { transaction_amount: sum?.replace(/^\D+/, '') });

/** Money moves once the user has pressed the button: the button names the order, which is carried out once. */
function confirm(talk: Talk, cents: number): Tale {
  if (cents === 0) return { text: 'Nothing, moved nowhere. Done.', quick_replies };
  const refusal = refusalOf(talk, cents);
  if (refusal) return refusal;
  const from = talk.money.wallet.source!.name;
  const sum = talk.cash(Math.abs(cents));
  const now = talk.now.getTime();
  return {
    text:
      cents > 0 ? `${sum} from ${from} into your savings?` : `${sum} out of your savings, back to ${from}?`,
    buttons: [press(cents > 0 ? 'Stash it 🐷' : 'Take it out', `MOVE_SAVINGS#cents=${cents}#order=${now}`)],
    quick_replies: [say('Never mind', 'MENU_HOME')],
  };
}

function carryOut(talk: Talk, { cents: text, order }: Partial<Record<string, string>>): Tale {
  const cents = Number(text);
  if (!cents || !order) return { text: 'I’ve lost track. How much was it?', quick_replies };
  const refusal = refusalOf(talk, cents);
  if (refusal) return refusal;
  const isDeposit = cents > 0;
  const hasMoved = talk.money.wallet.move({
    cents,
    order,
    name: isDeposit ? 'Deposit' : 'Withdrawal',
    kind: isDeposit ? 'deposit' : 'withdraw',
    isByHand: true,
  });
  const [sum, goal] = [talk.cash(Math.abs(cents)), isDeposit ? 'into your savings' : 'back to your bank'];
  // The answer to the first press may never have arrived.
  if (!hasMoved) return { text: `That’s done: ${sum} went ${goal}. Once is enough.`, quick_replies };
  return [
    isDeposit ? justSaved('Look at you', sum) : [],
    { text: `${sum} is on its way ${goal}.`, quick_replies },
  ];
}

/** "Put 20 in my savings": an order, if there is one in it. */
function order(talk: Talk, { words }: Question): Tale | undefined {
  const own = wanted.exec(words);
  const [, verb, amount, way = ''] = own ?? told.exec(words) ?? [];
  if (!verb) return undefined;
  // Without a wallet, "my savings" are at the user's own bank.
  if (!own && way && !talk.money.wallet.isOpen) return onlyLooking;
  const isOut = /^(?:withdraw|take|get)/.test(verb) || /\b(?:from|out of)(?: (?:my|the|our))? ?$/.test(way);
  return confirm(talk, Math.round(Number(amount) * 100) * (isOut ? -1 : 1));
}

const isFree = /\b(?:cost|free) to (?:move|take|withdraw)\b.*\b(?:pot|savings|wallet)\b/;

/** "Take money out of my savings" doesn't say how much. */
function howMuch({ money: { wallet }, cash }: Talk, { words }: Question): Tale {
  if (!wallet.isOpen)
    return isFree.test(words)
      ? 'What your bank takes for that, only it can tell. In and out of a wallet of mine it’s free.'
      : onlyLooking;
  return {
    text: `There’s ${cash(wallet.cents)} in your wallet, and moving it costs nothing. Say how much goes in or out, like “withdraw 20”.`,
    buttons: [goTo('My wallet', 'SaveScreen'), open('Its bank account', '/wallet/settings')],
  };
}

export const transfers: Record<string, Topic> = {
  transfers: {
    asked: [order, isFree],
    answer: (talk, question) => order(talk, question) ?? howMuch(talk, question),
    postbacks: { MOVE_SAVINGS: carryOut },
  },
  unsupportedBank: {
    examples: `
      is my bank supported / my bank isnt supported / my bank doesnt work with the wallet
      which banks work with the wallet / my bank cant be linked to my wallet
    `,
    answer: () => ({
      text: 'Not every bank plays along with wallets. Have you got another one?',
      buttons: [goTo('Try another bank', 'WalletSetupUnsupportedBankScreen')],
    }),
  },
};
