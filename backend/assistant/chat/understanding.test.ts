/*
 * Checks that chat sentences are read as the right topic, with the right amounts and dates. The
 * sample questions and each topic's own examples are run through understand, and the outcome is
 * compared with what stands beside them or with the topic they belong to. Each test talks as a
 * sample person with an empty memory and a fixed clock, so relative dates come out the same on
 * whatever day the tests run.
 */
import { createBackend } from '../../backend';
import { moneyOf } from '../../money/ledger/money';
import { people } from '../../people';
import { standingOf } from '../../plus/subscription';
import { understand } from './meaning/understanding';
import type { Talk } from './replies';
import { questions } from './testing/questions';
import { topics } from './topics/index';

const now = new Date(2026, 5, 17, 12);

/** With somebody who has said nothing yet. */
function talkWith(who: string): Talk {
  // Months count from zero in the Date above, so the backend believes it is 17 June 2026, at noon.
  const backend = createBackend([], { now: () => now });
  const money = moneyOf(backend, people(backend).find(who)!.id);
  const memory = { turns: 0, judged: {}, games: 0 };
  const subscription = standingOf(backend, money.person);
  // Fixed answers keep the outcome repeatable: pick takes the first option, where a random one
  // could differ between runs.
  const ways = {
    mostToBorrow: () => 0,
    creditScore: () => undefined,
    hasCashback: () => false,
    cash: String,
    day: String,
    pick: <T>(options: readonly T[]) => options[0]!,
  };
  return { money, subscription, now, memory, name: who, ...ways };
}

it.each(Object.keys(questions))('knows a question about “%s” in whatever words, times and amounts', topic => {
  const talk = talkWith('saver');
  // A line holds the question, then what should be heard in it, parted by " | ". Without such
  // parts only the topic is compared.
  const misunderstood = questions[topic]!.trim()
    .split('\n')
    .flatMap(line => {
      const [text = '', ...expected] = line.trim().split(' | ');
      const { topic: found, question } = understand(text, talk);
      // The form of the expected part decides what is looked up: "$20" is compared with a price of
      // 2000 cents, anything else with the past period as "from to to".
      const heard = expected.map(each =>
        each.startsWith('$')
          ? `$${(question.price ?? 0) / 100}`
          : question.past && `${question.past.from} to ${question.past.to}`,
      );
      const isRight = found === topic && heard.join() === expected.join();
      return isRight ? [] : [`${text}: ${[found, ...heard].join(', ')}`];
    });
  expect(misunderstood).toEqual([]);
});

it('is seldom unsure of what people ask every day', () => {
  const talk = talkWith('saver');
  const asked = Object.values(questions).flatMap(lines => lines.trim().split('\n'));
  // Topics without an about, and lenient ones, can't count as unsure, though their questions still
  // count in the total. Of 500 questions at most 9 may be unsure.
  const unsure = asked.filter(line => {
    const { topic, doubts } = understand(line.split(' | ')[0]!.trim(), talk);
    const { about, isLenient } = topics[topic]!;
    return about && !isLenient && (doubts?.strange.length || doubts?.rivals);
  });
  expect(unsure.length).toBeLessThan(asked.length / 50);
});

it('recognises every example of a topic, which no other topic has', () => {
  const talk = talkWith('saver');
  const owners = new Map<string, string>();
  for (const [topic, { examples = '' }] of Object.entries(topics)) {
    for (const text of examples.split(/ \/ |\n/).flatMap(each => each.trim() || [])) {
      // A text that is repeated within its own topic passes; one that another topic had first
      // fails and shows that text.
      expect([text, owners.get(text) ?? topic]).toEqual([text, topic]);
      owners.set(text, topic);
      // Without marks it is what somebody may type, unless it only names a thing.
      if (!text.includes('_') && !/^(?:rent|subscription)s?$/.test(text)) {
        expect([text, understand(text, talk).topic]).toEqual([text, topic]);
      }
    }
  }
});

it.each([
  ['saver', '2026-05-06'],
  ['londoner', '2026-06-05'],
])('reads 5/6/2026 as %s writes it', (who, day) => {
  const { question } = understand('how much did I spend on 5/6/2026', talkWith(who));
  expect(question.past).toMatchObject({ from: day, to: day });
});
