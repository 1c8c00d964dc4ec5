/*
 * Gives a function that logs an event with the user's eligibility and then opens the card-linking
 * drawer. The drawer reports back through callbacks in its route params: submitting a card raises
 * the updating flag, and a successful link lowers it.
 */
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardLinkingIntent, CardLinkPurpose } from '@/features/advances/payments/paymentEnums';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useEligibilityInfo } from './useAgreementRequest';

type Options = { event: string; onUpdateCard: (isUpdating: boolean) => void; onChanged?: () => void };

/** Opens the drawer in which another card is linked; the form stays below it. */
export function useChangeCardInDrawer({ event, onUpdateCard, onChanged }: Options) {
  const navigation = useStackNavigation();
  const eligibilityInfo = useEligibilityInfo();
  return () => {
    logEventDeprecated(event, { eligibilityInfo });
    navigation.navigate(Routes.CardLinkDrawer, {
      cardLinkingIntent: CardLinkingIntent.ADD_NEW,
      cardLinkPurpose: [CardLinkPurpose.SALARY_ADVANCE],
      onSuccessNavigation: { pop: true, goBack: false },
      onSubmitCallback: () => onUpdateCard(true),
      onSuccessCallback: () => {
        // The flag is lowered first, so onChanged runs after the form has been told that the
        // update is over.
        onUpdateCard(false);
        onChanged?.();
      },
    });
  };
}
