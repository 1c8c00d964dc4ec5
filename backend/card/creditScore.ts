/*
 * Works out a credit score for each month from fixed courses of changes, and offers it as a
 * current score, a history, a short summary and a set-up page. Per person it keeps just the first
 * month and the moment of readiness; historyOf computes everything else from these and the clock
 * on each call. The page posts four digits, setUp stores the entry, and after that the API routes
 * find months to show. Without an entry, or before its moment has come, the history is empty and
 * the current score is refused with a 404.
 */
import { addMonths, format, parseISO, startOfMonth, subMonths } from 'date-fns';
import { type Backend, type BackendModule, open, refuse } from '../backend';
import { document, resource } from '../jsonApi';
import { appButton, escaped, page, unwrittenPage, withUser } from '../pages';
import { type Life, type Person, people } from '../people';
import { sendPush } from '../shell/pushes';

/** The ranges are the app's own. */
const ranges = [
  { name: 'Poor', low: 300, high: 579 },
  { name: 'Fair', low: 580, high: 669 },
  { name: 'Good', low: 670, high: 739 },
  { name: 'Very good', low: 740, high: 799 },
  { name: 'Excellent', low: 800, high: 850 },
];
/**
 * Searches from the top for a range whose lower bound is reached, so 739 is Good and 740 Very
 * good. The upper bounds play no part here, and a score below 300 would fall back to the first
 * range.
 */
const rangeOf = (score: number) => ranges.findLast(({ low }) => score >= low) ?? ranges[0]!;

/** How a score goes on, month after month, and in which month nobody could tell. */
const courses: Record<Life | 'nobody', { start: number; changes: number[]; gap?: number }> = {
  saver: { start: 688, changes: [6, 9, 0, 12, -5, 8, 4, 0, 11, -3, 7, 5], gap: 5 },
  juggler: { start: 601, changes: [-8, -12, 0, 4, -9, 6, -14, 3, 0, -7, 9, -4] },
  spender: { start: 664, changes: [5, 8, -6, 0, 7, 10, -4, 3] },
  londoner: { start: 712, changes: [4, 0, 9, -3, 6] },
  builder: { start: 583, changes: [7, 12, 9, -4, 14, 8, 0, 11, 6] },
  nobody: { start: 640, changes: [0, 5, 5, -2, 8] },
};

type SetUp = {
  /** The first month with a score, "YYYY-MM-DD". */
  since: string;
  /** When the score can be had, in milliseconds. */
  readyAt: number;
};

/**
 * Keyed by person id, while the pasts are looked up by name. An undefined entry means the same as
 * none: not set up yet.
 */
const setUps = (backend: Backend) =>
  backend.keep('creditScores', () => {
    const known = people(backend).all.map(({ id, name = '' }) => [id, setUpOf(backend, name)]);
    return Object.fromEntries(known) as Record<string, SetUp | undefined>;
  });

/** For how many months the seeded people have had a score. */
const pasts: Record<string, number> = { saver: 15, juggler: 11 };

/**
 * Counts back from the first of this month: for the saver in March 2027, 15 months give
 * 2025-12-01. With readyAt at 0 the scores can be had at once.
 */
const setUpOf = (backend: Backend, who: string): SetUp | undefined =>
  pasts[who] === undefined
    ? undefined
    : { since: format(subMonths(startOfMonth(backend.now()), pasts[who]), 'yyyy-MM-dd'), readyAt: 0 };

/** Gives somebody the scores of a seeded person. */
export const takeOverScores = (backend: Backend, userId: string, who: string) => {
  // Replaces what was there. A name without a past stores undefined, which takes the score away
  // again.
  setUps(backend)[userId] = setUpOf(backend, who);
};

const helping = [
  'You paid everything on time. Look at you!',
  'Your cards are further from their limits than last month.',
  'Your oldest account has had a birthday.',
];
const hurting = [
  'One of your cards came close to its limit.',
  'Somebody asked for your report because you applied for credit.',
  'A payment arrived late.',
];
/**
 * The month picks the text, so the same month reads the same on each call. A change of zero would
 * count as hurting, so callers pass only real rises and falls.
 */
