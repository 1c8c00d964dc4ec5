/*
 * Draws an offer in the shape of a card, which opens the upsell modal when pressed and can be
 * dismissed with a cross. It is used in two places: in the ordinary layout, and once more inside a
 * prompt that points at the first. `isInPrompt` tells them apart and changes the navigation, the
 * tutorial's element id and whether the cross is there. Sizes on the face are multiplied by a
 * scale derived from the window's width, so that the drawing keeps its proportions.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useRecordAndDismissAwarenessPrompt } from '@/features/card/state/awarenessPrompt';
import { getCreditBuilderCardDetails } from '@/features/card/state/cardActions';
import { CardEvents } from '@/features/card/state/cardEvents';
import { UpsellModalEntryPoints } from '@/features/card/state/upsellEntryPoints';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { planUpsellCopy as copy } from '@/features/plus/upsells/planUpsellCopy';
import { TutorialItem } from '@/features/shell/tutorial/TutorialItem';
import { TutorialElementId } from '@/features/shell/tutorial/tutorialSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setDismissableAlert } from '@/state/shared/actions';
import { DismissableAlerts } from '@/state/shared/sharedState';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { HeaderOutline } from '@/ui/text/HeaderOutline';
import { TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { cardShadow } from '../card/cardShadow';
import { cardBox } from '../card/FramedCard';
import { scaleOnCard } from '../card/useCardScale';
import { usePressOnCard } from '../card/useStackPlace';

/**
 * Measures of the slanted background words at scale 1. The box is as high as two lines, here 120,
 * and hides the rest of the text.
 */
const WORDS = { size: 67, lineHeight: 60, width: 400 };
/**
 * Not scaled with the card, so the cross stays as easy to hit on a small screen.
 */
const CROSS = 30;

type Props = {
  /** The user pays for the card already. */
  subWithoutCard?: boolean;
  /** The prompt draws it once more, over the one that it points at. */
  isInPrompt?: boolean;
};

