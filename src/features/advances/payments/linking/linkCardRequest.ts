import type { RouteName } from '@/navigation/routes';
import type { AnyAction } from '@/state/reducer';
import type { CardLinkingIntent, CardLinkPurpose } from '../paymentEnums';
import type { CardData } from '../paymentRecords';

type WarningSteps = { modal?: () => void; interstitial?: () => void };

/** How any feature asks for a card to be linked. */
export type LinkCardRequest = {
  cardLinkPurpose: CardLinkPurpose[];
  /** Only a new card for advances brings the main bank account along. */
  cardLinkIntent?: CardLinkingIntent;
  cardData?: CardData;
  /** A card that the backend holds already, for advances. */
  encryptedCardId?: string | null;
  /** Whoever's address doesn't fit is led to mend it. True where it is left out. */
  shouldHandleAvsErrors?: boolean;
  /** Lets the new subscription card serve advances one day. */
  storeEncryptedCards?: boolean;
  /** Shows the warning that the card is a prepaid one, and goes on from its answer: as a modal, or as a page. */
  presentCardTypeWarning?: {
    onWarningCallback: WarningSteps;
    onWarningResolutionButtonPress: WarningSteps;
  };
  /** True where it is left out. */
  showSuccessSnackbar?: boolean;
  onSuccessSnackbarLabel?: string;
  onSuccessCallback?: () => unknown;
  onSuccessNavigation?: { pop?: boolean; goBack?: boolean };
  onSuccessGoToRoute?: RouteName;
  onSuccessParams?: object;
  /** A request that must do well before the card counts as linked, and the types by which it ends. */
  onCardLinkSuccessCallback?: { request: AnyAction; success: string; failure: string };
  onFailureCallback?: () => unknown;
};
