/*
 * Replies to people whose money or card is in trouble: they were deceived, the card is lost or
 * stolen, or a payment was refused. A message reaches a topic by resembling its example phrases or
 * by matching one of its patterns, and the topic's answer function then turns the talk into a
 * series of messages. Scams get the same advice for everybody, while the other two answers look at
 * the user's accounts, above all at whether there is a `builderCard`. The answers themselves
 * freeze nothing: they return text and buttons, and what happens next is up to the person who
 * presses one.
 */
import { mainAccount } from '../figures/outlook';
import { goTo, human, type Tale, type Talk } from '../replies';
import { CALL, freezeCard } from './oddPayments';
import type { Topic } from './topic';

/** A card of ours can be frozen in the app; others are for their bank. */
const cardIsGone = ({ money, name }: Talk): Tale =>
  money.builderCard
    ? [
        `Oh no, ${name}. If it’s your bank’s card, freeze it in their app, or call them. Every minute counts.`,
        // What can be done at once comes last: on a small phone the rest scrolls away.
        {
          text: 'Your Fenu card you can freeze right here.',
          buttons: [
            freezeCard,
            goTo('Block it, get a new one', 'CreditBuilderCardReasonForReplacementCardScreen'),
            human,
          ],
        },
      ]
    : [
        `Oh no, ${name}. First things first: freeze the card in your bank’s app, or call your bank. I can’t do that from here, and every minute counts.`,
        { text: 'Then let’s check that nobody has gone shopping with it.', buttons: [human] },
      ];

/**
 * Patterns settle a message whatever surrounds the match, so widening one can take messages away
 * from other topics. The first one for stolen things steps aside when "identity", "details" or
 * "data" comes later: "someone stole my card" matches, "someone stole my card details" doesn't.
 * The one for freezing allows a single word before "card", so "freeze my card" matches, while
 * "freeze my credit card" has to be recognised from the examples. The one for losses takes either
 * order, as in "lost my wallet" and "my wallet is missing". Refused payments have no pattern and
 * rely on their examples.
 */
