/*
 * Turns the periods that the ledger derives into the JSON the app reads, and records what the user
 * chooses about limits. Reads load the user's money, compute the periods afresh and convert cents
 * to currency units on the way out; writes parse submitted amounts back into cents. Requests and
 * log events share one state, the object that choicesOf returns, and change it in place. Requests
 * that change it end with a push, while log events alter it silently.
 */
import { type BackendModule, type Call, refuse } from '../backend';
import { document, type Resource, resource } from '../jsonApi';
import { pictureUrl } from '../pictures';
import { onLog } from '../shell/logs';
import { sendPush } from '../shell/pushes';
import { billAttributes } from './bills';
import { bannerFor, drawerFor } from './budgetPrompts';
import { formatMoney, sum } from './ledger/amounts';
import { budgetOf, checklistOf, choicesOf, currentBudget, type Period } from './ledger/budget';
import type { Due } from './ledger/dues';
import { proposeLimit } from './ledger/limitProposal';
import { type Money, moneyOf } from './ledger/money';
import type { BudgetChoices, Limit } from './ledger/records';

const HOUR = 3_600_000;

/** In the user's currency. */
const amount = (cents: number) => cents / 100;
/**
 * Rounds down to a full cent, so that a daily allowance never adds up to more than is left:
 * 3333.33 cents become 33.33.
 */
const whole = (cents: number) => Math.floor(cents) / 100;

type Group = Period['essential'];
/**
 * The headers are all that building picture links needs, so callers without a full Call can use
 * these functions too.
 */
type Host = Pick<Call, 'headers'>;

/**
 * Builds one section of the spending breakdown. A category carries a target only if the limit is
 * split by category and has an entry for it; an entry of 0 counts, hence the comparison with
 * undefined.
 */
function breakdown(
  call: Host,
  { limit, moneyIn }: Period & { moneyIn: number },
  title: string,
  group: Group,
) {
  const total = sum(group);
  // The guard avoids dividing by zero when nothing came in. The share may round down to 0, as 100
  // of 50000 cents does (0.2%), and the subtitle then stays empty instead of reading "0%".
  const share = moneyIn > 0 ? Math.round((total / moneyIn) * 100) : 0;
  return {
    title,
    subtitle: total > 0 && share > 0 ? `${share}% of what came in` : '',
    total: amount(total),
    categoryList: group.map(({ category, cents }) => ({
      id: category.id,
      amount: amount(cents),
      name: category.name,
      emoji: category.emoji,
      icon: pictureUrl(call, `category_icons/${category.id}.svg`),
      color: category.color,
      ...(limit?.isByCategory &&
        limit.categories[category.id] !== undefined && { target: amount(limit.categories[category.id]!) }),
    })),
  };
}

/** Only a bill's very next payment goes by its own id. Those after it are numbered. */
const idOf = ({ bill, number }: Due) => (number > 1 ? `${bill.id}.${number}` : bill.id);

/**
 * Lists the period's dues, with the repayment of an advance among them as if it were a bill. The
 * fields set after the spread override those of billAttributes, because one bill can fall due
 * several times in a period, each time with its own id and day.
 */
function upcomingBills(call: Host, money: Money, { bills, advance }: Period) {
  const regular = bills.map(due => {
    const { merchant, payments } = due.bill;
    const attributes = billAttributes(call, money, due.bill);
    return {
      ...attributes,
      id: idOf(due),
      amount: amount(due.cents),
      displayAmount: formatMoney(due.cents, money.person.currency),
      nextPaymentExpected: due.day,
      merchant: { id: merchant.id, name: merchant.name, icon: attributes.icon },
      lastPaidAt: payments[0]?.day,
      accountName: money.accounts.find(({ id }) => id === payments[0]?.accountId)?.name,
    };
  });
  // The dues arrive sorted by day from dueUntil, so sorting again is needed only once a repayment
  // has been added.
  if (!advance) return regular;
  const repayment = {
    id: `${money.person.id}-advance`,
    description: 'Fenu Advance',
    amount: amount(advance.cents),
    displayAmount: formatMoney(advance.cents, money.person.currency),
    nextPaymentExpected: advance.day,
    schedule: 'one_off',
    icon: pictureUrl(call, 'images/providers/provider-creditbuilder.png'),
    editDisabled: true,
  };
  // The sort is stable and the repayment was appended last, so it follows the bills that fall on
  // the same day.
  return [...regular, repayment].sort((a, b) => a.nextPaymentExpected.localeCompare(b.nextPaymentExpected));
}

/**
 * The order of the checks decides: overspending wins even on the first day, and the first day wins
 * over having spent nothing. Savings and dues don't count as spending here, but they do lower
 * leftCents.
 */
