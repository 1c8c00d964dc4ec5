/*
 * Shows the card an advance is repaid with, or an offer to add one, and opens the drawer where a
 * card is linked. All it knows comes from the store: a spinner while the payment methods load,
 * then either a usable card or none. That one decision sets the picture, both texts, the button's
 * label and the logged flag. Nothing is reported back to the page around it, which reads the same
 * selectors itself.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { providerImagesRounded } from '@/config/appConstants';
import type { PaymentCardProvider } from '@/config/enumerations';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { AccessoryButton } from '@/ui/buttons/Button';
import { LineIcon } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Image } from '@/ui/pictures/Image';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { CardLinkingIntent, CardLinkPurpose } from '../paymentEnums';
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import type { CardDetails } from '../paymentRecords';
import {
  selectActiveSalaryAdvanceCardDetails,
  selectIsActiveSalaryAdvanceCardUsable,
  selectPaymentMethodsLoading,
} from '../paymentsSlice';

const copy = paymentMethodsCopy.PaymentMethodsAdvanceRepaymentScreen;
/**
 * Shared by the provider's picture, both fallback icons and the spinner, so the row keeps its
 * measure whichever of them is shown.
 */
const SIDE = 40;

/** "08/2029" */
const toExpiry = ({ expiryMonth, expiryYear }: CardDetails) =>
  expiryMonth && expiryYear && `${String(expiryMonth).padStart(2, '0')}/${expiryYear}`;

/** The card that advances are repaid with, and the way to another one. */
export function PaymentMethodsSection() {
  const navigation = useStackNavigation();
  const isLoading = useAppSelector(selectPaymentMethodsLoading);
  const isUsable = useAppSelector(selectIsActiveSalaryAdvanceCardUsable);
  const details = useAppSelector(selectActiveSalaryAdvanceCardDetails);
  // Has to stay below the selectors: returning before a hook would change the number of hooks
  // between renders, which React does not allow.
  if (isLoading) return <LoadingSpinner style={styles.spinner} />;

  // A card can be known and yet not usable. It is dropped here, so the user is asked for a new one
  // instead of seeing one that cannot pay.
  const card = isUsable ? details : undefined;
  // The intent is ADD_NEW even where a card is shown, as updating means linking another one. It is
  // linked for advances alone, so the subscription is not among its purposes.
  const openDrawer = () => {
    logEvent({
      route: Routes.CardLinkDrawer,
      component: 'repay_cash_advance_add_new_card',
      action: AnalyticsEventAction.TAPPED,
      // The reports know it the wrong way round.
      extra: { isUpdating: !card },
    });
    navigation.navigate(Routes.CardLinkDrawer, {
      cardLinkingIntent: CardLinkingIntent.ADD_NEW,
      cardLinkPurpose: [CardLinkPurpose.SALARY_ADVANCE],
      onSuccessNavigation: { pop: true, goBack: false },
    });
  };
  // Digits 4242 with month 8 and year 2029 give "****4242 08/2029". If the month or the year is
  // missing, toExpiry gives something falsy, which the filter removes, and "****4242" stands
  // without a trailing space.
  const [title, subtitle] = card
    ? [card.provider.toUpperCase(), [`****${card.last4Digits}`, toExpiry(card)].filter(Boolean).join(' ')]
    : [copy.ADD_CARD, copy.TO_REPAY];

  return (
    <View style={styles.row}>
      {card ? (
        <ProviderPicture provider={card.provider} />
      ) : (
        <SVGComponent name={SVGName.CREDIT_CARD} width={SIDE} height={SIDE} />
      )}
      <View style={styles.texts}>
        <Text size={TextSize.BODY} weight={TextWeight.MEDIUM}>
          {title}
        </Text>
        <Text color={colorRoles.content.secondary}>{subtitle}</Text>
      </View>
      <AccessoryButton
        label={card ? copy.CTA.SECONDARY_UPDATE : copy.CTA.SECONDARY_ADD}
        onPress={openDrawer}
      />
    </View>
  );
}

function ProviderPicture({ provider }: { provider: string }) {
  // The keys are in lower case, and the cast checks nothing: a provider without a picture gives
  // undefined and gets the generic icon.
  const uri = providerImagesRounded[provider.toLowerCase() as PaymentCardProvider];
  return uri ? <Image source={{ uri }} width={SIDE} height={SIDE} /> : <GenericCardIcon />;
}

/**
 * Declared below its user, which works because it is read at rendering, when the module has long
 * been evaluated. The same goes for the styles.
 */
const GenericCardIcon = () => (
  <View style={styles.generic}>
    <LineIcon name={LineIconName.CARD} />
  </View>
);

const styles = StyleSheet.create({
  spinner: { width: SIDE, height: SIDE, alignSelf: 'center', marginVertical: Spacing.XXS },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, paddingVertical: Spacing.XXS },
  texts: { flex: 1 },
  generic: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIDE / 2,
    backgroundColor: colorRoles.background.secondary,
  },
});
