/*
 * Opens accounts from the sign-up form and tells, for a named flow, which of its stages a user has
 * behind them. A flow is a list of stage names, and each name leads to a rule in `stageRules` that
 * judges completion and may prefill the stage's inputs. What `stagesOf` has recorded for the user
 * decides first, then the exceptions that `deedsOf` picks for the flow, then the general rule.
 * Signing up ends with an e-mailed token being claimed or a login e-mail going out; the handler
 * begins no session itself.
 */
import { differenceInYears } from 'date-fns';
import { cardAnswer, cardOf, walletOf } from '../advances/cards';
import { checkEligibility } from '../advances/eligibility';
import { loansOf } from '../advances/loans';
import { type Backend, type BackendModule, open, refuse } from '../backend';
import { openBookOf } from '../card/book';
import { hasPasscode } from '../card/passcodes';
import { firstTopUpDays, isIdentified, isSoftlyIdentified, paymentInputs, softProofs } from '../card/steps';
import { document, resource } from '../jsonApi';
import { moneyOf } from '../money/ledger/money';
import { toDay } from '../money/ledger/schedule';
import { type Person, people } from '../people';
import { hasCardPlan } from '../plus/subscription';
import {
  depositDocumentsOf,
  hasShownDocuments,
  PHONE,
  PHONE_2FA,
  proofStates,
  proofsOf,
} from '../profile/proofs';
import { stages, stagesOf } from '../profile/stages';
import { noteInvitation } from '../saving/earning/invitations';
import { payOut } from '../saving/earning/payouts';
import { sidesOf } from '../shell/environment';
import { claimLogin, openAccount, sendLogin } from './sessions';

/** "Tue Jan 02 1990 14:35:12 GMT+0100": the day is the one on the phone, whatever the zone. */
const toBirthday = (text: string) => new Date(text.slice(0, 15));

/** What is wrong with a value, by the name of its field. */
const faults: Record<string, (value: string, now: Date) => boolean> = {
  email: value => !/^\S+@\S+\.\S+$/.test(value),
  first_name: value => value.length < 2,
  last_name: value => value.length < 2,
  // Written as a negated `>=` so that text which is no date fails too: its age is NaN, `NaN >= 18`
  // is false, and the field counts as wrong. `< 18` would let it through.
  date_of_birth: (value, now) => !(differenceInYears(now, toBirthday(value)) >= 18),
};

/**
 * `isDone` is asked only when the user's own record says nothing about the stage. `inputs` gives
 * values to prefill, and recorded inputs override them key by key.
 */
type StageRule = {
  isDone: (person: Person, backend: Backend) => boolean;
  inputs?: (person: Person, backend: Backend) => object;
};

const isSubscribed = ({ plan }: Person) => plan === 'subscribed';
const hasIncome = ({ bank }: Person) => bank !== null;
const isKnown = ({ ssn }: Person) => Boolean(ssn);
const hasCard = ({ id }: Person, backend: Backend) => cardOf(backend, id, 'subscription') !== undefined;
/**
 * Either of the two phone proofs is enough; the other may be in any state or absent.
 */
const hasProvedNumber = ({ id }: Person, backend: Backend) => {
  const { states } = proofsOf(backend, id);
  return [states[PHONE], states[PHONE_2FA]].includes('verified');
};
/** What nothing but its deed completes, see `completeStage`. */
const notYet = () => false;

const userDetails = ({ firstName, lastName, dateOfBirth, email, phone, address }: Person) => ({
  user_details: {
    first_name: firstName,
    last_name: lastName,
    date_of_birth: dateOfBirth,
    email,
    phone_number: phone,
    address: {
      line1: address.line1,
      line2: address.line2,
      city: address.city,
      postcode: address.zip,
      us_state: address.state,
    },
  },
});

/** The accounts that pay comes to, and the card that advances come to. */
function linkedCard({ id }: Person, backend: Backend) {
  // An income without payments yields `[]`, which `flatMap` drops, so the list holds account ids
  // only. Two incomes of which one has no payments give a single id.
  const income_account_ids = moneyOf(backend, id).incomes.flatMap(
    ({ payments }) => payments[0]?.accountId ?? [],
  );
  const card = cardOf(backend, id, 'advance');
  // Without a card for advances the `salary_advance_card` key is left out altogether instead of
  // being sent empty.
  if (!card) return { income_account_ids };
  const { provider, last_4_digits, expiry_month, expiry_year } = cardAnswer(backend, card);
  // The card is paired with the first income's account; with no incomes that id is undefined.
  const salary_advance_card = {
    income_account_id: income_account_ids[0],
    ...{ provider, last_4_digits, expiry_month, expiry_year },
  };
  return { income_account_ids, salary_advance_card };
}

