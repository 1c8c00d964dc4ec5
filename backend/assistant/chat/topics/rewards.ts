/*
 * Explains cashback, tells where earned cashback has gone, and answers for the wallet and for
 * saving automatically. What a user hears depends on the plan, the country, whether there is
 * cashback yet and whether the wallet is open. Typed questions and the buttons of other pages lead
 * to the same functions, through examples and postbacks. Nothing is changed here: the answers only
 * read the talk and offer buttons that lead on.
 */
import { ask, goTo, next, noWallet, open, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/** How cashback works, for those who can have it; for the others, how they can. */
export function cashback(talk: Talk): Tale {
  const { country, plan } = talk.money.person;
  // The plan is checked before the country, so a subscriber gets the way to the shops wherever
  // they live. The country only matters for the offer below.
  if (plan === 'subscribed') {
    return {
      text: 'You shop where you always shop, and a bit of it comes back the next morning. Pick up to five places.',
      buttons: [open('Pick my shops', 'rewards'), open('My cashback', 'goto_cashback_tab')],
      quick_replies: talk.hasCashback() ? [ask('Where do I get it?', 'take out my cashback')] : next('menu'),
    };
  }
  // It has no full stop, because both endings below carry the sentence on.
  const offer = 'Money back for groceries you’d buy anyway? That comes with Plus';
  if (country !== 'US') return `${offer}, and Plus is only sold in the US. Sorry.`;
  return {
    text: `${offer}. Yes, I see the irony.`,
    buttons: [open('Have a look', 'goto_plus_upsell_tab')],
    quick_replies: [ask('What does Plus cost?'), ...next('menu')],
  };
}

/** What was earned is in the wallet, or waits for one. */
export function getCashbackOut(talk: Talk): Tale {
  const { money, cash } = talk;
  // This check comes first, so that somebody without cashback hears how to earn it and isn't asked
  // to open a wallet for money that doesn't exist. The explanation is the same one that cashback
  // gives, with the offer of Plus for those who haven't got it.
  if (!talk.hasCashback()) return ['None so far.', cashback(talk)];
  if (!money.wallet.isOpen) return noWallet('It waits for your wallet, and your wallet waits for you.');
  // The sum is the whole balance of the wallet, not the cashback alone, hence "with the rest".
  // Amounts are in cents, so the suggested withdrawal of 500 is 5.00.
  return {
    text: `It’s in your wallet with the rest: ${cash(money.wallet.cents)} in all. Say how much you want back.`,
    buttons: [goTo('My wallet', 'SaveScreen')],
    quick_replies: [ask(`Withdraw ${cash(500)}`)],
  };
}

const openWallet = ({ money, cash }: Talk): Tale => [
  money.wallet.isOpen
    ? {
        text: `You have one already, with ${cash(money.wallet.cents)} in it. I checked twice.`,
        buttons: [goTo('My wallet', 'SaveScreen')],
      }
    : noWallet('A place for money that you don’t want to meet every day. Two minutes, and it’s yours.'),
];

/** What users get back, and what the pages around the chat send them here with. */
export const rewards: Record<string, Topic> = {
  cashback: {
    examples: `
      cashback / daily cash / cash back / give me cashback / free money / whats daily cash / how does cashback work
      do you do cashback / rewards / my rewards / my cashback / which shops give cashback / earn cashback
      everyday cashback / how do i get money back at shops / pick my cashback shops
    `,
    answer: cashback,
    postbacks: { REWARDS_SIGN_UP: cashback, REWARDS_INITIAL_OFFERING: cashback },
  },
  cashbackOut: {
    examples: `
      how do i take out my cashback / where is my cashback / where does my cashback go / get my cashback out
      withdraw my cashback / how do i get my daily cash / when do i get my cashback / how much cashback have i earned
      how much cashback did i get / how much cashback did i make / why is my cashback still zero
    `,
    asked: [/\bhow much (?:cashback|rewards)\b(?!.*\bcard\b)/],
    answer: getCashbackOut,
  },
  walletSetup: {
    examples: 'setup wallet / fenu wallet / put money aside',
    answer: openWallet,
    postbacks: { FENU_WALLET: openWallet },
  },
  autosave: {
    examples: `
      stop saving for me / turn off smart save / stop moving money into my savings / autosave / auto save / save for me
      stashtips / can you save money for me / put money aside automatically / setup autosaving / save less
    `,
    // The rules can only be opened once there is a wallet. Without one the answer explains what
    // saving automatically would be like and leads to the wallet first.
    answer: ({ money }) =>
      money.wallet.isOpen
        ? {
            text: 'I take a little each week, when you won’t miss it. You decide how little.',
            buttons: [goTo('My stashtips', 'EditAutoSaveRulesModal')],
          }
        : noWallet(
            'I put nothing aside for you yet: that takes a wallet. Then it’s a little each week, and you decide how little.',
          ),
  },
};
