import { awards } from './advances/awards';
import { cardLinking } from './advances/cardLinking';
import { payments } from './advances/payments';
import { salaryAdvance } from './advances/salaryAdvance';
import { chat } from './assistant/chat/chat';
import { discovery } from './assistant/discovery';
import { insights } from './assistant/insights';
import { richChat } from './assistant/richChat';
import { roundup } from './assistant/roundup';
import { stories } from './assistant/stories';
import { strengthGuesses } from './assistant/strengthGuesses';
import { toneOfVoice } from './assistant/toneOfVoice';
import type { BackendModule } from './backend';
import { builderCard } from './card/builderCard';
import { creditScore } from './card/creditScore';
import { controls } from './controls';
import { directDeposits } from './directDeposits/directDeposits';
import { jobs } from './jobs';
import { accounts } from './money/accounts';
import { bankConnect } from './money/bankConnect';
import { bills } from './money/bills';
import { budget } from './money/budget';
import { income } from './money/income';
import { smartBudget } from './money/smartBudget';
import { transactions } from './money/transactions';
import { pages } from './pages';
import { personas } from './personas';
import { pictures } from './pictures';
import { billingCycles } from './plus/billingCycles';
import { subscription } from './plus/subscription';
import { subscriptionCard } from './plus/subscriptionCard';
import { addresses } from './profile/addresses';
import { deletion } from './profile/deletion';
import { user } from './profile/user';
import { verification } from './profile/verification';
import { referrals } from './saving/referrals';
import { rewards } from './saving/rewards';
import { savings } from './saving/savings';
import { wallet } from './saving/wallet';
import { devices } from './shell/devices';
import { environment } from './shell/environment';
import { eventStream } from './shell/eventStream';
import { logs } from './shell/logs';
import { metrics } from './shell/metrics';
import { notices } from './shell/notices';
import { pushes } from './shell/pushes';
import { pushSettings } from './shell/pushSettings';
import { registration } from './wayIn/registration';
import { sessions } from './wayIn/sessions';
import { stepUp } from './wayIn/stepUp';

/** A feature's module joins the backend with one line here. */
export const modules: BackendModule[] = [
  sessions,
  stepUp,
  environment,
  jobs,
  devices,
  logs,
  eventStream,
  metrics,
  controls,
  personas,
  user,
  addresses,
  verification,
  deletion,
  registration,
  accounts,
  bankConnect,
  transactions,
  bills,
  income,
  budget,
  smartBudget,
  chat,
  richChat,
  strengthGuesses,
  insights,
  roundup,
  pictures,
  pages,
  pushes,
  pushSettings,
  notices,
  subscription,
  subscriptionCard,
  billingCycles,
  payments,
  cardLinking,
  salaryAdvance,
  awards,
  creditScore,
  wallet,
  builderCard,
  directDeposits,
  savings,
  stories,
  rewards,
  referrals,
  discovery,
  toneOfVoice,
];
