/*
 * Holds the wording of the credit score screens, grouped by the screen or card that shows it. Most
 * entries are plain strings; those that depend on an amount, a date or a change of score are
 * functions. Dates are formatted in here, so callers pass them as they got them. The two functions
 * that describe a change share one type and one answer for a change that is unknown.
 */
import { formatDate, MONTH_YEAR_FORMAT } from '@/utils/dates';

/**
 * Null, undefined and 0 all count as no amount and give the first line without a figure. With 100
 * it reads "Cash advance up to <user_currency>100 (if you're eligible)": the currency tag stays in
 * the text.
 */
const features = (amount?: string | number | null) => [
  amount
    ? `Cash advance up to <user_currency>${amount} (if you're eligible)`
    : "Cash advance (if you're eligible)",
  'Cashback on sh*t you buy',
  'Credit builder card (you can apply to)',
  'Credit coaching whenever you need it',
  '24/7 VIP support',
];

/**
 * Stands for an unknown change, which is not the same as a change of 0: that one is known and has
 * its own wording.
 */
const NO_HISTORY = 'No credit history available yet';
/**
 * Null and undefined are both accepted, as the selector gives undefined for a history of fewer
 * than two months.
 */
type Change = number | null | undefined;

/**
 * Line breaks inside a text are part of it and decide where it wraps, so a reworded text needs
 * them placed anew.
 */
