/*
 * Draws the active Stripe card that pays, with a link to update it and, unless the caller opts
 * out, one to add another. Both links log a tap with the caller's entry point and then open a card
 * page, handing it the route and params to go to on success. The component keeps no state of its
 * own: the card and the error come in as props, and any other kind of card leaves just an empty,
 * styled view.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { PaymentPlatform, PaymentStatus } from '@/config/enumerations';
import { ProviderLogo } from '@/features/card/addMoney/ProviderLogo';
import { CardEvents } from '@/features/card/state/cardEvents';
import type { SubscriptionPaymentCard } from '@/features/card/state/cardRecords';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { Touchable } from '@/ui/buttons/Touchable';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { toStartCase } from '@/utils/text';
import { paymentCardCopy as copy } from './paymentCardCopy';

type Props = {
  /**
   * May be missing, for instance while the store has none; the block is then an empty view.
   */
  card?: SubscriptionPaymentCard;
  /** Why the card can't be charged. A press on it leads to another card. */
  errorMessage?: string;
  /**
   * Handed to the card page that opens, as its target after a success.
   */
  onUpdateSuccessGoToRoute: RouteName;
  /**
   * Has to hold whatever the target route can't do without. The paying page gives its cardState
   * here, as it shows nothing without a reason.
   */
  onUpdateSuccessParams?: object;
  /** The page on which it stands, for the logs. */
  entryPoint: RouteName;
  /** Without the way to one more card. */
  ignoreAlternateCard?: boolean;
  /**
   * Touches the heading alone, whereas style applies to the whole block.
   */
  headerStyle?: StyleProp<TextStyle>;
  /**
   * Goes on the empty view as well, so a margin given here takes up room even when no card is
   * shown.
   */
  style?: StyleProp<ViewStyle>;
};

/** The card that pays, and the ways to another one. */
export function CreditBuilderCardPaymentCard({
  card,
  errorMessage,
  onUpdateSuccessGoToRoute,
  onUpdateSuccessParams,
  entryPoint,
  ignoreAlternateCard,
  headerStyle,
  style,
}: Props) {
  const navigation = useStackNavigation();
  // Covers a missing card too, since undefined is not STRIPE. Past this point TypeScript knows
  // that card is there, and the code below reads it without a check.
  if (card?.platform !== PaymentPlatform.STRIPE || card.status !== PaymentStatus.ACTIVE) {
    return <View style={style} />;
  }

  // Shared by update and add, so both lead back to the same place. The spread comes first, which
  // lets the two keys after it win over equal ones in sideways.
  const wayBack = {
    ...sideways,
    onSuccessGoToRoute: onUpdateSuccessGoToRoute,
    onSuccessParams: onUpdateSuccessParams,
  };
  // Serves the link beside the card and the press on the error block alike; the logs get the same
  // event for both.
  const update = () => {
    logEventDeprecated(CardEvents.CREDIT_BUILDER_CARD_UPDATE_PAYMENT_CARD_TAPPED, { entryPoint });
    navigation.navigate(Routes.CreditBuilderCardOnboardingUpdateSubscriptionCardScreen, wayBack);
  };
  // Reached through the alternate card link alone, so ignoreAlternateCard shuts it off.
  const add = () => {
    logEventDeprecated(CardEvents.CREDIT_BUILDER_CARD_ADD_PAYMENT_CARD_TAPPED, { entryPoint });
    navigation.navigate(Routes.CreditBuilderCardOnboardingAddSubscriptionCardScreen, wayBack);
  };

  return (
    <View style={[styles.block, style]}>
      <Header uppercase size={22} weight={HeaderWeight.BOLD} style={headerStyle}>
        {copy.PAYMENT_METHOD_TITLE}
      </Header>
      <View style={styles.card}>
        <ProviderLogo provider={card.provider} width={50} height={32} />
        <View style={styles.name}>
          <Text size={TextSize.BODY} weight={TextWeight.MEDIUM}>
            {toStartCase(card.provider ?? '')}
          </Text>
          <Text color={rebrandColors.grey}>{`${copy.ASTERISK}${card.last4Digits ?? ''}`}</Text>
        </View>
        <Link label={copy.UPDATE_CARD} onPress={update} />
      </View>
      {!ignoreAlternateCard && <Link label={copy.ALTERNATE_CARD} onPress={add} />}
      {errorMessage && <ErrorBlock msg={errorMessage} onPress={update} />}
    </View>
  );
}

/**
 * Declared after the component that uses it, which works because it is first read on render, when
 * the module has been evaluated.
 */
const Link = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable accessibilityRole="link" reach={10} onPress={onPress} style={styles.link}>
    <Text size={TextSize.BODY} color={rebrandColors.blue}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  block: { gap: Spacing.S },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
  name: { flex: 1 },
  link: { alignSelf: 'center', padding: 2 },
});