const stageRules: Record<string, StageRule> = {
  affordability_details: {
    isDone: notYet,
  },
  user_details: {
    isDone: notYet,
    inputs: userDetails,
  },
  user_details_and_kyc: {
    // Looks at the record of the separate `user_details` stage, not at one under this stage's own
    // name. No record at all counts as not completed, and the person must be identified as well.
    isDone: (person, backend) =>
      Boolean(stagesOf(backend, person.id).user_details?.completed) && isIdentified(person, backend),
    inputs: (person, backend) => ({
      ...userDetails(person),
      kyc: { phone_number: proofStates(backend, person)[PHONE] },
    }),
  },
  kyc_check: {
    isDone: isIdentified,
    inputs: (person, backend) => proofStates(backend, person),
  },
  soft_kyc_check: {
    isDone: isSoftlyIdentified,
    inputs: softProofs,
  },
  phone_verification: { isDone: isKnown },
  payment_details: { isDone: hasCard },
  subscription: {
    isDone: isSubscribed,
    inputs: paymentInputs,
  },
  payment_details_and_subscription: {
    isDone: isSubscribed,
    inputs: paymentInputs,
  },
  passcode: {
    isDone: ({ id }, backend) => hasPasscode(backend, id),
  },
  credit_builder_card: {
    isDone: ({ id }, backend) => Boolean(openBookOf(backend, id)),
    inputs: firstTopUpDays,
  },
  main_account_confirmation: {
    isDone: notYet,
  },
  eligibility_and_main_account_confirmation: {
    // Nobody pays for an advance that they couldn't have today.
    isDone: (person, backend) =>
      Boolean(stagesOf(backend, person.id).main_account_confirmation?.completed) &&
      (isSubscribed(person) || checkEligibility(backend, person.id).eligible),
  },
  take_loan: {
    isDone: ({ id }, backend) => loansOf(backend, id).length > 0,
  },
  income_detected: { isDone: hasIncome },
  income_account_ach_linked: {
    isDone: person => hasIncome(person) && isSubscribed(person),
  },
  income_account_subscription_card_linked: {
    isDone: ({ id }, backend) => {
      // The check against undefined matters: with neither card linked both sides are undefined,
      // and comparing them alone would call the stage done.
      const { subscription, advance } = walletOf(backend, id);
      return advance !== undefined && advance === subscription;
    },
    inputs: linkedCard,
  },
  direct_deposits_kyc_check: {
    isDone: ({ id }, backend) => hasShownDocuments(backend, id),
    inputs: ({ id }, backend) => depositDocumentsOf(backend, id),
  },
};

/** Who takes an advance is asked for their details anew, and to prove their number instead of their papers. */
const onTheWayToAnAdvance: Record<string, StageRule['isDone']> = {
  user_details: notYet,
  kyc_check: hasProvedNumber,
};

/**
 * The same word names a flow, begins the names of its variants, and is the last stage in each of
 * them.
 */
const CARD = 'credit_builder_card';
const cardFlow = (...stages: string[]) => [...stages, 'credit_builder_card'];
const paidTier = ['payment_details', 'subscription', 'user_details', 'kyc_check', 'take_loan'];

/**
 * The order of the names is the order of the stages in the answer. Each name needs an entry in
 * `stageRules`: the lookup asserts that it is there, and a missing one would throw while the flow
 * is being answered.
 */
const flows: Record<string, string[]> = {
  vorda: ['kyc_check'],
  credit_builder_card: cardFlow(
    'affordability_details',
    'user_details',
    'kyc_check',
    'payment_details',
    'subscription',
    'passcode',
  ),
  credit_builder_card_kyc_after_subscription: cardFlow(
    'affordability_details',
    'user_details',
    'soft_kyc_check',
    'payment_details',
    'subscription',
    'passcode',
    'kyc_check',
  ),
  credit_builder_card_affordability_passcode_after_subscription: cardFlow(
    'user_details',
    'kyc_check',
    'payment_details',
    'subscription',
    'affordability_details',
    'passcode',
  ),
  credit_builder_card_merge_payment_and_subscription: cardFlow(
    'affordability_details',
    'user_details',
    'kyc_check',
    'payment_details_and_subscription',
    'passcode',
  ),
  credit_builder_card_merge_user_details_and_kyc: cardFlow(
    'affordability_details',
    'user_details_and_kyc',
    'payment_details',
    'subscription',
    'passcode',
  ),
  salary_advance_onboarding_v2: paidTier,
  salary_advance_onboarding_v2_main_account: ['main_account_confirmation', ...paidTier],
  salary_advance_onboarding_v3: ['main_account_confirmation', ...paidTier],
  salary_advance_onboarding_v4: ['eligibility_and_main_account_confirmation', ...paidTier],
  salary_advance_higher_eligibility: [
    'income_detected',
    'income_account_ach_linked',
    'income_account_subscription_card_linked',
  ],
  direct_deposits_kyc: ['direct_deposits_kyc_check'],
};

