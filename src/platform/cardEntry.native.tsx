/*
 * Takes a card through Stripe's native field, or through the practice field if the key is no
 * Stripe key outside production. CardField chooses by the key, while the two calls ask the
 * practice module whether the card is there. Whatever is thrown on the way becomes an answer with
 * an error.
 */
import { buildConfig } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import type { CardEntry, CardFieldProps } from './cardEntry';
import * as practice from './practiceCardEntry';

/**
 * Loaded at the first call, so a practice field is drawn without it.
 */
const kit = (): typeof import('@stripe/stripe-react-native') => require('@stripe/stripe-react-native');

/** The local backend has no key for the kit: a phone that is tried out with it gets the browser's field. */
const isForPractice = (publishableKey: string) =>
  buildConfig.ENV !== ENVIRONMENT.PRODUCTION && !publishableKey.startsWith('pk_');

const card = (postalCode: string) => ({
  paymentMethodType: 'Card' as const,
  paymentMethodData: { billingDetails: { address: { postalCode } } },
});

async function safely<Answer>(ask: () => Promise<Answer>) {
  try {
    // Without this await, a rejection would get past the catch.
    return await ask();
  } catch (error) {
    return { error: { message: String(error) } };
  }
}

export const cardEntry: CardEntry = {
  createPaymentMethod: postalCode =>
    safely(async () => {
      if (practice.isTypedHere()) return practice.cardEntry.createPaymentMethod(postalCode);
      // Loading the kit happens inside safely too, so a failing require also ends as an error.
      const { paymentMethod, error } = await kit().createPaymentMethod(card(postalCode));
      return error ? { error } : { paymentMethod: { id: paymentMethod.id } };
    }),

  confirmSetupIntent: (clientSecret, postalCode) =>
    safely(async () => {
      if (practice.isTypedHere()) return practice.cardEntry.confirmSetupIntent(clientSecret, postalCode);
      const { setupIntent, error } = await kit().confirmSetupIntent(clientSecret, card(postalCode));
      if (error) return { error };
      // The payment method may be missing from the intent; its id is then undefined.
      return { setupIntent: { id: setupIntent.id, paymentMethodId: setupIntent.paymentMethod?.id } };
    }),
};

export function CardField(props: CardFieldProps) {
  const { publishableKey, onChange, onFocus, withFullDetails, textStyle, ...rest } = props;
  if (isForPractice(publishableKey)) return <practice.CardField {...props} />;
  const { CardField: KitField, StripeProvider } = kit();
  // The kit may give null for the expiry, where a report has undefined, and the year is cut to two
  // digits: 2031 % 100 is 31, and 31 stays 31. Its onFocus also comes with null, when the focus
  // leaves the field, and that is not passed on.
  return (
    <StripeProvider publishableKey={publishableKey}>
      <KitField
        {...rest}
        postalCodeEnabled
        cardStyle={textStyle}
        dangerouslyGetFullCardDetails={withFullDetails}
        onCardChange={({ expiryMonth, expiryYear, ...report }) =>
          onChange({
            ...report,
            expiryMonth: expiryMonth ?? undefined,
            expiryYear: expiryYear ? expiryYear % 100 : undefined,
          })
        }
        onFocus={field => field && onFocus?.()}
      />
    </StripeProvider>
  );
}
