const units =
  'zero one two three four five six seven eight nine ten eleven twelve thirteen fourteen fifteen sixteen seventeen eighteen nineteen';
const tens = 'twenty thirty forty fifty sixty seventy eighty ninety';
const values = new Map([
  ...units.split(' ').map((word, i) => [word, i] as const),
  ...tens.split(' ').map((word, i) => [word, (i + 2) * 10] as const),
]);
const scales = new Map([
  ['hundred', 100],
  ['thousand', 1000],
  ['million', 1_000_000],
]);
const word = [...values.keys(), ...scales.keys()].join('|');
const spelledOut = new RegExp(
  `\\b(?:a |\\d+ )?(?:${[...scales.keys()].join('|')})(?:(?: and)? (?:${word}))*\\b|\\b(?:${word})(?:(?: and)? (?:${word}))*\\b`,
  'g',
);

const ordinals = 'second third fourth fifth sixth seventh eighth ninth tenth eleventh twelfth'.split(' ');
/** "The fourth of July", but not "a fourth of my pay" */
const dated = new RegExp(`(?<!\\b(?:a|one|every) )\\b(${ordinals.join('|')})(?= of (?!my|the |all|it))`, 'g');

/** "One" alone is left as it is: it mostly stands for a thing. */
const toDigits = (found: string) => {
  if (found === 'one' || found === 'zero') return found;
  let total = 0;
  let group = 0;
  for (const each of found.split(' ')) {
    const scale = scales.get(each);
    group = scale ? (group || 1) * scale : group + (values.get(each) ?? (Number(each) || 0));
    if (scale && scale > 100) {
      total += group;
      group = 0;
    }
  }
  return String(total + group);
};

const NUMBER = '(\\d+(?:\\.\\d+)?)';
const currency = 'dollars?|bucks?|usd|pounds?|quid|gbp|euros?|eur|smackers?';
/** With these after it, a "k" is no thousand of money: "a 4k screen", "a 10k run". */
const measured = 'tv|tvs|telly|television|screen|monitor|display|camera|video|run|race|steps';

/** One after the other: what each leaves is what the next one reads. */
const steps: [RegExp, string | ((...found: string[]) => string)][] = [
  // 1.250,00 and 2,500 and 59,99, as they are typed in one country or another
  [/(\d)\.(\d{3}),(\d\d)\b/g, '$1$2.$3'],
  [/(?<=\d),(?=\d{3}(?!\d))/g, ''],
  [/(?<=\d),(?=\d\d?(?!\d))/g, '.'],
  [/([$£€]) ?(\d{1,3}) (?=\d{3}(?!\d))/g, '$1$2'],
  [new RegExp(`(?<![\\d.])(\\d{1,3}) (?=\\d{3} (?:${currency})\\b)`, 'g'), '$1'],
  [dated, found => `${ordinals.indexOf(found) + 2}th`],
  [/\b(?:a )?fiver\b/g, '$5'],
  [/\b(?:a )?tenner\b/g, '$10'],
  [/\ba couple (?:of )?(?=hundred|thousand|grand)/g, '2 '],
  [spelledOut, toDigits],
  [/\bhalf a (?=grand|million)/g, '0.5 '],
  [/\b(?:a|one) grand\b/g, '1 grand'],
  [/(\d+) and a half\b/g, '$1.5'],
  [/(\d+\.5) (1000+)\b/g, (_, half, scale) => String(Number(half) * Number(scale))],
  [
    new RegExp(`${NUMBER} ?(?:k|grand)\\b(?! (?:${measured})\\b)`, 'g'),
    (_, number) => `$${Math.round(Number(number) * 1000)}`,
  ],
  [/(\d+) ?(?:cents?|pence|p)\b/g, (_, number) => `$${Number(number) / 100}`],
  [/[£€]/g, '$'],
  [/\$+ ?(?=\d)/g, '$'],
  [new RegExp(`(?<![$\\d.])${NUMBER} ?\\$(?!\\d)`, 'g'), '$$$1'],
  [new RegExp(`\\$?${NUMBER} (?:${currency})\\b`, 'g'), '$$$1'],
];

/**
 * Numbers as they are compared here: 2500 for "2,500" and "two and a half thousand", and "$2500" wherever a sign or
 * a word says that it is money, of whatever currency.
 */
export const withNumbers = (text: string) =>
  steps.reduce((written, [pattern, by]) => written.replace(pattern, by as string), text);

const MOST = 20;
const ranked = '(?:top|last|latest|newest|biggest|largest|priciest|dearest)';
const howMany = new RegExp(
  `\\b${ranked} (\\d+)\\b(?! (?:hour|day|night|week|month|year)s?\\b)|\\b(\\d+) (?:most |${ranked})`,
);

/** "My last 10 payments", "the three biggest": as many as a list is to have. */
export function countIn(words: string, usual: number): number {
  const [, after, before] = howMany.exec(words) ?? [];
  return Math.min(Number(after ?? before ?? usual) || usual, MOST);
}
