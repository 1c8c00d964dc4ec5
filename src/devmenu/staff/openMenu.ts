import { getCurrentEnvironment } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { dispatch } from '@/state/store';

export const hasMenu = () => getCurrentEnvironment() !== ENVIRONMENT.PRODUCTION;

export function openMenu() {
  dispatch(triggerHapticFeedback('notificationSuccess'));
  navigatorNavigate(Routes.PawGateScreen);
}