/** Offers the card to somebody who has neither it nor its subscription. */
export function CreditBuilderCardUpsellCard({ subWithoutCard, isInPrompt }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Wraps a handler into props for a `Touchable`. Both the face and the cross take their presses
  // through it instead of setting `onPress` themselves.
  const pressOnCard = usePressOnCard();
  const dismissPrompt = useRecordAndDismissAwarenessPrompt();
  const { width } = useWindowDimensions();
  const scale = scaleOnCard(width);
  // Looked up by name and used for nothing but the log below; the offer is drawn without waiting
  // for it.
  const plan = useAppSelector(selectSubscriptionPlans)[SubscriptionPlanName.VORDA_MONTHLY];
  // Being in this bucket changes the colour of the background words' outline and nothing else in
  // this component.
  const isRedesigned = useIsInMultivariateTest(
    MultivariateTests.CBC_UPSELLS_REDESIGN,
    MultivariateTestBucket.B_SIDE,
  );

  useOnOpen(() =>
    logEventDeprecated(CardEvents.BUILDER_CARD_UPSELL_NO_CARD_WITH_SUBSCRIPTION_SEEN, {
      subWithoutCard,
      // Its name in the log.
      susbcriptionPlan: plan,
    }),
  );
  // Asks for the card's details when the user has the subscription but no card. The answer isn't
  // read here; the request just goes to the store. With `subWithoutCard` false or left out,
  // nothing is dispatched.
  useOnChange(() => {
    if (subWithoutCard) dispatch(getCreditBuilderCardDetails.request());
  }, [subWithoutCard]);

  // Logs first, then leads to the modal in one of two ways, both with the same entry point, so the
  // modal can't tell by it which copy was pressed.
  const open = () => {
    logEventDeprecated(CardEvents.BUILDER_CARD_UPSELL_PRESSED, { subWithoutCard });
    const params = { entryPoint: UpsellModalEntryPoints.SPEND_SCREEN_CARD_STACK_OVERVIEW };
    // The prompt makes way for what it has led to, and puts itself away.
    if (isInPrompt) {
      // `replace` swaps the prompt's screen for the modal, so going back doesn't return to the
      // prompt. The early return matters: falling through would dismiss the prompt from here and
      // open the modal a second time.
      navigation.replace(Routes.CardUpsellModal, params);
      return;
    }
    // Outside the prompt, pressing the offer also settles the prompt that would point at it.
    // `navigate` then leaves the current screen underneath, to come back to.
    dismissPrompt();
    navigation.navigate(Routes.CardUpsellModal, params);
  };
  // Reached just from the cross, which the prompt's copy doesn't have. It records the dismissal in
  // the shared state and leaves hiding the offer to whoever renders it, as nothing here reads that
  // state.
  const dismiss = () => {
    logEventDeprecated(CardEvents.BUILDER_CARD_UPSELL_DISMISSED, { subWithoutCard });
    dispatch(setDismissableAlert(DismissableAlerts.BUILDER_NO_CARD_UPSELL));
  };

  // The cross is a sibling of the face, not its child, so pressing it doesn't open the modal too;
  // it comes later and therefore lies on top. Half of `CROSS` is subtracted so that its centre,
  // not its corner, keeps its place on the card: at scale 1 it gets top 65 and right 55, at scale
  // 0.5 top 25 and right 20. The slanted words are hidden from screen readers, which hear the
  // label with the card's title and the heading instead.
  return (
    <TutorialItem
      // Only one of them tells its place.
      elementId={isInPrompt ? undefined : TutorialElementId.CBC_NO_SUBSCRIPTION_CARD_UPSELL}
      style={cardBox(width)}
    >
      <Touchable accessibilityRole="button" style={styles.face} {...pressOnCard(open)}>
        <View aria-hidden style={styles.clip}>
          <HeaderOutline
            strokeWidth={1}
            strokeColor={isRedesigned ? rebrandColors.greenTint1 : rebrandColors.dirtyDollar}
            style={[
              styles.words,
              {
                top: 20 * scale,
                left: -60 * scale,
                width: WORDS.width * scale,
                height: 2 * WORDS.lineHeight * scale,
              },
            ]}
            headerProps={{
              centered: true,
              uppercase: true,
              size: WORDS.size * scale,
              lineHeight: WORDS.lineHeight * scale,
              weight: HeaderWeight.BLACK,
              color: rebrandColors.blue,
              style: { width: '100%' },
            }}
          >
            {copy.BACKGROUND_TEXT}
          </HeaderOutline>
        </View>
        <Header
          centered
          accessibilityLabel={`${copy.CREDIT_BUILDER_CARD_TITLE}: ${copy.HEADER}`}
          weight={HeaderWeight.BOLD}
          size={TextSize.PAGE_TITLE * scale}
          lineHeight={TextSize.PAGE_TITLE * scale}
          color={rebrandColors.white}
        >
          {copy.HEADER}
        </Header>
      </Touchable>
      {!isInPrompt && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel="Dismiss"
          reach={7}
          style={[styles.cross, { top: 80 * scale - CROSS / 2, right: 70 * scale - CROSS / 2 }]}
          {...pressOnCard(dismiss)}
        >
          <SVGComponent
            name={SVGName.CROSS}
            width={CROSS}
            height={CROSS}
            strokeColor={rebrandColors.white}
            backgroundColor={rebrandColors.blueTint1}
          />
        </Touchable>
      )}
    </TutorialItem>
  );
}

/**
 * `face` and `clip` need the same radius, or the slanted words would show past the card's corners
 * or stop short of them. `face` fills the box that `cardBox` sizes from the window's width.
 */
const styles = StyleSheet.create({
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 20,
    borderRadius: 20,
    backgroundColor: rebrandColors.blue,
    ...cardShadow,
  },
  // Cuts off what reaches over the card's edges, but not its shadow.
  clip: { position: 'absolute', inset: 0, borderRadius: 20, overflow: 'hidden' },
  // Two lines of them are enough.
  words: { position: 'absolute', overflow: 'hidden', opacity: 0.8, transform: [{ rotate: '-20deg' }] },
  cross: { position: 'absolute' },
});
