import { devmenu } from '@/devmenu/feature';
import type { Feature } from '@/navigation/feature';
import { accounts } from './accounts/feature';
import { authentication } from './authentication/feature';
import { borrow } from './borrow/feature';
import { chat } from './chat/feature';
import { device } from './device/feature';
import { introduction } from './introduction/feature';
import { notifications } from './notifications/feature';
import { registration } from './registration/feature';
import { registrationFlow } from './registrationFlow/feature';
import { salaryAdvance } from './salaryAdvance/feature';
import { spend } from './spend/feature';
import { subscription } from './subscription/feature';
import { tabs } from './tabs/feature';
import { tutorial } from './tutorial/feature';
import { user } from './user/feature';
import { wallet } from './wallet/feature';

/** A feature joins the app with one line here. */
export const features: Feature[] = [
  accounts,
  authentication,
  borrow,
  chat,
  device,
  introduction,
  notifications,
  registration,
  registrationFlow,
  salaryAdvance,
  spend,
  subscription,
  tabs,
  tutorial,
  user,
  wallet,
  devmenu,
];
