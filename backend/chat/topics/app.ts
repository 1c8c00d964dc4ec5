/*
 * Handles questions about things done elsewhere in the app, such as settings, plans, privacy and
 * linked banks, by replying with a short text and usually a button to the right screen. Each entry
 * pairs its patterns with an answer that computes no figures; safe and connect look at the
 * accounts just to choose a button. Some patterns contain marker words such as _bill, _sum and
 * _number, so they count on a text in which those have already been put in. Many open with a
 * negative lookahead that leaves similar questions to other topics.
 */
import { ask, type Button, goTo, human } from '../replies';
import type { Topic } from './topic';

const tab = (text: string, path: string): Button => ({ text, type: 'misc', action: { path } });

/** What the app does elsewhere: the assistant knows the way. */
export const app: Record<string, Topic> = {
  creditScore: {
    asked: [
      /\bcredit (?:score|report|rating|history|file)\b|\b(?:build|fix|improve|raise|boost) (?:my )?credit\b|\b(?:is|how is|hows) my credit(?: good| bad| looking| doing)?$/,
    ],
    // Besides the score itself, the pattern takes "improve my credit" and "hows my credit
    // looking". A plain "credit card" does not fit it.
    answer: () => ({
      text: 'Your credit score has its own room. Knock before entering.',
      buttons: [tab('My credit score', 'goto_credit_score_tab')],
    }),
  },
  leave: {
    asked: [
      /\b(?:delete|close|cancel|remove|erase|deactivate|get rid of)\b(?!.*_bill).*\b(?:account|profile|data|everything|fenu|plan|plus)\b|\bcancel\b.*\bfenu\b|\bunsubscribe\b|\bhow do i cancel$|\bi want to (?:leave|cancel|quit)$|\bwant out\b/,
    ],
    // "remove my account" fits this entry and also connect further down, while "remove my bank"
    // fits only connect. The order between the two therefore matters. The lookahead for _bill
    // after the verb keeps "cancel my _bill plan" from being read as leaving Fenu.
    answer: () => ({
      text: 'Leaving? Was it something I said? Your profile has the buttons, and a human can help.',
      buttons: [goTo('My profile', 'ProfileSettingsModal')],
      quick_replies: [ask('Talk to a human'), ask('I’m staying', 'menu')],
    }),
  },
  safe: {
    asked: [
      /^(?!.*\bsafe to spend\b).*\b(?:safe|secure|security|privacy|legit|trust)\b|\b(?:sell|see|do with|store|share) my (?:data|password|details|bank|login)\b|\bcan you (?:take|move|touch) my money\b|\bare you a bank\b|\bhackers\b/,
    ],
    // "how much is safe to spend" is about money, so the lookahead at the start of the pattern
    // turns it away. With at least one account the button leads to the list of accounts, where a
    // bank can be managed; with none, it offers to connect one.
    answer: ({ money }) => ({
      text: 'I can look but not touch: I read your transactions and can’t move a penny. You can disconnect your bank whenever you like.',
      buttons:
        money.accounts.length > 0
          ? [tab('My accounts', '/accounts')]
          : [goTo('Connect my bank', 'BankConnect')],
      quick_replies: [ask('What can you do?')],
    }),
  },
  connect: {
    asked: [
      /\b(?:connect|link|add|hook up|reconnect|unlink|disconnect|remove)\b.*\b(?:bank|account|credit card)\b|\b(?:bank|account) (?:isnt|is|got|was) (?:not )?(?:\w+connected|connected|linked)\b|\bcant you see my\b|\b(?:another|other) account$/,
      /\b(?:update|refresh) my (?:account|balance|payment)\b|\bpayment (?:are|is) missing\b|\bout of date\b/,
    ],
    // Connecting, disconnecting and refreshing share this answer. The accounts page serves all of
    // them once an account exists; before that, connecting is the one useful step.
    answer: ({ money }) =>
      money.accounts.length > 0
        ? {
            text: 'All your banks live on one page: add one, wake one up, or show one the door.',
            buttons: [tab('My accounts', '/accounts')],
          }
        : { text: 'Two minutes and I’m all yours.', buttons: [goTo('Connect my bank', 'BankConnect')] },
  },
  payments: {
    asked: [
      /^(?:can you |could you |please )?(?:send|transfer|move)\b.*(?:_sum|_number|\bmoney\b)|^(?:can you |could you |please )?(?:pay|make a) (?:my |a |the )?(?:_bill|bill|payment|transfer)(?: for me)?(?: please)?$|\bpay my _bill for me\b/,
    ],
    // The request has to open the text, apart from a polite "can you" or "please". So "send _sum
    // to mum" is answered here, but "did i send money" is not, as it asks about the past.
    answer: () => ({
      text: 'I can look at your money but not touch it, so that one’s a job for your bank’s app. I’ll notice when it’s done.',
      quick_replies: [ask('Upcoming bills', 'bills'), ask('My balance')],
    }),
  },
  settings: {
    asked: [
      /\b(?:change|update|new|edit|switch)\b.*\b(?:email|address|number|password|passcode|name|main account|pin)\b|\bmoved house\b/,
      /\bnotifications?\b|\bsettings\b|\bmy (?:profile|details)\b|\b(?:log|sign) (?:me )?out\b/,
    ],
    // The verbs in the first pattern need a personal detail after them, so "change my password"
    // fits and "change" alone does not.
    answer: () => ({
      text: 'That’s all in your profile. I’m not allowed to rearrange you myself.',
      buttons: [goTo('My profile', 'ProfileSettingsModal')],
    }),
  },
  plan: {
    asked: [
      /^(?!.*\b(?:owe|repay)\b).*\b(?:cost|pay|free|fee|charge|price|upgrade|much is|much are)\b.*\b(?:fenu|you|this app|the app|plus)\b(?! (?:think|know|tell|show))|\b(?:is this|is fenu|are you|is the app) free\b|\b(?:what is|whats) (?:fenu )?plus\b|\bfenu (?:plus|_thing|subscription)\b|\bupgrade\b|\b(?:my|what) plans?\b|\bcredit builder\b|\bget the card\b|\bfee for using\b|_thing for using\b|\b(?:fenu|you|this app|plus) (?:cost|charge)\b/,
    ],
    // Texts with "owe" or "repay" are kept out of the first alternative, since they concern an
    // advance and not the price. The lookahead after the name does the same for phrases like "you
    // think", where "you" is not what is being paid for.
    answer: () => ({
      text: 'Plus is the one with cash advances, your credit score and a card that builds it. I come free.',
      buttons: [tab('Have a look', 'goto_plus_upsell_tab')],
    }),
  },
  budget: {
    asked: [/^(?!.*\b(?:allow|tip|tips|daily)\b|help me budget).*\bbudget\b|\bset a (?:\w+ )?limit\b/],
    // "set a weekly limit" counts as a budget question too. Texts with "tip", "allow" or "daily",
    // and those that begin with "help me budget", ask for advice or a figure and are left to other
    // topics.
    answer: () => ({
      text: 'The B word! Your budget lives one tab over. Meanwhile, I can tell you where you stand.',
      buttons: [goTo('My budget', 'BudgetBreakdownScreen')],
      quick_replies: [
        ask('This month’s spending', 'spending this month'),
        ask('What’s left?', 'left until payday'),
      ],
    }),
  },
  invite: {
    asked: [
      /\b(?:refer|referral|invite|recommend you|tell a friend)\b|\bshare (?:fenu|the app|this app|you)\b|\bget my (?:mates|friends?|family)\b/,
    ],
    // The pattern wants "share" followed by the app or "you". "share my data" belongs to the
    // privacy question above.
    answer: () => ({
      text: 'You’d introduce me to your friends? I’ll wear the good font.',
      buttons: [
        {
          text: 'Tell a friend',
          type: 'native_share',
          share_text: 'My money app talks back: it’s called Fenu',
        },
      ],
    }),
  },
  human: {
    asked: [
      /^(?!.*\b(?:are you|am i)\b).*\b(?:real person|support|customer service|complain\w*|complaint)\b/,
      /\b(?:talk|speak|chat|call|put me through|connect me|contact|reach)\b.*\b(?:person|someone|somebody|manager|you|agent|support|team|people)\b(?!.*\b(?:money|off)\b)|^(?:agent|person)$|\bhelp from a\b|\bphone number\b|\bwhats your _bill number\b|^_bill number$/,
      /\b(?:app|this|number|numbers|that) (?:is|are|isnt|doesnt|keeps) (?:wrong|not right|right|crash\w*|working|broken|work|add up)\b|\btheres a mistake\b|\bi have a problem\b|\bsomething is wrong\b/,
    ],
    // "are you a real person" asks about the assistant, so the first pattern refuses texts with
    // "are you" or "am i". The last pattern also brings reports such as "the app keeps crashing"
    // or "this is wrong" to a person.
    answer: () => ({
      text: 'Some things need a person with a pulse. I’ll fetch one.',
      buttons: [human],
    }),
  },
};
