/*
 * Handles talk that isn't a question about money: greetings, thanks, goodbyes, jokes, insults and
 * praise, and the reply for when nothing was understood. The patterns expect lower-case text
 * without apostrophes, such as "whats up" or "youre". Most answers end in a menu, so that idle
 * chat leads back to something useful, and pick varies the wording. The topics come in two tables
 * because the words in the second also turn up in questions about money, which have to be tried
 * before it.
 */
import { ask, menu, type Reply, say } from '../replies';
import { rateMe } from './games';
import type { Topic } from './topic';

/**
 * This is a bare list of alternatives, so whoever uses it must wrap it in a group. The hello
 * pattern uses it twice, for the opening word and for the repeats, and is anchored at both ends:
 * "hi there fenu" is a greeting, while "hi whats my balance" is left for other topics.
 */
const greeting =
  'hi+|hey+a?|hello+|helo|hola|hiya|yo|sup|howdy|greetings|morning|good (?:morning|evening|afternoon|day)|im back|long time no see';

/** Said in words that mean nothing else. */
export const pleasantries: Record<string, Topic> = {
  hello: {
    asked: [new RegExp(`^(?:${greeting})(?: (?:${greeting}|fenu|there|again|you|mate|friend|buddy))*$`)],
    answer: ({ name, pick }) =>
      menu(
        pick([
          `Hey ${name}! What are we finding out today?`,
          `${name}! Just who I wanted to see. What’ll it be?`,
        ]),
      ),
  },
  howAreYou: {
    asked: [
      /^(?:(?:hi|hey|hello) )?(?:how are (?:you|things)|hows (?:it going|life|your day|everything)|whats up|how do you do|how was your day|you ok|are you ok|what are you up to|how have you been)\b/,
    ],
    answer: () => menu('Living my best digital life. More to the point, how’s your wallet?'),
  },
  thanks: {
    asked: [
      /^(?!no\b).*\b(?:thanks?|thank you|cheers|thx|ta|thats helpful|that helped|much appreciated|youre a star|legend)\b/,
    ],
    // The lookahead in the pattern leaves "no thanks" to the no topic, which would otherwise be
    // answered as gratitude.
    answer: ({ pick }) => [
      { text: pick(['Any time. I don’t sleep.', 'You’re welcome! Tell your friends. Or don’t.']) },
      rateMe,
    ],
  },
  bye: {
    asked: [
      /^(?:bye+|goodbye|good ?night|night+|see (?:you|ya)|cya|talk later|catch you later|im off|(?:i )?have to go|laters?|later)\b/,
    ],
    // "Good night" counts as a farewell, which is why the greetings list has "good evening" but
    // not this one.
    answer: () => ({ text: 'Bye! Don’t buy anything I wouldn’t. 👋' }),
  },
  myName: {
    asked: [/\bmy name\b|^who am i$|\bknow who im\b|\bcall me\b/],
    answer: ({ name }) => menu(`You’re ${name}. We’ve met.`),
  },
  whoAreYou: {
    asked: [
      /^(?:who|what) (?:are you(?! able)|is fenu)\b|^whats (?:fenu|your name)$|\bare you (?:an? )?(?:really )?(?:real|bot|robot|ai|machine|alive|computer|person)\b|\bam i (?:talking|speaking|chatting) (?:to|with)\b|\bwho made you\b|\bhow old are you\b|\byou have feelings\b/,
    ],
    // The lookahead after "are you" lets "what are you able to do" through to help, which has that
    // phrase in its own pattern.
    answer: () =>
      menu('I’m Fenu. Part calculator, part nosy friend. I read your transactions so you don’t have to.'),
  },
  help: {
    asked: [
      /\bwhat (?:else )?(?:can|do) you (?:do|help)\b(?! with my)|\bwhat (?:\w+ )*(?:can|should|do) i ask\b|\bhow do(?:es)? (?:you|this|it|i)(?: thing| app)? (?:work|use)\b|\bwhat you can do\b|\bwhat are you able to do\b|^(?:help|menu|home|start|options|commands|what else)(?: me| please)?$|\bmy options\b|\bknow what to ask\b/,
    ],
    // "What can you do with my savings" is kept out of the first alternative by its lookahead,
    // because it asks about money and not about the chat.
    answer: () => [
      { text: 'I know your balances, your bills, your payday, and every coffee you’ve ever bought.' },
      menu('Ask me like you’d ask a friend: “how much did I spend on groceries last month?”'),
    ],
  },
  okay: {
    asked: [
      /^(?:ok(?:ay)?|k|cool|nice|great|lol|(?:ha)+h?|sure|fine|wow|interesting|good to know|oh+|oh no|hmm+|alright|i see|have it|got it|amazing|perfect|oops|really|omg|fair enough|makes sense|right|understood|awesome)(?: then| cool| great| thats good)?$/,
    ],
    // Both ends are anchored, so "ok then" is small talk but "ok show my bills" still reaches the
    // topic it asks for.
    answer: ({ pick }) => menu(pick(['Right? What next?', '😌 Anything else?'])),
  },
  no: {
    asked: [
      /^(?:no+|nope|nah)\b(?: (?:thanks?|thank you|im good|not now|its ok|its fine))?$|^(?:not now|never ?mind|forget it|maybe later|not really|nothing)$/,
    ],
    answer: () => menu('Fair enough. I’ll be here, counting your money.'),
  },
  yes: {
    asked: [
      /^(?:yes+|yep|yeah+|yup|of course|do it|go on|go ahead|lets go|please do|sure)(?: (?:please|sure|go ahead|do it))*$/,
    ],
    // Nothing here remembers an earlier question, so a bare yes can't be tied to one and the user
    // is asked to choose.
    answer: () => menu('I like the energy. To which of these?'),
  },
};

