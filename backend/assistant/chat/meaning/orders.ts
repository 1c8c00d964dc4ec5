/*
 * Finds the topic that tells how to do what somebody wants done with one of the app's things.
 * orderedIn drops questions about facts, cuts the order out of the words with told, and sorts it
 * into deeds by its beginning. topicOf then walks down things until one fits both the text and a
 * deed. placeOf goes down the same list without an order, with two fixed deeds. The patterns are
 * in lower case and without apostrophes, as in "dont" and "wheres", so the words have to arrive
 * like that.
 */
import type { Question } from '../reading/question';

/** What can be done with a thing, by how the order begins. */
const deeds = {
  takeOut:
    /^(?:cash out|claim|give me my|collect|empty|redeem|withdraw(?:al(?= \$?\d))?|(?:get|move|need|pull|put|take|transfer|want)\b.* (?:back|from|out|to my (?:bank|checking)))\b(?!.* (?:in|into|to) (?:my |the )?(?:savings|wallet|pot)\b)/,
  fill: /^(?:(?:add|deposit|get|load|move|put|send|set|transfer)\b.*(?: (?:cash|dollars|funds|money|more)|\d)|(?:re)?charge|fill|load|top ?up)\b/,
  end: /^(?:cancel|close|delete|disable|disconnect|end|erase|exclude|get (?:me )?(?:off|out)|get rid|hide|ignore|(?:log|sign) (?:me )?(?:off|out)|mute|pause|quit|remove|shut|silence|stop|switch off|take .*(?:away|off)|terminate|uninstall|(?:im )?done with|turn off|undo|unlink|unsubscribe|wipe|(?:dont|no longer) (?:need|send|want))\b/,
  pay: /^(?:clear|make a (?:\w+ )?payment|pay|repay|settle)\b/,
  replace:
    /^(?:give you|replace(?:ment)?|swap|(?:get|have|need|order|request|send|ship|want)\b(?! to\b).* (?:another|different|new|replacement))\b/,
  find: /^(?:(?:apple|google) (?:pay|wallet)|check|direct deposit form|download|export|find|go to|open(?! an?\b)|search|see|send me|show|take me to|view|wheres (?:my|the|your))\b/,
  begin:
    /^(?:activate|add(?! up)|apply|become|begin|borrow|choose|connect|create|enter|get(?! into)|have|invite|link|make|earn|new(?= (?:bill|budget|goal))|open|order|rec+om+end|refer|relink|refund|reorder|request|save|schedule|set|sign (?:me )?up|start|switch on|turn on|(?:need|want) (?:an?|more|my(?!.* back)|plus|the|your))\b/,
  change:
    /^(?:adjust|change|correct|delay|edit|extend|fix|forgot (?=my|the)|(?:need )?help (?:me )?with|increase|lower|mark|move|postpone|push|raise|reconnect|reduce|refresh|rename|reset|switch|sync|up(?= my)|update|use)\b/,
};
/**
 * In things the deeds stand inside plain strings, such as 'replace change', which aren't checked
 * against this type. A misspelt or renamed deed there still compiles and just fits nothing.
 */
type Deed = keyof typeof deeds;

/**
 * Takes the leading ^ off each pattern, so that told can look for the same beginnings in the
 * middle of a sentence. It cuts one character whatever that is, so a new deed has to start with ^.
 * Flags aren't part of source: one set on a deed wouldn't reach told.
 */
const verbs = Object.values(deeds).map(({ source }) => source.slice(1));
/** "Cancel my plan", "how do I cancel my plan", "my plan is too dear, cancel it" */
const told = new RegExp(
  `(?:^|\\b(?=\\w+ (?:it|that|them)\\b)|\\bi (?:cant (?!pay)|(?=dont|forgot|need|no longer|want))|\\b(?:and|can i|can you|could i|could you|do i|help me(?= set)|just|let me|lets|may i|please|(?:forgot|how|like|love|need|possible|trying|want|way) to|would you) )((?:${verbs.join('|')}).*)`,
);
/** "When did I cancel it?", "what if I cancel it?", unlike "what if I want to cancel it?" */
export const asked =
  /^(?!what if)(?:am|are|did|do|does|ha[sv]e?|how (?:long|many|much|often|soon)|is (?!it possible|there)|tried|was|were|whats?|when|which|who|why|will)\b|\bif\b(?! i (?:need|want) to\b)/;

