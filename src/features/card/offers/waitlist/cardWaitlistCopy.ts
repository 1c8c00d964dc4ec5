/*
 * Holds the words of the waitlist page, the message that asks the assistant for a place on the
 * list, and the pages of the carousel. Layout lives elsewhere, but some line breaks and marks in
 * these texts matter to it.
 */
import { SVGName } from '@/ui/icons/SVGName';

export const cardWaitlistCopy = {
  WHATS_IN: 'What do I get?',
  CREDIT_BUILDER: 'The tasty new credit builder card',
  // The currency tag stays in the text as it is, right before the amount, so whatever shows this
  // line has to understand it.
  ADVANCE: (localeMax: string | number) => `A cash advance of up to <user_currency>${localeMax}`,
  CREDIT_REPORT: 'Your full credit report and history',
  CASHBACK: 'Cashback on stuff you buy',
  VIP_SUPPORT: 'VIP support from a 24/7 support team',
  WHAT_ABOUT_MY: 'Tell me more about the card',
  PREPAID_BUILDER: 'The credit builder card is designed to help bump\nup your score safely and automatically',
  ADDITIONAL_FEES: 'Fees = $0',
  CREDIT_CHECK: 'Credit check = none',
  MIN_DEPOSIT: 'Minimum deposit = whatever',
  CTA: 'Get me on the waitlist',
  CTA_DISABLED: "Yeah, I'm already all over this",
  ISSUED_BY:
    '* Credit Zaduzaz Card is issued by WebBank, Member FDIC, access to the Card is subject to approval',
  FOOTNOTE: '*Assuming the credit builder card is used as recommended',
  BACKGROUND_TEXT: 'HYPE\nHYPE\nHYPE',
};

/** What the user says to the assistant, who keeps the list. */
export const joinWaitlistMessage = {
  text: 'Sign me up to the waitlist!',
  postback: 'ADD_TO_VORDA_WAITLIST',
};

/**
 * The array's order is the order of the pages, and the numbers are part of the titles, so moving a
 * page means renumbering. The star in the third title points to `FOOTNOTE`.
 */
export const waitlistCarouselItems = [
  {
    image: SVGName.WAITLIST_MOVE_MONEY,
    title: '1. Add cash to your security deposit',
    text: 'This becomes your card limit, it can be as high or as low as you like',
  },
  {
    image: SVGName.WAITLIST_SPEND_NORMAL,
    title: '2. Literally live your life as normal',
    text: 'Buy coffee, jeggings, whatever, you do you',
  },
  {
    image: SVGName.WAITLIST_SCORE_GOES,
    title: '3. This helps build credit over time*',
    text: 'Your on-time payments are reported to the credit people each month',
  },
];
