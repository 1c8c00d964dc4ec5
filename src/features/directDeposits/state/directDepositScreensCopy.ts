/*
 * Holds the wording of the direct deposit pages in one object keyed by route name. A page picks
 * its own entry and reads plain strings from it, or calls a function where the wording depends on
 * data. Marks such as `<user_currency>`, `**` and line breaks stay in the results, so the
 * component that shows a text has to deal with them. `satisfies` at the end checks the keys
 * against `RouteName` without widening the object's type, so a misspelt route fails to compile
 * while pages still see the exact shape of their entry.
 */
import {
  DirectDepositKYCRegistrationFlowStageInputs,
  type DirectDepositKYCRegistrationFlowStageInputs as DocumentType,
} from '@/features/profile/stages/registrationFlowIds';
import { VerificationType } from '@/features/profile/verification/verificationStatus';
import type { RouteName } from '@/navigation/routes';
import { type DateArgument, formatDate, TRANSACTION_DATE_FORMAT } from '@/utils/dates';
import { DirectDepositsDistributionType } from './directDepositsEnums';

/**
 * These serve as computed keys in the entries below, so a page can look up its wording with the
 * document type it already has. Renaming an input in the enumeration then needs no change here.
 */
const { DIRECT_DEPOSITS_ID, DIRECT_DEPOSITS_ADDRESS, DIRECT_DEPOSITS_SSN } =
  DirectDepositKYCRegistrationFlowStageInputs;

/**
 * Shared by the page where a document is chosen and the one with tips for the picture, so both say
 * the same.
 */
const KEPT_SAFE =
  'FYI 🔒 This is kept safe with 256-bit encryption and is only ever used to verify your identity';

/**
 * Typed as partial over any string, which makes each lookup possibly undefined and obliges the
 * caller to supply a fallback, as `BUBBLES` of the verifying page does.
 */
const beingVerified: Partial<Record<string, string>> = {
  [DIRECT_DEPOSITS_ID]: 'Your ID is now being verified',
  [DIRECT_DEPOSITS_ADDRESS]: 'Your address is now being verified',
  [DIRECT_DEPOSITS_SSN]: 'Your SSN is now being verified',
};

/**
 * Wraps a value in the marks for bold, so "Monthly" becomes `**Monthly**`. Null, undefined and an
 * empty string all give `-`, without marks, so a table never shows an empty pair of asterisks.
 */
const bold = (text?: string | null) => (text ? `**${text}**` : '-');

