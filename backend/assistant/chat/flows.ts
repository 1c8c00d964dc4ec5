/*
 * Answers conversations that are started by name instead of by something typed. The table holds
 * either a finished reply or a function that builds one from the talk, and startFlow looks the
 * name up and calls the function where there is one. Finished replies are made once, when the
 * module loads, and shared by everybody, so whatever depends on a person's name, money or memory
 * has to be a function. Several of those hand over to a topic through tell, which keeps the
 * figures in one place.
 */
import { pastBudgetOf } from '../../money/ledger/pastBudget';
import {
  ask,
  goTo,
  human,
  menu,
  next,
  open,
  paymentMethodsPage,
  type Reply,
  type Tale,
  type Talk,
} from './replies';
import { comeBack } from './topics/billing';
import { explainClosing, explainLimit } from './topics/cardSettings';
import { QUIZ_ROOT, quiz, rateMe, swipeBills } from './topics/games';
import { tell } from './topics/index';
import { keep } from './topics/plan';
import { cashback, getCashbackOut } from './topics/rewards';
import { explainStrength } from './topics/strength';

/** The tab that tells more. */
const onAdvances = (text: string) => ({
  text,
  buttons: [open('Cash advance', 'goto_salary_advance_tab')],
});
/**
 * Runs while the table is being built, so the text can't contain anything about the user.
 */
const paymentTrouble = (text: string) => ({
  text,
  buttons: [paymentMethodsPage],
  quick_replies: next('menu'),
});