const noteOn = (change: number, month: number) => {
  const texts = change > 0 ? helping : hurting;
  return { effect: change > 0 ? 'HELPING' : 'HURTING', text: texts[month % texts.length]! };
};

/** A score for each month up to now, dated in its middle, so that it is the same month everywhere. */
function historyOf(backend: Backend, person: Person) {
  const setUp = setUps(backend)[person.id];
  // While the bureau is still busy, the entry exists but counts for nothing here.
  if (!setUp || setUp.readyAt > backend.now().getTime()) return [];
  const { start, changes, gap } = courses[person.bank?.life ?? 'nobody'];
  const months = [];
  let score = start;
  // Adds up across a month without a score, so that the next change covers both.
  let movedSinceLastScore = 0;
  // Has no end of its own: the break at the first month still ahead of the clock stops it.
  for (let month = 0; ; month++) {
    const day = addMonths(parseISO(setUp.since), month);
    const date = `${format(day, 'yyyy-MM')}-15T12:00:00.000Z`;
    // Whoever has just set it up has a score at once.
    if (Date.parse(date) > backend.now().getTime() && month > 0) break;
    // Month 0 is the start itself, month 1 takes the first change, and the course begins again
    // once it is used up.
    const change = month === 0 ? 0 : changes[(month - 1) % changes.length]!;
    // What the score really moves by once it is held between 300 and 850: at 845, a change of 12
    // moves it by 5.
    const moved = Math.min(850, Math.max(300, score + change)) - score;
    score += moved;
    movedSinceLastScore += moved;
    // The score has moved already, only the entry is left out. For the saver, month 5 falls by 5
    // unseen and month 6 rises by 8, so month 6 reports a change of 3.
    if (month > 0 && month === gap) continue;
    // The change of the month before. Adding the length keeps the index from going negative in
    // months 0 and 1.
    const before = changes[(month - 2 + changes.length) % changes.length]!;
    months.push({
      id: `${person.id}-${month}`,
      score,
      generatedAt: date,
      change: movedSinceLastScore,
      reasons: moved ? [{ ...noteOn(moved, month), new: true }] : [],
      expiredReasons: month > 2 && before < 0 && moved > 0 ? [noteOn(before, month - 2)] : [],
    });
    // Reached only when a month was listed, because the skipped one must keep its sum.
    movedSinceLastScore = 0;
  }
  return months;
}

export const hasCreditScore = (backend: Backend, person: Person) => historyOf(backend, person).length > 0;

/**
 * Read by position in scoreInShort and in the current score route, so a new field belongs at the
 * end.
 */
type Factor = [code: string, effect: string, header: string, meaning: string, advice: string];

/**
 * The order counts: scoreInShort takes its advice from the first factor that is hurting. Below 670
 * that is the late payments, from 670 to 739 the full cards, and from 740 on there is none.
 */
const factorsOf = (score: number): Factor[] => [
  [
    '12',
    'HELPING',
    'You’ve been around a while',
    'Your accounts have been open long enough to show how you treat them.',
    'Keep your oldest account open, even if you hardly use it.',
  ],
  score >= 670
    ? [
        '30',
        'HELPING',
        'You pay on time',
        'Every payment of the last year came when it should have.',
        'More of the same. Put bills on autopay and forget about them.',
      ]
    : [
        '39',
        'HURTING',
        'Some payments came late',
        'Late payments stay on your report for a while, and lenders don’t like them.',
        'Set a reminder two days before each due date, or let the bill pay itself.',
      ],
  score >= 740
    ? [
        '8',
        'NONE',
        'You have few kinds of credit',
        'You have cards, but no loan that you pay off over time.',
        'Nothing to do. Don’t take out a loan for the sake of a score.',
      ]
    : [
        '10',
        'HURTING',
        'Your cards are quite full',
        'You use a good part of what you could borrow.',
        'Try to stay under a third of each card’s limit when the statement comes.',
      ],
];

