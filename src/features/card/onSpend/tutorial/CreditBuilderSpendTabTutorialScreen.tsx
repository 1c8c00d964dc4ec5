/*
 * Leads through the stages of the card tutorial, one element of the Spend tab at a time. The stage
 * picks the mapping, the spotlight and the words, and the element's place comes from the store
 * after one request on opening. The tip reports its upper edge once laid out, and this places the
 * arrow again so that it stays clear of the tip. A press of the button moves to the next stage,
 * and after the last one the questions replace this page.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { CardEvents } from '@/features/card/state/cardEvents';
import { getTutorialElements, selectTutorialElement } from '@/features/shell/tutorial/tutorialSlice';
import { useBackAs, useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SecondaryButton } from '@/ui/buttons/Button';
import { colorRoles } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { useOnOpen } from '@/utils/hooks';
import type { ArrowTransition } from './AnimatedArrow';
import { ElementWrap } from './ElementWrap';
import {
  getNextStage,
  placeArrow,
  SpendScreenTutorialStage as Stage,
  spendScreenTutorialMapping,
} from './spendTutorial';
import { spendTutorialCopy } from './spendTutorialCopy';
import { spotlights } from './spotlights';
import { TutorialPage } from './TutorialPage';
import { TutorialTip } from './TutorialTip';
import { useExit } from './useExit';
import { useSpendTabBeneath } from './useSpendTabBeneath';

const { normal, second, short, delayed, long } = AnimationDurations;
const log = (details: object) => logEventDeprecated(CardEvents.CBC_SPEND_TAB_TUTORIAL, { ...details });
/**
 * Requested together on opening, so a later stage needs no request of its own.
 */
const allElements = Object.values(spendScreenTutorialMapping).map(({ elementId }) => elementId);

/** Where the tutorial is, and the one way on from each of its stages. */
function useStages() {
  const navigation = useStackNavigation();
  const hasCashback = useIsInFeatureFlag(FeatureFlag.CBC_SPEND_BASED_SUBSCRIPTION_DISCOUNT_AS_CASHBACK);
  const [stage, setStage] = useState<Stage>(Stage.AVAILABLE_CREDIT);
  // The stage already left. It is a ref because it must change at once: two quick presses before
  // the next render both see the same stage, and the second must not log or navigate again.
  const passed = useRef<Stage>(undefined);

  const goOn = () => {
    if (passed.current === stage) return;
    passed.current = stage;
    // From ADD_CASH this gives CASHBACK, or MANAGE_CARD without the flag. From CHAT it gives
    // undefined, which ends the tutorial.
    const next = getNextStage(stage, hasCashback);
    if (next) {
      setStage(next);
      log({ stageLoaded: next });
    } else {
      log({ tutorialCompleted: true });
      // In its place: whoever goes back from the questions is done with the tutorial.
      navigation.replace(Routes.CreditBuilderSomeQuestionsModal);
    }
  };
  // Lets the timer call the latest goOn without making it a dependency, so a render during the
  // wait doesn't start the wait anew.
  const goOnFromChat = useEffectEvent(goOn);
  useEffect(() => {
    // CHAT has no CTA and so no button; the timer moves on in its place. Its cleanup stops it when
    // the page closes first.
    if (stage !== Stage.CHAT) return;
    const timer = setTimeout(() => goOnFromChat(), second);
    return () => clearTimeout(timer);
  }, [stage]);
  return { stage, goOn };
}

/** Walks a new holder through their card on the Spend tab, which shows through. */
export default function CreditBuilderSpendTabTutorialScreen() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const window = useWindowDimensions();
  const { stage, goOn } = useStages();
  useSpendTabBeneath();
  const map = spendScreenTutorialMapping[stage];
  // Undefined while the place isn't known: frame, tip and button are then left out, and the page
  // stays with its cross.
  const element = useAppSelector(state => selectTutorialElement(state, map.elementId));
  useOnOpen(() => {
    dispatch(getTutorialElements.request(allElements));
  });

  const close = () => {
    log({ closedOn: stage });
    navigation.navigate(Routes.SpendScreen);
  };
  useBackAs(close);

  // Where a control isn't on the page, the arrow stays where it was.
  const lastArrow = useRef<ArrowTransition>(undefined);
  const { copy, frame, tip } = spotlights[stage];
  const { CTA, TIP } = spendTutorialCopy[stage];
  // Starts at the window's height, so that until a tip is laid out just the window's lower edge
  // bounds the arrow. On a change of stage the old edge holds until the new tip reports its own.
  const [tipTop, setTipTop] = useState(window.height);
  if (element) {
    // For an ADD_CASH button at x 20, y 400, 60 wide and 100 high, the arrow goes to x 92 (20 + 60
    // + 12) and y 466 (400 + 66). The tip's place works out at 571, which leaves 12 points below
    // an arrow 93 high.
    lastArrow.current = {
      ...placeArrow(element, map.arrowPosition, tipTop, window),
      rotation: map.arrowRotation,
      duration: map.arrowDuration,
    };
  }

  // The keys change with the stage, so the old frame, tip and button play their exit while new
  // ones enter. The arrow belongs to the page and has no such key, which is why it travels.
  return (
    <TutorialPage arrow={lastArrow.current} isReversed={stage === Stage.CHAT} onClose={close}>
      {element && (
        <ElementWrap
          key={`frame ${stage}`}
          element={element}
          padding={map.elementPadding}
          {...frame?.(element)}
        >
          {copy(element)}
        </ElementWrap>
      )}
      {element && (
        <TutorialTip key={`tip ${stage}`} element={element} map={map} onPlaced={setTipTop} {...tip}>
          {TIP}
        </TutorialTip>
      )}
      {element && CTA && <NextButton key={`button ${stage}`} label={CTA} onNextStage={goOn} />}
    </TutorialPage>
  );
}

const BUTTON_DELAY = delayed + long;

/** Comes when the tip has been read, and takes no touches before it can be seen. */
function NextButton({ label, onNextStage }: { label: string; onNextStage: () => void }) {
  const { bottom } = useSafeArea();
  // Used twice: pointerEvents keeps touches off, and onPress checks it again for a press that
  // comes some other way.
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    // Counted from mounting, like the fade's own delay, so presses are taken from a little after
    // the fade has begun.
    const timer = setTimeout(() => setIsSeen(true), BUTTON_DELAY + short);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Animated.View
      entering={FadeIn.duration(normal).delay(BUTTON_DELAY)}
      exiting={useExit(FadeOut.duration(normal))}
      style={[styles.place, { bottom, pointerEvents: isSeen ? 'auto' : 'none' }]}
    >
      <SecondaryButton
        label={label}
        onPress={() => isSeen && onNextStage()}
        style={styles.button}
        textStyle={styles.label}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: Spacing.S, right: Spacing.S },
  button: {
    paddingVertical: 18,
    borderRadius: Radii.L,
    backgroundColor: colorRoles.background.primary,
  },
  label: { fontSize: 16 },
});
