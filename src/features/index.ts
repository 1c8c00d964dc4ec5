import { devmenu } from '@/devmenu/feature';
import type { Feature } from '@/navigation/feature';
import { accounts } from './accounts/feature';
import { addresses } from './addresses/feature';
import { advanceRequest } from './advanceRequest/feature';
import { authentication } from './authentication/feature';
import { awards } from './awards/feature';
import { bankConnect } from './bankConnect/feature';
import { bills } from './bills/feature';
import { borrow } from './borrow/feature';
import { budget } from './budget/feature';
import { cardClosing } from './cardClosing/feature';
import { cardManage } from './cardManage/feature';
import { cardMoney } from './cardMoney/feature';
import { cardOffers } from './cardOffers/feature';
import { cardOnSpend } from './cardOnSpend/feature';
import { cardSignUp } from './cardSignUp/feature';
import { chat } from './chat/feature';
import { creditBuilderCard } from './creditBuilderCard/feature';
import { creditScore } from './creditScore/feature';
import { device } from './device/feature';
import { directDepositByHand } from './directDepositByHand/feature';
import { directDepositIdentity } from './directDepositIdentity/feature';
import { directDepositPages } from './directDepositPages/feature';
import { directDeposits } from './directDeposits/feature';
import { discover } from './discover/feature';
import { earlyPay } from './earlyPay/feature';
import { environment } from './environment/feature';
import { financialStrength } from './financialStrength/feature';
import { income } from './income/feature';
import { insights } from './insights/feature';
import { introduction } from './introduction/feature';
import { kyc } from './kyc/feature';
import { loginHelp } from './loginHelp/feature';
import { notifications } from './notifications/feature';
import { payments } from './payments/feature';
import { plusBilling } from './plusBilling/feature';
import { plusOnboarding } from './plusOnboarding/feature';
import { plusUpsells } from './plusUpsells/feature';
import { quickCover } from './quickCover/feature';
import { receipts } from './receipts/feature';
import { referrals } from './referrals/feature';
import { registration } from './registration/feature';
import { registrationFlow } from './registrationFlow/feature';
import { registrationIntent } from './registrationIntent/feature';
import { rewards } from './rewards/feature';
import { richChat } from './richChat/feature';
import { roundup } from './roundup/feature';
import { salaryAdvance } from './salaryAdvance/feature';
import { savings } from './savings/feature';
import { sharing } from './sharing/feature';
import { spend } from './spend/feature';
import { spendingSummary } from './spendingSummary/feature';
import { stories } from './stories/feature';
import { subscription } from './subscription/feature';
import { tabs } from './tabs/feature';
import { transactions } from './transactions/feature';
import { tutorial } from './tutorial/feature';
import { twoFactor } from './twoFactor/feature';
import { user } from './user/feature';
import { verification } from './verification/feature';
import { wallet } from './wallet/feature';

// Only where the environment is asked for by its full name does the bundler leave the files out of a build for users.
const forStaff: Feature[] =
  process.env.EXPO_PUBLIC_ENV !== 'production'
    ? [(require('@/devmenu/staff/feature') as typeof import('@/devmenu/staff/feature')).staffMenu]
    : [];

/** A feature joins the app with one line here, where its users meet it. */
export const features: Feature[] = [
  // The way in
  introduction,
  registration,
  registrationIntent,
  registrationFlow,
  authentication,
  twoFactor,
  loginHelp,

  // The tabs, and the conversation in their middle
  tabs,
  tutorial,
  chat,
  richChat,
  insights,
  roundup,
  spendingSummary,
  financialStrength,
  discover,
  stories,
  sharing,

  // What the user has, spends and earns
  spend,
  accounts,
  bankConnect,
  transactions,
  budget,
  bills,
  income,

  // Borrowing
  borrow,
  subscription,
  plusUpsells,
  plusOnboarding,
  plusBilling,
  payments,
  salaryAdvance,
  advanceRequest,
  quickCover,
  receipts,
  awards,
  creditBuilderCard,
  cardSignUp,
  cardManage,
  cardMoney,
  cardOnSpend,
  cardOffers,
  cardClosing,
  directDeposits,
  directDepositPages,
  directDepositByHand,
  directDepositIdentity,
  earlyPay,
  creditScore,

  // Saving
  wallet,
  savings,
  rewards,
  referrals,

  // Who the user is
  user,
  addresses,
  kyc,
  verification,

  // Everywhere
  environment,
  device,
  notifications,
  devmenu,
  ...forStaff,
];
