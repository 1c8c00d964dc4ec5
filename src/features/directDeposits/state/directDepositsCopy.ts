/*
 * Holds the words that direct deposits show outside their own pages. Fixed texts are plain
 * strings; those with an amount, dates or a kind of document are functions that the caller runs
 * first. The KYC banners take the document type and return the words for all three outcomes, from
 * which the caller picks one.
 */
import {
  DirectDepositKYCRegistrationFlowStageInputs,
  type DirectDepositKYCRegistrationFlowStageInputs as DocumentType,
} from '@/features/profile/stages/registrationFlowIds';

/**
 * Taken out by name because they serve as keys twice: for the words below and for the picture
 * tips.
 */
const { DIRECT_DEPOSITS_ID, DIRECT_DEPOSITS_ADDRESS, DIRECT_DEPOSITS_SSN } =
  DirectDepositKYCRegistrationFlowStageInputs;

const documentWords: Partial<Record<string, string>> = {
  [DIRECT_DEPOSITS_ID]: 'ID',
  [DIRECT_DEPOSITS_ADDRESS]: 'address',
  [DIRECT_DEPOSITS_SSN]: 'SSN',
};
/**
 * A missing type, or one with no entry above, falls back to the plural, so the sentence still
 * reads well: "We've successfully verified your documents".
 */
const getDocumentType = (type?: DocumentType) => documentWords[type ?? ''] ?? 'documents';

const VERIFICATION = 'Direct deposit verification';
const PENDING = 'Your direct deposit is pending';
const CHECKS = 'check\ncheck\ncheck';

/** What direct deposits say on the pages of others: banners, notices and tips. Amounts and dates come formatted. */
export const directDepositsCopy = {
  BANNER_SMALL_UPSELL: {
    // The `<user_currency>` tag stays in the result as literal text: "250" gives "Get up to
    // <user_currency>250 cash advances". Whatever shows this has to replace the tag, so the amount
    // should come without a currency sign.
    TITLE: (amount: string) => `Get up to <user_currency>${amount} cash advances`,
    DESCRIPTION: 'When you set up a direct deposit',
  },
  BANNER_SMALL_RESUME_UPSELL: {
    TITLE: "You're almost there",
    DESCRIPTION: 'Finish setting up your direct deposit',
  },
  BANNER_SMALL_PENDING: {
    NO_DATES: { TITLE: PENDING, DESCRIPTION: 'Hang tight for higher advances' },
    WITH_DATES: {
      TITLE: PENDING,
      DESCRIPTION: (from: string, to: string) => `It'll clear between ${from} and ${to}`,
    },
  },
  // Every call builds a new object with all three outcomes, so its identity is no sign of a
  // change. The type makes no difference to PENDING.
  BANNER_SMALL_KYC: (type?: DocumentType) => ({
    PENDING: { TITLE: VERIFICATION, DESCRIPTION: 'Your details are still being checked' },
    SUCCESS: {
      TITLE: VERIFICATION,
      DESCRIPTION: `We've successfully verified your ${getDocumentType(type)}`,
    },
    FAILURE: {
      TITLE: VERIFICATION,
      DESCRIPTION: `We've been unable to verify your ${getDocumentType(type)}`,
    },
  }),
  // The outcomes differ in shape: PENDING has no `CTA_LABEL` and FAILURE no
  // `BACKGROUND_HEADER_TEXT`, so code that handles them alike must allow for either being absent.
  // The pill label is shared and sits beside them.
  BANNER_KYC: (type?: DocumentType) => ({
    PILL_LABEL: 'Direct deposit',
    PENDING: {
      TITLE: `Just checking your ${getDocumentType(type)}`,
      DESCRIPTION:
        "This should take no more than 2 hours, but if it's past 8pm EST it'll be checked first thing in the morning",
      BACKGROUND_HEADER_TEXT: CHECKS,
    },
    SUCCESS: {
      TITLE: `We've successfully verified your ${getDocumentType(type)}`,
      DESCRIPTION: 'Finish direct deposit set up to unlock juicy perks',
      CTA_LABEL: 'Finish set up',
      BACKGROUND_HEADER_TEXT: CHECKS,
    },
    FAILURE: {
      TITLE: 'Verification failed',
      DESCRIPTION: `We've been unable to verify your ${getDocumentType(type)}. You need to speak with one of my people`,
      CTA_LABEL: 'Speak to a human',
    },
  }),
  BANNER_MANAGE_CARD: {
    TITLE: 'Get paid early',
    // Here the amount belongs to the description and the title is fixed, the other way round from
    // the add cash banner.
    DESCRIPTION: (amount: string) =>
      `And get up to <user_currency>${amount} cash advances when you set up a direct deposit`,
    PILL_LABEL: 'New',
    CTA_LABEL: 'Tell me more about direct deposits',
    BACKGROUND_HEADER_TEXT: 'direct\ndeposit\ndirect',
  },
  BANNER_ADD_CASH: {
    // The line break is part of the text, so a longer amount lengthens the first line only.
    TITLE: (amount: string) => `Get up to <user_currency>${amount}\ncash advances`,
    DESCRIPTION: 'And get paid 2 days early when\nyou set up a direct deposit',
    CTA_LABEL: 'Tell me more about direct deposits',
    PILL_LABEL: 'New',
    BACKGROUND_HEADER_TEXT: 'direct\ndeposit\ndirect',
  },
  DRAG_AND_DROP_CARD: { ACCESSIBILITY_LABEL: 'Tap the purple box to get paid now' },
  GET_PAID_EARLY_SUCCESS_CARD: {
    // The amount here is what has just been paid out, not the upper limit that the banners
    // advertise.
    HEADER: (amount: string) => `You've just been\npaid <user_currency>${amount}`,
    ACCESSIBILITY_LABEL: 'Tap the purple box to see your deposit',
  },
  /** For whoever has left the page by then. */
  PAID_EARLY: "You've just been paid early",
  GET_PAID_EARLY_BANNER: { TITLE: 'Get paid early', SUBTITLE: 'Stop waiting around for your money' },
  THAT_DIDNT_WORK_FAILURE: 'Hmm, that didn’t work – try again later',
  PICTURE_TIPS: {
    [DIRECT_DEPOSITS_ID]: [
      'It has a plain background',
      'The whole ID is in the picture',
      "It hasn't expired",
      "It's clear and easy to read",
    ],
    // The address itself follows.
    [DIRECT_DEPOSITS_ADDRESS]: [
      'It has a plain background',
      'The whole document is in the picture',
      "It's clear and easy to read",
      'Your address is clearly stated:',
    ],
    [DIRECT_DEPOSITS_SSN]: [
      'It has a plain background',
      'The entire ID is in the picture',
      "It hasn't expired",
      "It's clear and easy to read",
    ],
  },
};
