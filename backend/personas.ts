/*
 * Answers the staff's menu: it lists the personas, creates test people from them and signs the
 * device in as the new person. create() picks one of two ways by slug: a seeded name leads to
 * createAfter(), which copies that person's life and past, and a newcomer's slug to
 * createToOrder(), which follows the options. Both go through add(), which gives the person an id,
 * an e-mail address and a phone number; loans, money, sides and adverts are then stored under that
 * id, so the person has to exist first.
 */
import { subYears } from 'date-fns';
import { forcedAnswers } from './advances/eligibility';
import { takeOverLoans } from './advances/loans';
import { conversation } from './assistant/chat/conversation';
import { startFlow } from './assistant/chat/flows';
import { type Backend, type BackendModule, type Call, open, refuse } from './backend';
import { takeOverScores } from './card/creditScore';
import { beginWithCard } from './card/states';
import { beginWithPay, ROSAS_PART } from './directDeposits/states';
import { startJob } from './jobs';
import { document, resource } from './jsonApi';
import { choicesOf } from './money/ledger/budget';
import { lives } from './money/ledger/lives';
import { moneyOf } from './money/ledger/money';
import { toDay } from './money/ledger/schedule';
import { type Person, people, seededPeople } from './people';
import { behindSubscribers, completeStage } from './profile/stages';
import { resetBook } from './saving/book';
import { attributionsOf, knownDevice } from './shell/devices';
import { ownSides } from './shell/environment';
import { pushesSince } from './shell/pushes';
import { endSessions, startSession } from './wayIn/sessions';

/**
 * Captures what stands before the @. Another domain doesn't match, nor does an address with spaces
 * in it.
 */
const STAFF = /^([^@\s]+)@fenu\.test$/i;
const jobRoles = [
  ...['compliance', 'copywriter', 'cs', 'cs_manager', 'cs_shadowing_designer', 'data_annotator'],
  ...['data_scientist', 'designer', 'engineer', 'finance', 'marketing', 'people_team', 'product_analyst'],
  ...['product_owner', 'super_admin', 'user_research'],
];
const roleOf = (email: string) => {
  const name = STAFF.exec(email)?.[1]?.toLowerCase();
  if (!name) return 'none';
  return jobRoles.includes(name) ? name : 'engineer';
};

/** Experiments of which more than one side can be seen here. */
const experiments: Record<string, string> = {
  better_login_ux: 'One way in for all',
  registration_choose_intent: 'What brings you here?',
  referral_page: 'Referrals in the chat’s header',
  budget_upsell_drawers: 'Budget drawers',
  single_income_v2: 'One income, one question',
  plus_onboarding_income_verification: 'Show your income first',
  premium_subscription: 'The premium plan',
  savings_interest: 'Interest on savings',
  bank_connect_screen_redesign: 'Another way to connect banks',
};

/** People who have just come, by the advert that brought them. */
const newcomers: Record<string, { name: string; advert?: string }> = {
  'fresh-user': { name: 'Fresh user' },
  'fresh-user-with-salary-advance-attribution': {
    name: 'Fresh user, from an advert for advances',
    advert: 'salary_advance',
  },
  'fresh-user-with-credit-builder-card-attribution': {
    name: 'Fresh user, from an advert for the card',
    advert: 'credit_builder_card',
  },
};

/**
 * What the menu may send along when it orders a newcomer; seeded personas ignore it. Everything is
 * optional, and a missing field isn't always the same as false (see eligible).
 */
type Options = {
  first_name?: string;
  email?: string;
  signup_country_alpha_2?: string;
  transactions?: boolean;
  bills_setup?: boolean;
  income_setup?: boolean;
  budget_setup?: boolean;
  plus_user?: boolean;
  eligible?: boolean;
  create_dwolla_wallet?: boolean;
  exclude_personal_info?: boolean;
  chat_flow_id?: string;
  ab_tests?: { category: string; bucket?: string }[];
  attribution_data?: Record<string, string | undefined>;
};

/**
 * In cents: 2,000 dollars or pounds for each paycheck.
 */
const LIMIT = 200_000;

/** Each creation makes a new person, whom nobody else is. */
function add(backend: Backend, details: Partial<Person>, label: string, email?: string) {
  // The address stays empty at first because it may contain the id, which only people().add hands
  // out.
  const person = people(backend).add({ ...details, email: '' });
  // Five digits complete the phone number: the id 1007 becomes 01007, and the number 2025501007,
  // or 07700901007 in Britain. Different ids thus give different numbers that can be found at
  // sign-in.
  const number = person.id.padStart(5, '0');
  person.email = email || `${label}-${person.id}@fenu.test`;
  // Whoever has no personal details has no phone number either.
  if (details.firstName) person.phone = person.country === 'GB' ? `077009${number}` : `20255${number}`;
  return person;
}