/** Conversations that other screens start: by message type, or by the name of the flow. */
const flows: Record<string, Reply | ((talk: Talk, key?: string) => Tale)> = {
  // Wrapped instead of passed by reference: startFlow gives its key as the second argument, and
  // here that place is taken by the step to begin with.
  initial_chat_flow: talk => quiz(talk, 0),
  /** Ends whatever it was asking, so that anything can be typed again. */
  pawgate_skip_chat_flow: ({ memory }) => {
    // Changes the memory of the talk in place. With the question gone, a later "and last month?"
    // has nothing to lean on; whatever else is remembered stays.
    for (const asked of ['question', 'theme', 'quizStep', 'strength'] as const) delete memory[asked];
    return 'Fine. Forget I asked. The floor is yours.';
  },
  // A function because of the name, which differs from talk to talk.
  setup: talk => [menu(`All set up, ${talk.name}. Where do we begin?`)],
  bill_zwiddle_intro: swipeBills,
  bill_zwiddle_roundup: {
    text: 'Nice swiping! The ones you’d ditch: want to see what they cost you?',
    quick_replies: [ask('Show my bills', 'bills'), ...next('menu')],
  },
  // The first message is fixed, and the second is worked out by the topic at the moment of asking,
  // so its numbers are current.
  beta_budget_overbudget_ui_chat_module: talk => [
    'So, the budget. You’re over it. It happens to the best of us, and also to you.',
    tell(talk, 'left'),
  ],
  // Without a past budget there is nothing to look back on, and the menu takes over.
  budget_roundup_finish: ({ money }) =>
    pastBudgetOf(money)
      ? {
          text: 'So that’s how it went. Any regrets?',
          quick_replies: [ask('Biggest spends', 'biggest spends last month'), ...next('swipeSpends')],
        }
      : menu('Back so soon? The story comes after payday. Until then:'),
  fin_strength_reveal: explainStrength,
  // After a change of billing day, the payday topic adds what it knows at that moment.
  new_user_income_alignment_success: talk => [
    'Your billing day is where you want it now. See? I can be considerate.',
    tell(talk, 'payday'),
  ],
  smart_insight_feedback: rateMe,
  successfully_subscribed: {
    ...onAdvances('Welcome to the good seats! Everything’s unlocked. What first?'),
    quick_replies: next('help', 'balance'),
  },
  eligible_no_loan_journey: onAdvances('Good news: there’s an advance with your name on it.'),
  plus_intent_no_eligibility_check: onAdvances(
    'Not ready to check yet? No rush. It doesn’t touch your credit score, by the way.',
  ),
  no_advance_eligible_for_loan: {
    text: 'No advance for now. A few regular paydays in your account, and I’ll look again.',
    quick_replies: next('payday', 'left'),
  },
  why_not_eligible: {
    text: 'It comes down to three things: regular pay, a balance that’s above zero now and then, and no open advance.',
    buttons: [human],
    quick_replies: next('balance', 'payday'),
  },
  duplicate_accounts_not_subscribed: {
    text: 'You seem to have two accounts with me. Flattering, but a human has to merge them.',
    buttons: [human],
  },
  no_recent_transactions: {
    text: 'Your bank has gone quiet: no recent transactions. Reconnecting usually wakes it up.',
    buttons: [open('My accounts', '/accounts')],
  },
  transition_to_active_pending_lapse: paymentTrouble('Your last payment didn’t go through.'),
  transition_to_pending_lapse: paymentTrouble('Your subscription is about to run out.'),
  // Needs the talk for comeBack, unlike the two notices above it, which are the same for
  // everybody.
  transition_to_lapsed: talk => comeBack(talk, 'Your subscription has ended. I’m fine. Really.'),
  request_to_resume_cancelled_subscription: keep,
  retry_subscription_payment_to_change_billing_day: paymentTrouble(
    'Before I can move your billing day, there’s a payment to settle.',
  ),

  // The key tells which part of the budget seems wrong: "income_incorrect" leads to the known pay,
  // "bills_incorrect" to the list of bills. Any other key, or none at all, gets the general
  // explanation.
  BUDGET_GONE_WRONG: (talk, problem) =>
    problem === 'income_incorrect'
      ? ['Let’s check. This is the pay I know about:', tell(talk, 'payday')]
      : problem === 'bills_incorrect'
        ? ['Here’s what I have. Anything missing can be added from the list.', tell(talk, 'bills')]
        : {
            text: 'Your budget is what comes in, minus bills, minus what you’ve spent. Move a transaction to another category and it follows.',
            buttons: [goTo('My budget', 'BudgetBreakdownScreen')],
            quick_replies: next('spending'),
          },
  ask_fenu_salary_advance_how_it_works: onAdvances(
    'You get part of your pay now, and it’s taken back on payday. No interest, no credit check.',
  ),
  ask_fenu_salary_advance_get_more: onAdvances(
    'Bold. Repay on time, get paid into the same account, and the amount tends to grow.',
  ),
  ask_fenu_salary_advance_eligibilty: {
    text: 'I look at your latest transactions every time. New month, new numbers, sometimes a new answer.',
    buttons: [goTo('My ins and outs', 'BudgetUpsellScreen')],
    quick_replies: next('balance', 'payday'),
  },
  tab_chatflow_vorda_spend_tab_chatflow_walkthrough: explainLimit,
  intent_to_cancel_builder: explainClosing,
  ask_fenu_cashback_how_does_it_work: cashback,
  ask_fenu_cashback_get_it_out: getCashbackOut,
  ask_fenu_upsell_about_plus: {
    text: 'Plus is the one with cash advances, your credit score and a card that builds it. I come free.',
    buttons: [open('Have a look', 'goto_plus_upsell_tab')],
  },
};

/** Some are known by a number, too. */
export const flowRoots: Record<string, string | undefined> = { [QUIZ_ROOT]: 'initial_chat_flow' };

/**
 * Gives undefined for a name that isn't in the table, so the caller has to be ready for no reply.
 * A missing name counts as an empty one and ends the same way.
 */
export function startFlow(talk: Talk, name = '', key?: string): Tale | undefined {
  // Object.hasOwn keeps out what each object inherits: a name like "toString" would otherwise find
  // a function and call it.
  const flow = Object.hasOwn(flows, name) ? flows[name] : undefined;
  // Finished replies ignore the key. Functions listed by reference receive it as their second
  // argument, so one with another use for that place needs a wrapper.
  return typeof flow === 'function' ? flow(talk, key) : flow;
}
