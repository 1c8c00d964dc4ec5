/*
 * Runs the action that a chat button carries. The button's path picks a handler from one table,
 * and the handlers navigate, dispatch an action or ask for permissions, reading the store at the
 * moment of the press. What a handler returns decides what comes next: true ends the press, while
 * false leaves it to the caller to go on with the button's type. Plain functions and generators
 * both work as handlers, since the saga's call effect takes either.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { selectSalaryAdvanceHistory } from '@/features/advances/salaryAdvance/salaryAdvanceSlice';
import { selectHasNoBanks } from '@/features/money/accounts/accountSelectors';
import { selectIsUSUser } from '@/features/profile/user/userSlice';
import {
  requestCameraPermission,
  requestRecordAudioPermission,
} from '@/features/profile/verification/mediaPermissions';
import { openWalletOnboarding, selectUserHasActiveWallet } from '@/features/saving/wallet/walletSlice';
import { navigatorNavigate } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { platformUtils } from '@/state/deviceInformation';
import { rateApp } from '@/state/shared/actions';
import { selectHasFeatureFlag } from '@/state/shared/selectors';
import { select } from '@/state/workers';
import { type ChatButtonRecord, ChatButtonActionPath as Path } from '../chatMessage';

type Action = NonNullable<ChatButtonRecord['action']>;
/** Returns whether the press is done with. If not, the button's type acts as well. */
type ActionHandler = (params: Action['params']) => boolean | Generator<any, boolean, any>;

const open =
  (route: RouteName, params?: object): ActionHandler =>
  () => {
    navigatorNavigate(route, params);
    return true;
  };

const openFiltered =
  (route: RouteName): ActionHandler =>
  filter => {
    // A null filter is passed on as undefined, the same as a missing one.
    navigatorNavigate(route, { filter: filter ?? undefined });
    return true;
  };

/** Goal and wallet pages need a wallet. Without one, that comes first. */
const openWithWallet = (route: RouteName): ActionHandler =>
  function* () {
    if (yield* select(selectUserHasActiveWallet)) navigatorNavigate(route);
    else yield* put(openWalletOnboarding(route));
    return true;
  };

/** Outside the US, the Borrow tab has one page only. */
const openBorrowPage = (route: RouteName): ActionHandler =>
  function* () {
    navigatorNavigate((yield* select(selectIsUSUser)) ? route : Routes.BorrowScreen);
    return true;
  };

function* startSalaryAdvance() {
  const hasNoPreviousLoans = (yield* select(selectSalaryAdvanceHistory)).length === 0;
  logEventDeprecated(AnalyticEvents.OPEN_SALARY_ADVANCE_ONBOARDING, {
    hasNoPreviousLoans,
    ref: 'chat_button_press',
  });
  const isSubscribed = yield* select(selectHasFeatureFlag, FeatureFlag.SUBSCRIBED_TO_FENU_PLUS);
  // The checklist is for users who have no earlier advance and aren't subscribed. With one earlier
  // advance, or with the subscription, the press stays open and the button's type takes over; the
  // event above is logged either way.
  if (!hasNoPreviousLoans || isSubscribed) return false;
  navigatorNavigate(Routes.PlusOnboardingChecklistScreen, { entryPoint: { from: Routes.ChatScreen } });
  return true;
}

function* askForVideoPermissions() {
  if (platformUtils.isAndroid()) {
    // A call effect waits for a returned promise, so the second request starts when the first has
    // settled. The answers aren't looked at: the false below lets the button's type act whatever
    // the user chose.
    yield* call(requestCameraPermission);
    yield* call(requestRecordAudioPermission);
  }
  return false;
}

/**
 * The record type demands a handler for each path but the two left out, so a new path fails to
 * compile until it has one. The two excluded paths find nothing here, and their presses stay open
 * for the button's type.
 */
const actionHandlers: Record<
  Exclude<Path, typeof Path.CONNECT_BANK | typeof Path.HIDE_IN_APP>,
  ActionHandler
> = {
  [Path.DASHBOARD_CATEGORIES]: openFiltered(Routes.CategoryScreen),
  [Path.DASHBOARD_MERCHANTS]: openFiltered(Routes.MerchantsScreen),
  [Path.SALARY_ADVANCE_ONBOARDING]: startSalaryAdvance,
  [Path.MENU_MANAGE_GOAL]: openWithWallet(Routes.ViewGoalModal),
  [Path.MENU_SET_GOAL]: openWithWallet(Routes.SelectGoalModal),
  [Path.WALLET]: openWithWallet(Routes.SaveScreen),
  *[Path.WALLET_SETUP]() {
    yield* put(openWalletOnboarding());
    return true;
  },
  [Path.WALLET_SETTINGS]: open(Routes.WalletSettingsScreen),
  [Path.WALLET_INAUGURATION]: open(Routes.WalletInaugurationDepositScreen),
  [Path.AUTOSAVE]: open(Routes.EditAutoSaveRulesModal),
  [Path.CREDIT_SCORE_REPORT]: open(Routes.CreditReportModal),
  [Path.REQUEST_ANDROID_VIDEO_PERMISSIONS]: askForVideoPermissions,
  *[Path.TRIGGER_APP_STORE_REVIEW]() {
    yield* put(rateApp());
    return true;
  },
  [Path.REWARDS]: open(Routes.OffersScreen, { editing: false }),
  [Path.PROMPT_ENABLE_PUSH_NOTIFICATIONS]: open(Routes.NotificationsModal),
  // The backend still names the pages that came before the tabs.
  [Path.DASHBOARD]: open(Routes.SpendScreen),
  [Path.DISCOVER]: open(Routes.BorrowScreen),
  [Path.CASHBACK_TAB]: openBorrowPage(Routes.PlusCashbackScreen),
  [Path.SALARY_ADVANCE_TAB]: openBorrowPage(Routes.PlusSalaryAdvanceScreen),
  [Path.CREDIT_SCORE_TAB]: openBorrowPage(Routes.PlusCreditScoreScreen),
  [Path.PLUS_UPSELL_TAB]: openBorrowPage(Routes.PlusUpsellScreen),
  *[Path.ACCOUNTS]() {
    navigatorNavigate((yield* select(selectHasNoBanks)) ? Routes.BankConnect : Routes.AccountsScreen);
    return true;
  },
  [Path.CARD_WAITLIST]: open(Routes.CardWaitlistModal),
};

/** Does what a button's action says. An action that the app doesn't know, or none, leaves the press open. */
export function* handleActionButton(action: ChatButtonRecord['action']) {
  const { path, params } = action ?? {};
  // The path may be a name that the table doesn't have. Object.hasOwn accepts the table's own keys
  // only, so something that objects inherit, such as 'toString', isn't taken for a handler.
  const isKnown = typeof path === 'string' && Object.hasOwn(actionHandlers, path);
  // For an unknown path this is false without any call.
  return isKnown && (yield* call(actionHandlers[path as keyof typeof actionHandlers], params));
}
