/*
 * Helps those who find a payment strange, either because they don't know it or because it seems to
 * have been taken twice. Both answers draw on `taken`, the payments that have left or are pending,
 * narrowed to the subject if there is one. `unknownPayment` shows what might be meant and urges a
 * call to the bank, while `chargedTwice` looks for pairs with `findTwins` and points to the shop
 * first. Whatever is found, each answer ends with a way to reach a human.
 */
import { parseISO } from 'date-fns';
import { groupBy } from '../../../money/ledger/amounts';
import { isExcluded } from '../../../money/ledger/money';
import type { Transaction } from '../../../money/ledger/records';
import { rows } from '../cards';
import { daysUntil } from '../figures/outlook';
import type { Question } from '../reading/question';
import type { Subject } from '../reading/subjects';
import { capital } from '../reading/words';
import { goTo, human, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/**
 * Starts with a small letter because it mostly stands inside a sentence. Where it opens one,
 * `capital` is put round it.
 */
export const CALL = 'call your bank on the number that’s on your card';
/** Ours, for whoever has it. */
export const freezeCard = goTo('Freeze my Fenu card', 'SpendScreen');

/** All that has left, or is about to. */
const taken = ({ money }: Talk, subject?: Subject) =>
  [...money.pending, ...money.transactions].filter(
    each => each.cents < 0 && !isExcluded(each) && (!subject || subject.includes(each)),
  );

/**
 * Shows payments that fit the question, or else the latest ones of any kind, so that somebody who
 * is worried has something to check.
 */
function unknownPayment(talk: Talk, { subject, price }: Question): Tale {
  const { money, cash } = talk;
  // Payments are negative and a price is positive, hence the minus. It has to match to the cent: a
  // price of 4999 finds -4999 but not -5000.
  const found = taken(talk, subject).filter(({ cents }) => !price || cents === -price);
  // If nothing fits, the search starts again without subject and price, since a name or an amount
  // may be remembered wrongly. Six rows at most, with pending payments first. They are the latest
  // only as long as both lists run from new to old.
  const list = (found.length > 0 ? found : taken(talk)).slice(0, 6);
  const advice = `If one of them isn’t yours, ${CALL}, now rather than later. They can stop the card and claim the money back.`;
  // Empty here means that there are no payments at all, not just none that fit. The advice about
  // “one of them” would make no sense without a list, so this answer has its own words.
  if (list.length === 0)
    return { text: `Let’s take that seriously. ${capital(CALL)}, now rather than later.`, buttons: [human] };
  // Says openly when nothing matched, because the list then holds other payments than the ones
  // asked about. The button to freeze the card is there only for those who have that card.
  return [
    `Let’s take that seriously. ${found.length > 0 ? '' : `I see none ${price ? `of exactly ${cash(price)}` : 'like that'}. `}These are the latest payments I can see:`,
    { list: rows(talk, list) },
    { text: advice, buttons: [...(money.builderCard ? [freezeCard] : []), human] },
  ];
}

/** Equal payments to the same place, at most three days apart. */
function findTwins(talk: Talk, { subject }: Question): Transaction[][] {
  // `daysUntil` is negative for days gone by, so this keeps the last 60 days, the 60th included,
  // and whatever is still pending. `chargedTwice` names the same 60 days in its answer, so change
  // both together.
  const recent = taken(talk, subject).filter(({ day }) => daysUntil(day, talk.now) >= -60);
  // The first test keeps a payment from being its own twin. `daysUntil` counts from the other
  // payment's day here instead of from today, and `Math.abs` makes the order of the two
  // unimportant: the 3rd and the 6th are close, the 3rd and the 7th aren't.
  const isClose = (one: Transaction, other: Transaction) =>
    one !== other && Math.abs(daysUntil(one.day, parseISO(other.day))) <= 3;
  // Those without a close partner have to go before the group is counted. Take a subscription paid
  // on the 2nd and the 3rd of this month and once last month: the group has three, the old one
  // drops out, and the two that are left are twins. A fare paid on three days in a row stays at
  // three and isn't reported.
  return (
    groupBy(recent, ({ description, cents }) => `${description} ${cents}`)
      .map(group => group.filter(each => group.some(other => isClose(each, other))))
      // A fare costs the same every day.
      .filter(group => group.length === 2)
  );
}

function chargedTwice(talk: Talk, question: Question): Tale {
  // Has to come first. A name that matched no payment leaves no subject to search by, so the
  // search would run over everything and could show twins that have nothing to do with the
  // question.
  if (question.unknown)
    return {
      text: `I see no payment to “${question.unknown}” at all. If it’s on your statement under another name, ${CALL}.`,
      buttons: [human],
    };
  // Three pairs at most, which makes up to six rows, as many as `unknownPayment` shows.
  const twins = findTwins(talk, question).slice(0, 3);
  const on = question.subject ? ` on ${question.subject.name}` : '';
  // Finding nothing proves little, as a second charge may have another description or lie more
  // than three days away. So the answer says what was checked and still tells where to turn.
  if (twins.length === 0)
    return [
      `I’ve checked the last 60 days: no two payments${on} look like the same one.`,
      { text: `If you can see one that I can’t, ${CALL}, or ask the shop.`, buttons: [human] },
    ];
  // `flat` puts the pairs one after the other, so the two payments of a pair stand together in the
  // list. They are called alike and not wrong, because somebody may well have bought the same
  // thing twice.
  return [
    'These look alike enough to ask about:',
    { list: rows(talk, twins.flat()) },
    {
      text: 'If you only paid once, ask the shop first: it’s the fastest way to get it back. Your bank can help if they won’t.',
      buttons: [human],
    },
  ];
}

/** Payments that somebody finds strange. */
export const oddPayments: Record<string, Topic> = {
  twice: {
    next: ['latest'],
    examples: `
      was i double charged / did i pay twice / did i pay _bill twice / did the _bill charge me twice
      i got charged twice / i paid twice / i was overcharged / they charged me double / they took the money twice
      the payment went out twice / double payment for my _bill / double charge / double payment / duplicate payment
      duplicate charge / any duplicates / are there duplicate payments / why are there _number payments
      the same payment shows twice / it charged me again / i see it listed twice
      why did my _bill come out _number times / why did _bill go out twice / my _bill came out twice _time
      the _thing took the money double / did the _thing take it twice / did it go through twice
      did my payment go through _number times / i think i paid double / i paid my _bill _number times by accident
      have i paid anything double / have i been charged double for anything / is there a double charge
      any double payments _past / any payments twice / one purchase _number charges / i only bought one
      i only ordered once / i was billed once too often / why do i see _number identical charges
      _number charges from the same _thing / repeated charge / repeat charges / why has the _bill taken payment twice
      i was charged for _number / i paid _number times for one thing / did the _bill company bill me twice
      did they bill me twice _time / _thing charged my card twice / why is _bill on here _number times
      looks like the _thing billed me twice _past / im seeing a double payment
    `,
    asked: [/\b(?:charged?|billed|paid|pay|took|taken?)\b.*\btwice\b|\bdouble (?:charged|billed)\b/],
    answer: chargedTwice,
  },
  fraud: {
    examples: `
      i dont recognize a transaction / i see a charge i dont recognize / i dont know this payment / i didnt buy this
      i never bought that / i never made that payment / i never authorised this / i didnt authorize this
      unauthorised payment / unauthorized transaction / unauthorized charge on my account / unknown payment
      unknown charge / strange payment / strange transaction on my account / weird charge / weird transaction
      suspicious payment / suspicious activity / anything suspicious / fraud / fraudulent payment / fraudulent charge
      someone used my card / someone is using my card / someone else is spending my money / someone got into my account
      my account was hacked / i have been hacked / my account has been compromised / my card was cloned
      my card details were stolen / money is missing from my account / money has gone missing
      money disappeared from my account / someone is stealing from me / somebody stole money from my account
      that wasnt me / it wasnt me who bought that / whats this payment / whats this charge / who took my money
      i want to dispute a payment / dispute a transaction / dispute a charge / report fraud / identity theft
      someone stole my identity / someone opened an account in my name / someone made a purchase with my card
      someone is buying things with my card / somebody is shopping with my money / somebody used my details
      someone withdrew money and it wasnt me / who is this company taking my money / who keeps charging me
      what company is charging me _number / something is charging me every month and i dont know what
      i have a payment i know nothing about / i have no clue what this _sum payment is
      where does this charge come from / why is there a charge from a _thing i never visited
      i dont remember buying this / i was never in that _thing / i have never been there / i wasnt even in town that day
      this charge isnt mine / thats not my purchase / this isnt my payment / these arent my payments
      i never signed up for this / i never subscribed to this / i didnt subscribe to that / i didnt sign up for anything
      a company took money without asking me / money was taken without my permission
      they charged me without permission / i got charged for something i didnt order / unknown merchant on my account
      unknown _thing took money / unrecognised transaction / theres something fishy on my account
      some money is gone and i dont know why / _sum is missing / money keeps disappearing from my account
      my money vanished overnight / my balance dropped and i didnt buy anything / my account was emptied
      someone emptied my account / someone logged into my account / someone has my password / someone has my card number
      my card details got leaked / i think my card was cloned / my data was leaked / how do i report fraud
      how do i dispute a charge / i want to report an unauthorised payment / can you check for fraud
      did anything strange happen on my account / is there anything suspicious on my account / any unusual payments
      are there any weird charges / check for suspicious payments / did someone use my card _past
      is someone using my card / was that me or someone else / theres an odd payment / theres an unexplained charge
      a payment i cant explain / im being charged by a company i dont know / a _thing i dont know took money
      some stranger used my account / a stranger bought tickets with my card / i didnt do this
      somebody drained my account / someone cleaned out my account / my account was cleaned out
      a suspicious transaction _past / somebody got hold of my bank login / somebody got into my online banking
      someone bought stuff with my card / someone bought something with my card
      theres a _sum charge here that isnt mine / i have no idea what this payment is
      somebody is using my card in another country / who the hell is taking _sum every week
      theres money gone that i didnt spend / can you look into a transaction i never authorised / an unfamiliar charge
      an unfamiliar charge appeared / a charge i dont know showed up / the payment to _thing wasnt mine
      that payment wasnt mine / those purchases arent mine
    `,
    asked: [
      /_(?:sum|number) (?:\w+ )?(?:vanish|disappear)\w*\b/,
      /\b(?:never (?:bought|ordered) .*money back|fraud\w*|unauthori[sz]ed|hacked|(?:dont|didnt|not) recogni[sz]e|(?:isnt|wasnt|arent|not) mine)\b/,
    ],
    answer: unknownPayment,
  },
};
