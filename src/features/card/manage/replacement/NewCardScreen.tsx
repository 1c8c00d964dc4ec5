/*
 * Tells the user where the new card goes and how much credit moves with it, then leads on to the
 * success page. All of it is read from the store: the address through formatAddress, the balance
 * through trimmedNumber. Nothing is chosen or sent here, as the ticked box takes no touches and
 * the button does no more than navigate.
 */
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { PageSection } from '@/features/card/addMoney/PageSection';
import { LeftToSpendCard } from '@/features/card/onSpend/card/LeftToSpendCard';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectCreditBuilderCardBalance } from '@/features/card/state/cardSelectors';
import { selectShippingAddress } from '@/features/profile/addresses/addressesSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { CheckBox } from '@/ui/choices/CheckBox';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { trimmedNumber } from '@/utils/money';
import { formatAddress } from './addressList';
import { replacementCopy } from './replacementCopy';

const copy = replacementCopy.NEW_CARD;

/** A blocked card has its successor already: this page tells where it goes. */
export default function NewCardScreen() {
  const navigation = useStackNavigation();
  // Undefined as long as no shipping address is known. formatAddress then falls back to an empty
  // object and gives an empty label; a full address reads like '12 Oak St, TX 78701'.
  const address = useAppSelector(selectShippingAddress)?.address;
  // Left without a default: both 0 and undefined drop the balance sentence below, though the
  // section's title stays.
  const balance = useAppSelector(selectCreditBuilderCardBalance);
  // Logs the page once on opening, and not on each render.
  useOnOpen(() => logEventDeprecated(CardEvents.NEW_CARD_PAGE_LOAD));
  // The button uses replace, so this page leaves the stack and going back from the success page
  // doesn't return to it.
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      contentContainerStyle={styles.content}
      FixedFooter={
        <Button
          label={copy.CTA}
          onPress={() => navigation.replace(Routes.CreditBuilderCardOrderNewCardSuccess)}
        />
      }
    >
      <PageHeading title={copy.TITLE} text={copy.DESCRIPTION} />
      <LeftToSpendCard />
      <PageSection title={copy.CHECK_THIS}>
        <View style={styles.fixed}>
          <CheckBox
            isBoxed
            isChecked
            label={formatAddress(address)}
            labelProps={{ hasRichText: false }}
            labelSize={TextSize.BODY}
          />
        </View>
      </PageSection>
      <PageSection title={copy.YOUR_BALANCE}>
        {balance ? (
          <Text size={TextSize.BODY} lineHeight={22}>
            {copy.BALANCE_TEXT(trimmedNumber(balance))}
          </Text>
        ) : null}
      </PageSection>
    </ScreenTemplate>
  );
}

/**
 * The styles are built once for the module, so renders share the same objects.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.XS, padding: Spacing.S },
  // It tells, and can't be changed.
  fixed: { pointerEvents: 'none' },
});
