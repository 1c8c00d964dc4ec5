import type { RouteName } from '@/navigation/routes';
import type { CardLinkingIntent, CardLinkPurpose } from '../paymentEnums';

export type CardLinkDrawerParams = {
  cardLinkPurpose: CardLinkPurpose[];
  cardLinkingIntent: CardLinkingIntent;
  /** Of the card that is to be confirmed. */
  last4Digits?: string;
  /** In place of the usual one. */
  description?: string;
  onSuccessGoToRoute?: RouteName;
  onSuccessParams?: object;
  onSuccessNavigation?: { pop?: boolean; goBack?: boolean };
  onSuccessCallback?: () => void;
  /** At every press of the button that links, and once more when the card is linked. */
  onSubmitCallback?: () => void;
  /** Asks which address the card belongs to. */
  confirmAddressVariant?: boolean;
};

declare module '@/navigation/routes' {
  interface RouteParams {
    CardLinkDrawer: CardLinkDrawerParams;
  }
}