/** The score in a few words: how it has moved, why, and what would help most. */
export function scoreInShort(backend: Backend, person: Person) {
  const months = historyOf(backend, person);
  const latest = months.at(-1);
  if (!latest) return undefined;
  const { score, reasons } = latest;
  // A single month has nothing to be compared with, so its change is left undefined rather than
  // zero.
  const change = months.length > 1 ? latest.change : undefined;
  const [, , , , advice] = factorsOf(score).find(([, effect]) => effect === 'HURTING') ?? [];
  return { score, change, reason: reasons[0]?.text, advice };
}

/** How long the bureau takes for some. */
const LATE = 6000;

/** What comes of the set-up, by what the bureau knows of the person. */
function setUp(backend: Backend, person: Person, lastFour: string) {
  // Comes before the check for a record, so wrong digits are a mismatch even for somebody without
  // a bank. Neither of these two outcomes stores anything, so the set-up can be tried again.
  if (person.ssn && !person.ssn.endsWith(lastFour)) return 'mismatch';
  // Nobody who has lived on cash so far has a record.
  if (!person.bank) return 'none';
  // Whoever has no number on file gets the slow answer.
  const isLate = !person.ssn;
  const now = backend.now();
  // Starting with the current month gives one score as soon as readyAt is reached, even before the
  // 15th.
  setUps(backend)[person.id] = {
    since: format(startOfMonth(now), 'yyyy-MM-dd'),
    readyAt: now.getTime() + (isLate ? LATE : 0),
  };
  if (!isLate) return 'found';
  // Takes the same delay that was added to readyAt; the two should change together.
  sendPush(backend, person.id, 'get_current_credit_score', LATE);
  return 'later';
}

const handOn = { appRoute: 'CreditScoreAuthEndScreen', replaceRoute: true };

/**
 * The keys are what setUp returns, and their order decides which section of the page each one
 * gets. A new outcome needs an entry here.
 */
const outcomes: Record<string, [heading: string, text: string, button: string]> = {
  found: ['Found you', 'Your score is ready.', appButton('Show me', handOn)],
  later: [
    'Nearly there',
    'The bureau takes a moment with yours. It turns up in the app by itself.',
    appButton('Okay', handOn),
  ],
  none: [
    'No record yet',
    'The bureau knows nothing about you. That’s no bad thing: everybody starts there.',
    appButton('Back to Fenu'),
  ],
  mismatch: [
    'That’s not you',
    'Those four digits don’t match what the bureau has.',
    '<button onclick="go(1)">Try again</button>',
  ],
};

