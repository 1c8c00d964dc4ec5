/*
 * Draws an unfinished card that, when pressed, leads to the set-up of the real one. On opening it
 * logs that a subscriber without a card has seen it, and asks the store for the card's details. A
 * press first dismisses the awareness prompt and then goes to the intro screen. The card's box and
 * its heading are both sized from the window's width, so they grow and shrink together.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useRecordAndDismissAwarenessPrompt } from '@/features/card/state/awarenessPrompt';
import { getCreditBuilderCardDetails } from '@/features/card/state/cardActions';
import { CardEvents } from '@/features/card/state/cardEvents';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { TutorialItem } from '@/features/shell/tutorial/TutorialItem';
import { TutorialElementId } from '@/features/shell/tutorial/tutorialSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import { cardFaceCopy } from '../card/cardFaceCopy';
import { FenuCard } from '../card/FenuCard';
import { cardBox } from '../card/FramedCard';
import { scaleOnCard } from '../card/useCardScale';
import { usePressOnCard } from '../card/useStackPlace';

const copy = cardFaceCopy.FENU_CARD;
/**
 * The heading's size at a scale of 1, before it is fitted to the card.
 */
const HEADER_SIZE = 52;

/** Reminds somebody who pays for the card that they don't have it yet. */
export function CreditBuilderCardWithSubscriptionNoCard() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const pressOnCard = usePressOnCard();
  const dismissPrompt = useRecordAndDismissAwarenessPrompt();
  // Read for the log alone: the card looks the same whichever plan it finds.
  const plan = useAppSelector(selectSubscriptionPlans)[SubscriptionPlanName.VORDA_MONTHLY];
  const { width } = useWindowDimensions();
  // At a scale of 0.75 the heading is 39 points high instead of 52. It serves as the line height
  // too, so a heading that wraps stays tight.
  const size = HEADER_SIZE * scaleOnCard(width);

  useOnOpen(() => {
    logEventDeprecated(CardEvents.BUILDER_CARD_UPSELL_NO_CARD_WITH_SUBSCRIPTION_SEEN, {
      subWithoutCard: true,
      susbcriptionPlan: plan,
      variant: true,
    });
    // Nothing here reads the answer. It goes to the store, for whoever selects the card's details
    // there.
    dispatch(getCreditBuilderCardDetails.request());
  });

  // The prompt is dismissed by the press and not by the opening, so merely seeing the card leaves
  // it as it was.
  const setUp = () => {
    dismissPrompt();
    navigation.navigate(Routes.CreditBuilderCardOnboardingSetupCardIntroScreen, {});
  };

  // The press props are spread last, so whatever they contain wins over the role and the style set
  // before them.
  return (
    <TutorialItem elementId={TutorialElementId.CBC_NO_SUBSCRIPTION_CARD_UPSELL}>
      <Pressable role="button" style={[cardBox(width), styles.card]} {...pressOnCard(setUp)}>
        <FenuCard>
          <View style={styles.words}>
            <Header
              centered
              uppercase
              weight={HeaderWeight.BOLD}
              size={size}
              lineHeight={size}
              color={rebrandColors.white}
            >
              {copy.HEADER_UNFINISHED}
            </Header>
            <View style={styles.steps}>
              <Text size={TextSize.BODY} weight={TextWeight.BOLD} color={rebrandColors.white}>
                {copy.ACTION_STEPS_LEFT}
              </Text>
              <SVGComponent
                name={SVGName.ARROW_THICK}
                width={16}
                height={12}
                fillColor={rebrandColors.white}
                strokeColor={rebrandColors.white}
              />
            </View>
          </View>
        </FenuCard>
      </Pressable>
    </TutorialItem>
  );
}

/**
 * The tilt belongs to the Pressable, so the face, the words and the area that takes the touch turn
 * together.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'center', padding: 28, transform: [{ rotate: '6deg' }] },
  words: { gap: Spacing.XXS, paddingBottom: Spacing.M },
  steps: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.XXXS },
});