/** Another plan than the card's own doesn't do: the order would be refused at its last step. */
const onTheWayToTheCard: Record<string, StageRule['isDone']> = {
  subscription: (person, backend) => hasCardPlan(backend, person),
  payment_details_and_subscription: (person, backend) => hasCardPlan(backend, person),
};

/** What counts as done in some flows only. */
function deedsOf(flow: string) {
  // Matches by prefix, so new variants of a flow inherit its exceptions by their name.
  // `salary_advance_higher_eligibility` lacks the `_onboarding` part and keeps the general rules,
  // like `vorda`.
  if (flow.startsWith('salary_advance_onboarding')) return onTheWayToAnAdvance;
  return flow.startsWith(CARD) ? onTheWayToTheCard : {};
}

/** How somebody becomes a user, and how far a user has come towards the paid products. */
export const registration: BackendModule = backend => {
  // `find` is given an e-mail address at sign-up and a user id when a flow is asked for.
  const { find } = people(backend);
  // What people bring along is noted before anything changes.
  stages(backend);

  return {
    'POST api/v1/users': open(call => {
      const { body, headers } = call;
      // A missing field is checked as an empty string, which fails each of the four checks. All
      // faults are gathered before refusing: a form with no e-mail and the first name "A" is
      // answered with two errors, `email` and `first_name`.
      const errors = Object.entries(faults)
        .filter(([field, isWrong]) => isWrong(String(body[field] ?? ''), backend.now()))
        .map(([field]) => ({ field, code: 'invalid' }));
      if (errors.length > 0) throw refuse(422, { errors });

      // An address that is already known keeps its account as it is: the names and birthday in the
      // form are used only when a new one is opened.
      const known = find(body.email);
      // A country given in the form switches this guess off. When it doesn't hold, the spread
      // below adds nothing, and country and currency are left to `openAccount`.
      const isBritish = !body.country_alpha_2 && headers['accept-language']?.startsWith('en-GB');
      const person =
        known ??
        openAccount(backend, {
          email: body.email,
          firstName: body.first_name,
          lastName: body.last_name,
          dateOfBirth: toDay(toBirthday(body.date_of_birth)),
          ...(isBritish && { country: 'GB', currency: 'GBP' }),
        });
      // Whoever has an account already was not brought by anybody.
      const referrer = !known && noteInvitation(backend, person, body.referral_code);
      if (referrer) payOut(backend, referrer.id);
      // Who follows a link from the mailbox has proved that it is theirs. All others get an e-mail, also at an address
      // that has an account: the answer must not tell.
      const isProved = body.auth_token && claimLogin(backend, body.auth_token, person);
      // Runs also when a token was sent but doesn't belong to this person, so a stale or foreign
      // link still leaves them a way in by e-mail.
      if (!isProved) sendLogin(backend, call, person, body.device_token);
    }),

    'GET api/v1/registration_flows': ({ userId, query }) => {
      const flow = query.flow ?? '';
      // On this side of the experiment the plain card flow is swapped for the one that asks for
      // `soft_kyc_check` early and `kyc_check` after the passcode. The answer still carries the
      // name that was asked for.
      const isLooseAtFirst = sidesOf(backend, userId).cbc_kyc_after_subscription === 'b_side';
      const names =
        flow === CARD && isLooseAtFirst ? flows.credit_builder_card_kyc_after_subscription : flows[flow];
      // Covers a missing `flow` too, since the empty name has no list.
      if (!names) throw refuse(404, { error: 'not_found' });
      const person = find(userId)!;
      const own = stagesOf(backend, userId);
      const deeds = deedsOf(flow);
      // A recorded `completed` wins even when it is false, because `??` passes on only null and
      // undefined. Otherwise the flow's exception replaces the rule: in
      // `salary_advance_onboarding_v2` a verified number completes `kyc_check`, while in `vorda`
      // the person must be identified.
      const answers = names.map(name => {
        const { inputs, ...rule } = stageRules[name]!;
        const isDone = deeds[name] ?? rule.isDone;
        return {
          name,
          // The app has its own words for them, unless it is told others.
          title: '',
          subtitle: '',
          // The page that orders the card asks for the strict check by itself.
          visible: !(flow === CARD && isLooseAtFirst && name === 'kyc_check'),
          completed: own[name]?.completed ?? isDone(person, backend),
          inputs: { ...inputs?.(person, backend), ...own[name]?.inputs },
        };
      });
      // Hidden stages count as well: with `kyc_check` invisible but open, the flow isn't
      // completed.
      const completed = answers.every(stage => stage.completed);
      return document(resource('registration-flow', flow, { completed, stages: answers }));
    },
  };
};
