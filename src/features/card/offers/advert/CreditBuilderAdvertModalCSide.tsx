/*
 * Draws a full-screen advert as a sheet over a band of sparkles, with a card that moves as the
 * sheet scrolls. The scroll handler writes the offset into a shared value and the animated card
 * reads it, so scrolling needs no render of this component. The platform decides whether that card
 * is a child of the sheet or lies over it; it is drawn in one of the two places, not both. The
 * price comes from the store, the features from their own component, and both ways out from the
 * caller.
 */
import { StyleSheet, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { AnimatedSparkles } from '@/features/card/onSpend/drawers/AnimatedSparkles';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { sparkles } from '@/features/plus/upsells/creditBuilderCardFeatureData';
import { platformUtils } from '@/state/deviceInformation';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { SheetOverBand } from '../SheetOverBand';
import { AnimatedBuilderCard } from './AnimatedBuilderCard';
import { advertCopy } from './advertCopy';
import { CreditBuilderAdvertModalFeatures } from './CreditBuilderAdvertModalFeatures';
import { CLOSE_MODAL_TEST_ID } from './closeModalTestId';

const copy = advertCopy.UPSELL_C_SIDE;
/**
 * Worked out once, as the module loads, and not again on a render.
 */
const HEADER_SIZE = scaledValue(52);

type Props = { onPress: () => void; onClose: () => void };

/** A sheet with all that comes with the card, which flies up ahead of it. */
export function CreditBuilderAdvertModalCSide({ onPress, onClose }: Props) {
  const { top, bottom } = useSafeArea();
  // If the plan isn't in the store this is undefined, and the line with the price is left out
  // while the rest of the sheet stays. A price of 10 reads "<user_currency>10/ month", put
  // together from PRICE and PER_MONTH.
  const price = useAppSelector(selectSubscriptionPlans)[SubscriptionPlanName.VORDA_MONTHLY]?.amount;
  // The one link between the sheet and the card: the handler below writes it, and the card gets it
  // as animationRef wherever it is drawn.
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(event => {
    offset.value = event.contentOffset.y;
  });
  // Android cuts off what sticks out of a sheet that scrolls: there the card lies over it.
  const isOverSheet = platformUtils.isAndroid();

  // The two outputRange values belong together. A card inside the sheet is already carried along
  // by the scrolling, one point up for each point scrolled, while a card over the sheet is not;
  // 0.7 - 1 = -0.3, which is just the value the other one gets. Change one and the platforms drift
  // apart. In the sparkles, delay: 0 stands before the spread, so that a sparkle with its own
  // delay keeps it.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      hasCloseButton
      onClose={onClose}
      closeButtonTestID={CLOSE_MODAL_TEST_ID}
      footerStyle={styles.footer}
      FixedFooter={<Button label={copy.CTA} onPress={onPress} />}
    >
      <SheetOverBand
        color={rebrandColors.blueTint3}
        band={
          <AnimatedSparkles
            sparkles={sparkles.map(sparkle => ({ delay: 0, ...sparkle }))}
            style={{ marginTop: top - Spacing.S }}
          />
        }
        top={scaleSmallDevice(200, 220)}
        end={bottom + 300}
        sheetStyle={styles.sheet}
        onScroll={onScroll}
      >
        {!isOverSheet && (
          <AnimatedBuilderCard animationRef={offset} outputRange={0.7} style={styles.inSheet} />
        )}
        <View style={styles.words}>
          {price && (
            <Text hasRichText size={TextSize.BODY}>
              {copy.PRICE(price) + copy.PER_MONTH}
            </Text>
          )}
          <Text lineHeight={16} color={rebrandColors.grey}>
            {copy.ULTIMATE_EXPERIENCE}
          </Text>
          <Header
            uppercase
            weight={HeaderWeight.BOLD}
            size={HEADER_SIZE}
            lineHeight={scaledValue(48)}
            color={rebrandColors.bullishBlue}
            style={styles.header}
          >
            {copy.HEADER}
          </Header>
          <CreditBuilderAdvertModalFeatures style={styles.features} />
        </View>
        {[advertCopy.ADVANCE_DISCLAIMER, advertCopy.CBC_DISCLAIMER].map(text => (
          <Text key={text} size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
            {text}
          </Text>
        ))}
      </SheetOverBand>
      {isOverSheet && (
        <AnimatedBuilderCard animationRef={offset} outputRange={-0.3} style={styles.overSheet} />
      )}
    </ScreenTemplate>
  );
}

/**
 * The two card styles count from different corners: inSheet from the sheet, where -188 lifts the
 * card above the sheet's edge, and overSheet from the template around it. Both share the same
 * distance from the right. The words are padded a second time inside the sheet, so they stand
 * further in than the disclaimers.
 */
const styles = StyleSheet.create({
  footer: { backgroundColor: rebrandColors.white },
  sheet: { gap: Spacing.XXS, paddingTop: Spacing.XL, paddingHorizontal: Spacing.S },
  words: { paddingHorizontal: Spacing.S },
  header: { marginTop: Spacing.S },
  features: { marginTop: Spacing.S, marginBottom: 10 },
  inSheet: { position: 'absolute', top: -188, right: Spacing.M },
  overSheet: { position: 'absolute', top: Spacing.L, right: Spacing.M },
});
