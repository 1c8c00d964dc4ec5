/*
 * Shows amounts as cards in a horizontal track that snaps one card to the middle. The scroll
 * position is kept as a shared value counted in cards; it drives the size and tilt of each slide
 * on the UI thread, and each change of the middle card is reported to the parent on the JS thread.
 * Pressing a card stores its amount and navigates, either straight on or by way of the eligibility
 * check.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  FadeInRight,
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { CheckingEligibilityScreenEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import {
  setJourneyEntryPoint,
  setSelectedAmount,
} from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { selectIsSalaryAdvanceDirectDepositEnabled } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { OnPressScale } from '@/ui/buttons/OnPressScale';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { AmountCard } from '../AmountCard';

/**
 * Slide width, snap interval and the unit of the scroll offset all at once; they must stay equal
 * for a card to come to rest in the middle.
 */
const CARD_WIDTH = 150;
/** Of a card that is not in the middle. */
const INACTIVE_SCALE = 0.7;
/**
 * The middle card is below full size too. A card 170 wide comes to 136 in the middle and 119
 * beside it, both within a slide of 150.
 */
const ACTIVE_SCALE = 0.8;

type Item = { amount: number; locked?: boolean };
type Props = {
  items: Item[];
  /**
   * Set by a caller who has already checked eligibility, so that a press goes directly to the next
   * page.
   */
  skipEligibilityCheck?: boolean;
  /** Is told which card has come to the middle. */
  setSelectedItem?: (index: number) => void;
  /**
   * Shows a single card with a spinner in place of the items, whatever they hold.
   */
  loading?: boolean;
};

/** Cards to swipe through. One that is pressed is taken at once. */
export function SpotAmountCarouselAmountScreen({
  items,
  skipEligibilityCheck,
  setSelectedItem,
  loading,
}: Props) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { width } = useWindowDimensions();
  const isByDirectDeposit = useAppSelector(selectIsSalaryAdvanceDirectDepositEnabled);
  // Counted in cards, not pixels: 0 is the first card in the middle, 1.5 is halfway between the
  // second and the third.
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(event => {
    offset.value = event.contentOffset.x / CARD_WIDTH;
  });
  // With no items this is -1, and the clamp below then yields -1 as well, an index that matches no
  // card.
  const last = items.length - 1;
  // Gives the reaction a function to schedule even when no setSelectedItem was passed. The
  // reaction is rebuilt only when last changes, so the callback should stay valid between renders,
  // as a state setter does.
  const tellCentre = (index: number) => setSelectedItem?.(index);
  // Browsers tell of no end of a scroll: the card that comes to the middle counts at once.
  useAnimatedReaction(
    () => Math.min(Math.max(Math.round(offset.value), 0), last),
    (index, former) => {
      // former is null on the first run, so the starting position is not reported. The reaction
      // runs on the UI thread, while the parent's state has to be set on the JS thread, hence
      // scheduleOnRN.
      if (former !== null && index !== former) scheduleOnRN(tellCentre, index);
    },
    [last],
  );

  // Takes the pressed card's own amount, which need not be that of the card in the middle.
  const take = ({ amount, locked }: Item) => {
    logEventDeprecated(AnalyticEvents.SALARY_ADVANCE_SPOT_V2_AVAILABLE_AMOUNT_CLICKED, { amount, locked });
    dispatch(setSelectedAmount(amount));
    const next = isByDirectDeposit
      ? Routes.DirectDepositAdvanceExplainedScreen
      : Routes.SalaryAdvancePaymentOptionsScreen;
    if (skipEligibilityCheck) {
      navigation.navigate(next, sideways);
      return;
    }
    // The entry point is stored before the check opens. The page that would have come next goes
    // along as onSuccessGoToRoute, for the check to continue to.
    dispatch(
      setJourneyEntryPoint(CheckingEligibilityScreenEntryEvents.SALARY_ADVANCE_CAROUSEL_AVAILABLE_CARD_PRESS),
    );
    navigation.navigate(Routes.CheckingEligibilityScreen, {
      ...sideways,
      onSuccessGoToRoute: next,
    });
  };

  // wrapperStyle drops the flexGrow of the card's default wrapper. The fill is added only for
  // direct deposit, so that otherwise the card picks its colour itself.
  const customStyle = {
    hasShadow: true,
    wrapperStyle: styles.card,
    ...(isByDirectDeposit && { fillColor: rebrandColors.purple }),
  };
  return (
    <Animated.ScrollView
      testID="amount_carousel"
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={CARD_WIDTH}
      scrollEventThrottle={16}
      onScroll={onScroll}
      style={styles.track}
      contentContainerStyle={{ paddingHorizontal: (width - CARD_WIDTH) / 2 }}
    >
      {loading ? (
        <View style={styles.slide}>
          <AmountCard isLoading scale={ACTIVE_SCALE} customStyle={customStyle} />
        </View>
      ) : (
        items.map((item, index) => (
          <Animated.View
            key={item.amount}
            entering={
              index
                ? FadeInRight.delay(index * AnimationDurations.standard).duration(AnimationDurations.standard)
                : undefined
            }
            style={styles.slide}
          >
            <Slide index={index} offset={offset}>
              <OnPressScale onPress={() => take(item)}>
                <AmountCard hasCopy amount={item.amount} locked={item.locked} customStyle={customStyle} />
              </OnPressScale>
            </Slide>
          </Animated.View>
        ))
      )}
    </Animated.ScrollView>
  );
}

/**
 * The slides share one offset, and each works out its own look from its distance to it.
 */
type SlideProps = { index: number; offset: SharedValue<number>; children: React.ReactNode };

/** Larger and upright in the middle, smaller and tilted away from it beside it. */
function Slide({ index, offset, children }: SlideProps) {
  const look = useAnimatedStyle(() => {
    // Distance from the middle in cards, held between -1 and 1 so that cards farther away look
    // like the direct neighbours.
    const place = Math.min(Math.max(index - offset.value, -1), 1);
    // Halfway through a swipe, at offset 0.5, the card with index 1 has place 0.5, which gives a
    // scale of 0.75 and a tilt of 0.035 rad; the card with index 0 has the same scale and the
    // opposite tilt.
    const scale = interpolate(place, [-1, 0, 1], [INACTIVE_SCALE, ACTIVE_SCALE, INACTIVE_SCALE]);
    const tilt = interpolate(place, [-1, 0, 1], [-0.1 * INACTIVE_SCALE, 0, 0.1 * INACTIVE_SCALE]);
    return { transform: [{ scale }, { rotate: `${tilt}rad` }] };
  });
  return <Animated.View style={look}>{children}</Animated.View>;
}

/**
 * The vertical padding leaves room inside the scroll view for the coins that stick out above and
 * below a card.
 */
const styles = StyleSheet.create({
  track: { flexGrow: 0 },
  slide: { width: CARD_WIDTH, alignItems: 'center', paddingVertical: 40 },
  card: { alignItems: 'center', justifyContent: 'center' },
});