/** What the pages of direct deposits say, by their routes. A list of headings has one to a line. */
export const directDepositScreensCopy = {
  DirectDepositErrorScreen: {
    HEADER: ['Try Again', 'Later'],
    BUBBLES: [
      "Uh oh, there's been a technical problem",
      'Sorry, this is a huge bummer, but try again at a later date',
    ],
    CTA: 'Back I go 👽',
  },
  DirectDepositKYCFailedScreen: {
    HEADER: ["It's a no", 'for now'],
    BUBBLES: [
      "This sucks, but we couldn't confirm your details, so you won't be able to access direct deposits for now",
    ],
    BACK_CTA: 'Back to the spend tab 💳',
    SUPPORT_CTA: 'Speak to a human',
  },
  DirectDepositPerksScreen: {
    HEADER: 'Direct deposit perks',
    HEADER_INTRO: 'Set up direct deposits today to unlock the full power of your Zaduzaz subscription',
    FEATURES: {
      GET_PAID_EARLY: {
        HEADER: 'Get paid early',
        DESCRIPTION: 'Access your paycheck up to 2 days early when you direct deposit with Fenu',
      },
      CASH_ADVANCE: {
        // Takes the amount as a string without a currency sign: `'250'` gives "Up to
        // <user_currency>250 cash advances". The tag is still in the result, and the perks page
        // renders it with `hasRichText`.
        HEADER: (amount: string) => `Up to <user_currency>${amount} cash advances`,
        // The asterisk after "advances" points to `FOOTNOTE` of this page, which opens with the
        // same sign; neither should be removed alone. The closing colon leads into the table that
        // the page draws below.
        DESCRIPTION: (amount: string) =>
          `Get up to <user_currency>${amount} cash advances* for when shit happens. The more you deposit, the chunkier your advance:`,
        TABLE_HEADER_LEFT: 'Deposit/month',
        TABLE_HEADER_RIGHT: 'Advances up to',
      },
    },
    CTA: 'Continue',
    FOOTNOTE:
      '*“Cash Advance” is a feature of the Fenu Zaduzaz subscription not the card and eligibility rules apply. Your Zaduzaz account is powered by Rezavo Dido and your Credit Zaduzaz Card is issued by Zid Orid, Members FDIC.',
  },
  DirectDepositEditScreen: {
    HEADER: 'Edit direct deposit',
    FIRST_SECTION: {
      HEADER: 'Your current set up',
      TABLE: {
        FIRST_ROW_HEADER: 'Deposit amount',
        SECOND_ROW_HEADER: 'Paycheck frequency',
        THIRD_ROW_HEADER: 'Next payday',
        // The amount arrives in cents: 12345 is divided by 100 and fixed to two decimals, giving
        // `**<user_currency>123.45**`. No thousands separator is added, so 123456 becomes 1234.56.
        // Null, undefined and 0 all end up as `-`, since the check is for a truthy amount.
        FIRST_ROW_INFO: (cents?: number | null) =>
          bold(cents ? `<user_currency>${(cents / 100).toFixed(2)}` : ''),
        SECOND_ROW_INFO: bold,
        // The check comes before the formatting, so `formatDate` isn't called without a date; the
        // empty string that takes its place is turned into `-` by `bold`. The row before needs no
        // wrapper, because `bold` already accepts a missing text.
        THIRD_ROW_INFO: (date?: DateArgument | null) =>
          bold(date ? formatDate(date, TRANSACTION_DATE_FORMAT) : ''),
      },
    },
    SECOND_SECTION: {
      HEADER: 'Edit direct deposit',
      DESCRIPTION:
        'To edit how much of your paycheck gets sent to\nyour Fenu card, select “edit my deposit”, log in to\nyour payroll provider and then update the amounts',
    },
    THIRD_SECTION: {
      HEADER: 'Cancel direct deposit',
      DESCRIPTION:
        "Unfortunately direct deposit cancellations can't be\nmade from within Fenu\n\nInstead, contact your employer or payroll provider\nto tell them which account to send your\npaycheck to",
    },
    CTA: 'Edit my deposit 🔧',
  },
  DirectDepositHowItWorksScreen: {
    HEADER: 'How it works',
    SUBHEADER: 'Four simple steps',
    EDUCATION_STAGES: {
      VERIFY_AND_OPEN: 'Verify your info and open your Zaduzaz account',
      CONNECT_PAYROLL: 'Connect your payroll provider and choose how much to deposit',
      CONFIRM_AMOUNT:
        'All done. After 1-2 pay checks, your first direct deposit will land in your Zaduzaz account',
      THATS_IT: 'Your direct deposit will automatically be used to increase the credit limit on your card',
    },
    CTA: "I'm sold 🚀",
    ACCESSIBLE_CTA: "I'm sold",
  },
  DirectDepositSuccessScreen: {
    HEADER: {
      ATOMIC: ['Success'],
      // The name becomes a third line of the heading, and the comma comes with it: "Almost",
      // "there," and the name, or just "Almost" and "there". An empty name counts as none. Null
      // isn't part of the parameter's type, which is why the success page turns it into undefined
      // first.
      MANUAL: (firstName?: string) => (firstName ? ['Almost', 'there,', firstName] : ['Almost', 'there']),
    },
    CHAT_BUBBLES: {
      ATOMIC: [
        'Your direct deposit set up was successful!',
        'It will land in your Zaduzaz account after 1 - 2 pay checks and automatically increase your credit limit so you can spend on your card',
        "Once your first deposit clears, you'll be\neligible to:\n💸 receive larger cash advances\n🚤 get paid early",
      ],
      MANUAL: [
        "Once your Zaduzaz account is set up with\nyour payroll provider, you'll be good to go",
        'Now all you need to do is look out for your first direct deposit - it should land after 1 - 2 paychecks',
      ],
    },
    CTA: 'This pleases me 🎉',
  },
  DirectDepositsInfoDrawer: {
    HEADER: 'Your deposit',
    // Each of the first three is followed by what comes once the deposit has cleared.
    FIRST_LINE_FIXED_AMOUNT: (amount: number, from: string, to: string) =>
      `Your <user_currency>${amount} deposit will become available credit on your Fenu card between ${from} and ${to}. `,
    // `percentage` is a whole percentage, not a fraction: 50 reads "50% of your paycheck". The
    // space at the end is needed because another sentence follows directly; without it the two
    // would run together. `from` and `to` go in as they are, so the caller has to format the
    // dates.
    FIRST_LINE_PERCENTAGE: (percentage: number, from: string, to: string) =>
      `${percentage}% of your paycheck will become available credit on your Fenu card between ${from} and ${to}. `,
    // Takes no amount, as the whole paycheck goes to the card, and ends in a space like the two
    // before it. `FIRST_LINE_NO_DATES` has none, because it brings its own lead into the bullets
    // and doesn't need `ONCE_DEPOSIT_CLEARS`.
    FIRST_LINE_TOTAL: (from: string, to: string) =>
      `Your whole paycheck will become available credit on your Fenu card between ${from} and ${to}. `,
    FIRST_LINE_NO_DATES:
      'Your first direct deposit is still pending, hang tight until it clears. After that you’ll be able to:',
    ONCE_DEPOSIT_CLEARS: "Once your first deposit clears, you'll be eligible to:",
    BULLET_ONE: 'Receive larger cash advances',
    BULLET_TWO: 'Get paid early',
    CTA: 'Interesting 🛶',
  },
  DirectDepositSalaryAdvanceBoostBlockedDrawer: {
    HEADER: 'You can’t get a direct deposit advance right now',
    // Expects a date that is already formatted, as it is put straight into the sentence. The
    // second paragraph repeats `TEXT_WITHOUT_DATE`, so a change to that offer has to be made in
    // both places.
    TEXT: (date: string) =>
      `Your next direct deposit is due to hit your card on ${date}, so you won’t have enough time to repay\n\nIn the meantime, you can still get a standard advance`,
    /** As long as nobody knows the date. */
    TEXT_WITHOUT_DATE: 'In the meantime, you can still get a standard advance',
    BUTTON: 'Tell me more 👀',
  },
  DirectDepositAdvanceExplainedScreen: {
    TITLE: 'Direct deposit advance, explained',
    HIGHER_ADVANCES: {
      HEADER: 'Higher advances',
      CONTENT: 'Get up to a <user_currency>250 advance based on how much you deposit',
    },
    CASHFLOW: {
      HEADER: 'Control over your cashflow',
      CONTENT: 'Easily adjust and manage your direct deposit, ',
      CONTENT_CTA: 'here',
    },
    PEACE_OF_MIND: {
      HEADER: 'Peace of mind',
      CONTENT: 'Repayment will come out of your next direct deposit automatically',
    },
    CTA: 'Let’s gooo 💃',
  },
  DirectDepositGetPaidEarlyScreen: {
    HEADER: 'Get paid early',
    SUBHEADER: 'Drag the purple box into the magical hand to get paid now',
    NOTHING: 'No pay is on its way right now. Once some is, you can have it here before payday',
    // With a name, a comma and a line break are put in before it: "Congrats," and then the name on
    // the next line. Without one, or with an empty one, "Congrats" stands alone with no loose
    // comma.
    SUCCESS_HEADER: (firstName?: string) => `Congrats${firstName ? `,\n${firstName}` : ''}`,
    ERROR: 'Hmm, that didn’t work – try again later',
    // The amount comes as a string and is shown exactly as given. Unlike the deposit amount on the
    // edit page, it isn't divided by 100 here, so passing cents would show a figure a hundred
    // times too high.
    PAYMENT_DEDUCTION: (amount: string) =>
      `Your advance repayment of <user_currency>${amount} is deducted from this deposit`,
  },
  DirectDepositManageOptionsScreen: {
    HEADER: 'Manage direct deposits',
    SUBHEADER: 'Amend your direct deposit details or view a\nmonthly statement',
    ACTIONS: {
      VIEW_STATEMENTS: 'Direct deposit statements',
      EDIT_DIRECT_DEPOSIT: 'Edit/Cancel my Direct deposit',
    },
  },
  DirectDepositStatementsScreen: {
    HEADER: 'Direct deposit\nstatements',
    SUBHEADER: 'Choose a monthly statement to view',
    CTA: 'View pdf 📄',
  },
  DirectDepositReviewYourDetailsScreen: {
    HEADER: 'Review your details',
    SUBHEADER: 'These deets will be used to create your\nBuilder account',
    TABLE_ITEMS: {
      NAME: 'Name',
      DOB: 'Date of birth',
      EMAIL: 'Email',
      PHONE: 'Phone',
      ADDRESS: 'Address',
      SSN: 'SSN',
      SSN_HIDDEN: '**********',
      PLACEHOLDER: '-',
    },
    ACCESSIBLE_SSN: 'Your social security number is not displayed',
    FOOTNOTE:
      'Fenu is a financial technology company and is not a bank. Banking services are provided by Rezavo Dido, Member FDIC.',
    TERMS: {
      AGREEMENT: 'I accept the ',
      DEPOSIT_AGREEMENT: 'deposit agreement',
      TERMS_OF_USE: 'terms of use',
      PRIVACY_POLICY: 'privacy policy',
      AND: 'and',
    },
    CTA: 'Looks good to me',
  },
  DirectDepositShareAuthorizationFormScreen: {
    HEADER: 'Share your form',
    SUBHEADER: 'Your direct deposit form has been emailed to',
    EXPLAINER_HEADER: "👉 What's next?",
    EXPLAINER: 'Share the form with your employer, and let them do the rest',
    CTA: 'Finish',
  },
  DirectDepositCopyPasteManualFallbackScreen: {
    HEADER: 'Copy your details',
    SUBHEADER: "Share the below with your employer or payroll provider, and let us know when you're done",
    ROUTING_NUMBER: 'Routing number',
    ACCOUNT_NUMBER: 'Account number',
    COPY: 'Copy',
    // One message serves every value that can be copied: the label "Routing number" gives "Routing
    // number copied!". The label opens the sentence, so it should start with a capital.
    COPY_TO_CLIPBOARD_NOTIFICATION: (label: string) => `${label} copied!`,
    CASH_ADVANCE_INCENTIVE: 'Deposit at least <user_currency>250/month to qualify for higher cash advances',
    CTA: "I've shared the numbers",
    ERROR_MESSAGE: 'Something went wrong!',
  },
  DirectDepositAuthorizationFormManualFallbackScreen: {
    HEADER: 'Confirm deposit amount',
    SUBHEADER: 'Before you create your form, confirm how much\nyou’d like to deposit',
    SELECTABLE_CHIPS: {
      [DirectDepositsDistributionType.FIXED]: 'Dollar amount',
      [DirectDepositsDistributionType.PERCENT]: 'Percentage',
      [DirectDepositsDistributionType.TOTAL]: 'Full paycheck',
    },
    TIP: 'For higher cash advances, deposit at\nleast $250/month',
    CTA: 'Create my form 👉',
    PERCENTAGE_SYMBOL: '%',
    PERCENTAGE_INPUT_ERROR_MESSAGE: 'Enter a valid percentage value (0 to 100)',
    REQUEST_ERROR_MESSAGE: 'Something went wrong! Try again',
  },
  DirectDepositManualFallbackOptionsScreen: {
    HEADER: 'Manual setup',
    SUBHEADER: 'You have two options to set up your\ndirect deposit manually',
    USER_OPTIONS: {
      GENERATE_FORM: {
        HEADER: 'Generate a Direct Deposit form',
        SUBHEADER: 'Get a direct deposit form and share it\nwith your employer',
        LABEL: 'Easiest',
      },
      COPY_DETAILS: {
        HEADER: 'Copy your account details',
        SUBHEADER: 'Share your details with your employer,\nthen return to the app to finish',
      },
    },
    ALTERNATIVE: 'Or',
    CTA: 'Try another method',
  },
  DirectDepositCopyPasteManualFallbackConfirmationDrawer: {
    HEADER: 'Did you successfully\nshare your details?',
    PRIMARY_CTA: 'I shared my details 👉',
    SECONDARY_CTA: 'I need more time',
    ERROR_MESSAGE: 'Something went wrong! Try again',
  },
  DirectDepositConfirmIdentityChecklistScreen: {
    HEADER: 'Confirm your identity',
    DESCRIPTION: 'One final thing: we need a photo that\nconfirms your identity',
    LIST_ITEMS: {
      [DIRECT_DEPOSITS_ID]: {
        LABEL: 'Verify your ID',
        DESCRIPTION: 'This can be of your driver’s license\nor your state ID',
      },
      [DIRECT_DEPOSITS_ADDRESS]: {
        LABEL: 'Verify your address',
        DESCRIPTION: 'This can be of a recent utility bill,\npaystub or bank statement',
      },
      [DIRECT_DEPOSITS_SSN]: {
        LABEL: 'Verify your social security\nnumber',
        DESCRIPTION: 'One final thing: we need a photo of\nyour social security card',
      },
    },
  },
  DirectDepositKYCSelectDocumentScreen: {
    [DIRECT_DEPOSITS_ID]: {
      HEADER: 'Identity check',
      SUBHEADER: 'You’ll need either a copy of your driver’s\nlicense or state ID',
      ITEMS: { DRIVERS_LICENSE: "Driver's license", STATE_ID: 'State ID' },
    },
    [DIRECT_DEPOSITS_ADDRESS]: {
      HEADER: 'Identity check',
      // The address is optional. When given, a colon and the address close the sentence, so users
      // can compare it with their document; when undefined or empty, the sentence ends at "your
      // address" with no colon left hanging. The ID entry above has a plain string here, so code
      // that handles both document types has to tell a string from a function.
      SUBHEADER: (address?: string) =>
        `You’ll need a copy of either a recent utility bill, paystub or bank statement that clearly shows your address${address ? `: ${address}` : ''}`,
      ITEMS: { UTILITY_BILL: 'Utility bill', PAYSTUB: 'Paystub', BANK_STATEMENT: 'Bank statement' },
    },
    CHOOSE_DOCUMENT: 'Choose one of these documents',
    FYI_COPY: KEPT_SAFE,
  },
  DirectDepositKYCPictureTipsScreen: {
    HEADER: 'Picture perfect',
    SUBHEADER: {
      [DIRECT_DEPOSITS_ID]: 'Time for a photo of both the front and back of your chosen ID',
      [DIRECT_DEPOSITS_ADDRESS]: 'Time for a photo of your chosen document',
      [DIRECT_DEPOSITS_SSN]: 'Time for a photo of the front of your social security card',
    },
    TIPS_TITLE: 'Make sure:',
    FYI: KEPT_SAFE,
    CTA: 'Get the shot 📸',
    ACCESSIBLE_CTA: 'Get the shot',
  },
  DirectDepositKYCVerifyingIdentityScreen: {
    HEADER: ['Just', 'checking'],
    // Names the document if its type is in `beingVerified`, for example "Your ID is now being
    // verified". A missing type, or one without an entry there, falls back to the general sentence
    // about documents, so the first bubble is never undefined. The empty string merely stands in
    // for a missing type, because undefined can't be used as an index here. The second bubble is
    // the same in each case.
    BUBBLES: (type?: DocumentType) => [
      beingVerified[type ?? ''] ?? 'Your documents are now being verified',
      'This should take no more than 2 hours, but if it’s past 8pm EST it’ll be checked first thing in the morning',
    ],
    CTA: 'Sweet 👌',
  },
  DirectDepositKYCCameraScreen: {
    [VerificationType.ID_FRONT]: {
      HEADER: 'Front of ID',
      SUB_HEADER: 'Make sure the front of your Government ID\nis fully in the frame',
    },
    [VerificationType.ID_BACK]: {
      HEADER: 'Back of ID',
      SUB_HEADER: 'Make sure the back of your Government ID\nis fully in the frame',
    },
    [VerificationType.ADDRESS]: {
      HEADER: 'Your document',
      SUB_HEADER: 'Make sure your chosen document is\nfully in the frame',
    },
    [VerificationType.SSN]: {
      HEADER: 'Social security\ncard',
      SUB_HEADER: 'Make sure the front of your social security\ncard is fully in the frame',
    },
  },
  DirectDepositKYCCheckPhotoScreen: {
    HEADER: 'Check your photo',
    SUB_HEADER: 'Is the text clear and in focus?',
    PRIMARY_CTA: 'Confirm and upload',
    SECONDARY_CTA: 'Retake photo',
    TIPS_TITLE: 'Things to check',
  },
} satisfies Partial<Record<RouteName, object>>;
