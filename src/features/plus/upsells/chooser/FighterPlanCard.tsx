/*
 * Draws one plan as a card with a picture, a price and a button for signing up. Its place, on top
 * or below, comes from the parent, and the change between the two is a style transition; the swing
 * is a separate animated value on a layer of its own. A tap on the card reports the plan to the
 * parent, while the button logs and opens the sign-up. An experiment decides which set of themes
 * supplies the texts, colours and pictures.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { isDiscounted, type SubscriptionPlan } from '@/features/plus/subscription/subscriptionPlan';
import { platformUtils } from '@/state/deviceInformation';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { elastic } from '@/ui/animation/curves';
import { Button } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { SCREEN_WIDTH } from '@/ui/tokens/screenScaleUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { fighterPlanThemes, fighterPlanThemesRedesign } from '../planData';
import { planLabels } from '../planLabels';
import { useOpenSignUp } from '../useOpenSignUp';
import { BORDER_WIDTH, CARD_HEIGHT, growth, LOWER_PLACE, type PaidPlan } from './fighterLook';
import { DiscountPricePill, PricePill } from './PricePill';

/**
 * The plan is optional: without it the card still stands and can be pressed, but shows no price.
 */
type Props = {
  planTitle: PaidPlan;
  plan?: SubscriptionPlan;
  isOnTop: boolean;
  /** An angle in degrees. */
  swing: SharedValue<number>;
  onCardPress: (planTitle: PaidPlan) => void;
};

