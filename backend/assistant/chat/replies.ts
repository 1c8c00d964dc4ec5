import type { scoreInShort } from '../../card/creditScore';
import type { Money } from '../../money/ledger/money';
import { pictureUrl, type Scene } from '../../pictures';
import type { standingOf } from '../../plus/subscription';
import type { Period } from './reading/periods';

export type Button = {
  text: string;
  type: 'postback' | 'url' | 'deeplink' | 'app_navigation' | 'intercom' | 'misc';
  postback?: string;
  url?: string;
  app_route?: string;
  route_params?: object;
  /** Opens a screen with a filter, whatever the type is. */
  action?: { path: string; params?: object };
  intercom_message?: string;
};
export type QuickReply = { text: string; postback: string };
export type Card = { title: string; subtitle: string; photo_url?: string; buttons?: Button[] };

/** One bubble of the assistant, as it travels; the conversation adds its id and time. */
export type Reply = {
  text?: string;
  photo_url?: string;
  descriptive_text?: string;
  buttons?: Button[];
  quick_replies?: QuickReply[];
  carousel?: Card[];
  list?: Card[];
  json_payload?: {
    class?: string;
    chat_theme_id?: string;
    avatar_emoji?: string;
    delay_ms?: number;
  } & Record<string, unknown>;
};

/** What the assistant tells: each text is a message of its own. */
export type Tale = string | Reply | Tale[];
export const toReplies = (tale: Tale): Reply[] =>
  Array.isArray(tale) ? tale.flatMap(toReplies) : [typeof tale === 'string' ? { text: tale } : tale];

type Asked = { topic: string; subject?: string; past?: Period; other?: Period; ahead?: Period };

/** What the assistant remembers of someone between two messages. */
export type Memory = {
  turns: number;
  /** The last question about money, so that "and last month?" makes sense. */
  question?: Asked & { former?: Asked };
  /** What "it" would mean now. */
  it?: string;
  theme?: string;
  /** The roast that is going on: each round counts. */
  roast?: { id: string; since: string; rounds: number };
  /** Roasts that can be shared, the latest few. */
  roasts?: { id: string; since: string; until: string }[];
  /** The last day of the budget that they were invited to look back on. */
  lookedBackOn?: string;
  /** The day on which they were in trouble: no jokes at their expense until the next one. */
  troubledOn?: string;
  /** Transactions judged in the swipe game, and how. */
  judged: Record<string, string>;
  games: number;
  /** The game about how strong their finances are, and what they have guessed last, from 0 to 100. */
  strength?: { mode?: string; guess?: number };
  /** Where they are in the questions that follow a new bank connection. */
  quizStep?: number;
};

export type Talk = {
  money: Money;
  subscription: ReturnType<typeof standingOf>;
  /** An advance that they could have today, in cents. */
  mostToBorrow(): number;
  creditScore(): ReturnType<typeof scoreInShort>;
  /** Whether any came to them, or waits for their wallet. */
  hasCashback(): boolean;
  now: Date;
  memory: Memory;
  /** What the assistant calls the user; "friend" before it knows. */
  name: string;
  cash(cents: number): string;
  /** "2026-07-01" as "Wed, Jul 1", or as "Wed 1 Jul". */
  day(day: string): string;
  /** Takes turns, so that the assistant doesn't repeat itself. */
  pick<T>(options: readonly T[]): T;
};

export const isTroubled = ({ memory, money }: Pick<Talk, 'memory' | 'money'>) =>
  memory.troubledOn === money.today;

/** A joke at the end of a sentence, for those who can do with one. */
export const quip = (talk: Talk, ...jokes: string[]) => (isTroubled(talk) ? '' : ` ${talk.pick(jokes)}`);

