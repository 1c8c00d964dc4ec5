/*
 * Builds the drawer that all the checklist's upsell steps share, in two designs that differ in
 * words and pictures. The step picks both from the chosen design, and the caller supplies what the
 * buttons do. A press first closes the drawer; its action travels through the closing call and
 * runs afterwards, together with the log entry. Leaving the drawer by any button also clears the
 * store's note of which drawer to show, through useUpsellDrawerEnd. useLimitSetUp gives callers
 * the action that requests a limit setup.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { IncomeHeader } from '@/features/money/income/IncomeHeader';
import { BudgetCycleType } from '@/features/money/income/incomeEnums';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { CloseNavButton } from '@/ui/templates/NavButtons';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { getLimitSetup } from '../../budgetActions';
import { budgetCopy } from '../../budgetCopy';
import { BudgetStage, ChecklistSteps, LimitCreationSource } from '../../budgetEnums';
import { selectCurrentBudget } from '../../budgetSelectors';
import { useUpsellDrawerEnd } from '../useUpsellDrawerEnd';

const { INCOME, LIMIT, BILLS } = ChecklistSteps;

/**
 * Both designs need words and a picture for every step that is passed in, since the drawer looks
 * them up by step without a fallback.
 */
const designs = {
  first: {
    copy: budgetCopy[BudgetStage.CUSTOMIZE_UPSELL],
    images: {
      [INCOME]: ImageName.FLYIN_MONEY,
      [LIMIT]: ImageName.LIFESAVER_CHEESE,
      [BILLS]: ImageName.SKULL_STARS,
    },
  },
  second: {
    copy: budgetCopy[BudgetStage.CUSTOMIZE_UPSELL_V2],
    images: {
      [INCOME]: ImageName.MONEY_BOUQUET_HORIZONTAL,
      [LIMIT]: ImageName.FROZEN_CARD,
      [BILLS]: ImageName.SKULL_STARS,
    },
  },
} as const;

type Props = {
  design?: keyof typeof designs;
  checklistStep: ChecklistSteps;
  /** Runs once the drawer has gone, as does the next: what it opens lies over the tab. */
  onPress: () => void;
  /** Brings a second button. */
  onSecondaryPress?: () => void;
  /**
   * Replaces the second label of the design's copy; undefined or an empty string keeps that label.
   * It has no effect without onSecondaryPress.
   */
  secondaryLabel?: string;
};

/** Leads on to a step of the set-up that is left. */
export function UpsellDrawer({ design = 'first', checklistStep: step, ...buttons }: Props) {
  const { onPress, onSecondaryPress, secondaryLabel } = buttons;
  const { copy, images } = designs[design];
  const { TITLE, SUBTITLE, CTA, SECONDARY_CTA } = copy[step];
  // At a font scale of 1.5 the drawer may be 425 + 120 × 0.5 = 485 high, at 1 it is 425. The words
  // scroll if that isn't enough.
  const { fontScale } = useWindowDimensions();
  const finish = useFinishDrawer();
  // The type argument is what triggerAnimateClose carries along: a function that onCloseCallback
  // then runs. The close button passes none, so nothing follows it.
  const drawer = useRef<DrawerWrapperRef<() => void>>(null);
  useUpsellDrawerEnd();

  // Gives back a press handler rather than acting at once. The action waits for the close because
  // what it opens would otherwise meet a drawer that is still on screen.
  const leaveFor = (event: string, action: () => void) => () =>
    drawer.current?.triggerAnimateClose(() => {
      // Logged with the action, so closing by the close button leaves no such event.
      logEventDeprecated(event, { step });
      action();
    });
  return (
    <DrawerWrapper
      ref={drawer}
      maxHeight={HEIGHT + TEXT_HEIGHT * (fontScale - 1)}
      disableHandle
      onClose={finish}
      onCloseCallback={action => action?.()}
      TopOverflow={
        <View aria-hidden style={styles.picture}>
          <Image name={images[step]} width={PICTURE} height={PICTURE} />
        </View>
      }
      contentStyle={styles.content}
    >
      <CloseNavButton isVisible onPress={() => drawer.current?.triggerAnimateClose()} style={styles.close} />
      <ScrollView contentContainerStyle={styles.words}>
        <IncomeHeader uppercase title={TITLE} subtitle={SUBTITLE} />
      </ScrollView>
      <SafeArea edges={['bottom']} style={styles.buttons}>
        <Button label={CTA} onPress={leaveFor(AnalyticEvents.BUDGET_CUSTOMIZATION_CTA, onPress)} />
        {onSecondaryPress && (
          <SecondaryButton
            label={secondaryLabel || SECONDARY_CTA}
            onPress={leaveFor(AnalyticEvents.BUDGET_CUSTOMIZATION_SECONDARY_CTA, onSecondaryPress)}
          />
        )}
      </SafeArea>
    </DrawerWrapper>
  );
}

/**
 * The design comes after the spread, so it wins over one in the props.
 */
export const UpsellDrawerV2 = (props: Props) => <UpsellDrawer {...props} design="second" />;

/** Opens the page on which a limit is set, for the cycle that the budget has. */
export function useLimitSetUp() {
  const dispatch = useAppDispatch();
  // Without a current budget, or with one that has no cycle type, the limit is set up for a month.
  const frequency = useAppSelector(selectCurrentBudget)?.cycleType || BudgetCycleType.MONTHLY;
  return () => dispatch(getLimitSetup.request({ frequency, source: LimitCreationSource.ONBOARDING }));
}

/**
 * Also sets the offsets in the styles: half of the picture, 60, stands above the drawer's edge.
 */
const PICTURE = 120;
const HEIGHT = 425;
/** The part of it that grows with the phone's text. */
const TEXT_HEIGHT = 120;

/**
 * The words start with a padding of 60, the half of the picture that hangs into the drawer, so the
 * title doesn't run beneath it. The zIndex keeps picture and close button above the scrolling
 * words.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', top: -PICTURE / 2, alignSelf: 'center', zIndex: 1 },
  content: { height: '100%' },
  close: { position: 'absolute', top: 0, right: Spacing.S, zIndex: 1 },
  buttons: { paddingTop: Spacing.XS },
  words: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    maxWidth: 300,
    paddingTop: PICTURE / 2,
  },
});