/** The app's things, the narrow names first, and the topic that tells how it's done: whatever it is, or for each deed. */
const things: [name: RegExp, topics: string | Record<string, string>][] = [
  [/\bpasscode\b|\bcards?\b.*\bcode\b|\bcode\b.*\bcard\b/, 'changePasscode'],
  [/\b(?:fee|money back|refund)\b.*\b(?:fee|fenu|membership|months? subs\w+|plan|plus|refunded)\b/, 'human'],
  [/\bwait(?:ing )?list\b/, 'cardWaitlist'],
  [/\bwin\b/, 'prizeDraw'],
  [/\b(?:approved|eligible|qualify)\b/, 'advance'],
  [/\b(?:ssn|social security)\b/, 'identity'],
  [/\b(?:physical|plastic|real card|virtual)\b/, 'orderPlastic'],
  [/\bactivate\b.*\b(?:card|it)\b|\bcard (?:has |just )*(?:arrived|came)\b/, 'activateCard'],
  [/\bbank (?!card).*\bcard\b/, { linkBankToCard: 'begin' }],
  [/\bpay (?:annually|monthly|yearly|by the \w+)(?: instead|$)|\b(?:annual|yearly) billing\b/, 'plan'],
  [/\b(?:atms?|abroad)\b|\bcash (?:out )?(?:with|from (?:my |the )?card)\b/, 'cardFees'],
  [/\bpin\b/, { changePin: 'replace change', setPin: 'begin' }],
  [
    /\bcard (?:number|details)\b|\b(?:number|details) .*\bcard\b|\b(?:cvv|long number)\b/,
    { cardNumber: 'find begin' },
  ],
  [
    /\bdirect deposit\b|\bpaying me\b.*\bcard\b|\b(?:my|of) (?:pay|paycheck|salary|wages)\b.*\b(?:card|fenu|here)\b|\bget paid\b.*\bcard\b/,
    { stopDirectDeposit: 'end', directDeposit: 'fill find begin change' },
  ],
  [/\b(?:csv|excel|pdf|spreadsheet)\b|\bbank statement\b|\b(?:download|export)\b/, 'statement'],
  [/\bauto(?:matic)? ?pay\w*|\bcard payment automatic|(?<!credit card )\bstatements?\b/, 'payStatement'],
  [/\b(?:apple|google) (?:pay|wallet)\b|\bcard (?:in|on|to) my phone\b/, 'manageCard'],
  [/\b(?:on|onto|to) (?:my |the )?card\b/, { addCash: 'fill' }],
  [/\brepay\w*\b|\bpay (?:fenu|it|that|you) back\b/, 'repayment'],
  [
    /\b(?:debi?t|payment) (?:card|details|method)|\badd (?:an?|my) (?!credit )(?:\w+ )?card\b|\bcard info|\bcard (?:on file|you (?:bill|charge))\b|\b(?:another|different|new|other) card for\b/,
    { paymentMethods: 'end replace begin change' },
  ],
  [/\bpay (?:for(?! having)|fenu|you)\b.*\bcard\b|\bcard\b.*\bpay (?:for|fenu|you)\b/, 'paymentMethods'],
  [
    /\bbill(?:ing)? (?:date|day|me)\b|\b(?:billed|renewal|(?:date|day) i pay you)\b/,
    { billingDay: 'change' },
  ],
  [/^(?!.*\b(?:sav|every week)).*\b(?:stop|you)\b.*\btak(?:e|ing) (?:\w+ )*money\b/, 'safe'],
  [
    /^(?!.*\b(?:money|one of|plus)\b).*\b(?:my|the|this|fenu|close|delete) (?:account|data|profile)\b|\ball my (?:data|info\w*)\b/,
    { leave: 'end' },
  ],
  [/\b(?:delete|done with|uninstall) (?:fenu|the app|this app|you)\b/, 'leave'],
  [
    /\b(?:address|alerts?|app lock|call(?:ing)? me (?!after|at|back|later|now|on|please|today|tomorrow)\w+|birthday|currency|date of birth|dob|2 ?fa(?:ctor)?|digit code|dark (?:mode|theme)|email(?:ing|s)?|(?<!in the )mails?|(?:face|touch) id|fingerprint|(?:hide|mask) (?:\w+ )?(?:amounts|balances?)|language|lock .*\bapp|moved to (?!my|savings|the)[a-z]+|log(?:in| me| off| out)|sign (?:me )?out|messages?|my mobile|notif(?:ication)?s?|remind(?:ers|ing)|password|pings|pushes|(?:mobile|phone) (?:number|no|nr)|profile|sending me|settings|terms|text(?:ing|s| me)|(?:last |my |sur)name)\b/,
    'settings',
  ],
  [
    /\bsav\w+ .*\b(?:automatic\w*|each|every|weekly|an? (?:day|week|month))\b|\b(?:automatic|weekly) sav\w+|\bauto ?sav\w+|\bround ?ups?\b|\bhow (?:much|often) (?:i|you) save\b|\bstash\w*|\b(?:pause|stop)\b.*\b(?:save|savings?|every week)\b/,
    'autosave',
  ],
  [/^(?=.*(?:\$|\b(?:bonus|money|reward)\b)).*\b(?:invit|ref+er)/, 'invited'],
  [/\b(?:invit\w+|ref+er+\w*|rec+om+end an? friend|(?:friends?|promo) code)\b/, 'invite'],
  [/^(?=.*\b(?:cashback|rewards?)\b).*\b(?:deals|offers|places|shops|stores)\b/, 'cashback'],
  [/\b(?:cashback|daily cash|rewards?)\b/, { cashbackOut: 'takeOut find', cashback: 'begin fill change' }],
  [/\bcredit (?:file|history|rating|report|score)\b|\bmy credit(?:$| goes)|\bbuild .*credit$/, 'creditScore'],
  [/\bgoals?\b|\bsav(?:e|ing) (?:up )?for (?!me\b)/, 'savingsGoal'],
  [/\bbank\b.*\bwallet\b|\baside\b/, 'transfers'],
  [/\bwallet\b/, { walletSetup: 'begin find', transfers: 'takeOut fill change', human: 'end' }],
  [/\b(?:dis|re)?connect\b|\b(?:re|un)?link\b(?!.*\bcard\b)/, { connect: 'end begin' }],
  [/\b(?:pot|savings)\b/, { transfers: 'takeOut fill', savings: 'find', walletSetup: 'begin' }],
  [
    /\bbills? list\b|\b(?:delete|exclude|hide|ignore|off|remove|showing)\b.*\b(?:bills?|my list)\b/,
    'keepBills',
  ],
  [
    /^(?!.*\b(?:help|lower|reduce)\b).*\b(?:bills?|regular payment)\b/,
    { keepBills: 'fill begin change', cancelBill: 'end', bills: 'find' },
  ],
  [/\b(?:bigger|higher|increase|limit|more|raise)\b.*\badvance\b|\badvance\b.*\blimit\b/, 'advance'],
  [/\badd\b.*\b(?:income|job|pay|salary|side \w+|wages)\b/, 'changePay'],
  [/\b(?:income|my (?:next )?pay|pay ?(?:check|day)|salary|wages)\b/, { changePay: 'change' }],
  [/\b(?:advances?|borrow)\b/, { repayment: 'end pay change', advance: 'replace find begin' }],
  [/\btop ?ups?\b|\b(?:add|load) cash\b/, 'addCash'],
  [/\b(?:my|security) deposit\b|\bmoney\b.*\bcard\b/, { closeCard: 'takeOut', cardLimit: 'fill find' }],
  [/\bcard\b.*\blimit\b|\blimit\b.*\bcard\b|\bcredit li(?:mit|ne)\b/, 'cardLimit'],
  [/\bcard\b.*\b(?:arriv\w+|came|comes?|coming|deliver\w*|shipped)\b/, 'whereIsCard'],
  [/^(?!.*\b(?:credit|old|overdraft|replace|smart|weekend)\b).*\b(?:budget|cap|limit)\b/, 'budget'],
  [/\b(?:lock|pause|switch|turn|unfreeze)\b.*\bcard\b/, { manageCard: 'end' }],
  [
    /(?<!\b(?:bank|credit|debit|gift) )\bcards?\b|\bcredit builder\b|\bminimum payment\b/,
    {
      closeCard: 'end',
      addCash: 'fill',
      payStatement: 'pay',
      newCard: 'replace',
      getCard: 'begin',
      manageCard: 'change',
    },
  ],
  [/\b(?:get|have|need|give me|order|want) (?:an?|the) credit card\b|\bcredit check\b/, 'getCard'],
  [/\b(?:balance|transactions)\b/, { connect: 'change', payStatement: 'pay' }],
  [/\baccount (?:details|number)\b|\brouting\b|\bsort code\b/, { bankNumbers: 'find begin' }],
  [/^(?!.*\bplus\b).*\b(?:account|bank|paypal)\b/, { connect: 'end replace begin change' }],
  [
    /\b(?:fenu|plus|premium)\b|\b(?:my|paid|the|this|which|your) (?:membership|plans?|version)\b|\ba member\b|\bmonthly (?:charge|fee)\b|\bcharging my\b/,
    { cancelPlan: 'end', plan: 'find replace begin change' },
  ],
  [/\bthis app\b|\byou (?:bill|charge|take)\b/, { cancelPlan: 'end' }],
  [/\bsubscription\b/, { cancelBill: 'end', keepBills: 'begin' }],
  [/^(?!.*\b(?:help|lower|reduce)\b).*_bill\b/, { cancelBill: 'end', keepBills: 'change' }],
  [/\bwithdraw\b|\b(?:cash|money|\d+) out\b/, { transfers: 'takeOut' }],
  [/\bdue date\b|\bextension\b/, 'repayment'],
  [/^pay .*\bpay (?:\w+ ){0,2}_?(?:bill|thing)(?: _\w+)?$/, 'payments'],
  // Somebody else's: "cancel Netflix"
  [/\b(?:cancel|get rid of|unsubscribe (?:me )?from) (?!(?:it|that|the ads|this)\b)\w/, 'cancelBill'],
];

