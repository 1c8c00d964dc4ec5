/*
 * Holds the words for the results of activating a card and of setting or changing its pin. The
 * failure texts are keyed by failure type, so what getFailureType returns can be looked up
 * directly.
 */
import { CreditBuilderCardActivationFailureType } from '@/features/card/state/cardEnums';

/**
 * Each type that getFailureType can return needs an entry below, as the failure page takes TITLE,
 * BUBBLES and CTA straight out of what it finds.
 */
const { WRONG_NUMBERS, CONNECTIVITY, GENERIC } = CreditBuilderCardActivationFailureType;

/**
 * The line breaks in the titles set the lines of the large headings. Texts within one list of
 * bubbles must differ, because BubbleColumn uses them as React keys. Adding a second bubble to a
 * failure that has one also takes away the extra pictures on its page.
 */
export const activationCopy = {
  PIN_SET_TITLE: 'VERY\nNICELY\nDONE',
  PIN_SET_DESC:
    'Your pin is set. Keep those numbers somewhere safe… ideally somewhere in your brain, you’ll need them for card-related things',
  PIN_CHANGE_DESC:
    'Your pin has been changed. Keep those numbers somewhere safe… ideally somewhere in your brain, you’ll need them for card-related things',
  PIN_SET_CTA: 'They’re safe',
  ACTIVATE_CARD_SUCCESS: {
    TITLE: 'It lives,\nnow add\ncash?',
    DESCRIPTION: [
      'Important... have you added cash to your security deposit? ',
      'Because if you haven’t you’re really just wasting $14.99 every month',
      'Also, the CVV and expiry date on your physical card are **different** to your temp card’s, so you might want to update some payment methods',
    ],
    CTA: 'Add cash 🎉',
  },
  ACTIVATION_FAILURES: {
    [WRONG_NUMBERS]: {
      TITLE: 'Those\nnumbers\nare all\nwrong',
      BUBBLES: [
        'The numbers you entered are great, but not like the right ones,',
        '**V Important, **your physical card and virtual card have a different expiry date and CVV, so make sure you’re entering the physical card ones',
        'Also, FYI, your CVV is the 3 numbers on the back of your card',
      ],
      CTA: 'Let’s do this (again) 👉',
    },
    [CONNECTIVITY]: {
      TITLE: 'Your\ninternet\nneeded\na break',
      BUBBLES: ['The connection timed out. Check your internet’s alive and then let’s do this dance again'],
      CTA: 'Let do this (again) 💃',
    },
    [GENERIC]: {
      TITLE: 'That\ndidn’t\nwork...\nat all',
      BUBBLES: [
        'Something went wrong... maybe your internet’s on fire, maybe your cat crawled across the keyboard. Whatever. Give it a minute and try again',
      ],
      CTA: 'Let’s do this (again) 👉',
    },
  },
} as const;
