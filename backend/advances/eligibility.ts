import type { Backend } from '../backend';
import { boostFor } from '../card/boosts';
import { advanceFromPay } from '../directDeposits/advances';
import { type Money, moneyOf, recentIncome } from '../money/ledger/money';
import { people } from '../people';
import { completeStage } from '../profile/stages';
import { sidesOf } from '../shell/environment';
import { bestLevelUp, earnedAdvance } from './awards';
import { coolOffOf, loansOf, openLoanOf, owedOn } from './loans';

/** Whole dollars. */
export const POSSIBLE_AMOUNTS = [20, 30, 50, 75, 100, 150, 200, 250];
/** What collecting badges brings somebody whom the rules refuse. */
const BADGE_AMOUNT = 30;

/** Answers that were set by hand, by person. */
export const forcedAnswers = (backend: Backend) =>
  backend.keep('advanceAnswers', () => ({}) as Record<string, object>);

/** Somebody who lives below zero would only be pushed deeper. */
const livesBelowZero = (money: Money) =>
  Object.values(money.balances(money.today.slice(0, 8).concat('01'), money.today)).some(cents => cents < 0);

function refusalOf(backend: Backend, userId: string, money: Money) {
  if (openLoanOf(backend, userId)) return 'user_has_loan_active';
  if (coolOffOf(backend, userId)) return 'user_has_loan_too_recently';
  if (!money.accounts.length) return 'can_not_find_account_for_user';
  if (money.logins.some(({ status }) => status === 'importing')) return 'still_enriching_transactions';
  if (money.logins.every(({ status }) => status === 'needs_reconnect')) return 'selected_login_disconnected';
  if (money.transactions.length < 30) return 'insufficient_transactions_on_logins';
  if (!highestFor(backend, userId, money) || livesBelowZero(money)) {
    return 'eligibility_probability_below_threshold';
  }
  return undefined;
}

/** A small part of a month's pay, more with each advance that came back, and more where pay comes to the card. */
function highestFor(backend: Backend, userId: string, money: Money) {
  const monthly = recentIncome(
    money,
    money.accounts.map(({ id }) => id),
  );
  const returned = loansOf(backend, userId).filter(
    loan => loan.repaid.length > 0 && owedOn(loan) <= 0,
  ).length;
  const most = Math.max(monthly * 0.02 + returned * 1_000, advanceFromPay(backend, userId));
  return POSSIBLE_AMOUNTS.findLast(amount => amount * 100 <= most);
}

/** What the check finds: whether somebody can have an advance now, how much, and what would bring more. */
export function checkEligibility(backend: Backend, userId: string) {
  const money = moneyOf(backend, userId);
  const refusal = refusalOf(backend, userId, money);
  const isBelow = refusal === 'eligibility_probability_below_threshold';
  const hasEarned = isBelow && earnedAdvance(backend, userId);
  const highest = hasEarned ? BADGE_AMOUNT : refusal ? undefined : highestFor(backend, userId, money);
  const eligible = highest !== undefined;
  const next = POSSIBLE_AMOUNTS.find(amount => amount > (highest ?? Number.POSITIVE_INFINITY)) ?? 0;
  const hasLevelledUp = eligible && next > 0 && bestLevelUp(backend, userId);
  const boost = eligible ? boostFor(backend, userId, highest) : undefined;
  const boosted = (amount: number) => (amount === highest && boost ? boost.modified_amount : amount);
  const amounts = eligible ? POSSIBLE_AMOUNTS.filter(amount => amount <= highest).map(boosted) : [];
  return {
    eligible,
    possible_loan_amounts: POSSIBLE_AMOUNTS.map(boosted),
    classifier_suggested_amounts: hasLevelledUp ? [...amounts, next] : amounts,
    classifier_eligible_amount: highest ?? 0,
    unlockable_amount: next,
    badge_unlockable_amount: isBelow ? BADGE_AMOUNT : 0,
    ...(eligible
      ? {
          eligible_reason: hasEarned
            ? 'badges'
            : hasLevelledUp
              ? 'level_up_challenge'
              : 'classifier_probability',
        }
      : { ineligible_reason: refusal }),
    odc_eligibility_log_id: `${userId}-${money.today}`,
    loan_amount_modifiers: boost ? [boost] : [],
    ...forcedAnswers(backend)[userId],
  };
}

/** The most that somebody could borrow today, in cents: nothing, where the check would refuse them. */
export function mostToBorrow(backend: Backend, userId: string): number {
  const { eligible, classifier_eligible_amount: highest } = checkEligibility(backend, userId);
  return eligible && people(backend).find(userId)?.country === 'US' ? highest * 100 : 0;
}

/**
 * A check takes somebody on who has said which account their pay comes to. In the experiment that shows them their pay
 * they are not asked.
 */
export function noteEligible(backend: Backend, userId: string) {
  const isNamed = moneyOf(backend, userId).changes.mainAccount !== undefined;
  const isShownPay = sidesOf(backend, userId).plus_onboarding_income_verification === 'b_side';
  if (!isNamed && !isShownPay) return;
  completeStage(backend, userId, 'main_account_confirmation');
}