/** A plan, ready to fight. On top it stands out; below it waits, flat and paler. */
export function FighterPlanCard({ planTitle, plan, isOnTop, swing, onCardPress }: Props) {
  const isRedesigned = useIsInMultivariateTest(
    MultivariateTests.CBC_UPSELLS_REDESIGN,
    MultivariateTestBucket.B_SIDE,
  );
  // Both tables are looked up by plan, so a new paid plan needs an entry in each. The same flag
  // gives the Builder card its white price and its sparkles further down.
  const theme = (isRedesigned ? fighterPlanThemesRedesign : fighterPlanThemes)[planTitle];
  const openSignUp = useOpenSignUp();
  // With reduced motion the transition styles are left out, and the card takes its new place,
  // opacity and border at once.
  const isStill = useReducedMotion();
  // Follows the shared value without rendering the component again. It needs its own view: a
  // second transform on the outer one would replace the shift and tilt set in place, not add to
  // them.
  const swinging = useAnimatedStyle(() => ({ transform: [{ rotate: `${swing.value}deg` }] }));

  const isBuilder = planTitle === 'builder';
  // Only Builder can show an offer. A discounted Plus plan would still get the plain price in its
  // title row.
  const hasDiscount = isBuilder && isDiscounted(plan);
  // UNDER_OFFER is a ceiling and not a further factor: a scale of 0.9 drops to 0.8, while 0.7
  // stays 0.7.
  const scale = hasDiscount ? Math.min(PICTURE_SCALE, UNDER_OFFER) : PICTURE_SCALE;
  // Measured with the unscaled height, so that a smaller picture keeps its foot and shrinks
  // downwards. Supposing a card height of 300, a top of 20 and a picture 180 high, the foot is 300
  // - 36 - 20 - 180 = 64. At a scale of 0.8 the picture is 144 high, its foot stays at 64 and its
  // top moves from 20 to 56.
  const foot = CARD_HEIGHT - 2 * PADDING - theme.imageStyle.top - theme.imageSize.height;
  // Both states list the shift first and the rotation second, so the transition has matching steps
  // to run between.
  const place = {
    opacity: isOnTop ? 1 : 0.7,
    transform: [{ translateY: isOnTop ? 0 : LOWER_PLACE }, { rotate: isOnTop ? '3deg' : '0deg' }],
  };

  // The layers have separate tasks: the outer one holds the place, the next swings, the frame
  // carries the border. Below, the border takes the card's own colour instead of going away, so
  // the size never changes. The offer's price lies outside the body, whose hidden overflow would
  // cut it off.
  return (
    <Animated.View
      // Android would draw what is raised by its height only.
      style={[styles.place, place, !isStill && moving, !platformUtils.isAndroid() && isOnTop && styles.above]}
    >
      <Animated.View style={swinging}>
        {/* The whole card takes taps; the keyboard and screen readers choose plans on the bar below. */}
        <Pressable accessible={false} tabIndex={-1} onPress={() => onCardPress(planTitle)}>
          <Animated.View
            style={[
              styles.frame,
              {
                borderColor: isOnTop ? rebrandColors.blue : theme.backgroundColor,
                backgroundColor: theme.backgroundColor,
              },
              !isStill && moving,
            ]}
          >
            <View style={[styles.body, { backgroundColor: theme.backgroundColor }]}>
              <View style={styles.content}>
                <Header
                  uppercase
                  aria-hidden
                  weight={HeaderWeight.BOLD}
                  style={[styles.watermark, theme.backgroundHeaderStyle]}
                >
                  {`${theme.header}\n`.repeat(3)}
                </Header>
                <Image
                  name={theme.image}
                  width={theme.imageSize.width * scale}
                  height={theme.imageSize.height * scale}
                  style={{ position: 'absolute', right: theme.imageStyle.right, bottom: foot }}
                />
                <View style={styles.titleRow}>
                  <SVGComponent
                    name={SVGName.FENU_LOGO}
                    width={40}
                    height={24}
                    fillColor={rebrandColors.blue}
                    accentColor={rebrandColors.white}
                  />
                  <Header
                    weight={HeaderWeight.BOLD}
                    size={TextSize.MEDIUM_TITLE}
                    lineHeight={28}
                    style={styles.title}
                  >
                    {planLabels[planTitle]}
                  </Header>
                  {plan?.amount && !hasDiscount && (
                    <PricePill
                      payableAmount={plan.amount}
                      style={[styles.price, isBuilder && isRedesigned && styles.whitePrice]}
                    />
                  )}
                </View>
                <Text {...growth} lineHeight={20} style={styles.text}>
                  {theme.text}
                </Text>
                <Button
                  label={theme.ctaLabel}
                  onPress={() => {
                    logEventDeprecated(AnalyticEvents.BORROW_TAB_FIGHTER_UPSELL_PRESSED, { planTitle });
                    // The target comes from the theme, so it can differ between the two sides of
                    // the experiment.
                    openSignUp(theme.cta);
                  }}
                  style={styles.button}
                >
                  <SVGComponent
                    name={SVGName.ARROW_SKETCH}
                    width={20}
                    height={14}
                    fillColor={rebrandColors.white}
                    strokeColor={rebrandColors.white}
                  />
                </Button>
              </View>
              {isBuilder && isRedesigned && (
                <>
                  <Image name={ImageName.SPARKLE_YELLOW} width={33} height={44} style={styles.sparkle} />
                  <Image name={ImageName.SPARKLE_YELLOW} width={27} height={36} style={styles.lowSparkle} />
                </>
              )}
            </View>
            {hasDiscount && plan?.amount && (
              <DiscountPricePill plan={plan}>
                <PricePill payableAmount={plan.amount} />
              </DiscountPricePill>
            )}
          </Animated.View>
        </Pressable>
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Used for the body's padding and for the picture's foot, which have to agree. The styles below
 * read it while the module loads, so it must stay above them.
 */
const PADDING = 18;
/** The text needs the same room on every phone: the picture has the rest. */
const TEXT_WIDTH = 154;
/**
 * The picture shrinks with the room left beside the text: a screen 414 wide gives 260 / 260 = 1,
 * one of 320 gives 166 / 260, about 0.64. Wider screens stay at 1.
 */
const PICTURE_SCALE = Math.min((SCREEN_WIDTH - TEXT_WIDTH) / (414 - TEXT_WIDTH), 1);
/** Of a picture that stands below the offer. */
const UNDER_OFFER = 0.8;

/**
 * Shared by the outer view and the frame, so that place and border change in step. The cast keeps
 * the property names as literal types, which a plain array would widen to string.
 */
const moving = {
  transitionProperty: ['transform', 'opacity', 'borderColor'] as ['transform', 'opacity', 'borderColor'],
  transitionDuration: AnimationDurations.standard,
  transitionDelay: AnimationDurations.normal,
  transitionTimingFunction: elastic(1),
};

/**
 * The frame's radius is the body's plus the border, which keeps both curves parallel. The text
 * takes the smaller of 58% and 154: in a content width of 240 that is about 139, in one of 280 it
 * is 154.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0 },
  above: { zIndex: 1 },
  frame: { borderWidth: BORDER_WIDTH, borderRadius: Radii.XL + BORDER_WIDTH },
  body: { height: CARD_HEIGHT, padding: PADDING, borderRadius: Radii.XL, overflow: 'hidden' },
  content: { flex: 1, alignItems: 'flex-start' },
  watermark: { position: 'absolute', top: -30, right: -10, textAlign: 'right' },
  titleRow: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: Spacing.XXS },
  title: { flex: 1 },
  price: {
    height: 28,
    paddingHorizontal: Spacing.XXS,
    borderRadius: 14,
    backgroundColor: rebrandColors.redTint3,
  },
  whitePrice: { backgroundColor: rebrandColors.white },
  // Beside the picture, and the price of an offer.
  text: { width: '58%', maxWidth: TEXT_WIDTH, marginTop: Spacing.XXS },
  button: {
    position: 'absolute',
    bottom: 0,
    width: 148,
    minHeight: 44,
    paddingVertical: 0,
    paddingHorizontal: Spacing.XS,
    gap: Spacing.XXS,
  },
  sparkle: { position: 'absolute', top: 112, right: 20 },
  lowSparkle: { position: 'absolute', bottom: 0, right: 108 },
});
