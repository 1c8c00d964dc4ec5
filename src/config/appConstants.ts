import { buildConfig } from './buildConfig';
import { PaymentCardProvider } from './enumerations';

/** How long a closed account waits before it is deleted. */
export const DAYS_IN_PENDING_DELETION = 30;

const picture = (name: string) => `${buildConfig.CONTENT_URL}/images/providers/provider-${name}.png`;

/** The logos of payment cards. A provider that is missing has none. */
export const providerImages: Partial<Record<PaymentCardProvider, string>> = {
  [PaymentCardProvider.MASTERCARD]: picture('mastercard-large'),
  [PaymentCardProvider.VISA]: picture('visa-large'),
  [PaymentCardProvider.OTHER]: picture('generic-large'),
  [PaymentCardProvider.CREDIT_BUILDER]: picture('creditbuilder-large2'),
};

export const providerImagesRounded: Partial<Record<PaymentCardProvider, string>> = {
  [PaymentCardProvider.MASTERCARD]: picture('mastercard-rounded-large'),
  [PaymentCardProvider.VISA]: picture('visa-rounded-large'),
  [PaymentCardProvider.OTHER]: picture('generic-large'),
};
