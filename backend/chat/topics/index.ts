/*
 * Gathers the topics of the chat into one map by name, and derives from it a map of postbacks and
 * a test for the grave topics. All of it is built once, when the module loads, so a topic has to
 * be spread or listed here to be part of either map.
 */
import { advances } from './advance';
import { app } from './app';
import { balances } from './balance';
import { beginnings } from './beginnings';
import { billing } from './billing';
import { bills } from './bills';
import { budgetHelp } from './budgetHelp';
import { builderCard } from './builderCard';
import { cardBasics } from './cardBasics';
import { cardOffers } from './cardOffers';
import { cardSettings } from './cardSettings';
import { categories } from './categories';
import { balanceChanges } from './changes';
import { comparisons } from './comparisons';
import { crisis } from './crisis';
import { directDeposits } from './directDeposits';
import { games } from './games';
import { wishes } from './goals';
import { habitBreaking } from './habitBreaking';
import { habits } from './habits';
import { hardship } from './hardship';
import { identity } from './identity';
import { keeping } from './kept';
import { plans } from './left';
import { lookingBack } from './lookingBack';
import { paces } from './pace';
import { pay } from './pay';
import { payDates } from './payDates';
import { paymentMethods } from './paymentMethods';
import { plan } from './plan';
import { budgeting } from './progress';
import { purchases } from './purchases';
import { raises } from './raises';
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
import { toast } from './toast';
import type { Postback, Topic } from './topic';
import { transfers } from './transfers';
import { unknowable } from './unknowable';
import { weekends } from './weekend';
import { whatIf } from './whatIf';

/** Whoever is in trouble gets no jokes. */
const troubles: Record<string, Topic> = { ...crisis, ...theft, ...hardship };

/**
 * Keys keep the order in which they are first added, so code that walks this map meets the
 * troubles before anything light-hearted. If two groups share a name, the later topic replaces the
 * earlier one but stays in the earlier place, so names must be unique across the groups. `wishes`,
 * `strength` and `toast` are single topics and take their variable name as key.
 */
export const topics: Record<string, Topic> = {
  ...troubles,
  ...unknowable,
  ...whatIf,
  ...balanceChanges,
  ...habitBreaking,
  ...paces,
  ...raises,
  ...beginnings,
  ...balances,
  ...transfers,
  ...sums,
  ...savings,
  ...plans,
  ...keeping,
  ...payDates,
  ...pay,
  ...identity,
  ...paymentMethods,
  ...plan,
  ...billing,
  ...builderCard,
  ...cardBasics,
  ...cardOffers,
  ...cardSettings,
  ...bills,
  ...records,
  ...spendings,
  ...purchases,
  ...comparisons,
  ...habits,
  ...categories,
  ...advances,
  ...rewards,
  ...directDeposits,
  ...budgeting,
  ...budgetHelp,
  ...weekends,
  ...lookingBack,
  ...showingOff,
  wishes,
  strength,
  toast,
  ...app,
  ...games,
  ...roasts,
  ...smallTalk,
};

/**
 * Takes the topic's key in the map, not the words of a message.
 */
export const isTrouble = (name: string) => name in troubles;

/**
 * `Object.assign` skips undefined sources, so topics without postbacks need no special care. When
 * two topics use the same postback key, the later one wins.
 */
export const postbacks: Record<string, Postback> = Object.assign(
  {},
  ...Object.values(topics).map(topic => topic.postbacks),
);
