import { accounts } from './accounts';
import { addresses } from './addresses';
import { awards } from './awards';
import type { BackendModule } from './backend';
import { bankConnect } from './bankConnect';
import { billingCycles } from './billingCycles';
import { bills } from './bills';
import { budget } from './budget';
import { builderCard } from './builderCard';
import { cardLinking } from './cardLinking';
import { chat } from './chat/chat';
import { controls } from './controls';
import { creditScore } from './creditScore';
import { deletion } from './deletion';
import { devices } from './devices';
import { directDeposits } from './directDeposits';
import { discovery } from './discovery';
import { environment } from './environment';
import { eventStream } from './eventStream';
import { income } from './income';
import { insights } from './insights';
import { jobs } from './jobs';
import { logs } from './logs';
import { metrics } from './metrics';
import { notices } from './notices';
import { pages } from './pages';
import { payments } from './payments';
import { personas } from './personas';
import { pictures } from './pictures';
import { pushes } from './pushes';
import { pushSettings } from './pushSettings';
import { referrals } from './referrals';
import { registration } from './registration';
import { rewards } from './rewards';
import { richChat } from './richChat';
import { roundup } from './roundup';
import { salaryAdvance } from './salaryAdvance';
import { savings } from './savings';
import { sessions } from './sessions';
import { smartBudget } from './smartBudget';
import { stepUp } from './stepUp';
import { stories } from './stories';
import { strengthGuesses } from './strengthGuesses';
import { subscription } from './subscription';
import { subscriptionCard } from './subscriptionCard';
import { toneOfVoice } from './toneOfVoice';
import { transactions } from './transactions';
import { user } from './user';
import { verification } from './verification';
import { wallet } from './wallet';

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
