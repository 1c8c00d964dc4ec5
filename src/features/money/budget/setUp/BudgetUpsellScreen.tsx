/*
 * Shows a full-screen invitation, a heading and chat bubbles over two eyeballs, with a button that
 * leads to the budget breakdown. A press turns the eyes towards the touched point, and the
 * navigation then goes through useOnceAfterLook. Sizes and places are worked out at module load
 * from the window's dimensions, so they don't follow a later change of the window.
 */
import { useRef } from 'react';
import { Dimensions, type GestureResponderEvent, ScrollView, StyleSheet } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { SecondaryButton } from '@/ui/buttons/Button';
import {
  calculateEyeBallDimensions,
  EyeBall,
  pressedPoint,
  useEyeBallPositions,
} from '@/ui/decoration/EyeBall';
import { ChatBubbles } from '@/ui/templates/featureComponents';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { scaleHeight } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';
import { useOnceAfterLook } from './useOnceAfterLook';

const copy = budgetCopy[BudgetStage.UPSELL];

/**
 * A height of 568 falls below the limit of 600 and makes SCALE 0.8: the heading's size goes from
 * 125 to 100 and its line height from 100 to 80, before scaledValue is applied.
 */
const window = Dimensions.get('window');
/** On the lowest phones there is to be room for the bubbles, too. */
const SCALE = window.height < 600 ? 0.8 : 1;
const large = calculateEyeBallDimensions(230);
const small = calculateEyeBallDimensions(160);
/**
 * The large eye reaches 25 beyond the right edge and the small one 20 beyond the left, the latter
 * placed from the bottom up. Their widths serve as React keys, so two eyes of one size would
 * clash.
 */
const eyes = [
  { ...large, left: window.width - large.width + 25, top: scaleHeight(245, 300) },
  { ...small, left: -20, top: window.height - scaleHeight(60, 140) - small.height },
];

/** There is no advance today: invites to look at what comes in and goes out instead. */
export default function BudgetUpsellScreen() {
  const navigation = useStackNavigation();
  const scroller = useRef<ScrollView>(null);
  const [angles, lookAt] = useEyeBallPositions(eyes);
  // Resets the stack to the tab navigator alone, with the breakdown as its nested route, so going
  // back can't lead to this page again.
  const open = useOnceAfterLook(() =>
    navigation.reset({
      index: 0,
      routes: [
        { name: Routes.ScreenTabNavigator, state: { routes: [{ name: Routes.BudgetBreakdownScreen }] } },
      ],
    }),
  );
  // The eyes are placed by window measures on a full-screen page, so the pressed point is passed
  // on without taking off any margins.
  const press = (event?: GestureResponderEvent) => {
    lookAt(pressedPoint(event));
    open();
  };
  // The scroll to the end runs whenever the content's size changes, so bubbles that add height are
  // followed down.
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      style={styles.page}
      FixedFooter={
        <SecondaryButton label={copy.BUTTON} onPress={press} style={styles.button} textStyle={styles.label} />
      }
    >
      {eyes.map((eye, index) => (
        <EyeBall key={eye.width} {...eye} rotateAngle={angles[index]!} style={styles.eye} />
      ))}
      <ScrollView
        ref={scroller}
        // What is said last isn't to lie below the button.
        onContentSizeChange={() => scroller.current?.scrollToEnd()}
        contentContainerStyle={styles.content}
      >
        <Header
          uppercase
          size={scaledValue(125 * SCALE)}
          lineHeight={scaledValue(100 * SCALE)}
          weight={HeaderWeight.BLACK}
          // Readable on the night and on an eye.
          color={rebrandColors.litLavendar}
          style={styles.header}
        >
          {copy.HEADER}
        </Header>
        <ChatBubbles
          messages={[...copy.CHAT_BUBBLES]}
          animateBubbles
          initialDelay={AnimationDurations.long}
        />
      </ScrollView>
    </ScreenTemplate>
  );
}

/**
 * The content's bottom padding leaves room for the floating button and has to grow with it. The
 * heading's width follows SCALE, so 0.8 gives 80%.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: rebrandColors.bullishBlue, overflow: 'hidden' },
  eye: { zIndex: 0 },
  // The button floats over the end.
  content: {
    gap: Spacing.S,
    paddingHorizontal: Spacing.S,
    paddingTop: scaleHeight(30, 75),
    paddingBottom: 100,
  },
  // Its lines break where they do on higher phones.
  header: { maxWidth: `${100 * SCALE}%` },
  button: { paddingVertical: 25, borderRadius: 12, backgroundColor: rebrandColors.greenTint1 },
  label: { color: rebrandColors.black },
});
