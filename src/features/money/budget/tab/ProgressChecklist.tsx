/*
 * Shows the steps of setting up a budget as a row of tiles, with a pill of progress above them
 * and, while the store holds a last completed step, a banner below. The checklist prop decides
 * which tiles are done, the store alone whether there is a banner. The experiment is read once at
 * the top and handed down, because both the order of the tiles and the themes, bannerIndex among
 * them, are asked for with it, and the arrow has to agree with the order. Closing the banner plays
 * its transition first and changes the store afterwards.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useOnFocus, useStackNavigation } from '@/navigation/navigationHooks';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Animated } from '@/ui/animation/css';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ToolTip } from '@/ui/notices/ToolTip';
import { Bubble } from '@/ui/pictures/Bubble';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { SCREEN_WIDTH } from '@/ui/tokens/screenScaleUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { setLastCompletedChecklistItem } from '../budgetActions';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage, ChecklistSteps } from '../budgetEnums';
import { billOrder } from '../budgetHelpers';
import type { BudgetChecklist } from '../budgetRecords';
import { selectLastCompletedChecklistItem } from '../budgetSelectors';
import { checklistRoutes, checklistStepThemes } from '../budgetVisualConstants';

const copy = budgetCopy[BudgetStage.BREAKDOWN];
const { greenTint1, black } = rebrandColors;
const { short, tiny } = AnimationDurations;

/**
 * Three tiles take 3 / 3.4 of the screen, about 88%, and space-around shares out what the row has
 * left. On a screen of 340 points a tile is 100 wide.
 */
const TILE_WIDTH = SCREEN_WIDTH / 3.4;
const BANNER_HEIGHT = 64;
/**
 * Half of this is taken off the arrow's position, so that its middle and not its left edge meets
 * the tile. In a banner 300 wide a tile counts for 100: index 1 means the middle of the first, and
 * index 3 gives 150 - 8 = 142, for the second.
 */
const POINTER = 16;

/**
 * The length also divides the banner for the arrow. Another step would therefore move the arrow as
 * well as the tiles, and each bannerIndex would have to fit the new count.
 */
const steps = [ChecklistSteps.INCOME, ChecklistSteps.BILLS, ChecklistSteps.LIMIT];

/** What is left to set up, and a word about what was set up last. */
export const ProgressChecklist = memo(function ProgressChecklist({
  checklist,
}: {
  checklist: BudgetChecklist;
}) {
  const isTest = useIsInMultivariateTest(
    MultivariateTests.BUDGET_ONBOARDING_ORDER,
    MultivariateTestBucket.B_SIDE,
  );
  // Serves as the key of the banner too: when another step takes its place a new banner is
  // mounted, which starts open and measures itself afresh.
  const lastCompleted = useAppSelector(selectLastCompletedChecklistItem);
  useOnFocus(() => logEventDeprecated(AnalyticEvents.BUDGET_SAW_CHECKLIST, { isFocused: true }));
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Header uppercase size={TextSize.HEADLINE} weight={HeaderWeight.BOLD}>
          {copy.NEXT_STEPS}
        </Header>
        <View style={styles.pill}>
          <Text size={TextSize.FOOTNOTE}>{copy.PROGRESS_PILL(checklist)}</Text>
        </View>
      </View>
      <View style={styles.tiles}>
        {billOrder(steps, isTest).map(step => (
          <ChecklistItem key={step} item={step} isComplete={Boolean(checklist[step])} isTest={isTest} />
        ))}
      </View>
      {lastCompleted && <DismissableBanner key={lastCompleted} item={lastCompleted} isTest={isTest} />}
    </View>
  );
});

type StepProps = { item: ChecklistSteps; isTest: boolean };