export const theft: Record<string, Topic> = {
  scam: {
    examples: `
      i won the lottery and need to pay a fee / i got an email that i won a prize / i got scammed / i have been scammed
      i think i got scammed / i think this is a scam / is this a scam / i was conned / i got conned / i was tricked
      i got tricked into paying someone / i fell for a scam / i was ripped off / i got ripped off
      i sent money to the wrong person / i paid a fake website / i bought something online and it never came
      the seller disappeared with my money / i gave my card details to someone on the _bill / i told them my password
      i clicked on a link / i clicked a dodgy link / i got a weird text from my bank / i got a strange call from my bank
      someone called and said they were my bank / someone pretending to be the bank called me
      somebody asked me for my password / somebody tricked me / they took all my money / phishing
      the flat i paid for doesnt exist / the tickets were fake / i ordered shoes and they never arrived
      i never got what i paid for / the seller stopped answering / he stopped replying after i paid
      he blocked me after i sent the money / she disappeared after i paid her / i wired money to someone i met online
      my online boyfriend took my money / i gave a caller my pin / i gave someone my bank login / i shared my password
      i read him the code from the text / i typed my card number into a fake site / i let someone into my computer
      they had access to my computer / i got a text saying my parcel is held
      i got an email saying my account is locked is it real / is this message from my bank real / is this email legit
      this text looks fake / a man says im owed a _bill refund and needs my card / they want me to buy gift cards
      they told me to move my money to a safe account / i lost money in a crypto scam
      i invested in something and it was a fraud / it was a ponzi scheme / i was fooled / i was cheated / i was deceived
      someone cheated me out of my money / my mother was scammed / they promised me a job and took my money
      i was overpaid by someone and sent it back / fake landlord / fake charity / romance scam
      how do i get my money back from a scammer / what do i do if i was scammed / i handed over my card details
      i entered my card on a fake page / he promised to pay me back and vanished / was it a con / am i being scammed
      i might have been scammed / they conned me / he conned me out of _number
      some guy online took my money and blocked me / my grandma got conned out of _number
      i transferred money to a fraudster / i believe i have been the victim of a scam / im a victim of a scam
      i was the victim of fraud by a seller / i sent money to a fake seller / i bought from a fake seller
      the police officer on the _bill made me transfer everything / a caller made me transfer money
      a man on the _bill made me send money / they made me move all my money / they made me buy vouchers
      he made me transfer my savings
    `,
    asked: [/\b(?:scam\w*|phish\w*|conned|swindled)\b/],
    next: ['latest'],
    // Three messages in the order in which they should be acted on: the call comes before the
    // passwords, because the odds of getting money back shrink with time. `CALL` is set into the
    // middle of a sentence, between "Please" and ", right now", so it has to read as a request
    // there, without a capital or a full stop. Only the last message is an object, since it
    // carries a button; plain strings do for the rest. Of the talk it needs nothing but the name,
    // so no account data has to be there.
    answer: ({ name }) => [
      `I’m sorry, ${name}. These people are professionals: it happens to careful people every day.`,
      `Please ${CALL}, right now. The sooner they know, the better the odds of getting money back.`,
      {
        text: 'Then change any password you shared, and don’t answer them again, whoever they say they are.',
        buttons: [human],
      },
    ],
  },
  stolen: {
    examples: `
      my card was stolen / someone stole my card / somebody stole my wallet / someone took my card / my wallet is gone
      my _bill was stolen / i was robbed / i got robbed / i got mugged / i was pickpocketed / i lost my purse
      i lost my wallet what now / i cant find my wallet / i left my card in a _thing / my card is missing / card stolen
      lost card / lost my card / freeze my card / block my card / how do i freeze my card / how do i block my card
      the atm ate my card / the cash machine swallowed my card / someone has stolen my bag / my card has been stolen
      somebody snatched my _bill and cards / they took my wallet and everything in it / a guy ran off with my bag
      my handbag was snatched / thieves took my cards / we were burgled _past / i have been robbed
      my house was broken into and my cards are gone / my wallet disappeared at the _bill / my card vanished
      i dropped my wallet / my card fell out of my pocket / i forgot my card at the _thing / the machine kept my card
      my card got swallowed by the machine / my kid lost my card / i lost all my cards
      i have lost everything my cards my _bill / i dont know where my card is / my card never arrived
      how do i report a stolen card / report my card lost / i need to stop my card / i need a new card mine was stolen
      lock my card / deactivate my card / my pockets were picked / got pickpocketed on the _thing / think i lost my card
      i think my card was stolen / i think someone stole my card / my bag got nicked
      my wallets missing what should i do / someone pickpocketed me / someone robbed me / i got robbed on the street
      i was robbed at gunpoint / they robbed my house / i cant find my purse / have you seen my card
      my card isnt where i left it / i have misplaced my credit card / i have mislaid my purse
      some lowlife pinched my handbag on _thing / i think i dropped my card somewhere / my credit card has vanished
      what do i do if my card gets stolen / burglars took my wallet _past / need to freeze my card asap
    `,
    asked: [
      /\b(?:stole|stolen|robbed|mugged|pickpocket\w*|burgled)\b(?!.*\b(?:identity|details|data)\b)/,
      /\b(?:block|disable|freeze|lock|stop)\b(?: \w+)? card\b/,
      /\b(?:lost|missing)\b.*\b(?:card|purse|wallet)\b|\b(?:card|purse|wallet)\b.*\b(?:lost|missing)\b/,
    ],
    next: ['latest'],
    answer: cardIsGone,
  },
  declined: {
    examples: `
      my card was declined / why is my card not working / my card doesnt work / my card isnt working / my payment failed
      why did my payment fail / a payment bounced / my _bill bounced / card declined / my card wont work
      my card stopped working / the payment wont go through / the payment didnt go through / my transaction was rejected
      my _bill payment failed / my direct debit bounced / the bank rejected my payment / why was i declined
      i got declined at the till / i cant pay at the checkout / my card was blocked / my bank blocked my card
      contactless isnt working / insufficient funds / why does it say insufficient funds / my _bill payment was returned
      a check bounced / my card just got declined at the _thing / card refused / card rejected
      the _thing refused my card / they wouldnt take my card / my payment bounced / why did my payment bounce
      the machine said my card was refused / card got knocked back at the _thing
    `,
    next: ['left', 'latest'],
    // One sentence about the balances is put together from optional pieces and follows the
    // consolation. Nothing here knows why the payment was refused, so the amounts are given for
    // the user to compare, and a block by the bank stays a "may".
    answer: talk => {
      const main = mainAccount(talk.money);
      const card = talk.money.builderCard;
      // Starts with a comma because it continues the sentence about the main account. It's used
      // only inside `state`, so without a main account the card's amount isn't mentioned either.
      const onCard = card ? `, and your Fenu card can spend ${talk.cash(card.cents)}` : '';
      // With 12.40 in the main account and 50 on the card, this tells both in one sentence;
      // without a card it ends after "right now". The leading space belongs to the optional part,
      // so that nothing trails behind the consolation when no main account is found.
      const state = main ? ` There’s ${talk.cash(main.cents)} in ${main.name} right now${onCard}.` : '';
      return [
        `Ugh, that’s never fun, and it happens to everyone.${state}`,
        {
          text: 'If that should have been enough, the bank may have blocked the card to be careful. A quick call to them sorts it out.',
          buttons: [human],
        },
      ];
    },
  },
};
