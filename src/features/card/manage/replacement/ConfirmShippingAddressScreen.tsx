/*
 * Lets the user tick the address for a free replacement and confirm it, or go and add another one.
 * It shares its logic with the paying page: useReplacementReason checks the route param, and
 * useShippingChoice keeps the ticked address and supplies both button handlers. Here there is no
 * fee and no payment card, so only the balance is read from the store directly.
 */
import { StyleSheet } from 'react-native';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { PageSection } from '@/features/card/addMoney/PageSection';
import type { CreditBuilderCardCardState } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectCreditBuilderCardBalance } from '@/features/card/state/cardSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { trimmedNumber } from '@/utils/money';
import { Addresses } from './Addresses';
import { replacementCopy } from './replacementCopy';
import { useReplacementReason } from './useReplacementReason';
import { useShippingChoice } from './useShippingChoice';

/**
 * Makes the route name and its param known to the typed navigation; a caller that leaves out
 * cardState fails to compile.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardConfirmShippingAddress: { cardState: CreditBuilderCardCardState };
  }
}

const copy = replacementCopy.CONFIRM_SHIPPING_ADDRESS;
const events = {
  confirm: CardEvents.CBC_CONFIRM_SHIPPING_ADDRESS_SCREEN_PRIMARY_BTN_TAPPED,
  change: CardEvents.CBC_CONFIRM_SHIPPING_ADDRESS_SCREEN_CHANGE_ADDRESS_LINK_TAPPED,
};

/** Where a new card goes that costs nothing. */
export default function ConfirmShippingAddressScreen({
  route: { params },
}: ScreenProps<'CreditBuilderCardConfirmShippingAddress'>) {
  // The param is checked at run time too, since the page is of no use without a reason to pass on
  // to the passcode step.
  const cardState = useReplacementReason(params?.cardState);
  const route = Routes.CreditBuilderCardConfirmShippingAddress;
  // Called even while cardState is undefined, because a hook can't be skipped on some renders. The
  // empty page below keeps confirm out of reach in that case.
  const { picker, confirm, change } = useShippingChoice({ route, events, cardState });
  // An unknown balance is shown as 0, and the balance section stays in place.
  const balance = useAppSelector(selectCreditBuilderCardBalance) ?? 0;
  if (!cardState) return null;

  return (
    <ScreenTemplate
      hasBackButton
      contentContainerStyle={styles.content}
      FixedFooter={
        <>
          <Button label={copy.CTA} disabled={!picker.selectedAddress} onPress={confirm} />
          <SecondaryButton label={copy.CHANGE_ADDRESS} onPress={change} />
        </>
      }
    >
      <PageHeading title={copy.TITLE} text={copy.DESCRIPTION} />
      <Addresses {...picker} />
      <PageSection title={copy.YOUR_BALANCE}>
        <Text hasRichText size={TextSize.BODY} lineHeight={22}>
          {copy.YOUR_BALANCE_DESCRIPTION(trimmedNumber(balance))}
        </Text>
      </PageSection>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.XS, padding: Spacing.S } });
