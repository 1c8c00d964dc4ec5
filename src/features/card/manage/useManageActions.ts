/*
 * Gives the manage page its handlers, which log, navigate, dispatch or do several of these.
 * opening and withPasscode take their argument first and return the handler; the others are
 * handlers themselves, and updateRecurringPayment needs the schedule passed to it. The two wallet
 * flags are read from the store at render and used only by addToWallet. The object and its
 * functions are new on each render, so they are no stable dependency for an effect or a memo.
 */
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { creditBuilderCardGetNativeWalletStatus } from '@/features/card/state/cardActions';
import { type CreditBuilderCardAction, CreditBuilderCardTopupSource } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import type { RecurringTopupSchedule } from '@/features/card/state/cardRecords';
import {
  selectCanUseAddToWalletFeature,
  selectDeviceHasNativeWallet,
} from '@/features/card/state/cardSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { platformUtils } from '@/state/deviceInformation';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { manageCopy } from './manageCopy';

/**
 * Action and screen are fixed here once; each call then adds just the name of what was tapped.
 */
const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.CreditBuilderCardManageScreen);

/** What the rows of the page lead to. */
export function useManageActions() {
  const dispatch = useAppDispatch();
  const { navigate } = useStackNavigation();
  const canUseWallet = useAppSelector(selectCanUseAddToWalletFeature);
  const hasWallet = useAppSelector(selectDeviceHasNativeWallet);

  return {
    opening: (route: RouteName, tap?: string) => () => {
      // Without a name, the route opens and no tap is logged.
      if (tap) logTap(tap);
      navigate(route);
    },
    withPasscode: (action: CreditBuilderCardAction) => () =>
      navigate(Routes.CreditBuilderCardActionWithPasscodeScreen, { action }),
    updateRecurringPayment: ({ topupSource }: RecurringTopupSchedule) => {
      logEventDeprecated(CardEvents.RECURRING_AMOUNT_PRESSED, { origin: 'manage-card', isEdit: true });
      // A schedule with no source, be it undefined, null or empty, is opened as ACH.
      navigate(Routes.CreditBuilderCardRecurringPaymentSetupScreen, {
        topupSource: topupSource || CreditBuilderCardTopupSource.ACH,
      });
    },
    addToWallet: () => {
      // All three have to hold: the feature, a wallet on the device, and iOS. On Android, the
      // instructions open instead, with no tap logged and no wallet status asked for.
      if (!(canUseWallet && hasWallet && platformUtils.isIOS())) {
        navigate(Routes.CreditBuilderCardWalletInstructions);
        return;
      }
      logTap('AddToWallet');
      dispatch(creditBuilderCardGetNativeWalletStatus.request());
    },
    orderCard: () => {
      logEventDeprecated(CardEvents.CREDIT_BUILDER_CARD_MANAGE, { action: 'order-card-chat' });
      // No order is placed here; the wish goes out as a fixed chat message.
      dispatch(sendMessageAndSwitchTab({ text: manageCopy.ORDER_A_CARD_CHAT_TRIGGER }));
    },
    replaceCard: () => {
      logEventDeprecated(CardEvents.CBC_MANAGE_CARD_SCREEN_REPLACE_CARD_TAPPED);
      navigate(Routes.CreditBuilderCardReasonForReplacementCardScreen);
    },
    getHelp: () => {
      logEventDeprecated(CardEvents.CREDIT_BUILDER_CARD_MANAGE, { action: 'help-centre' });
      dispatch(openWebviewURL({ url: externalURL.CBC_FAQ }));
    },
  };
}