/** Three small steps on one page: what is typed stands in no address. */
const setUpPage = (person: Person) => {
  // Sections are addressed by their index: 0 to 2 are the steps, the outcomes follow from 3. The
  // go(1) in the buttons and the script means the step with the digits, so it must stay second.
  const steps = [
    `<p>Is this you?</p><div class="card"><b>${escaped([person.firstName, person.lastName].filter(Boolean).join(' ') || person.email)}</b></div><button onclick="go(1)">That’s me</button>`,
    '<p><label for="ssn">The last four digits of your social security number</label></p><input id="ssn" type="password" inputmode="numeric" maxlength="4" autocomplete="off" class="field"><p id="hint" role="alert"></p><button onclick="check()">Next</button>',
    '<p>We’ll ask the bureau for your score once a month. It’s a soft check: it never costs you a point.</p><button onclick="finish()">I agree</button>',
    ...Object.entries(outcomes).map(
      ([name, [heading, text, button]]) => `<!--${name}--><h2>${heading}</h2><p>${text}</p>${button}`,
    ),
  ];
  // Three placeholders stand for the steps, so that indexOf gives the section's number: "found" is
  // 3, "mismatch" is 6. Another step needs another placeholder.
  const names = JSON.stringify(['', '', '', ...Object.keys(outcomes)]);
  // The digits stay in the field until the server has answered; a failed request leads back to
  // them with a hint.
  return page({
    title: 'Credit score',
    emoji: '🎯',
    heading: 'Your score',
    content: `<style>.field{width:100%;min-height:56px;margin-top:8px;padding:0 16px;border:1px solid #79798b;border-radius:8px;font:24px Archivo,sans-serif;letter-spacing:8px}section[hidden]{display:none}</style>
${steps.map((step, index) => `<section${index ? ' hidden' : ''}>${step}</section>`).join('')}
<script>
const sections = [...document.querySelectorAll('section')];
const go = step => sections.forEach((section, index) => { section.hidden = index !== step; });
const field = document.getElementById('ssn');
function check() {
  const isComplete = /^[0-9]{4}$/.test(field.value);
  document.getElementById('hint').textContent = isComplete ? '' : 'Four digits, please';
  if (isComplete) go(2);
}
async function finish() {
  const body = JSON.stringify({ lastFour: field.value });
  try {
    const answer = await fetch('/onboarding/credit_score', { method: 'POST', headers: { 'content-type': 'application/json' }, body });
    if (!answer.ok) throw answer;
    const { outcome } = await answer.json();
    field.value = '';
    go(${names}.indexOf(outcome));
  } catch {
    document.getElementById('hint').textContent = 'That didn’t work. Try again?';
    go(1);
  }
}
</script>`,
  });
};

/** Credit scores, which are set up on a web page and come once a month from then on. */
export const creditScore: BackendModule = backend => ({
  'GET api/v1/credit_scores/current': ({ userId }) => {
    const latest = historyOf(backend, people(backend).find(userId)!).at(-1);
    // Covers both a missing set-up and one that isn't ready yet.
    if (!latest) throw refuse(404, { error: 'no_credit_score' });
    const { id, score, generatedAt } = latest;
    return document(
      resource('credit-score', id, {
        score,
        scoreRangeName: rangeOf(score).name,
        scoreRanges: ranges.map(({ low, high }) => ({ low, high })),
        generatedAt,
        scoreReasons: factorsOf(score).map(([code, effect, header, meaning, advice]) => ({
          equifax_reason_code: code,
          equifax_description: header,
          equifax_factor_effect: effect,
          fenu_header: header,
          fenu_description: meaning,
          fenu_recommendation: advice,
        })),
      }),
    );
  },

  'GET api/v1/credit_scores/credit_score_history': ({ userId }) =>
    document(
      historyOf(backend, people(backend).find(userId)!).map(({ id, change, ...month }) =>
        resource('credit-score-history', id, { ...month, scoreChangeFromLastMonth: change }),
      ),
    ),

  'GET onboarding': open(call =>
    withUser(backend, call, person => {
      if (call.query.intent !== 'credit_score') return unwrittenPage('onboarding');
      // Any entry skips the set-up, even one that is still waiting, so reloading the page doesn't
      // start it over.
      const known = setUps(backend)[person.id];
      if (!known) return setUpPage(person);
      const [heading, text, button] = outcomes[known.readyAt > backend.now().getTime() ? 'later' : 'found']!;
      return page({ title: 'Credit score', emoji: '🎯', heading, content: `<p>${text}</p>${button}` });
    }),
  ),

  // The page has the session's cookie, and none of the tokens that the app's own writes carry.
  'POST onboarding/credit_score': open(call => {
    // Identifies the caller itself and answers 401 when nobody is found, since setUp needs a
    // person.
    const person = people(backend).find(backend.identify(call).userId ?? '');
    if (!person) throw refuse(401, { error: 'unauthenticated' });
    // Digits sent as a JSON number become text here, because setUp compares the ending of a
    // string.
    return { outcome: setUp(backend, person, String(call.body.lastFour)) };
  }),
});
