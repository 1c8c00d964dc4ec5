/*
 * Draws the blue face of a card that can be used, by filling the slots of FramedCard. The balance
 * and its caption lie below the logo, the page header's band serves as decoration, and the corners
 * hold the virtual label and the cashback badge. The small components read the store themselves,
 * so the face only puts them together.
 */
import { StyleSheet, View } from 'react-native';

import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { CardEvents } from '@/features/card/state/cardEvents';
import {
  selectCreditBuilderCardCashback,
  selectCreditBuilderCardIsPhysicalCard,
} from '@/features/card/state/cardSelectors';
import { SpendScreenHeader } from '@/features/money/spend/SpendScreenHeader';
import { TutorialItem } from '@/features/shell/tutorial/TutorialItem';
import { TutorialElementId } from '@/features/shell/tutorial/tutorialSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { rebrandColors } from '@/ui/tokens/colors';
import { CardBalance } from './CardBalance';
import { CardLabel } from './CardLabel';
import { CashbackBarMini } from './CashbackBarMini';
import { cardFaceCopy as copy } from './cardFaceCopy';
import { FramedCard } from './FramedCard';
import { CardCaption, type StateCardProps } from './stateCards';
import { useCardScale } from './useCardScale';
import { usePressOnCard } from './useStackPlace';

/**
 * LeftToSpendCard calls this as a plain function, so it must not use hooks: they would count as
 * the caller's and change in number with the card's state. Anything that needs a hook belongs in a
 * child, as with Band and Cashback.
 */
export const ActiveCard = ({ style }: StateCardProps) => (
  <FramedCard
    testID="active_cbc_card"
    style={style}
    color={rebrandColors.blue}
    label={<VirtualLabel />}
    logo={{ color: rebrandColors.white, textColor: rebrandColors.blue }}
    decoration={<Band />}
    corner={<Cashback />}
  >
    <TutorialItem elementId={TutorialElementId.CBC_AVAILABLE_CREDIT_INDICATOR} style={styles.balance}>
      <CardBalance color={rebrandColors.white} />
      <CardCaption color={rebrandColors.white}>{copy.LEFT_TO_SPEND}</CardCaption>
    </TutorialItem>
  </FramedCard>
);

/** The page's own band, as large as the card is. */
function Band() {
  // A transform leaves the layout size alone and shrinks toward its origin. From the center, a
  // band 300 wide at scale 0.9 would start 15 points too far right; from the top left it stays in
  // place.
  const scale = useCardScale();
  return (
    <View style={[styles.band, { transform: [{ scale }] }]}>
      <SpendScreenHeader />
    </View>
  );
}

function VirtualLabel() {
  // An unknown value counts as virtual too, since only a truthy one hides the label.
  const isPhysical = useAppSelector(selectCreditBuilderCardIsPhysicalCard);
  return isPhysical ? null : <CardLabel value={copy.VIRTUAL} />;
}

function Cashback() {
  const navigation = useStackNavigation();
  const pressOnCard = usePressOnCard();
  const isShown = useIsInFeatureFlag(FeatureFlag.CBC_SPEND_BASED_SUBSCRIPTION_DISCOUNT_AS_CASHBACK);
  const cashback = useAppSelector(selectCreditBuilderCardCashback);
  // Comes after the hooks, which have to run on each render. Without the flag or the cashback
  // there is no tutorial target either.
  if (!isShown || !cashback) return null;
  return (
    <TutorialItem elementId={TutorialElementId.CBC_CASHBACK_ICON}>
      <CashbackBarMini
        cashback={cashback}
        {...pressOnCard(() => {
          logEventDeprecated(CardEvents.CBC_CASHBACK_BAR_MINI, { action: 'tapped' });
          navigation.navigate(Routes.CreditBuilderCardCashbackDrawerActive);
        })}
      />
    </TutorialItem>
  );
}

const styles = StyleSheet.create({
  balance: { alignItems: 'center' },
  band: { width: '100%', height: '100%', transformOrigin: 'top left' },
});
