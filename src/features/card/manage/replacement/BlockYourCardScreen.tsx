/*
 * Explains what happens to the old card and sends the holder on to the right next step. The card
 * state, taken from the route params through useReplacementReason, picks the wording and travels
 * on to the next screen. The feature flag and the replacement fees then choose between three
 * routes: passcode, payment or shipping address. Nothing is blocked on this page; it only logs and
 * navigates.
 */
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { PageSection } from '@/features/card/addMoney/PageSection';
import { LeftToSpendCard } from '@/features/card/onSpend/card/LeftToSpendCard';
import {
  CreditBuilderCardCardState as CardState,
  CreditBuilderCardAction,
} from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectCreditBuilderCardReplacementFees } from '@/features/card/state/cardSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { replacementCopy } from './replacementCopy';
import { useReplacementReason } from './useReplacementReason';

declare module '@/navigation/routes' {
  interface RouteParams {
    /** Why there is to be a new card, as on the pages that follow. */
    CreditBuilderCardBlockCard: { cardState: CardState };
  }
}

/** What becomes of the old card, before anything is done. */
export default function BlockYourCardScreen({
  navigation,
  route: { params },
}: ScreenProps<'CreditBuilderCardBlockCard'>) {
  // Without a usable reason the page renders nothing. The hooks below still have to run before
  // that early return, because React needs the same hooks in the same order on each render.
  const cardState = useReplacementReason(params?.cardState);
  const hasFees = useIsInFeatureFlag(FeatureFlag.CBC_REISSUANCE_FLOW_WITH_CHANGEABLE_ADDRESS_AND_FEE);
  // Stays undefined while there are no fees in the store, which the choice of route below treats
  // like a fee that doesn't apply.
  const isFeeApplicable = useAppSelector(selectCreditBuilderCardReplacementFees)?.isApplicable;
  if (!cardState) return null;

  // Only a damaged card gets the replacement wording; any other state gets the blocking one.
  const copy = replacementCopy[cardState === CardState.DAMAGED ? 'REPLACE_CARD' : 'BLOCK_CARD'];
  // Both events carry the same two facts, the card state and the flag, under different names and
  // shapes.
  const goOn = () => {
    logEventDeprecated(CardEvents.BLOCK_LOST_CARD, { cardState, isNewFlow: hasFees });
    logEventDeprecated(CardEvents.CBC_BLOCK_YOUR_CARD_SCREEN_PRIMARY_BTN_TAPPED, {
      context: { cardState, isInCardReissuanceFeeTest: hasFees },
    });
    // With the flag off, the passcode screen gets the action to set the status. With it on, an
    // applicable fee leads to the payment screen and otherwise the address is confirmed first.
    // Each route uses replace, so going back from the next screen doesn't return to this page.
    if (!hasFees) {
      const action = CreditBuilderCardAction.SET_STATUS;
      navigation.replace(Routes.CreditBuilderCardActionWithPasscodeScreen, { action, cardState });
    } else if (isFeeApplicable)
      navigation.replace(Routes.CreditBuilderCardConfirmAndPayScreen, { cardState });
    else navigation.replace(Routes.CreditBuilderCardConfirmShippingAddress, { cardState });
  };
  return (
    <ScreenTemplate
      hasBackButton
      hasCloseButton
      contentContainerStyle={styles.content}
      FixedFooter={<Button label={copy.CTA} onPress={goOn} />}
    >
      <PageHeading title={copy.TITLE} text={copy.DESCRIPTION} />
      <LeftToSpendCard cardStateOverride={cardState} />
      <PageSection title={copy.BREAKDOWN}>
        {copy.BREAKDOWN_ITEMS.map((item, index) => (
          <View key={item} style={styles.item}>
            <View style={styles.badge}>
              <View aria-hidden style={StyleSheet.absoluteFill}>
                <Image name={ImageName.BADGE_GREEN} width={BADGE} height={BADGE} />
              </View>
              <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
                {index + 1}
              </Text>
            </View>
            <Text size={TextSize.BODY} lineHeight={22} style={styles.words}>
              {item}
            </Text>
          </View>
        ))}
      </PageSection>
    </ScreenTemplate>
  );
}

/**
 * The component reads this only when it renders, after the module has loaded, but the styles below
 * read it at once, so it has to stay above them. Picture and box share it, which keeps the number
 * centred on the badge.
 */
const BADGE = 44;

/**
 * The item text takes the width left beside the badge, so long lines wrap instead of overflowing.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.S, padding: Spacing.S },
  item: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  badge: { width: BADGE, height: BADGE, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
});
