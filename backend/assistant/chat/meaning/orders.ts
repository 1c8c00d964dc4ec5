import type { Question } from '../reading/question';

/** What can be done with a thing, by how the order begins. */
const deeds = {
  takeOut:
    /^(?:cash out|empty|withdraw|(?:get|move|take|transfer)\b.* (?:back|from|out|to my (?:bank|checking)))\b(?!.* (?:in|into|to) (?:my |the )?(?:savings|wallet|pot)\b)/,
  fill: /^(?:(?:add|deposit|get|load|move|put|send|set|transfer)\b.*(?: (?:cash|dollars|funds|money|more)|\d)|(?:re)?charge|fill|top ?up)\b/,
  end: /^(?:cancel|close|delete|disconnect|end|erase|get (?:me )?out|get rid|hide|log (?:me )?(?:off|out)|mute|pause|quit|remove|shut|silence|stop|switch off|take .*(?:away|off)|terminate|turn off|undo|unlink|unsubscribe|wipe|(?:dont|no longer) (?:need|want))\b/,
  pay: /^(?:clear|pay|repay|settle)\b/,
  replace:
    /^(?:give you|replace|swap|(?:get|have|need|order|request|want)\b(?! to\b).* (?:another|different|new|replacement))\b/,
  find: /^(?:check|find|open|see|show|view|wheres the page)\b/,
  begin:
    /^(?:activate|add(?! up)|apply|begin|choose|connect|create|enter|get|have|invite|link|make|open|order|refer|reorder|request|save|set|sign up|start|switch on|turn on|(?:need|want) (?:an?|more|the|your))\b/,
  change:
    /^(?:adjust|change|correct|delay|edit|extend|fix|increase|lower|move|postpone|push|raise|reconnect|reduce|refresh|rename|reset|switch|sync|update|use)\b/,
};
type Deed = keyof typeof deeds;

const verbs = Object.values(deeds).map(({ source }) => source.slice(1));
/** "Cancel it", "how do I cancel it", "it’s broken, I need another one" */
const told = new RegExp(
  `(?:^|\\bi (?:cant (?!pay)|(?=dont|need|no longer|want))|\\b(?:and|can i|can you|could i|could you|do i|just|let me|lets|may i|please|(?:how|like|love|need|possible|trying|want|way) to|would you) )((?:${verbs.join('|')}).*)`,
);
/** "When did I cancel it?", "what if I cancel it?" */
const asked =
  /^(?:am|are|did|do|does|ha[sv]e?|how (?:long|many|much|often|soon)|is (?!it possible|there)|tried|was|were|whats?|when|which|who|why|will)\b|\bif\b/;

