import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardLinkingIntent, CardLinkPurpose } from '@/features/advances/payments/paymentEnums';
import { CardLinkingErrorReason as Reason } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { selectCardLinkingErrorCategory } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { useOnOpen } from '@/utils/hooks';
import { requestCopy } from '../requestCopy';
import { useHelpFlow } from '../useHelpFlow';
import { FailureScreen } from './FailureScreen';

const { REASON } = requestCopy.SalaryAdvanceCardLinkingFailureScreen;

/** Why the card for advances was not linked. */
export default function SalaryAdvanceCardLinkingFailureScreen() {
  const cardLinkingErrorCategory = useAppSelector(selectCardLinkingErrorCategory);
  useOnOpen(() =>
    logEventDeprecated(AnalyticEvents.SA_CARD_LINKING_FAILURE_PAGE_LOAD, { cardLinkingErrorCategory }),
  );
  switch (cardLinkingErrorCategory) {
    case Reason.FRAUD_BLOCKED:
      return <ThirdPartyCardLinkSuspiciousErrorScreen />;
    case Reason.CARD_BLOCKED:
    case Reason.CARD_INACTIVE:
      return <ThirdPartyCardLinkTransactionErrorScreen category={cardLinkingErrorCategory} />;
    default:
      return <ThirdPartyCardLinkOtherPermanentErrorScreen />;
  }
}

function useAddCard() {
  const navigation = useStackNavigation();
  return {
    event: AnalyticEvents.ERROR_SCREEN_ADD_PAYMENT_METHOD_PRESS,
    act: () =>
      navigation.navigate(Routes.CardLinkDrawer, {
        cardLinkPurpose: [CardLinkPurpose.SALARY_ADVANCE],
        cardLinkingIntent: CardLinkingIntent.ADD_NEW,
        onSuccessGoToRoute: Routes.SalaryAdvancePaymentOptionsScreen,
      }),
  };
}

const ThirdPartyCardLinkOtherPermanentErrorScreen = () => (
  <FailureScreen
    name="ThirdPartyCardLinkOtherPermanentErrorScreen"
    testId="other_permanent"
    imageName={ImageName.CLOUD}
    copy={REASON[Reason.OTHER_PERMANENT]}
    details={{ cardLinkingErrorCategory: useAppSelector(selectCardLinkingErrorCategory) }}
    primary={useAddCard()}
  />
);

const ThirdPartyCardLinkSuspiciousErrorScreen = () => (
  <FailureScreen
    name="ThirdPartyCardLinkSuspiciousErrorScreen"
    testId="user_is_fraud_blocked"
    imageName={ImageName.SKULL_PURPLE}
    copy={REASON[Reason.FRAUD_BLOCKED]}
    details={{ cardLinkingErrorCategory: Reason.FRAUD_BLOCKED }}
    primary={{ event: AnalyticEvents.ERROR_SCREEN_CHAT_TO_FENU_PRESS, act: useHelpFlow() }}
  />
);

type Category = typeof Reason.CARD_BLOCKED | typeof Reason.CARD_INACTIVE;

const ThirdPartyCardLinkTransactionErrorScreen = ({ category }: { category: Category }) => (
  <FailureScreen
    name="ThirdPartyCardLinkTransactionErrorScreen"
    testId="card_inactive"
    imageName={ImageName.CLOUD}
    copy={REASON[category]}
    details={{ cardLinkingErrorCategory: category }}
    primary={useAddCard()}
    secondary={{ event: AnalyticEvents.ERROR_SCREEN_ILL_CONTACT_MY_BANK_PRESS }}
  />
);