/** These words stand in many a question about money, which goes first. */
export const banter: Record<string, Topic> = {
  joke: {
    asked: [
      /\bjokes?\b|\bmake me laugh\b|^(?!.*\bnot funny\b).*\bfunny\b|\b(?:cheer|crack) me up\b|\bentertain me\b|\bim bored\b|\btell me a story\b|\bsurprise me\b/,
    ],
    // The lookahead for "not funny" leaves that complaint to the insult topic, though it guards
    // the "funny" alternative alone. "Another" sends a phrase that this same pattern matches, so
    // the user can keep going.
    answer: ({ pick }) => ({
      text: pick([
        'I’d tell you a joke about your savings, but it needs a bit more build-up.',
        'Why did the wallet go to therapy? It felt empty inside.',
        'I asked your budget how it was doing. It said “define budget”.',
      ]),
      quick_replies: [ask('Another', 'tell me a joke'), say('Roast me 🔥', 'ROAST')],
    }),
  },
  insult: {
    asked: [
      /\b(?:stupid|useless|rude|idiot|shut up|hate you|f ?uck\w*|dumb|bad bot|rubbish|annoying|you suck|sucks|not helpful|go away|not funny|not what i asked|dont understand|misunderstood|wrong answer|makes no sense|terrible bot)\b/,
    ],
    answer: () => menu('Fair. I’ll try harder. Shall we start over with something I’m good at?'),
  },
  praise: {
    asked: [
      /\b(?:love (?:you|this)|marry me|good (?:bot|job)|like you|well done|nice work)\b|^(?:youre|this (?:app )?is|you|fenu is) (?:so |the |really )?(?:great|best|funny|awesome|amazing|cute|cool|brilliant|fantastic|clever|smart)\b/,
    ],
    answer: () => menu('Stop it, my circuits are blushing. 🫠'),
  },
};

/**
 * Has the same shape as a topic's answer, so it can be called with the talk in the same way.
 */
export const lost: Topic['answer'] = ({ pick }): Reply[] => [
  menu(
    pick([
      'That one went straight over my head, and I don’t have one. I’m good at these, though:',
      'Hm, I speak mostly Money. Try one of these, or “coffee this week”:',
      'I’ve thought about it for a full millisecond and I’m stumped. Something from the menu?',
    ]),
  ),
];
