import type { StackNavigation } from '@/navigation/navigationHooks';
import type { ParamsOf, RouteName } from '@/navigation/routes';
import type { useAppDispatch } from '@/state/hooks';

/** What a button has to work with. */
export type Launcher = Pick<StackNavigation, 'navigate' | 'replace'> & {
  dispatch: ReturnType<typeof useAppDispatch>;
  /** Of the latest advance. */
  loanId: string;
};
export type Launch = (launcher: Launcher) => void;

type LaunchpadButton = [label: string, launch: Launch, fyi?: string];
export type LaunchpadGroup = [name: string, ...buttons: LaunchpadButton[]];

/** The page takes the launch pad's place. */
export const opens =
  <Name extends RouteName>(route: Name, params?: ParamsOf<Name>): Launch =>
  ({ replace }) =>
    replace(route, params);

/** The page comes over the launch pad. Pages of the tabs are found only like this, and close it. */
export const leadsTo =
  <Name extends RouteName>(route: Name, params?: ParamsOf<Name>): Launch =>
  ({ navigate }) =>
    navigate(route, params);
