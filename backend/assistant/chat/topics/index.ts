/*
 * Gathers the chat's topics into one table by name, and turns a chosen topic into the replies that
 * are sent. Both tables, of topics and of postbacks, are built by `join` as the module loads, so a
 * name used twice stops the program at its start. `tell` looks a topic up by name, checks that
 * there is an account if the topic needs one, takes its answer or a tale that is ready, and puts
 * the topic's offers under the last reply.
 */
import { mainAccount } from '../figures/outlook';
import { nothing } from '../reading/question';
import { next, noAccounts, type Reply, type Tale, type Talk, toReplies } from '../replies';
import { advances } from './advance';
import { advices, doingWithout } from './advice';
import { app } from './app';
import { averages } from './average';
import { balances } from './balance';
import { billChores } from './billChores';
import { billing } from './billing';
import { billTopics } from './bills';
import { budgets } from './budget';
import { cardSettings } from './cardSettings';
import { categories } from './categories';
import { comparisons } from './comparisons';
import { crisis } from './crisis';
import { debts } from './debts';
import { directDeposits } from './directDeposits';
import { games } from './games';
import { gettingCard } from './getCard';
import { hardship } from './hardship';
import { plans } from './left';
import { lookingBack } from './lookingBack';
import { oddPayments } from './oddPayments';
import { paces } from './pace';
import { pastBills } from './pastBills';
import { pay } from './pay';
import { payments } from './payments';
import { plan } from './plan';
import { records } from './records';
import { rewards } from './rewards';
import { roasts } from './roast';
import { savings } from './savings';
import { showingOff } from './showingOff';
import { smallTalk } from './smallTalk';
import { spendings } from './spending';
import { strength } from './strength';
import { sums } from './sums';
import { theft } from './theft';
import type { Postback, Topic } from './topic';
import { transfers } from './transfers';
import { unknowable } from './unknowable';
import { whatIf } from './whatIf';

/** Of two that have one name, the second would silently take the place of the first. */
function join<T>(...groups: Record<string, T>[]): Record<string, T> {
  const names = groups.flatMap(group => Object.keys(group));
  // `indexOf` gives the first place of a name, so a name found at a later place has been there
  // before: in `a, b, a` the last one has i = 2 but index 0.
  const twin = names.find((name, i) => names.indexOf(name) < i);
  if (twin) throw new Error(`Two topics or postbacks are called “${twin}”.`);
  return Object.assign({}, ...groups);
}

/** Whoever is in trouble gets no jokes. */
const troubles = join<Topic>(crisis, oddPayments, theft, hardship);

/** Where the patterns of several fit, the first one has the question. */
export const topics = join<Topic>(
  troubles,
  unknowable,
  debts,
  whatIf,
  doingWithout,
  paces,
  pastBills,
  balances,
  transfers,
  sums,
  savings,
  plans,
  billTopics,
  pay,
  plan,
  billing,
  gettingCard,
  cardSettings,
  billChores,
  records,
  spendings,
  payments,
  comparisons,
  advices,
  averages,
  categories,
  advances,
  rewards,
  directDeposits,
  budgets,
  lookingBack,
  showingOff,
  { strength },
  app,
  games,
  roasts,
  smallTalk,
);

export const isTrouble = (name: string) => name in troubles;

/**
 * Topics without postbacks add an empty group. The names have to differ across all topics, not
 * just within one.
 */
export const postbacks = join<Postback>(...Object.values(topics).map(({ postbacks = {} }) => postbacks));

/** What a topic answers, with what can be asked next beneath it. */
export function tell(talk: Talk, name: string, question = nothing, tale?: Tale): Reply[] {
  // The name has to be a key of `topics`: nothing here catches an unknown one.
  const { about, answer, next: offers } = topics[name]!;
  if (about && !mainAccount(talk.money)) return [noAccounts(talk)];
  // A ready tale goes first, so `answer` isn't called then and the question goes unused. Without a
  // tale the topic must have an `answer`.
  const replies = toReplies(tale ?? answer!(talk, question));
  const last = replies.pop()!;
  // `last` is spread after the offers, so quick replies that an answer brings itself replace those
  // of the topic.
  return [...replies, { ...(offers && { quick_replies: next(...offers) }), ...last }];
}