function bannerCode({ kind, dayNumber, leftCents, spentCents }: Period) {
  if (leftCents < 0) return 'over_budget';
  if (kind === 'current' && dayNumber === 1) return 'day_one';
  return spentCents === 0 ? 'no_spending' : 'under_budget';
}

const line = (type: string, cents: number) => ({ type, amount: amount(cents) });

/** As the app reads a budget, on its own and in the chat. */
export function budgetAttributes(call: Host, money: Money, period: Period) {
  const { start, end, kind, cycle, dayNumber, daysLeft, leftCents, limit } = period;
  // Future periods include expected pay here. Without a limit, moneyIn minus moneyOut equals
  // leftCents; with one, leftCents is counted from the limit instead, so the three figures need
  // not add up.
  const moneyIn = period.pay + period.otherIncome;
  const moneyOut = period.dueCents + period.savedCents + period.spentCents;
  // Stays 0 once the money or the days have run out. With 10000 cents and 3 days left it is
  // 3333.33: the app gets 33.33 a day, and for the week 100, since seven days' worth (23333) is
  // capped at what is left.
  const perDay = leftCents > 0 && daysLeft > 0 ? leftCents / daysLeft : 0;
  // Passes the same moneyIn to all three sections, so their percentages share one base.
  const group = (title: string, list: Group) => breakdown(call, { ...period, moneyIn }, title, list);
  return {
    startDate: start,
    endDate: end,
    dayNumber,
    daysLeft,
    bannerCode: bannerCode(period),
    budgetType: cycle,
    kind,
    moneyIn: [line('Income', period.pay), line('Other', period.otherIncome)],
    moneyInTotal: amount(moneyIn),
    moneyOut: [
      line('Due', period.dueCents),
      line('Saved', period.savedCents),
      line('Spent', period.spentCents),
    ],
    moneyOutTotal: amount(moneyOut),
    leftAfterBills: amount(leftCents),
    leftPerDay: whole(perDay),
    leftPerWeek: whole(Math.min(perDay * 7, Math.max(0, leftCents))),
    targetAmount: amount(limit?.cents ?? 0),
    categoryTargetLimits: limit?.isByCategory ?? false,
    upcomingBills: upcomingBills(call, money, period),
    spendingBreakdown: [
      group('Essential spending', period.essential),
      group('Other spending', period.other),
      group('Savings', period.saved),
    ],
  };
}

/**
 * The start day is part of the id, so a period keeps its id between requests for as long as it
 * starts on the same day.
 */
const budgetResource = (call: Call, money: Money, period: Period): Resource =>
  resource('beta_budget', `${money.person.id}-${period.start}`, budgetAttributes(call, money, period));

/**
 * Accepts numbers and text: "12.50" gives 1250. Negative amounts become 0, and so does unreadable
 * text, because NaN passes through Math.max and is caught by the final fallback.
 */
const toCents = (value: unknown) => Math.max(0, Math.round(Number.parseFloat(String(value)) * 100)) || 0;

type Target = { transaction_category_id: string | number; amount: unknown };
/**
 * Anything but an array yields an empty object. Ids become strings to serve as keys, and if a
 * category is listed twice, the later amount stands.
 */
const toCategories = (targets: unknown) =>
  Object.fromEntries(
    (Array.isArray(targets) ? (targets as Target[]) : []).map(target => [
      String(target.transaction_category_id),
      toCents(target.amount),
    ]),
  );

