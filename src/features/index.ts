import { devmenu } from '@/devmenu/feature';
import type { Feature } from '@/navigation/feature';
import { accounts } from './accounts/feature';
import { authentication } from './authentication/feature';
import { chat } from './chat/feature';
import { device } from './device/feature';
import { notifications } from './notifications/feature';
import { registration } from './registration/feature';
import { salaryAdvance } from './salaryAdvance/feature';
import { subscription } from './subscription/feature';
import { tabs } from './tabs/feature';
import { tutorial } from './tutorial/feature';
import { user } from './user/feature';

/** A feature joins the app with one line here. */
export const features: Feature[] = [
  accounts,
  authentication,
  chat,
  device,
  notifications,
  registration,
  salaryAdvance,
  subscription,
  tabs,
  tutorial,
  user,
  devmenu,
];