/** Somebody with the life, the plan and the past of a seeded person. */
function createAfter(backend: Backend, model: Person) {
  // These four must not be copied: the new person would be found in place of the model, or the
  // model in place of them. The name lives on as model, and createdAt is copied, so the person has
  // been here as long as the model.
  const { id, name, email, phone, ...details } = model;
  const person = add(backend, { ...details, model: name }, name!);
  if (person.plan === 'subscribed') completeStage(backend, person.id, ...behindSubscribers);
  takeOverLoans(backend, person.id, name!);
  takeOverScores(backend, person.id, name!);
  // The builder's card and pay don't come with the copied fields, so they are begun separately.
  if (name === 'builder') {
    beginWithCard(backend, person);
    beginWithPay(backend, person, ROSAS_PART);
  }
  return person;
}

function createToOrder(backend: Backend, options: Options) {
  const email = options.email?.trim();
  // Comes before anybody is added, so a refusal leaves no half-made person behind.
  if (email && people(backend).find(email))
    throw refuse(422, { errors: [{ field: 'email', code: 'taken' }] });
  // Everybody who isn't from GB gets an American's address, and the saver's life if they want
  // transactions.
  const isBritish = options.signup_country_alpha_2 === 'GB';
  const life = isBritish ? 'londoner' : 'saver';
  const identity = {
    firstName: options.first_name || 'Robin',
    lastName: 'Tester',
    dateOfBirth: '1990-05-17',
    address: seededPeople(backend.now()).find(({ name }) => name === life)!.address,
  };
  // With personal details excluded, the defaults of people() fill the gaps. There is a bank only
  // if transactions are wanted, and its history begins a year ago.
  const person = add(
    backend,
    {
      ...(options.exclude_personal_info ? {} : identity),
      ...(isBritish && { country: 'GB', currency: 'GBP' }),
      plan: options.plus_user ? 'subscribed' : 'free',
      ...(options.transactions && {
        bank: { life, since: toDay(subYears(backend.now(), 1)), isNew: true },
      }),
    },
    'robin',
    email,
  );
  const { id } = person;
  if (options.plus_user) completeStage(backend, id, ...behindSubscribers);
  // Needs the bank from above, so the options for bills, income and budget do nothing without
  // transactions.
  if (options.transactions) setUpMoney(backend, person, options);
  // Only an outright false forces a refusal; a missing value leaves the decision to the usual
  // rules.
  if (options.eligible === false)
    forcedAnswers(backend)[id] = {
      eligible: false,
      ineligible_reason: 'eligibility_probability_below_threshold',
    };
  if (options.create_dwolla_wallet) {
    // Undefined if the person has no accounts.
    const account = moneyOf(backend, id).accounts[0]?.id;
    resetBook(backend, id, { transfers: [], goals: [], stashtips: [], status: 'verified', account });
  }
  // Tests without a bucket are left out: referral_page with b_side and savings_interest with none
  // give only referral_page.
  ownSides(backend)[id] = Object.fromEntries(
    (options.ab_tests ?? []).flatMap(({ category, bucket }) => (bucket ? [[category, bucket]] : [])),
  );
  attributionsOf(backend)[id] = advertsIn(options.attribution_data);
  const flow = options.chat_flow_id;
  // An unknown flow doesn't fail the request: the chat itself says that there is no such flow.
  if (flow)
    conversation(backend, id).tell(talk => startFlow(talk, flow) ?? [{ text: `There is no “${flow}”.` }]);
  return person;
}

/** What the user would have said yes to in the app. */
function setUpMoney(backend: Backend, { id, bank }: Person, options: Options) {
  const money = moneyOf(backend, id);
  const plan = lives[bank!.life];
  // Bills and pay are confirmed separately; with neither option the list is empty and the loop
  // does nothing.
  const confirmed = [...(options.bills_setup ? plan.bills : []), ...(options.income_setup ? plan.pay : [])];
  for (const { key } of confirmed) money.changes.regulars[`${id}-${key}`] = { state: 'confirmed' };
  if (!options.budget_setup) return;
  // Replaces the limits with a single one over all spending, in force since the bank's history
  // begins.
  choicesOf(money).limits = [
    { cycle: 'paycheck', since: bank!.since, cents: LIMIT, isByCategory: false, categories: {} },
  ];
}

function advertsIn({
  campaign_name: campaign,
  media_source,
  channel,
  adset_id,
}: Record<string, string | undefined> = {}) {
  // Somebody who came by no advert gets an empty list, not an entry full of undefined.
  if (!(campaign || media_source || channel || adset_id)) return [];
  // The campaign only has to contain the advert's name: "spring_salary_advance_2" counts as
  // salary_advance. Newcomers without an advert are skipped, and an unknown campaign leaves the
  // feature undefined.
  const feature = Object.values(newcomers).find(({ advert }) => advert && campaign?.includes(advert))?.advert;
  return [
    {
      'ad-feature': feature,
      'campaign-name': campaign,
      'media-source': media_source,
      channel,
      'adset-id': adset_id,
    },
  ];
}

