import { devmenu } from '@/devmenu/feature';
import type { Feature } from '@/navigation/feature';
import { awards } from './advances/awards/feature';
import { borrow } from './advances/borrow/feature';
import { payments } from './advances/payments/feature';
import { quickCover } from './advances/quickCover/feature';
import { receipts } from './advances/receipts/feature';
import { advanceRequest } from './advances/request/feature';
import { salaryAdvance } from './advances/salaryAdvance/feature';
import { chat } from './assistant/chat/feature';
import { discover } from './assistant/discover/feature';
import { financialStrength } from './assistant/financialStrength/feature';
import { insights } from './assistant/insights/feature';
import { richChat } from './assistant/richChat/feature';
import { roundup } from './assistant/roundup/feature';
import { sharing } from './assistant/sharing/feature';
import { stories } from './assistant/stories/feature';
import { cardMoney } from './card/addMoney/feature';
import { cardClosing } from './card/closing/feature';
import { creditScore } from './card/creditScore/feature';
import { cardManage } from './card/manage/feature';
import { cardOffers } from './card/offers/feature';
import { cardOnSpend } from './card/onSpend/feature';
import { cardSignUp } from './card/signUp/feature';
import { creditBuilderCard } from './card/state/feature';
import { directDepositByHand } from './directDeposits/byHand/feature';
import { earlyPay } from './directDeposits/earlyPay/feature';
import { directDepositIdentity } from './directDeposits/identity/feature';
import { directDepositPages } from './directDeposits/pages/feature';
import { directDeposits } from './directDeposits/state/feature';
import { accounts } from './money/accounts/feature';
import { bankConnect } from './money/bankConnect/feature';
import { bills } from './money/bills/feature';
import { budget } from './money/budget/feature';
import { income } from './money/income/feature';
import { spend } from './money/spend/feature';
import { spendingSummary } from './money/spendingSummary/feature';
import { transactions } from './money/transactions/feature';
import { plusBilling } from './plus/billing/feature';
import { plusOnboarding } from './plus/onboarding/feature';
import { subscription } from './plus/subscription/feature';
import { plusUpsells } from './plus/upsells/feature';
import { addresses } from './profile/addresses/feature';
import { kyc } from './profile/kyc/feature';
import { registrationFlow } from './profile/stages/feature';
import { user } from './profile/user/feature';
import { verification } from './profile/verification/feature';
import { referrals } from './saving/referrals/feature';
import { rewards } from './saving/rewards/feature';
import { savings } from './saving/savings/feature';
import { wallet } from './saving/wallet/feature';
import { device } from './shell/device/feature';
import { environment } from './shell/environment/feature';
import { notifications } from './shell/notifications/feature';
import { tabs } from './shell/tabs/feature';
import { tutorial } from './shell/tutorial/feature';
import { authentication } from './wayIn/authentication/feature';
import { introduction } from './wayIn/introduction/feature';
import { loginHelp } from './wayIn/loginHelp/feature';
import { registration } from './wayIn/registration/feature';
import { registrationIntent } from './wayIn/registrationIntent/feature';
import { twoFactor } from './wayIn/twoFactor/feature';

// Only where the environment is asked for by its full name does the bundler leave the files out of a build for users.
const forStaff: Feature[] =
  process.env.EXPO_PUBLIC_ENV !== 'production'
    ? [(require('@/devmenu/staff/feature') as typeof import('@/devmenu/staff/feature')).staffMenu]
    : [];

/** A feature joins the app with one line here, where its users meet it. */
export const features: Feature[] = [
  // The introduction, signing up, signing in
  introduction,
  registration,
  registrationIntent,
  authentication,
  twoFactor,
  loginHelp,

  // The conversation, and the stories and insights that it tells
  chat,
  richChat,
  insights,
  roundup,
  financialStrength,
  discover,
  stories,
  sharing,

  // Accounts and payments, the budget, bills and income
  spendingSummary,
  spend,
  accounts,
  bankConnect,
  transactions,
  budget,
  bills,
  income,

  // The paid plans
  subscription,
  plusUpsells,
  plusOnboarding,
  plusBilling,

  // The Borrow tab, cash advances, and the debit cards that pay for them
  borrow,
  payments,
  salaryAdvance,
  advanceRequest,
  quickCover,
  receipts,
  awards,

  // The credit-builder card, and the credit score
  creditBuilderCard,
  cardSignUp,
  cardManage,
  cardMoney,
  cardOnSpend,
  cardOffers,
  cardClosing,
  creditScore,

  // Pay that goes to the card
  directDeposits,
  directDepositPages,
  directDepositByHand,
  directDepositIdentity,
  earlyPay,

  // The wallet, goals, cashback, invitations
  wallet,
  savings,
  rewards,
  referrals,

  // Who the user is, and what proves it
  registrationFlow,
  user,
  addresses,
  kyc,
  verification,

  // What surrounds every page: tabs, notifications, the device
  tabs,
  tutorial,
  environment,
  device,
  notifications,

  // For staff
  devmenu,
  ...forStaff,
];
