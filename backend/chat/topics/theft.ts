/*
 * Answers people who are worried about their money: a payment taken twice, a scam, a payment they
 * don't know, a stolen card or a declined one. Two of the answers search the user's payments,
 * pending and posted together, for something to show; the others give advice, and the one for a
 * declined card adds the main account's balance. Every answer offers the button to reach a human,
 * and all but one of the topics match by patterns as well as by example phrases. The search
 * functions take both the talk, for the money, and the question, for the subject, price or unknown
 * name it mentions.
 */
import { differenceInCalendarDays, parseISO } from 'date-fns';
import { groupBy } from '../../money/amounts';
import { isExcluded } from '../../money/money';
import type { Transaction } from '../../money/records';
import { rows } from '../cards';
import { mainAccount } from '../figures/outlook';
import type { Question } from '../reading/question';
import { capital } from '../reading/words';
import { human, next, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/**
 * Starts in lower case because most replies drop it into the middle of a sentence; where it opens
 * one, capital raises the first letter. Keep it free of a full stop, since the text around it
 * continues with a comma or ends the sentence itself.
 */
const CALL = 'call your bank on the number that’s on your card';

const latestPayments = ({ money }: Talk, { subject, price }: Question) => {
  // Pending payments go in front, so the cut to six at the end favours them over posted ones.
  // Money coming in and payments that the user excluded are left out before any matching, so they
  // can't appear even when the question names them.
  const all = [...money.pending, ...money.transactions].filter(each => each.cents < 0 && !isExcluded(each));
  // The price in a question is positive and payments are negative, hence the minus: a price of
  // 1250 matches cents of -1250 and nothing near it. A missing subject or price lets everything
  // pass, and when both are given a payment has to fit both.
  const isIt = (each: Transaction) => (subject?.includes(each) ?? true) && (!price || each.cents === -price);
  const asked = subject || price ? all.filter(isIt) : [];
  // When the question names nothing, or nothing fits what it names, the latest payments of any
  // kind are returned instead. A user who remembers the amount slightly wrong still gets something
  // to look through. The result is therefore empty only if no payment went out at all, and the
  // caller shouldn't present it as an exact match.
  return (asked.length > 0 ? asked : all).slice(0, 6);
};

function unknownPayment(talk: Talk, question: Question): Tale {
  const list = latestPayments(talk, question);
  const advice = `If one of them isn’t yours, ${CALL}, now rather than later. They can stop the card and claim the money back.`;
  // The usual advice speaks of "one of them", which would point at nothing without a list, so this
  // case gets a text of its own. The call to the bank stays in both, since a payment that can't be
  // seen here may still be on the card.
  if (list.length === 0)
    return { text: `Let’s take that seriously. ${capital(CALL)}, now rather than later.`, buttons: [human] };
  return [
    'Let’s take that seriously. These are the latest payments I can see:',
    { list: rows(talk, list) },
    { text: advice, buttons: [human] },
  ];
}

/** Equal payments to the same place, at most three days apart. */
function findTwins({ money, now }: Talk, { subject }: Question): Transaction[][] {
  // The window is 60 calendar days, with the 60th included. The reply in chargedTwice names the
  // same number when it finds nothing, so the two must change together. Pending payments are in
  // the search too, because the second charge may not have been posted yet. A subject in the
  // question narrows the search to its payments.
  const recent = [...money.pending, ...money.transactions].filter(
    each =>
      each.cents < 0 &&
      !isExcluded(each) &&
      differenceInCalendarDays(now, parseISO(each.day)) <= 60 &&
      (subject?.includes(each) ?? true),
  );
  // Payments group by exact description and amount, then each one stays only if another in its
  // group lies within three days, before or after. Comparing ids keeps a payment from counting as
  // its own neighbour, while two on the same day do count. Equal payments on the 1st, 3rd and 20th
  // leave the first two, which make a pair and are reported. A fare paid on the 1st, 2nd, 3rd and
  // 4th leaves four, so the last filter drops it as a habit.
  return (
    groupBy(recent, ({ description, cents }) => `${description} ${cents}`)
      .map(group =>
        group.filter(({ day, id }) =>
          group.some(
            other =>
              other.id !== id && Math.abs(differenceInCalendarDays(parseISO(other.day), parseISO(day))) <= 3,
          ),
        ),
      )
      // A fare costs the same every day.
      .filter(group => group.length === 2)
  );
}

function chargedTwice(talk: Talk, question: Question): Tale {
  // A name that matched none of the payments has to be dealt with before the search. Without a
  // subject, findTwins would look through everything and might report a pair that has nothing to
  // do with the place the user asked about.
  if (question.unknown) {
    const text = `I see no payment to “${question.unknown}” at all. If it’s on your statement under another name, ${CALL}.`;
    return { text, buttons: [human], quick_replies: next('latest') };
  }
  // The cut is made on pairs and not on rows, so at most three pairs, or six payments, are shown
  // and none loses its partner. Flattening them below keeps the two halves of a pair next to each
  // other in the list.
  const twins = findTwins(talk, question).slice(0, 3);
  const on = question.subject ? ` on ${question.subject.name}` : '';
  // Finding nothing isn't proof that nothing happened, since the search sees only recent payments
  // that agree exactly in description and amount. That is why the reply says what was checked and
  // still tells the user where to turn.
  if (twins.length === 0) {
    return [
      `I’ve checked the last 60 days: no two payments${on} look like the same one.`,
      {
        text: `If you can see one that I can’t, ${CALL}, or ask the shop.`,
        buttons: [human],
        quick_replies: next('latest'),
      },
    ];
  }
  // The wording leaves room for doubt on purpose: two equal payments within days can both be
  // genuine, such as two coffees at the same price. The shop comes before the bank here, unlike in
  // the answer about an unknown payment, because the user knows who took the money.
  return [
    'These look alike enough to ask about:',
    { list: rows(talk, twins.flat()) },
    {
      text: 'If you only paid once, ask the shop first: it’s the fastest way to get it back. Your bank can help if they won’t.',
      buttons: [human],
    },
  ];
}

/**
 * The examples are phrases separated by slashes, written in lower case and without apostrophes,
 * with words like _bill, _number or _sum standing in for a part that varies. The patterns beside
 * them catch typical words in any sentence, and one under fraud looks for _sum and _number
 * themselves, so it relies on the text having been marked in that way first. Someone tricked into
 * paying belongs under scam, a payment that the user didn't make under fraud, and a lost or stolen
 * card or wallet under stolen. Keep new phrases in the same form and on the right side of those
 * lines.
 */
export const theft: Record<string, Topic> = {
  twice: {
    examples: `
      was i double charged / did i get charged twice / did i pay twice / did i pay _bill twice
      did the _bill charge me twice / have i been double charged / have i paid twice / i got charged twice
      i paid twice / i was overcharged / they charged me double / they took the money twice
      the payment went out twice / double payment for my _bill / double charge / double payment / duplicate payment / duplicate charge
      any duplicates / are there duplicate payments / why are there _number payments
      the same payment shows twice / it charged me again / i see it listed twice
      why did my _bill come out _number times / why did _bill go out twice / my _bill came out twice _time
      the _thing took the money double / did the _thing take it twice / did it go through twice
      did my payment go through _number times / i think i paid double
      i paid my _bill _number times by accident / have i paid anything double
      have i been charged double for anything / is there a double charge / any double payments _past
      any payments twice / one purchase _number charges / i only bought one / i only ordered once
      i was billed once too often / why do i see _number identical charges
      _number charges from the same _thing / repeated charge / repeat charges
      why has the _bill taken payment twice / i was charged for _number / i paid _number times for one thing
      can you check for double charges / did the _bill company bill me twice / did they bill me twice _time
      _thing charged my card twice / why is _bill on here _number times
      looks like the _thing billed me twice _past / im seeing a double payment
    `,
    asked: [/\b(?:charged?|billed|paid|pay|took|taken?)\b.*\btwice\b|\bdouble (?:charged|billed)\b/],
    answer: chargedTwice,
  },
  scam: {
    examples: `
      i won the lottery and need to pay a fee / i got an email that i won a prize / i got scammed / i have been scammed / i think i got scammed / i think i was scammed
      i think this is a scam / is this a scam / i was conned / i got conned / i was tricked
      i got tricked into paying someone / i fell for a scam / i was ripped off / i got ripped off
      i sent money to the wrong person / i paid a fake website / i bought something online and it never came
      the seller disappeared with my money / i gave my card details to someone on the _bill
      i told them my password / i clicked on a link / i clicked a dodgy link
      i got a weird text from my bank / i got a strange call from my bank
      someone called and said they were my bank / someone pretending to be the bank called me
      somebody asked me for my password / somebody tricked me / they took all my money / phishing
      the flat i paid for doesnt exist / the tickets were fake / i ordered shoes and they never arrived
      i never got what i paid for / the seller stopped answering / he stopped replying after i paid
      he blocked me after i sent the money / she disappeared after i paid her
      i wired money to someone i met online / my online boyfriend took my money / i gave a caller my pin
      i gave someone my bank login / i shared my password / i read him the code from the text
      i typed my card number into a fake site / i let someone into my computer
      they had access to my computer / i got a text saying my parcel is held
      i got an email saying my account is locked is it real / is this message from my bank real
      is this email legit / this text looks fake / a man says im owed a _bill refund and needs my card
      they want me to buy gift cards / they told me to move my money to a safe account
      i lost money in a crypto scam / i invested in something and it was a fraud / it was a ponzi scheme
      i was fooled / i was cheated / i was deceived / someone cheated me out of my money
      my mother was scammed / they promised me a job and took my money
      i was overpaid by someone and sent it back / fake landlord / fake charity / romance scam
      how do i get my money back from a scammer / what do i do if i was scammed
      i handed over my card details / i entered my card on a fake page
      he promised to pay me back and vanished / was it a con / was that a con / is this a con / was i conned
      was i scammed / have i been scammed / am i being scammed / did i get scammed / could this be a scam
      i might have been scammed / they conned me / he conned me out of _number
      some guy online took my money and blocked me / my grandma got conned out of _number
      i transferred money to a fraudster / i believe i have been the victim of a scam
      im a victim of a scam / i was the victim of fraud by a seller / i sent money to a fake seller
      i bought from a fake seller / the police officer on the _bill made me transfer everything
      a caller made me transfer money / a man on the _bill made me send money
      they made me move all my money / they made me buy vouchers / he made me transfer my savings
    `,
    asked: [/\b(?:scam\w*|phish\w*|conned|swindled)\b/],
    // The order follows urgency: the bank first, because getting money back depends on speed, and
    // passwords after that. The pattern takes any ending of "scam", so "scammed" and "scammer"
    // land here without an example of their own.
    answer: ({ name }) => [
      `I’m sorry, ${name}. These people are professionals: it happens to careful people every day.`,
      `Please ${CALL}, right now. The sooner they know, the better the odds of getting money back.`,
      {
        text: 'Then change any password you shared, and don’t answer them again, whoever they say they are.',
        buttons: [human],
        quick_replies: next('latest'),
      },
    ],
  },
  fraud: {
    examples: `
      i dont recognize a transaction / i see a charge i dont recognize / i dont know this payment
      i didnt buy this / i never bought that / i never made that payment / i never authorised this
      i didnt authorize this / unauthorised payment / unauthorized transaction
      unauthorized charge on my account / unknown payment / unknown charge / strange payment
      strange transaction on my account / weird charge / weird transaction / suspicious payment
      suspicious activity / anything suspicious / fraud / fraudulent payment / fraudulent charge
      someone used my card / someone is using my card / someone else is spending my money
      someone got into my account / my account was hacked / i have been hacked
      my account has been compromised / my card was cloned / my card details were stolen
      money is missing from my account / money has gone missing / money disappeared from my account
      someone is stealing from me / somebody stole money from my account / that wasnt me
      it wasnt me who bought that / whats this payment / whats this charge / who took my money
      i want to dispute a payment / dispute a transaction / dispute a charge / report fraud / identity theft
      someone stole my identity / someone opened an account in my name
      someone made a purchase with my card / someone is buying things with my card
      somebody is shopping with my money / somebody used my details / someone withdrew money and it wasnt me
      who is this company taking my money / who keeps charging me / what company is charging me _number
      something is charging me every month and i dont know what / i have a payment i know nothing about
      i have no clue what this _sum payment is / where does this charge come from
      why is there a charge from a _thing i never visited / i dont remember buying this
      i was never in that _thing / i have never been there / i wasnt even in town that day
      this charge isnt mine / thats not my purchase / this isnt my payment / these arent my payments
      i never signed up for this / i never subscribed to this / i didnt subscribe to that
      i didnt sign up for anything / a company took money without asking me
      money was taken without my permission / they charged me without permission
      i got charged for something i didnt order / unknown merchant on my account / unknown _thing took money
      unrecognised transaction / theres something fishy on my account
      some money is gone and i dont know why / _sum is missing / money keeps disappearing from my account
      my money vanished overnight / my balance dropped and i didnt buy anything / my account was emptied
      someone emptied my account / has my account been hacked / someone logged into my account
      someone has my password / someone has my card number / my card details got leaked
      i think my card was cloned / my data was leaked / how do i report fraud / how do i dispute a charge
      i want to report an unauthorised payment / can you check for fraud
      did anything strange happen on my account / is there anything suspicious on my account
      any unusual payments / are there any weird charges / check for suspicious payments
      did someone use my card _past / has someone used my card / is someone using my card
      could someone have used my card / was that me or someone else / theres an odd payment
      theres an unexplained charge / i cant explain this payment / a payment i cant explain
      im being charged by a company i dont know / a _thing i dont know took money
      some stranger used my account / a stranger bought tickets with my card / i didnt do this
      somebody drained my account / someone cleaned out my account / my account was cleaned out
      a suspicious transaction _past / i have got a suspicious payment / somebody got hold of my bank login
      somebody got into my online banking / someone bought stuff with my card
      someone bought something with my card / theres a _sum charge here that isnt mine
      i have no idea what this payment is / somebody is using my card in another country
      who the hell is taking _sum every week / theres money gone that i didnt spend
      can you look into a transaction i never authorised / an unfamiliar charge
      an unfamiliar charge appeared / a charge i dont know showed up / the payment to _thing wasnt mine
      that payment wasnt mine / those purchases arent mine
    `,
    asked: [
      /_(?:sum|number) (?:\w+ )?(?:vanish|disappear)\w*\b/,
      /\b(?:fraud\w*|unauthori[sz]ed|hacked|(?:dont|didnt|not) recogni[sz]e|(?:isnt|wasnt|arent|not) mine)\b/,
    ],
    answer: unknownPayment,
  },
  stolen: {
    examples: `
      my card was stolen / my card has been stolen / my card got stolen / someone stole my card
      somebody stole my wallet / someone took my card / my wallet is gone / my _bill was stolen / i was robbed
      i got robbed / i got mugged / i have been mugged / i have been robbed / i was pickpocketed / i lost my purse
      i lost my wallet what now / i cant find my wallet / i left my card in a _thing / my card is missing
      my card is lost / card stolen / lost card / stolen card / lost my card / freeze my card / block my card
      how do i freeze my card / how do i block my card / can you block my card / the atm ate my card
      the cash machine swallowed my card / someone has stolen my bag / somebody snatched my _bill and cards
      they took my wallet and everything in it / a guy ran off with my bag / my handbag was snatched
      thieves took my cards / we were burgled _past / my house was broken into and my cards are gone
      my wallet disappeared at the _bill / my card vanished / i dropped my wallet / my card fell out of my pocket
      i forgot my card at the _thing / the machine kept my card / my card got swallowed by the machine
      my kid lost my card / i lost all my cards / i have lost everything my cards my _bill
      i dont know where my card is / my card never arrived / how do i report a stolen card / report my card lost
      i need to stop my card / i need a new card mine was stolen / lock my card / can you freeze my card
      deactivate my card / order a replacement card / my pockets were picked / got pickpocketed on the _thing
      think i lost my card / i think my card was stolen / i think someone stole my card / my bag got nicked
      my wallets missing what should i do / someone pickpocketed me / someone robbed me / i got robbed on the street
      i was robbed at gunpoint / they robbed my house / i cant find my purse / have you seen my card
      my card isnt where i left it / i have misplaced my credit card / i have mislaid my purse
      some lowlife pinched my handbag on _thing / i think i dropped my card somewhere / my credit card has vanished
      what do i do if my card gets stolen / burglars took my wallet _past / need to freeze my card asap
    `,
    asked: [/\b(?:stole|stolen|robbed|mugged|pickpocket\w*|burgled)\b(?!.*\b(?:identity|details|data)\b)/],
    // Freezing the card comes before everything else, and the text says plainly that the chat
    // can't do it, so that nobody waits for it to happen. Looking for strange payments is the
    // second step, which the quick reply leads to. The lookahead in the pattern turns away
    // "someone stole my identity", where a card isn't what was taken; that phrase is among the
    // fraud examples.
    answer: ({ name }) => [
      `Oh no, ${name}. First things first: freeze the card in your bank’s app, or call your bank. I can’t do that from here, and every minute counts.`,
      {
        text: 'Then let’s check that nobody has gone shopping with it.',
        buttons: [human],
        quick_replies: next('latest'),
      },
    ],
  },
  declined: {
    examples: `
      my card was declined / why is my card not working / my card doesnt work / my card isnt working
      my payment failed / why did my payment fail / a payment bounced / my _bill bounced
      my card got rejected / card declined / my card wont work / my card stopped working
      my card was refused at the _thing / the payment wont go through / the payment didnt go through
      my transaction was rejected / my _bill payment failed / my direct debit bounced
      the bank rejected my payment / why was i declined / i got declined at the till
      i cant pay at the checkout / my card was blocked / my bank blocked my card / contactless isnt working
      insufficient funds / why does it say insufficient funds / my _bill payment was returned
      a check bounced / my card just got declined at the _thing / card refused / card rejected
      the _thing refused my card / they wouldnt take my card / my card got blocked / my payment bounced
      why did my payment bounce / the machine said my card was refused / card got knocked back at the _thing
    `,
    // This topic has examples but no patterns, so a new wording has to be added to the phrases
    // above. The answer takes the whole talk because it needs both the accounts and the formatting
    // of amounts.
    answer: talk => {
      const main = mainAccount(talk.money);
      // Without a main account the sentence about the balance is left out entirely, and the reply
      // still reads well because the space in front belongs to this part. With one, the user can
      // compare the balance with the payment that failed, which is what "if that should have been
      // enough" in the next message builds on.
      const state = main ? ` There’s ${talk.cash(main.cents)} in ${main.name} right now.` : '';
      return [
        `Ugh, that’s never fun, and it happens to everyone.${state}`,
        {
          text: 'If that should have been enough, the bank may have blocked the card to be careful. A quick call to them sorts it out.',
          buttons: [human],
          quick_replies: next('left', 'latest'),
        },
      ];
    },
  },
};