/** One step. It opens its introduction until it is done. */
function ChecklistItem({ item, isComplete, isTest }: StepProps & { isComplete: boolean }) {
  const navigation = useStackNavigation();
  const { background, imageName, imageSize, header, textColor } = checklistStepThemes(isTest)[item];
  const open = () => {
    logEventDeprecated(AnalyticEvents.BUDGET_CHECKLIST_ITEM_PRESSED, { checklistItem: item });
    navigation.navigate(checklistRoutes[item]);
  };
  // The border is there from the start, in the colour of the background, and only turns green when
  // the step is done. Adding it later would shrink the room inside the tile and shift its face.
  const tile = [
    styles.tile,
    { backgroundColor: background, borderColor: isComplete ? greenTint1 : background },
  ];
  const face = (
    <>
      <Image name={imageName} width={imageSize} height={53} />
      <Header
        uppercase
        centered
        size={TextSize.HEADLINE}
        weight={HeaderWeight.BOLD}
        color={textColor}
        style={isComplete && styles.done}
      >
        {header}
      </Header>
    </>
  );
  // A finished step is a plain View, so its introduction can't be opened from here again. With
  // accessible it is read as one element, and the label puts into words what the tick tells only
  // the eye.
  return isComplete ? (
    <View accessible aria-label={`${header}, done`} style={tile}>
      {face}
      <Bubble size={20} color={greenTint1} style={styles.tick}>
        <SVGComponent name={SVGName.TICK} width={11} height={11} strokeColor={black} />
      </Bubble>
    </View>
  ) : (
    <Touchable accessibilityRole="button" onPress={open} style={tile}>
      {face}
    </Touchable>
  );
}

/** Points at the step that was done last, until the user closes it. */
function DismissableBanner({ item, isTest }: StepProps) {
  const dispatch = useAppDispatch();
  // Zero until the first layout, which puts the arrow at -8 whatever the index; the measured width
  // then moves it to its tile.
  const [width, setWidth] = useState(0);
  const [isClosing, setIsClosing] = useState(false);
  const { bannerIndex, bannerText } = checklistStepThemes(isTest)[item];
  // The step has to stay in the store while the banner closes, as the banner is unmounted as soon
  // as the selector returns nothing. The wait is as long as the longest part of the transition:
  // height and margin start after tiny and then run for short.
  const close = () => {
    setIsClosing(true);
    setTimeout(() => dispatch(setLastCompletedChecklistItem()), tiny + short);
  };
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.note, isClosing && styles.closedNote]}
    >
      <ToolTip
        icon={ImageName.PERFECT}
        iconWidth={49}
        iconHeight={49}
        backgroundColor={greenTint1}
        arrowLeft={getTrianglePosition(bannerIndex, width / steps.length)}
        onClose={close}
        style={{ height: BANNER_HEIGHT }}
      >
        <Text size={TextSize.BODY}>{bannerText}</Text>
      </ToolTip>
    </Animated.View>
  );
}

/** The index counts in half tiles. */
const getTrianglePosition = (bannerIndex: number, tileWidth: number) =>
  (bannerIndex * tileWidth) / 2 - POINTER / 2;

/**
 * The delays in note belong to the properties by position: opacity fades at once, while height and
 * marginTop wait for tiny, so the text is already fading when the space closes. Change both lists
 * together, and the timeout in close with them. The note states its open values in full, which
 * gives each value in closedNote something to start from.
 */
const styles = StyleSheet.create({
  section: { marginTop: Spacing.M },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: Spacing.S,
  },
  pill: {
    paddingVertical: Spacing.XXXS,
    paddingHorizontal: Spacing.XS,
    borderRadius: 20,
    backgroundColor: greenTint1,
  },
  tiles: { flexDirection: 'row', justifyContent: 'space-around' },
  tile: {
    width: TILE_WIDTH,
    height: 116,
    borderWidth: 4,
    borderRadius: Radii.L,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXXS,
  },
  done: { opacity: 0.4 },
  tick: { position: 'absolute', top: 0, right: 0 },
  note: {
    height: BANNER_HEIGHT,
    marginTop: Spacing.M,
    opacity: 1,
    transitionProperty: ['opacity', 'height', 'marginTop'],
    transitionDuration: short,
    transitionDelay: [0, tiny, tiny],
  } as object,
  closedNote: { height: 0, marginTop: 0, opacity: 0 },
});