/** The budget: what comes in and goes out from one payday to the next, or in a month. */
export const budget: BackendModule = backend => {
  // The callback must alter the choices object itself, as its return value is ignored. If it
  // throws, no push goes out.
  const change = (userId: string, change: (choices: BudgetChoices, money: Money) => void) => {
    const money = moneyOf(backend, userId);
    change(choicesOf(money), money);
    sendPush(backend, userId, 'budget_updated');
  };

  onLog(backend, ({ kind, userId, record }) => {
    if (!userId) return;
    // Either answer ticks the income step of the checklist, even when no main income is known.
    if (kind === 'flow_log' && ['no_income_source', 'multiple_income_sources'].includes(record.name)) {
      choicesOf(moneyOf(backend, userId)).hasNoIncome = true;
    }
    if (kind === 'flow_log' && record.name === 'budget_upsell_drawer_closed') {
      choicesOf(moneyOf(backend, userId)).drawerClosedAt = backend.now().getTime();
    }
    // The stored source is what bannerFor compares with a banner's closeBannerReference, so a
    // reference that names a period hides the banner for that period alone.
    if (kind === 'interaction' && record.category === 'app_beta_budget_clear_banner') {
      choicesOf(moneyOf(backend, userId)).clearedBanners.push(record.extra?.source);
    }
  });

  // Serves both POST and PATCH. The new targets replace the old ones as a whole, without merging,
  // and a request that yields none is refused before anything changes.
  const setWeekendTargets = ({ userId, body }: Call): undefined => {
    const targets = toCategories(body.data?.attributes?.category_targets);
    if (Object.keys(targets).length === 0) throw refuse(422, { errors: [{ field: 'category_targets' }] });
    change(userId, choices => {
      choices.weekendTargets = targets;
    });
  };

  return {
    'GET api/v2/beta_budgets': call => {
      const money = moneyOf(backend, call.userId);
      const periods = budgetOf(money);
      const current = periods.find(({ kind }) => kind === 'current');
      const checklist = checklistOf(money, current);
      // A connected bank or a single finished step is enough to count as begun. The data is then a
      // list, possibly an empty one, whereas null stands for a user who hasn't begun.
      const hasBegun = money.person.bank || Object.values(checklist).includes(true);
      return document(hasBegun ? periods.map(each => budgetResource(call, money, each)) : null, {
        status: current ? 'success' : 'no_income_setup',
        checklist,
        minDrawerRequestIntervalInMs: HOUR,
        banner: bannerFor(call, money, current),
      });
    },

    'GET api/v2/beta_budgets/setup_details': ({ userId, query: { budget_type: asked } }) => {
      // An unknown or absent type is passed on as undefined, not refused.
      const cycle = asked === 'paycheck' || asked === 'monthly' ? asked : undefined;
      const proposal = proposeLimit(moneyOf(backend, userId), cycle);
      return {
        data: {
          suggested_target: amount(proposal.cents),
          start_date: proposal.start,
          end_date: proposal.end,
          leftover_amount: amount(proposal.leftoverCents),
          paycheck_amount: amount(proposal.payCents),
          upcoming_bills_total: amount(proposal.billsCents),
          categories: proposal.byCategory.map(({ categoryId, cents }) => ({
            transaction_category_id: categoryId,
            suggested_target: amount(cents),
          })),
          ...(proposal.cycle === 'monthly' && {
            historical_monthly_spending: proposal.history.map(({ start, cents }) => ({
              start_date: start,
              amount: amount(cents),
            })),
          }),
        },
      };
    },

    'GET api/v2/beta_budgets/upsell_drawer': ({ userId }) => {
      const money = moneyOf(backend, userId);
      const current = currentBudget(money);
      return { data: drawerFor(backend, money, checklistOf(money, current), current) };
    },

    'POST api/v1/beta_budget_targets': ({ userId, body }) => {
      // Within this handler amount is the submitted value and hides the helper of the same name.
      const { amount, budget_type, category_target_limits, category_targets } = body.data?.attributes ?? {};
      // Nobody can live on nothing. Single categories may be left without any.
      if (toCents(amount) === 0) throw refuse(422, { errors: [{ field: 'amount', code: 'invalid' }] });
      change(userId, (choices, { mainIncome, today }) => {
        // Without a main income there are no paydays to follow, so the cycle is monthly whatever
        // was asked. With one, anything but "monthly" means paycheck.
        const limit: Limit = {
          cycle: budget_type === 'monthly' || !mainIncome ? 'monthly' : 'paycheck',
          since: today,
          cents: toCents(amount),
          isByCategory: Boolean(category_target_limits),
          categories: toCategories(category_targets),
        };
        // Saving twice on one day keeps the later version only. Older limits stay, because limitOn
        // looks up the one in force at a period's end: with limits since 1 May and 10 June, a
        // period that ends on 31 May keeps the first. The new one must come last, as the search
        // runs from the end.
        const isReplaced = ({ since, cycle }: Limit) => since === today && cycle === limit.cycle;
        choices.limits = [...choices.limits.filter(each => !isReplaced(each)), limit];
        choices.cycle = limit.cycle;
        choices.isRemoved = false;
      });
    },

    'DELETE api/v2/beta_budgets/remove_beta_budget': ({ userId }) => {
      // Emptying the limits alone wouldn't do, since cycleOf still answers "paycheck" for whoever
      // has a main income. The flag holds until a new limit is saved or followPay clears it.
      change(userId, choices => {
        choices.limits = [];
        choices.isRemoved = true;
      });
    },

    'POST api/v1/weekend_spending_category_targets': setWeekendTargets,
    'PATCH api/v1/update_weekend_spending_category_targets': setWeekendTargets,
  };
};
