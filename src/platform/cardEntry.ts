import type { ComponentType, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What has been typed so far. */
export type CardReport = {
  complete: boolean;
  brand?: string;
  last4?: string;
  /** 1 to 12. */
  expiryMonth?: number;
  /** Two digits. */
  expiryYear?: number;
  postalCode?: string;
  /** The full number and the security code, only when they are asked for. They may be logged and kept nowhere. */
  number?: string;
  cvc?: string;
};

export type CardFieldHandle = { focus(): void; blur(): void; clear(): void };

export type CardTextStyle = {
  textColor: string;
  placeholderColor: string;
  textErrorColor: string;
  fontSize: number;
};

export type CardFieldProps = {
  publishableKey: string;
  onChange: (report: CardReport) => void;
  onFocus?: () => void;
  withFullDetails?: boolean;
  textStyle: CardTextStyle;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<CardFieldHandle>;
};

/** One field for number, expiry, security code and postal code. What was typed goes with it. */
export declare const CardField: ComponentType<CardFieldProps>;

type Refusal = { error: { stripeErrorCode?: string; declineCode?: string; message?: string } };

/** Hands the card in the field to its processor. The app gets no more than names for it, or an error, but none thrown. */
export type CardEntry = {
  createPaymentMethod(
    postalCode: string,
  ): Promise<{ paymentMethod: { id: string }; error?: undefined } | Refusal>;
  confirmSetupIntent(
    clientSecret: string,
    postalCode: string,
  ): Promise<{ setupIntent: { id: string; paymentMethodId?: string }; error?: undefined } | Refusal>;
};

export declare const cardEntry: CardEntry;
