/*
 * Shows the reissuance fee, the shipping addresses, the balance and the paying card, and ends in a
 * button that hands over to the passcode step. The reason for the replacement comes in as a route
 * param, is checked by useReplacementReason and travels on through useShippingChoice. That hook
 * also holds the ticked address, which the list and the button both read through the picker.
 * Amounts and the card come from the store, and the top-up sources are requested whenever the page
 * gains focus.
 */
import { StyleSheet, View } from 'react-native';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { PageSection } from '@/features/card/addMoney/PageSection';
import { getCreditBuilderCardTopupSources } from '@/features/card/state/cardActions';
import type { CreditBuilderCardCardState } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import {
  selectCreditBuilderCardBalance,
  selectCreditBuilderCardReplacementFees,
  selectCreditBuilderCardTopupCard,
} from '@/features/card/state/cardSelectors';
import { type ScreenProps, useOnFocus } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { trimmedNumber } from '@/utils/money';
import { Addresses } from './Addresses';
import { CreditBuilderCardPaymentCard } from './CreditBuilderCardPaymentCard';
import { replacementCopy } from './replacementCopy';
import { useReplacementReason } from './useReplacementReason';
import { useShippingChoice } from './useShippingChoice';

/**
 * Adds this page's param to the shared route map, so that ScreenProps and the params read below
 * are type-checked. It is gone at run time, so the value itself still has to pass
 * useReplacementReason.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardConfirmAndPayScreen: { cardState: CreditBuilderCardCardState };
  }
}

const copy = replacementCopy.CONFIRM_AND_PAY;
/**
 * Serves three ends: the place to return to after an address is added, the one to return to after
 * the card is updated, and the entry point in the logs.
 */
const route = Routes.CreditBuilderCardConfirmAndPayScreen;
const events = {
  confirm: CardEvents.CBC_CONFIRM_AND_PAY_SCREEN_PRIMARY_BTN_TAPPED,
  change: CardEvents.CBC_CONFIRM_AND_PAY_SCREEN_CHANGE_ADDRESS_LINK_TAPPED,
};

/** What a new card costs, who pays it, and where it goes. */
export default function ConfirmAndPayScreen({
  route: { params },
}: ScreenProps<'CreditBuilderCardConfirmAndPayScreen'>) {
  const dispatch = useAppDispatch();
  // Undefined for anything but stolen, lost or damaged; the hook then replaces this page with the
  // one that asks for the reason.
  const cardState = useReplacementReason(params?.cardState);
  const { picker, confirm, change } = useShippingChoice({ route, events, cardState });
  // A missing fee gives NaN and then 0, as does an amount that is no number, while '5.00' gives 5.
  // The copy can therefore count on a real number.
  const fee = Number(useAppSelector(selectCreditBuilderCardReplacementFees)?.amount) || 0;
  const balance = useAppSelector(selectCreditBuilderCardBalance) ?? 0;
  const card = useAppSelector(selectCreditBuilderCardTopupCard);
  // Tied to focus and not to the first opening, so coming back from the card update requests the
  // sources again.
  useOnFocus(() => {
    dispatch(getCreditBuilderCardTopupSources.request());
  });
  // Has to stay below the hooks: React needs the same ones in the same order on each render, with
  // or without a reason.
  if (!cardState) return null;

  return (
    <ScreenTemplate
      hasBackButton
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button hasRichText label={copy.CTA(fee)} disabled={!picker.selectedAddress} onPress={confirm} />
      }
    >
      <PageHeading title={copy.TITLE} text={copy.DESCRIPTION} />
      <PageSection title={copy.FEES}>
        <View style={styles.fee}>
          <Text size={TextSize.BODY}>{copy.FEE_DESCRIPTION}</Text>
          <Text hasRichText size={TextSize.BODY} weight={TextWeight.BOLD}>
            {copy.FEE_AMOUNT(fee)}
          </Text>
        </View>
      </PageSection>
      <PageSection
        title={copy.SHIPPING_ADDRESS}
        Link={
          <Touchable accessibilityRole="link" reach={12} onPress={change}>
            <Text size={TextSize.BODY} color={rebrandColors.blue}>
              {copy.CHANGE_ADDRESS}
            </Text>
          </Touchable>
        }
      >
        <Addresses {...picker} />
      </PageSection>
      <PageSection title={copy.YOUR_BALANCE}>
        <Text hasRichText size={TextSize.BODY} lineHeight={22}>
          {copy.YOUR_BALANCE_DESCRIPTION(trimmedNumber(balance))}
        </Text>
      </PageSection>
      <CreditBuilderCardPaymentCard
        ignoreAlternateCard
        card={card}
        entryPoint={route}
        onUpdateSuccessGoToRoute={route}
        onUpdateSuccessParams={{ cardState }}
        style={styles.card}
      />
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.XS, padding: Spacing.S },
  fee: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
  card: { marginTop: Spacing.XS },
});
