import { View } from 'react-native';
import { providerImages } from '@/config/appConstants';
import { PaymentCardProvider } from '@/config/enumerations';
import { Image } from '@/ui/pictures/Image';

type Props = { provider?: string; width: number; height: number };

/** The logo on a payment card; a plain card for whoever has none. */
export function ProviderLogo({ provider = '', width, height }: Props) {
  const known = providerImages[provider.toLowerCase() as PaymentCardProvider];
  const uri = known ?? providerImages[PaymentCardProvider.OTHER];
  return (
    <View aria-hidden>
      <Image source={{ uri }} width={width} height={height} resizeMode="contain" />
    </View>
  );
}
