/*
 * Fills the shared shipping page with the texts for a delivered card. Address, dates and the taps
 * for activating and closing come from useShippingNews; only the way to the chat is made here.
 */
import { sendMessage } from '@/features/assistant/chat/state/actions';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { formatDate, MONTH_DAY_FORMAT } from '@/utils/dates';
import { CardShippingStatusChangeScreen } from './CardShippingStatusChangeScreen';
import { progressCopy } from './progressCopy';
import { useShippingNews } from './useShippingNews';

const copy = progressCopy.DELIVERED;
const HELP = 'Help';

/** The plastic card should be there by now. */
export default function CreditBuilderCardOnboardingCardDeliveredScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { address, shipping, activate, close, logTap } = useShippingNews(
    Routes.CreditBuilderCardOnboardingCardDeliveredScreen,
  );
  // The later of the two arrival dates is the one quoted. While no details are there it stays
  // undefined, and the copy then leaves out that row.
  const latest = shipping?.arriveByDateMax;
  // The message is dispatched before the chat opens, so the request is already made when the user
  // gets there.
  const getHelp = () => {
    logTap('GetHelpLink');
    dispatch(sendMessage.request({ text: HELP }));
    navigation.navigate(Routes.ChatScreen);
  };
  return (
    <CardShippingStatusChangeScreen
      header={copy.HEADER}
      starPoints={copy.LIST_ITEMS(latest ? formatDate(latest, MONTH_DAY_FORMAT) : undefined, address)}
      primaryButtonLabel={copy.CTA}
      primaryButtonOnPress={activate}
      secondaryButtonLabel={copy.GET_HELP_CTA}
      secondaryButtonOnPress={getHelp}
      onClose={close}
    />
  );
}
