import type { Understood } from './meaning/recognition';
import type { Question } from './reading/question';
import { capital } from './reading/words';
import { ask, isOffer, next, type Reply, type Talk } from './replies';
import { topics } from './topics/index';

/** "What if I paid early?", but not "check if it’s paid" */
const condition = /(?<!\b(?:check|forgot|forget|idea|know|remember|see|sure|tell|wondering) (?:me )?)\bif\b/;

/** "The cheapest shop that I go to" is none of the latest. */
const superlative = /^(?:least|most|\w{2,}est)$/;

/** A figure for something else would be a wrong one: what can be told instead, by topics. */
function askBack(text: string, { subject, past }: Question, ...names: string[]): Reply {
  const others = next(...[...new Set(names)].filter(isOffer));
  const spent = ask('What I spent', `${subject?.name ?? 'spending'} ${past?.name ?? 'this month'}`);
  const quick_replies = others.length < 2 ? [...others, spent] : others;
  const offer = quick_replies.length > 1 ? 'Is it one of these?' : 'Is it this?';
  return { text: `${text}, and I’d rather not guess. ${offer}`, quick_replies };
}

const whenWasThat = (time: string): Reply => ({
  text: `I didn’t get when “${time}” is. I know days, months and paydays, like “since May 3” or “in March”.`,
  quick_replies: ['this month', 'last month', 'since payday'].map(each =>
    ask(capital(each), `spending ${each}`),
  ),
});

const notFound = ({ pick }: Talk, { unknown, past }: Question): Reply => ({
  text: pick([
    `I looked everywhere and found no “${unknown}”. Either you’re innocent, or it goes by another name.`,
    `No trace of “${unknown}” in your transactions. Maybe try the name of the shop?`,
  ]),
  quick_replies: [ask('Where did it all go?', `spending ${past?.name ?? 'this month'}`), ...next('latest')],
});

/** What to ask back, wherever a topic's answer would leave out a part of the question. */
export function doubtAbout({ topic, question, doubts }: Understood, talk: Talk): Reply | undefined {
  const { about, isLenient, heeds = [] } = topics[topic]!;
  const { gist, subject, past, ahead, other, further, price, tense, unclear, unknown } = question;
  const { strange = [], rivals, isFarFetched } = doubts ?? {};
  const unsure = 'I’m not sure I got that';
  if (!about) {
    // "When’s my next overdraft fee?" may sound like a question about our own.
    if (isFarFetched || (subject && rivals)) return askBack(unsure, question, 'latest', 'left', 'spending');
    return unclear && topic === 'offTopic' ? whenWasThat(unclear) : undefined;
  }
  if (unclear && about !== 'money') return whenWasThat(unclear);
  if (unknown && about !== 'money') return notFound(talk, question);
  if (past && other && !further && !heeds.includes('pairs')) return whenWasThat(`${past.name} ${other.name}`);
  if (!past && ahead && tense === 'past') return whenWasThat(ahead.name);
  if (condition.test(gist) && about !== 'money' && !heeds.includes('ifs'))
    return askBack('I can’t work out that “if”', question, topic, 'left');
  // "Have I been good?" names nothing that a list could be about.
  const isVague = !(subject || past || ahead || price) || strange.some(each => superlative.test(each));
  if (strange.length > 0 && (!isLenient || (topic === 'latest' && isVague)))
    return askBack(`I can’t place “${strange.join(' ')}”`, question, topic, 'latest');
  if (isLenient ? isFarFetched && !price : rivals)
    return askBack(unsure, question, ...(rivals ?? [topic, 'latest']));
  return undefined;
}