/** All that orders are known by: it's spelt right, and names no shop. */
export const orderWords =
  [...verbs, ...things.map(([name]) => name.source)]
    .join(' ')
    .replace(/\\./g, ' ')
    .match(/[a-z]{4,}/g) ?? [];

/** The topic that tells how something is done that somebody wants done with a thing of the app's. */
export function orderedIn({ words, gist }: Question): string | undefined {
  // The order runs from the verb to the end: "how do i cancel my plan" gives "cancel my plan", as
  // "do i" is one of the openings in told. "did i cancel my plan" begins like a question of fact
  // and gives nothing, though it has the same verb.
  const order = asked.test(words) ? undefined : told.exec(words)?.[1];
  // Without an order the caller goes on to the topics' own patterns.
  if (!order) return undefined;
  // Several deeds may fit, and they stay in the sequence in which deeds lists them, which later
  // decides between topics. "add money to my pot" is fill, for "add" with "money", and begin, for
  // "add" alone, so fill comes first and leads to transfers, not walletSetup.
  const meant = (Object.keys(deeds) as Deed[]).filter(each => deeds[each].test(order));
  // The whole text is searched, as the order may only say "it": in "my plan is too dear, cancel
  // it" the plan stands before the order. The gist has to come last, since the pattern for
  // payments wants "pay" at the very start, from the words, and "pay" with a bill or thing at the
  // very end, from the gist.
  return topicOf(`${words} ${gist}`, meant);
}

