/** The backend's names for the messages that have a component of their own. */
export const INTERACTIVE_MESSAGE_TYPES = {
  BALANCE: 'FenuBot::Messages::ChatMessages::Balance',
  ACCOUNTS: 'FenuBot::Messages::ChatMessages::ViewAccount',
  FORTUNE_TELLER: 'FenuBot::FortuneTeller',
  YEAR_IN_REVIEW: 'FenuBot::YearInReview',
  ZORBIN: 'FenuBot::Zorbin',
  CHAT_MESSAGE_RATING: 'FenuBot::BotResponseRating',
  CREDIT_BUILDER_CARD_BALANCE: 'FenuBot::Messages::ChatMessages::CreditBuilderCard::ShowBalance',
  WALLET_DEPOSIT_SUCCESS_IMAGE: 'FenuBot::Messages::ChatMessages::Shared::WalletDepositSuccessImage',
  BILL_ZWIDDLE: 'FenuBot::Messages::ChatMessages::Shared::BillZwiddle',
  HYPE_BILLS_CAMPAIGN_IMAGE: 'FenuBot::Messages::ChatMessages::Shared::HypeBillsCampaignImage',
  BUDGET_PROGRESS: 'FenuBot::Messages::ChatMessages::Budget::BudgetProgressWidget',
  CREDIT_BUILDER_CARD_UPSELL_IMAGE: 'FenuBot::Messages::ChatMessages::Shared::CreditBuilderCardUpsellImage',
  WEEKEND_SPENDING_CATEGORY_SETUP:
    'FenuBot::Messages::ChatMessages::WeekendSpending::WeekendSpendingCategorySetup',
  WEEKEND_SPENDING_SUMMARY: 'FenuBot::Messages::ChatMessages::WeekendSpending::WeekendSpendingSummary',
  BUDGET_ROUNDUP: 'FenuBot::Messages::ChatMessages::BetaBudgets::BudgetRoundupStart',
  TOAST_MODE: 'FenuBot::Messages::ChatMessages::ToastModeStartWithButton',
  RICH_CHAT: 'RichChat',
  TOV_SHARE: 'FenuBot::Messages::ChatFlowMessages::AlternativeVoices::FinishShareRichChat',
  TOV_SHARE_NATIVE:
    'FenuBot::Messages::ChatFlowMessages::AlternativeVoices::FinishShareRichChatNativeContent',
  CREDIT_SCORE_SIMULATOR: 'FenuBot::Messages::ChatMessages::CreditScore::Simulator',
  INSIGHTS_TILES: 'FenuBot::Messages::ChatMessages::SmartInsights::InsightsTiles',
  MULTIPLE_CHOICE_GOALS: 'FenuBot::Messages::Onboarding::MultipleChoiceGoals',
} as const;
/**
 * The type shares its name with the constant, so one import brings both: the table as a value, and
 * as a type the union of its strings, such as 'RichChat'. A class added to the table joins the
 * union by itself.
 */
export type INTERACTIVE_MESSAGE_TYPES =
  (typeof INTERACTIVE_MESSAGE_TYPES)[keyof typeof INTERACTIVE_MESSAGE_TYPES];

/**
 * Two classes are taken out by name and the rest gathered, so a class added to the table counts as
 * supported unless it is named here as well. The list made from the rest is typed as plain
 * strings, so that `includes` accepts whatever class name a message brings.
 */
const { FORTUNE_TELLER, YEAR_IN_REVIEW, ...supported } = INTERACTIVE_MESSAGE_TYPES;

/** The two classes left out are old ones, whose messages are plain texts today. */
export const SUPPORTED_INTERACTIVE_MESSAGE_CLASSES: readonly string[] = Object.values(supported);

/** What a user makes of a transaction in the swipe game. */
export const ZorbinSwipeRating = {
  WORTH_IT: 'worth_it',
  REGRET: 'regret',
  UNAVOIDABLE: 'unavoidable',
} as const;
/**
 * The union of 'worth_it', 'regret' and 'unavoidable', derived from the object so that each value
 * is written once. Unlike with an enum, the bare string is accepted too.
 */
export type ZorbinSwipeRating = (typeof ZorbinSwipeRating)[keyof typeof ZorbinSwipeRating];

/** What a user makes of a bill in the bill-swiping game. */
export const BillZwiddleSwipeRating = {
  LIKE: 'like',
  DISLIKE: 'dislike',
  UNAVOIDABLE: 'unavoidable',
} as const;
/**
 * Has only 'unavoidable' in common with ZorbinSwipeRating: the compiler refuses a 'like' where a
 * transaction's rating is expected, but lets 'unavoidable' pass for either.
 */
export type BillZwiddleSwipeRating = (typeof BillZwiddleSwipeRating)[keyof typeof BillZwiddleSwipeRating];