function create(backend: Backend, slug: string, options: Options): Person {
  // hasOwn keeps slugs such as "constructor" from finding what every object inherits.
  const newcomer = Object.hasOwn(newcomers, slug) ? newcomers[slug] : undefined;
  if (newcomer) {
    const person = createToOrder(backend, options);
    // Replaces the attributions that createToOrder has just stored, so the slug wins over the
    // options.
    if (newcomer.advert) attributionsOf(backend)[person.id] = [{ 'ad-feature': newcomer.advert }];
    return person;
  }
  // Looks among freshly seeded people, not the live ones, so what was changed on the live saver
  // isn't copied.
  const model = seededPeople(backend.now()).find(({ name }) => name === slug);
  if (!model) throw refuse(404, { error: 'not_found' });
  return createAfter(backend, model);
}

/** Browsers fetch their pushes themselves (see pushes.ts): those that are new would come twice. */
const isBrowser = (pushToken = '') => pushToken.startsWith('browser-');

/** What the staff's menu asks for. Staff use it signed out, too. */
export const personas: BackendModule = backend => {
  // Who on the staff created a person, by the person's id.
  const createdBy = () => backend.keep('createdBy', () => ({}) as Record<string, string>);

  function pushesTo({ deviceId, query }: Call) {
    const { userId = '', pushToken } = knownDevice(backend, deviceId) ?? {};
    // Becomes NaN without the parameter. That counts as no time given, and so does 0.
    const seconds = Number(query.time_ago_in_seconds);
    if (seconds && isBrowser(pushToken)) return [];
    // The query is in seconds, pushesSince gets milliseconds. A push without a title goes out as
    // plain data, with no sound.
    return pushesSince(backend, userId, seconds ? seconds * 1000 : undefined, deviceId).map(
      ({ id, dueAt, data }) =>
        resource('fcm-message', id, {
          'fcm-token-string': pushToken,
          text: data.title ?? '',
          title: data.title ?? '',
          sound: data.title ? 'default' : null,
          key: data.key,
          payload: data.payload ?? null,
          'fcm-message-type': data.title ? 'notification' : 'data',
          'created-at': new Date(dueAt).toISOString(),
        }),
    );
  }

  return {
    'GET api/v1/personas': open(() => [
      ...seededPeople(backend.now()).map(({ name, firstName }) => ({
        slug: name,
        name: `${firstName} (${name})`,
      })),
      ...Object.entries(newcomers).map(([slug, { name }]) => ({ slug, name })),
    ]),

    'POST api/v1/personas/:slug/users': open(({ params, body, deviceId }) => {
      const person = create(backend, params.slug!, body.options ?? {});
      // In lower case, because the list of testing users compares it with an address in lower
      // case.
      const admin = String(body.admin_email ?? '').toLowerCase();
      if (STAFF.test(admin)) createdBy()[person.id] = admin;
      // Has to come before startSession, or it could end the new person's session as well.
      endSessions(backend, deviceId);
      return startSession(backend, person.id, deviceId, startJob(backend));
    }),

    'POST api/v1/personas/admin_devices': open(({ body }) => {
      // No address at all is accepted; only one that isn't the staff's is refused.
      if (body.admin_email && !STAFF.test(body.admin_email))
        throw refuse(422, { errors: [{ field: 'admin_email', code: 'unknown' }] });
    }),

    'GET api/v1/personas/ab_tests': open(() =>
      Object.entries(experiments).map(([category, name]) => ({
        id: category,
        type: 'multivariate',
        name,
        category,
        valid_sides: ['a_side', 'b_side'],
      })),
    ),

    'GET api/v1/personas/fcm_messages': open(call => document(pushesTo(call))),

    'GET admin/api/v1/testing/users': open(({ query: { email = '' } }) => {
      // Seeded people have a short name and are open to all staff. Created ones have none, so only
      // whoever created them sees them.
      const isTheirs = ({ id, name }: Person) => name || createdBy()[id] === email.toLowerCase();
      // Others get an empty list and the role "none" instead of an error.
      const users = STAFF.test(email) ? people(backend).all.filter(isTheirs) : [];
      return document(
        users.map(({ id, firstName, lastName, email: address }) =>
          resource('testing-user', id, {
            name: `${firstName} ${lastName}`.trim() || address,
            email: address,
          }),
        ),
        { 'job-role': roleOf(email) },
      );
    }),
  };
};