/** The app's things, the narrow names first, and the topic that tells how it's done: whatever it is, or for each deed. */
const things: [name: RegExp, topics: string | Partial<Record<Deed, string>>][] = [
  [/\bstop (?:my|the) card\b/, 'stolen'],
  [/\bcard\b.*\b(?:pass)?code\b|\b(?:pass)?code\b.*\bcard\b/, 'changePasscode'],
  [/\bwait(?:ing )?list\b/, 'cardWaitlist'],
  [/\b(?:physical|plastic|real|virtual) card\b/, 'orderPlastic'],
  [/\bactivate\b.*\b(?:card|it)\b/, 'activateCard'],
  [/\bbank (?!card).*\bcard\b/, { begin: 'linkBankToCard' }],
  [/\bpin\b/, { replace: 'changePin', begin: 'setPin', change: 'changePin' }],
  [/\bcard (?:number|details)\b|\b(?:number|details) .*\bcard\b|\bcvv\b/, { find: 'cardNumber' }],
  [
    /\bdirect deposit\b|\b(?:my|of) (?:pay|paycheck|salary|wages)\b.*\bcard\b/,
    {
      end: 'stopDirectDeposit',
      fill: 'directDeposit',
      find: 'directDeposit',
      begin: 'directDeposit',
      change: 'directDeposit',
    },
  ],
  [/\bauto ?pay\w*|(?<!bank |credit card )\bstatement\b/, 'payStatement'],
  [/\b(?:apple|google) (?:pay|wallet)\b/, 'manageCard'],
  [
    /\b(?:debit|payment) (?:card|details|method)|\bcard (?:on file|you (?:bill|charge))\b/,
    { replace: 'paymentMethods', begin: 'paymentMethods', change: 'paymentMethods' },
  ],
  [/\bpay (?:for|fenu|you)\b.*\bcard\b|\bcard\b.*\bpay (?:for|fenu|you)\b/, 'paymentMethods'],
  [/\bbill(?:ing)? (?:date|day|me)\b|\brenewal\b/, { change: 'billingDay' }],
  [
    /\b(?:address|birthday|date of birth|dark|e ?mail|language|log(?:in| me)|messages|notifications|password|phone number|(?:last |sur)name)\b/,
    'settings',
  ],
  [
    /\bsav\w+ .*\b(?:automatic\w*|each|every|weekly|an? (?:day|week|month))\b|\b(?:automatic|weekly) sav\w+|\bauto ?sav\w+|\bstash\w*/,
    'autosave',
  ],
  [/\b(?:invit\w+|refer)\b/, 'invite'],
  [/\bcredit (?:file|history|rating|report|score)\b|\bmy credit$/, 'creditScore'],
  [/\bgoal\b|\bsavings (?:goals|target)\b/, 'savingsGoal'],
  [
    /\bwallet\b/,
    { takeOut: 'transfers', fill: 'transfers', end: 'human', begin: 'walletSetup', change: 'transfers' },
  ],
  [/\baside\b/, 'transfers'],
  [/\b(?:pot|savings)\b/, { takeOut: 'transfers', fill: 'transfers', find: 'savings' }],
  [/\bbills? list\b|\b(?:delete|off|remove)\b.*\bbills?\b/, 'keepBills'],
  [
    /^(?!.*\b(?:lower|reduce)\b).*\bbills?\b/,
    { fill: 'keepBills', end: 'cancelBill', find: 'bills', begin: 'keepBills', change: 'keepBills' },
  ],
  [/\b(?:bigger|higher|increase|limit|more|raise)\b.*\badvance\b|\badvance\b.*\blimit\b/, 'advance'],
  [
    /\badvance\b/,
    {
      end: 'repayment',
      pay: 'repayment',
      replace: 'advance',
      find: 'advance',
      begin: 'advance',
      change: 'repayment',
    },
  ],
  [/\brepayment\b/, 'repayment'],
  [/\btop ?up\b/, 'addCash'],
  [/\bcard\b.*\blimit\b|\blimit\b.*\bcard\b/, 'cardLimit'],
  [/^(?!.*\b(?:credit|old|overdraft|replace|smart|weekend)\b).*\b(?:budget|limit)\b/, 'budget'],
  [
    /(?<!\b(?:bank|credit|debit|gift) )\bcards?\b/,
    {
      takeOut: 'closeCard',
      fill: 'addCash',
      end: 'closeCard',
      pay: 'payStatement',
      replace: 'newCard',
      begin: 'getCard',
      change: 'manageCard',
    },
  ],
  [/\b(?:my|the|this|fenu) (?:account|data|profile)\b|\ball my data\b/, { end: 'leave' }],
  [/\b(?:balance|transactions)\b/, { change: 'connect' }],
  [/\baccount\b|\bbank\b/, { end: 'connect', replace: 'connect', begin: 'connect', change: 'connect' }],
  [
    /\b(?:fenu|plus|premium)\b|\b(?:my|the|this|your) (?:membership|plan)\b|\bthis app\b|\byou (?:bill|charge|take)\b/,
    { end: 'cancelPlan', replace: 'plan', begin: 'plan', change: 'plan' },
  ],
  [/\bsubscription\b/, { end: 'cancelBill' }],
  [/^(?!.*\b(?:lower|reduce)\b).*_bill\b/, { end: 'cancelBill', change: 'keepBills' }],
];

/** All that orders are known by, for those who check the spelling. */
export const orderWords =
  [...verbs, ...things.map(([name]) => name.source)]
    .join(' ')
    .replace(/\\./g, ' ')
    .match(/[a-z]{6,}/g) ?? [];

/** The topic that tells how something is done that somebody wants done with a thing of the app's. */
export function orderedIn({ words, gist }: Question): string | undefined {
  const order = asked.test(words) ? undefined : told.exec(words)?.[1];
  if (!order) return undefined;
  const meant = (Object.keys(deeds) as Deed[]).filter(each => deeds[each].test(order));
  return topicOf(`${words} ${gist}`, meant);
}

/** Where a thing of the app's is found, whatever somebody has said about it. */
export const placeOf = ({ words }: Question) => topicOf(words, ['find', 'change']);

function topicOf(text: string, meant: Deed[]): string | undefined {
  for (const [name, topics] of things) {
    if (!name.test(text)) continue;
    const topic = typeof topics === 'string' ? topics : meant.flatMap(each => topics[each] ?? [])[0];
    if (topic) return topic;
  }
  return undefined;
}