export const creditScoreCopy = {
  DISCOVER_TITLE: 'Your credit score',
  EMPTY_DISCOVER_TITLE: 'Check your credit score',
  EMPTY_STATE_TITLE: 'Your future self will thank you',
  EMPTY_STATE_QUICK_REPLY: '🔍 Check my credit score',
  VIEW_REPORT: 'View your full report 🔍',

  MAX_CREDIT_SCORE: '850',
  VANTAGE_SCORE_TEXT: 'VantageScore® 3.0 credit score by Equifax',
  templates: { CREDIT_SCORE_AS_OF: (date: string) => `Generated ${formatDate(date)}` },

  REPORT_TITLE: 'Credit Report',
  HELPING_SCORE: 'Helping your score',
  HURTING_SCORE: 'Hurting your score',
  REASON_MEANS: 'What this means',
  REASONS_TO_DO: 'What to do',

  CREDIT_SCORE_PRE_AUTH: {
    header: 'Score Simulator',
    subheader: 'Drag the slider to see what each score means',
    PREMIUM_UNLOCK_UPSELL_CARD: { HEADER: '🔓 Unlock your score\nwith a Premium plan' },
  },
  CREDIT_SCORE_POST_AUTH: {
    SIMULATOR_HEADER: 'My score',
    SIMULATOR_SUBHEADER: ' Score provided by Equifax',
    INSIGHTS_HEADER: 'Stuff that affects your score',
    INSIGHTS_SUBHEADER: "Hers's what could be helping or hurting your score",
  },
  SETUP_REMINDER_CARD: {
    HEADER: 'Set up your card',
    SUBHEADER: 'Get more from Zaduzaz. Add cash to your card and start working on your score',
  },

  CREDIT_SCORE_SIMULATOR: {
    DASH: ' - ',
    OUT_OF: 'out of 850',
    DRAG_ME: 'Drag me 👆',
    FOOTNOTE: 'FYI checking won’t ever affect your score',
    CTA_LABEL: 'Show me my score',
  },
  CREDIT_SCORE_INDICATOR: {
    OUT_OF: 'out of 850',
    INDICATOR_POOR: "Dw, we'll work on your score together",
    INDICATOR_FAIR: "Not bad, but there's room to build",
    INDICATOR_GOOD: 'Not bad at all',
    INDICATOR_VERY_GOOD: 'Love that for you',
    INDICATOR_EXCELLENT: "You're doing amazing sweetie",
    TIMELINE_CTA: 'Track changes to you score',
  },
  CREDIT_SCORE_DASHBOARD: {
    TRICKY_MORTGAGE: 'Getting a mortgage\nmight be tricky (for now)',
    ANNUAL_HOME_PERCENTAGE: 'Annual percentage\nrate on a home',
    ANNUAL_CAR_PERCENTAGE: 'Annual percentage\nrate on a car loan',
    POOR_SCORE_HEADER_LEFT: '-',
    POOR_SCORE_HEADER_RIGHT: '12.5%',
    FAIR_SCORE_HEADER_LEFT: '6%',
    FAIR_SCORE_HEADER_RIGHT: '6.70%',
    GOOD_SCORE_HEADER_LEFT: '5.2%',
    GOOD_SCORE_HEADER_RIGHT: '4.5%',
    VERY_GOOD_SCORE_HEADER_LEFT: '4.9%',
    VERY_GOOD_SCORE_HEADER_RIGHT: '3%',
    EXCELLENT_SCORE_HEADER_LEFT: '4.7%',
    EXCELLENT_SCORE_HEADER_RIGHT: '2.4%',
    SCORE_CATEGORY: 'Score\ncategory',
    // Gives the direction without the number, since the dashboard shows that above this caption:
    // 12 gives "Points up", -12 gives "Points down". The unknown case has to be ruled out first,
    // because null and undefined would otherwise fall through to "down".
    POINTS_LAST_MONTH(change: Change) {
      if (change === null || change === undefined) return NO_HISTORY;
      if (change === 0) return 'No change\nlast month';
      return `Points ${change > 0 ? 'up' : 'down'}\nlast month `;
    },
  },
  CREDIT_SCORE_HISTORY_SCORE_CARD: { SCORE: 'Score' },

  CREDIT_SCORE_CBC_BIG_UPSELL_CARD: {
    SECTION_HEADER: 'Want to improve your score?',
    HEADER: 'Zaduzaz',
    SUBHEADER: 'A subscription plan devoted to your\ncredit score',
    SUBHEADER_TEST: 'A subscription plan\ndevoted to your score',
    // Puts a pointing hand before each line. The variant below hands out the bare lines, and takes
    // null for the amount as well.
    SUBSCRIPTION_FEATURES: (amount?: string | number) => features(amount).map(line => `👉  ${line}`),
    SUBSCRIPTION_FEATURES_TEST: features,
    CTA: 'Take a look 👀',
  },
  CREDIT_SCORE_CBC_SLIM_UPSELL_CARD: {
    HEADER: 'Want to improve your score with Zaduzaz?',
    CTA: 'Tell me more 👀',
  },

  CreditScoreAuthStartScreen: {
    HEADER: 'Wanna\nsee\nyour\nscore?',
    CHAT_BUBBLES: ['Your credit score is only three small steps away', "Just need a 'lil bit of info first"],
    CTA: "K, let's go ✨",
    CTA_SECONDARY: 'I have questions 📚',
  },
  CreditScoreAuthEndScreen: {
    HEADER: 'Fetching\nyour\nscore',
    CHAT_BUBBLES: ['Just a moment...', "FYI we'll also show you tips and tricks to improve it 💙"],
    CTA: 'Take me to my score 🚀',
  },
  CreditScoreEducationDrawer: {
    HEADER: 'Got\nquestions?',
    SUBHEADER: "Here's some stuff we get asked a lot",
    CTA: 'Got it, thnx 💙',
  },
  CreditScoreHistoryTimelineScreen: {
    HEADER: 'Your score timeline',
    LABEL: '✨ Zaduzaz Exclusive',
    WHAT_HAPPENED_SECTION_HEADER: "Here's what happened",
    // The words carry the direction, so a loss is negated before it is shown: -15 reads "Your
    // score decreased by 15, not great".
    REASON_MOVEMENT(change: Change) {
      if (change === null || change === undefined) return NO_HISTORY;
      if (change === 0) return 'Your credit score remained the same';
      return change > 0
        ? `Your score increased by ${change}, woo`
        : `Your score decreased by ${-change}, not great`;
    },
    // An entry of the history covers one month, so the day is left out.
    MONTH_AND_YEAR: (date: string) => `📆 ${formatDate(date, MONTH_YEAR_FORMAT)}`,
  },
};