/** Where a thing of the app's is found, whatever somebody has said about it. */
export const placeOf = (words: string) => topicOf(words, ['find', 'change']);

/**
 * A thing that fits the text but has no topic for the deeds is passed over. Callers look the
 * result up in topics without a check, so whatever topic things names has to exist there.
 */
function topicOf(text: string, meant: Deed[]): string | undefined {
  // The sequence of things matters: "turn off my card" fits the entry for turning a card off
  // before the general one for cards, and so gives manageCard instead of closeCard.
  for (const [name, topics] of things) {
    if (!name.test(text)) continue;
    // A plain string answers for whatever deed, and hides the entries below it: "cancel my budget"
    // stops at budget and doesn't get as far as cancelBill.
    if (typeof topics === 'string') return topics;
    // The deeds' sequence decides, not that of the topics: "get a new card" is replace and begin,
    // so newCard goes before getCard. The deeds of a topic are searched as text, which works as
    // long as no deed's name is part of another's.
    const topic = meant.flatMap(deed => Object.keys(topics).filter(each => topics[each]!.includes(deed)))[0];
    // Otherwise a later thing may still fit. "withdraw from my account" is takeOut, which neither
    // leave nor connect lists, and ends at transfers, further down.
    if (topic) return topic;
  }
  return undefined;
}
