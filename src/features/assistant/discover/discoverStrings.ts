/** Texts of the page. Those of categories are found by the category's name in capitals. */
export const discoverStrings = {
  NEW: 'NEW',
  FEATURED_TITLE: 'Featured',
  LOGOUT: 'Logout',
  LOGOUT_ACCEPT: 'Yes, Logout',
  REFERRAL: 'Get referral code',
  LOGOUT_CANCEL: 'No, Cancel',
  CONFIRM_LOGOUT_TITLE: 'Logout',
  CONFIRM_LOGOUT_DESCRIPTION: 'Are you sure you want to logout?',
  RATE_FENU: 'Enjoying Fenu? Let us know!',
  HELP_ME: 'Need help? Talk to us',
  DISCOVER_QUICK_REPLIES: 'Quick questions',
  MORE_QUICK_REPLIES: 'More quick questions',
  PLACEHOLDERS: { CAN_I: 'Pizza' },
  TELL_ME_MORE_ABOUT_FENU_PLUS: '💬 Tell me more about Fenu+',
  GET_STARTED: "Things on Plus you're missing",
  MORE: 'More to see',
};