/** A quick reply that asks a question in plain words, whatever its label says. */
export const ask = (text: string, question = text): QuickReply => ({
  text,
  postback: `ASK#question=${question.replace(/[#=]/g, ' ')}`,
});
export const say = (text: string, postback: string): QuickReply => ({ text, postback });
/** What can be asked next, mostly by the name of the topic that answers it. */
const offers = {
  average: ask('What I usually spend', 'average spend'),
  balance: ask('My balance'),
  biggest: ask('Biggest spends'),
  bills: ask('Upcoming bills', 'bills'),
  comparison: ask('Against last month', 'compare this month to last month'),
  income: ask('What came in?', 'how much did i earn last month'),
  latest: ask('Latest transactions'),
  left: ask('What’s left?', 'left until payday'),
  owed: ask('What do I owe?', 'what do i owe'),
  paid: ask('Are my bills paid?', 'are my bills paid'),
  payday: ask('When’s payday?', 'when is payday'),
  savings: ask('My savings'),
  spending: ask('This month’s spending', 'spending this month'),
  whereTo: ask('Where did it all go?'),
  subscriptions: ask('My subscriptions', 'what are my subscriptions'),
  tips: ask('Tips to save', 'tips to save money'),
  help: ask('What can you do?'),
  human: ask('Talk to a human'),
  menu: ask('Not now', 'menu'),
  isItSafe: ask('Is it safe?'),
  roastMe: say('Roast me 🔥', 'ROAST'),
  swipeBills: say('Swipe my bills', 'PLAY_BILLS'),
  swipeSpends: say('Swipe my spends', 'PLAY_SPENDS'),
} satisfies Record<string, QuickReply>;
export type Next = keyof typeof offers;
export const isOffer = (name: string): name is Next => Object.hasOwn(offers, name);
export const next = (...names: Next[]): QuickReply[] => names.map(name => offers[name]);

export const goTo = (text: string, app_route: string, route_params?: object): Button => ({
  text,
  type: 'app_navigation',
  app_route,
  route_params,
});

/** A tab or a page that the app knows by a path. */
export const open = (text: string, path: string, params?: object): Button => ({
  text,
  type: 'misc',
  action: { path, params },
});

/** Comes back as an order, whatever the label says. */
export const press = (text: string, postback: string): Button => ({ text, type: 'postback', postback });

/** A message that the app draws. Versions that can't, show the text. */
export const drawn = (name: string, text: string, fields: object = {}): Reply => ({
  text,
  json_payload: { class: `FenuBot::Messages::ChatMessages::${name}`, ...fields },
});

/** What can be asked, when nothing else suggests itself. */
export const menu = (text: string): Reply => ({
  text,
  quick_replies: next('balance', 'left', 'spending', 'bills', 'swipeSpends', 'roastMe'),
});

export const onlyLooking: Reply = {
  text: 'I can’t move that money, so that one’s a job for your bank’s app. I’ll notice when it’s done.',
  quick_replies: next('bills', 'balance'),
};

/** What takes a wallet, for whoever has none. */
export const noWallet = (text: string): Reply => ({
  text,
  buttons: [open('Open a wallet', '/wallet/setup')],
});

export const noAccounts = ({ pick }: Talk): Reply => ({
  text: pick([
    'I’d love to tell you, but I can’t see any bank accounts yet. Connect one and I’ll get nosy.',
    'No bank, no gossip. Connect an account and ask me again?',
  ]),
  buttons: [goTo('Connect my bank', 'BankConnect')],
  quick_replies: next('isItSafe', 'help'),
});

export const human: Button = {
  text: 'Talk to a human',
  type: 'intercom',
  intercom_message: 'Hi, I need some help',
};

/** Stands for the host in stored messages: it is filled in when they are sent. */
export const HOST = 'pictures.fenu.invalid';
export const HERE = { headers: { host: HOST } };
export const picture = (path: string) => pictureUrl(HERE, path);
export const scene = (name: Scene) => picture(`pictures/scene-${name}.svg`);

export const plural = (count: number, one: string, many = `${one}s`) =>
  `${count} ${count === 1 ? one : many}`;

/** The web app's page, where a payment that has bounced can be made good, too. */
export const paymentMethodsPage: Button = {
  text: 'Payment methods',
  type: 'url',
  url: `http://${HOST}/profile/payment-methods`,
};
