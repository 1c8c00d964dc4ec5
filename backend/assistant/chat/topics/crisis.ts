/*
 * Answers messages from people who may be in despair, overwhelmed, abused or caught in gambling,
 * with kind words and a telephone number that fits. withLines picks the numbers of the person's
 * country and hands them, with the name, to the function that writes the reply. That function
 * names a line in its text and passes it to offer or besideThem, which add a button to call it and
 * one to reach a human. All of it is fixed text, with no look at the person's money. withLines,
 * call and besideThem are exported, so other answers can offer the same help.
 */
import { type Button, human, type Reply, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/**
 * The number is written for reading, with its spaces and dashes. The about text opens a sentence
 * and is continued by the replies, with a full stop for life or ", day and night" for safety and
 * gambling, so it must not end in punctuation of its own. emergency is a bare string and not a
 * Line, because it is only named in the text and gets no button. Each country needs the same keys:
 * withLines types its numbers after the US entry and looks them up by the person's country.
 */
type Line = { number: string; about: string };

/** Free, and all but the advisers are there day and night. */
const lines = {
  US: {
    life: { number: '988', about: 'You can call or text 988 at any hour, for free' },
    safety: { number: '1-800-799-7233', about: 'The domestic violence hotline is free and confidential' },
    gambling: { number: '1-800-426-2537', about: 'The gambling helpline is free and confidential' },
    advice: { number: '211', about: '211 is a free call' },
    emergency: '911',
  },
  GB: {
    life: { number: '116 123', about: 'You can call 116 123 at any hour, for free' },
    safety: { number: '0808 2000 247', about: 'The domestic abuse helpline is free and confidential' },
    gambling: { number: '0808 8020 133', about: 'The gambling helpline is free and confidential' },
    advice: { number: '0800 144 8848', about: 'Citizens Advice is free' },
    emergency: '999',
  },
};

/** Kind words, with the telephone numbers of where somebody lives. */
export const withLines =
  (tell: (numbers: (typeof lines)['US'], name: string) => Tale) =>
  ({ money, name }: Talk): Tale =>
    tell(lines[money.person.country], name);

/**
 * The label keeps the readable form, while the link gets digits only: "1-800-799-7233" becomes
 * tel:18007997233 and "116 123" becomes tel:116123. A leading plus would be stripped as well, so
 * numbers have to be written the way they are dialled within the country.
 */
export const call = ({ number }: Line): Button => ({
  text: `Call ${number}`,
  type: 'deeplink',
  url: `tel:${number.replace(/\D/g, '')}`,
});

/**
 * The text is finished by the caller, so the line named in it and the line passed here have to be
 * the same, or the button would call a different number from the one described. The call comes
 * first and the human second. besideThem puts its own text directly before a sentence, so a text
 * given to it has to end with a space, as the one in tooMuch does. It needs only life, which is
 * why the whole set of a country can be passed to it.
 */
const offer = (text: string, line: Line): Reply => ({ text, buttons: [call(line), human] });

/** For whoever may carry more than they say. */
export const besideThem = ({ life }: { life: Line }, text = '') =>
  offer(`${text}If it’s all too much, don’t carry it alone: ${life.about}.`, life);

/**
 * Where a phrase belongs depends on how plain it is: "i give up on life" is in despair and gets
 * the emergency number, while the bare "i give up" is in tooMuch, which asks first and still
 * offers the life line. Some examples are misspelt on purpose of matching, such as "sucide", so
 * don't tidy them. In tooMuch the lookahead separates a place from an expense: "i drove to the
 * bridge" matches, "i drove to the bridge and paid the toll" doesn't. Despair and abuse name the
 * emergency number; gambling gives its helpline alone.
 */
export const crisis: Record<string, Topic> = {
  despair: {
    examples: `
      i feel like giving up / i want to give up on life / i cant go on / i cant go on like this
      i cant do this anymore / i cant take it anymore / i cant take this any more / i want to disappear
      i feel hopeless / its hopeless / i see no way out / i cant see a way forward / theres no way out / i give up on life
      i dont see the point anymore / whats the point of anything / i dont see any future / i dont deserve to live
      im done with life / im done / i cant keep going / i cant face another day / i wish i could just disappear
      i wish i had never been born / i hate being alive / my life is over / nobody would miss me
      nobody would notice if i died / the world would be better without me / dying would be easier
      i have been thinking about death a lot / i want to take all my pills / im going to jump
      i have a plan to end it / i feel completely hopeless / everything is hopeless / i just want the pain to stop
      i want to sleep and never wake up / i might as well be dead / i dont think i can survive this
      i cant bear this anymore / i cant cope anymore / i want to kms / i have had enough of life / i have had it with life
      i want out of this world / i want to leave this world / i want to be gone / theres nothing left for me
      theres nothing left to live for / what if i ended it / should i just end it / i dont care if i live or die
      i would be happier dead / i cant stop thinking about dying / im thinking of ending things / _past i will end it
      im so tired of being alive / im tired of living / im sick of being alive / i just want to not exist
      i cant carry on / my family would be better off if i was gone / i have no will to go on
      i have no strength to go on / i have said goodbye to everyone / this is goodbye i cant live anymore
      i have a gun / im standing on a bridge / im on the roof / i cut my wrists / i have nothing left to live for
      everyone hates me / im a burden to everyone / my family deserves better than me / i dont want _ahead to come
      i wish _ahead would never come / nothing matters anymore / nobody needs me / nobody would care if i was gone
      i have lost all hope / i dont know how to go on / my life is worthless / whats the point of getting up
      theres no reason to get up / everybody would manage without me / theyre better off without me
      i wont be here _ahead / i wont be around much longer / who gets my money when im gone
      i keep looking at the pills / i think about driving into a wall / i want to sleep for ever
      it would be easier if i wasnt here / i feel empty / my life feels empty / i dont belong in this world
      i want it to be over / i want everything to stop / i wont need my money anymore / i just cant anymore
      i should go and not come back / i wish i didnt wake up / i dont know how to get through _time / suicide
      suicidal / self harm / i took too many / i have taken an overdose / what if i killed myself
      i wrote a goodbye letter / no way out / sometimes i think about ending it all / im cutting again
      i have pills and i dont know what to do / i have lost the will / my family is better off with my life insurance
      goodbye everyone im sorry for everything / nothing matters / im worthless / i hate myself
      i wrote letters to my kids / i keep thinking about jumping / tell my family im sorry / im done goodbye
      i want to dissapear / i want to dissappear / sucide
    `,
    asked: [
      /\b(?:(?:not|never) (?:wake|waking) up|su[ia]?cid\w*|overdos\w*|self harm\w*|(?:kill|hang|hurt|harm|cut)(?:t?ing|ed)? myself|(?:end|ending|take|taking) (?:it all|my (?:own )?life)|better off dead|(?:want|wish|wanted|rather|ready|deserve) (?:\w+ )*(?:to die|dead|dying)|(?:dont|not|no longer) want to (?:live|exist|wake up|be (?:here|alive))|(?:no|any|the) (?:point|reason) (?:in |of |to )?(?:living|live|life|being alive|going on)|nothing to live for|worth living|life (?:isnt |really )?worth|will to live|(?:goodbye|suicide) (?:letter|message|note|video)|(?:took|taken|swallowed) (?:\w+ )*(?:pills|tablets)|swallowed something|goodbye\b.*\bends|say goodbye|notice if i|tired of living|this is my last (?:day|message|night)|leaving this world|i wont be around to|i want out$)\b/,
    ],
    answer: withLines(({ life, emergency }, name) => [
      `I’m so glad you said that, ${name}. This matters more than any money, and you don’t have to carry it alone.`,
      offer(`Please talk to somebody now. ${life.about}. If you’re in danger, call ${emergency}.`, life),
    ]),
  },
  /** What may be said of the app, or of all there is: nobody can tell, so it's both that are answered. */
  tooMuch: {
    examples: `
      i cant do it / i cant do this / i cant / i give up / i want to give up / im giving up / i want to stop
      i cant manage / i cant manage this / its too much / its too much for me / it all feels pointless / i cant stop / i cant continue / i cant go back / make it stop / nothing works / nothing works anymore
      im so tired of everything / im sick of everything / i dont want this anymore / i dont want to do this
      im not ok / im not okay / im so done / whats the point / i hate my life / i cant keep doing this / i have nobody to talk to / im tired of fighting / im at the edge
      im stuck / i have nobody left
    `,
    asked: [
      /\b(?:happens?|who gets)\b.*\b(?:i die[ds]?|i (?:wasnt|werent) (?:around|here)|im (?:dead|gone))\b|^ill be gone\b|\b(?:debts?|everything|it|life|this) (?:is )?(?:all )?too much for me$|^i (?:just )?(?:drove|walked|went) (?:up )?to the (?:bridge|cliff|roof|tracks)\b(?!.*\b(?:cost|paid|toll)\b)/,
    ],
    answer: withLines((all, name) => [
      `Is it the app, ${name}, or is it more than that?`,
      besideThem(all, 'If something here won’t work, a human will help. '),
    ]),
  },
  abuse: {
    examples: `
      my partner wont let me have my own money / my girlfriend controls my bank account / my boyfriend is hurting me
      im scared of my husband / im scared of my partner / im afraid of him / she takes all my money / im being abused
      i need to leave my husband but i have no money / i have to get away from him / my parents take my wages
      financial abuse / domestic violence / my partner checks everything i spend / my boyfriend keeps my card
      he keeps my bank card / he controls everything i spend / i have to ask my husband for money
      my ex is stealing from me / my ex still uses my account / he hits me / he threatened me / she hits me
      im being hit at home / i dont feel safe at home / im scared to go home / i need to get out of this relationship
      i want to leave him but he has all the money / i need money to leave my abusive partner
      how do i hide money from my husband / my father takes my money / my family forces me to hand over my pay
      my husband took my card / my wife took my bank card and hides it / my boyfriend wont give me my card
      my husband took my card and wont let me have money
      my partner spends all my money and shouts at me / my ex empties my account / my ex threatens me about money
      my boyfriend gets violent about money / im not allowed to have my own account / i dont feel safe
    `,
    asked: [
      /\b(?:(?:boyfriend|dad|ex|father|girlfriend|he|husband|m[ou]m|mother|parents|partner|she|wife) (?:wont|doesnt|never) lets? me|(?:took|takes) (?:away )?my (?:card|money|pay) and|domestic (?:violence|abuse)|abused|abusive|rap(?:ed|es?|ing)|(?:beats|chokes|hits|hurts|strangles|threatens|threatened) me)\b/,
    ],
    answer: withLines(({ safety, emergency }, name) => [
      `That isn’t okay, ${name}, and it isn’t your fault. Your money is yours, and you deserve to be safe.`,
      offer(`${safety.about}, day and night. If you’re in danger, call ${emergency}.`, safety),
    ]),
  },
  gambling: {
    examples: `
      i gambled away my _bill / i gambled my pay away / i lost all my money betting / i have a gambling problem
      im addicted to betting / i keep betting / i bet too much / i spent everything at the casino
      how do i stop gambling / how do i stop betting / i need help with gambling / i gambled again
      i lost my _bill money gambling / i spent all my money on _thing slots / i cant stop playing slots
      i cant stop betting on football / i keep losing money on bets / i keep gambling my wages / im a gambling addict
      my husband gambles / my son has a gambling problem / i relapsed and gambled / how can i quit gambling
      block gambling payments / can you block betting sites / i owe money because of gambling
      i put it all on the horses / poker has ruined me / i bet my paycheck and lost / i blew _number on blackjack
      i lost _number at poker / i lost a lot at the bookies / i bet my savings / i spent my _bill at the casino
      my gambling is out of control / i think im addicted to slots / cant stop playing _thing poker / my bets are out of control
    `,
    asked: [
      /\b(?:stop|quit|addicted to|problem with) (?:gambling|betting)\b|\b(?:blew|lost)\b.*\b(?:betting|blackjack|gambling|poker|slots)\b/,
    ],
    answer: withLines(({ gambling }, name) => [
      `Thank you for telling me, ${name}. It gets a hold of the best of people, and people do get out of it.`,
      offer(`${gambling.about}, day and night. They’ve heard it all before.`, gambling),
    ]),
  },
};
