/**
 * Holds the wording of a tab that presents the plans, grouped by the part of the page that shows
 * it. Most entries are plain strings; those that depend on the user or a price are functions, and
 * callers have to call them. Their optional values are tested for truthiness, so 0 and an empty
 * string count as missing, and the sentence is then built without them. The marker <user_currency>
 * is left in the text as it stands, for the code that draws it to deal with. Other sums, such as
 * the express transfer fee, are fixed in the text and follow no value passed in.
 */
type Amount = string | number;

/**
 * Shared by the Builder and the Plus entry for credit history, which carry the same title over
 * different texts. A change here shows in both; if one plan needs its own title, write it into
 * that entry instead. Since the titles are equal, they can't serve to tell the two entries apart,
 * for instance as list keys: use the property names for that.
 */
const HISTORY_AND_COACHING = 'Credit History & Coaching';

/** The Borrow tab of whoever has no subscription. */
export const borrowTabCopy = {
  HEADER: 'Manage your advance',
  LOCKED_AMOUNTS_LABEL: 'locked 🔒',
  CHOOSE_FIGHTER: {
    HEADER: 'Choose your fighter',
    SUBHEADER: 'Compare plans and pick the one with the\nfeatures that work best for you',
    CHAT_BUBBLE: "Here's a 'lil overview",
    PLUS_TEXT: 'Avoid the crushing\npain of overdraft fees\nwith an interest-free\ncash advance',
    BUILDER_TEXT: 'Get everything that\ncomes with Plus AND\nstart living your best\ncredit life',
    BUTTON_LABEL: 'Learn More',
    PER_MONTH: ' / month',
  },
  PIGGY_HEADER: {
    MESSAGES: {
      DEFAULT: [
        'Hey angel face, I’m Fenu 👋',
        'Here to help you sort your sh*t out',
        'And crush your money goals 💸',
        'So, where should we start?',
      ],
      CANCELLED: [
        'Miss cash advance and credit building?',
        'They miss you too 💙',
        'My premium subscriptions are still here if you need',
        'You can compare them below 👇',
      ],
      // A function, unlike DEFAULT and CANCELLED beside it, so it has to be called before its
      // messages can be listed. It returns a new array of four messages each time, which matters
      // if the result is used as a hook dependency. Without a plan name the first message speaks
      // of "your premium features"; without a first name the second drops the comma together with
      // the name. The as const below doesn't reach into function bodies: this result is typed
      // string[], while its neighbours are readonly tuples.
      LAPSED: (firstName?: string, planName?: string) => [
        `You can’t access your ${planName || 'premium'} features anymore because I haven’t received a payment in a while`,
        `But cash advance and credit building can still be yours${firstName ? `, ${firstName}` : ''} 💙`,
        '(you know you want ‘em)',
        'Compare my plans to get back in the mix 👇',
      ],
    },
    SCROLLVIEW: {
      SALARY_ADVANCE: 'Get a cash advance 💰',
      BUILD_CREDIT: 'Build credit 🛠',
      WANT_BOTH: "I'd like both",
    },
  },
  PLANS_CLOSER_LOOK: {
    HEADER: 'Take a closer look',
    SUBHEADER: "Compare the plans in checklist form ('cause all\nbrains work in different ways)",
    HEADER_TEST: 'CAN’T DECIDE?',
    SUBHEADER_TEST: 'Compare subscription plans below to decide what’s right for you',
    // The amount is put in exactly as given, with no rounding or padding: CTA('Plus', '10.00')
    // ends in "Plus for <user_currency>10.00/month", while the number 10.00 would give "10/month".
    // Pass a formatted string where the decimals matter. Without an amount the whole price phrase
    // goes, "for" and "/month" included, so the button never shows a currency marker with nothing
    // behind it.
    CTA: (planName: string, amount?: Amount) =>
      `Get Fenu ${planName} ${amount ? `for <user_currency>${amount}/month` : ''}`,
    FEATURES: {
      FREE_FEATURES_TITLE: 'All the basics',
      PLUS_FEATURES_TITLE: 'Everything on Fenu Free',
      BUILDER_FEATURES_TITLE: 'Everything on Fenu Free & Plus',
      BUDGET: { title: 'Budget', text: "Stay on top of your ins 'n' outs" },
      BILL_TRACKING: {
        title: 'Bill Tracking',
        text: 'Manage your bills and keep up-to-date\nwith payments ',
      },
      SAVING_GOALS: { title: 'Saving Goals', text: 'Think big, Fenu will help you get there' },
      MONTHLY_TARGETS: { title: 'Monthly Targets', text: 'Based on your spending' },
      FENU_CHAT: {
        title: 'Fenu Chat',
        text: "To help you stay on track, whether that's\nthrough roastin' or toastin'",
      },
      SALARY_ADVANCE: {
        title: 'Cash advance',
        /** The largest advance isn't known at once. */
        text: (localeMax?: Amount | null) =>
          localeMax
            ? `Avoid overdraft fees with up to <user_currency>${localeMax} (if\neligible) interest free, whenever you need it`
            : '',
      },
      CREDIT_BUILDER: {
        title: 'Credit Zaduzaz Card',
        text: 'Our card is designed to help you bump\nup your credit score*',
      },
      CASHBACK: { title: 'Cashback', text: 'Spend in some of your favorite stores,\nget a little back' },
      VIP_SUPPORT: {
        title: 'VIP Support',
        text: 'Jump the queue on any issue with a 24/7\nsupport team of dedicated humans',
      },
      CREDIT_HISTORY_BUILDER: {
        title: HISTORY_AND_COACHING,
        text: 'See how your score’s changed and get\nhot takes on how to improve it',
      },
      CREDIT_HISTORY_PLUS: {
        title: HISTORY_AND_COACHING,
        text: 'See your full credit report and get hot takes\non how to improve your score',
      },
    },
  },
  PREMIUM_UNLOCK_UPSELL_CARD: { HEADER: 'Unlock cash advance\nwith a Premium plan', CTA: 'Go Premium' },
  FAQS: {
    BUILDER: {
      IS_CREDIT_CARD: {
        question: 'Is this a credit card?',
        answer:
          'No, it’s not a credit card. It’s a credit builder card.\nThe difference is, you add cash to the security\ndeposit before you spend it, and we report your\non-time payments to the credit bureaus.',
      },
      CREDIT_LIMIT: {
        question: 'What’s my credit limit?',
        answer:
          'Your credit limit is the amount you decide to put in your security deposit. This can be anything from <user_currency>1 to <user_currency>500, and we’ll let you know once you’ve reached your spending limit.',
      },
      ARE_THERE_FEES: {
        question: 'Are there any fees?',
        // The answers beside this one are plain strings, so code that lists these questions has to
        // tell the two kinds apart and call this one with the price. Both variants must fit in
        // front of "each month": an amount of 5 gives "your subscription costs <user_currency>5
        // each month", no amount gives "your subscription is paid for each month". Keep that in
        // mind when rewording either half.
        answer: (amount?: Amount) =>
          `So, your subscription ${amount ? `costs <user_currency>${amount}` : 'is paid for'} each month. That gives you access to credit coaching, cash advance and all the other good stuff. But everything you put on your card is yours to spend.`,
      },
      SPENDING_KIND: {
        question: 'What kind of spending should\nI use my card for?',
        answer:
          'Anything. Use it for everyday purchases, or add bills and subscriptions on there. The more payments you make on time, the more we can report to the credit bureaus.',
      },
    },
    PLUS: {
      CREDIT_CHECKS: { question: 'Are there any credit checks?', answer: 'Nah.' },
      INTEREST: { question: 'Is there any interest?', answer: 'Nope.' },
      FEES: {
        question: 'What about fees?',
        answer:
          "Cash advance is available to Fenu Plus and\nBuilder users with a monthly subscription. But you\nget other perks too, There's an additional fee (<user_currency>4)\nfor express transfers, but our ACH option is free.",
      },
      OVERDRAFT: {
        question: 'Does going into my overdraft really\nmatter?',
        answer:
          "Shyeah. Statistically speaking, if you overdraft\nonce, it'll happen two more times that month. At\nmost banks, that's usually more than $100 in\navoidable fees.",
      },
    },
    FREE: {
      WALLET: {
        question: 'What is a Fenu wallet?',
        answer:
          "It's a handy place for you to put money aside to\npay for the things that matter. You can either put\nmoney aside manually, or turn on our Auto-\nSavings feature.",
      },
      GAME: {
        question: 'What is the Know your Money game?',
        answer:
          'Every week, Fenu challenges you to a quiz about\nyour money. Most of the questions are about your\nspending that week. The aim? To help you know\nyour money. And also, you can win cash.',
      },
      BUDGET: {
        question: 'Can I set up budget categories?',
        answer:
          'Categories are already set up in Fenu, which means one less thing for you to worry about. Create custom categories in the Budget tab.',
      },
    },
  },
  TERMS_CONDITIONS: {
    READ_FENU: "Read Fenu's ",
    TERMS_CONDITIONS: 'terms & conditions',
    AND: ' & ',
    PRIVACY: 'privacy policy.',
    AGREEMENT: 'In continuing you agree to these.',
  },
  NAVIGATION_ITEMS: {
    FENU_FREE_LABEL: 'Fenu Free',
    FENU_PLUS_LABEL: 'Fenu Plus',
    FENU_BUILDER_LABEL: 'Fenu Zaduzaz',
  },
} as const;
