/*
 * Runs the game through the list of stages it is given. One slider supplies the track value, 0 at
 * the top and 1 at the bottom, to the drawings, while the stage index decides which button shows
 * and whether the handle is in use. Guessing keeps the track value for the bubble, sends the score
 * made from it and moves on a stage. Revealing glides the handle to the actual strength and may
 * start a chat flow.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { triggerChatFlowByMessageType } from '@/features/assistant/chat/state/actions';
import { useAppDispatch } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnChange } from '@/utils/hooks';
import { percentageDecimal } from '@/utils/money';
import { FinStrengthBackground } from './drawings/FinStrengthBackground';
import { FinStrengthBell } from './drawings/FinStrengthBell';
import { FinStrengthBubbles } from './drawings/FinStrengthBubbles';
import { FinStrengthDemo } from './drawings/FinStrengthDemo';
import { FinStrengthHandle } from './drawings/FinStrengthHandle';
import { FinStrengthNotches } from './drawings/FinStrengthNotches';
import { FinStrengthGuess, FinStrengthInstructions } from './drawings/LeftBubbles';
import { onGuess } from './finStrengthActions';
import { ADJUSTED_HEIGHT, SLIDER_HEIGHT } from './finStrengthConstants';
import { finStrengthCopy as copy } from './finStrengthCopy';
import { getScore, isAtBottom } from './levels';
import { FinStrengthStages } from './stages';
import { useReading } from './useReading';
import { useStrengthSlider } from './useStrengthSlider';

/** The second tap of a double tap would press the button that has taken the place of the first, in milliseconds. */
const DOUBLE_TAP = 500;

/** The place on the track of a strength from 0 to 100. */
const toValue = (strength = 0) => percentageDecimal(Math.min(Math.max(strength, 0), 100), true);

type Props = {
  stages: readonly FinStrengthStages[];
  guessedFinStrengthValue?: number;
  /**
   * Left out, it is revealed as a strength of 0, through the default in toValue.
   */
  actualFinStrengthValue?: number;
  revealOutroFeature?: string;
  revealOutroMessageKey?: string;
  onFinish: () => void;
};

/** The user guesses how strong their finances are, the game tells, or both. */
export function FinStrengthWrapper({
  stages,
  guessedFinStrengthValue: earlierGuess,
  actualFinStrengthValue,
  revealOutroFeature,
  revealOutroMessageKey,
  onFinish,
}: Props) {
  const dispatch = useAppDispatch();
  const [stageIndex, setStageIndex] = useState(0);
  // Guessing and revealing both add one to the index without checking the length, so the list must
  // be non-empty and have another stage after each of those two.
  const stage = stages[stageIndex]!;
  const isGuessing = stage === FinStrengthStages.GUESS;
  // Kept as a place on the track, not as a percentage. The typeof check lets an earlier guess of 0
  // count as a guess.
  const [guess, setGuess] = useState(typeof earlierGuess === 'number' ? toValue(earlierGuess) : undefined);
  const slider = useStrengthSlider(isGuessing);
  const { value, isDemonstrating, showAt, glideTo } = slider;
  // Keeps the guess button disabled while the handle is at the bottom.
  const hasNotMoved = useReading(value, isAtBottom);
  // A ref, because a new time needs no render.
  const pressedAt = useRef(0);

  useOnChange(() => {
    logEventDeprecated(AnalyticEvents.FIN_STRENGTH_STAGE, { stage });
    if (stage === FinStrengthStages.REVEAL) showAt(1);
    // This stage has no button, so reaching it has to end the game by itself.
    if (stage === FinStrengthStages.SKIP_TO_CHAT) onFinish();
  }, [stage]);

  const makeGuess = () => {
    const score = getScore(value.value);
    setGuess(value.value);
    setStageIndex(stageIndex + 1);
    dispatch(onGuess.request(score));
    logEventDeprecated(AnalyticEvents.FIN_STRENGTH_INTERACTION, { guessPercentage: score });
  };
  const revealResult = () => {
    // glideTo gets a distance in points: a place of 0.25 on a track of 400 points gives 100.
    glideTo(toValue(actualFinStrengthValue) * ADJUSTED_HEIGHT);
    setStageIndex(stageIndex + 1);
    // The outro needs both names. Without either one the result is still revealed, but no chat
    // flow starts.
    if (!revealOutroFeature || !revealOutroMessageKey) return;
    dispatch(
      triggerChatFlowByMessageType.request({
        feature: revealOutroFeature,
        messageType: revealOutroMessageKey,
      }),
    );
  };

  const buttons = {
    [FinStrengthStages.GUESS]: {
      label: copy.GUESS_BUTTON,
      disabled: hasNotMoved || isDemonstrating,
      act: makeGuess,
    },
    [FinStrengthStages.REVEAL]: { label: copy.REVEAL_BUTTON, disabled: false, act: revealResult },
    [FinStrengthStages.BACK_TO_CHAT]: {
      label: copy.BACK_TO_CHAT_BUTTON,
      disabled: isDemonstrating,
      act: onFinish,
    },
    [FinStrengthStages.SKIP_TO_CHAT]: undefined,
  };
  const button = buttons[stage];
  const press = () => {
    // After a tap at 1000 ms, one at 1300 is dropped and one at 1500 goes through. A dropped tap
    // doesn't renew the time, so steady tapping isn't locked out. The check on the demonstration
    // also covers the reveal button, which isn't shown as disabled then.
    if (isDemonstrating || Date.now() - pressedAt.current < DOUBLE_TAP) return;
    pressedAt.current = Date.now();
    button?.act();
  };

  return (
    <>
      <View style={styles.slider}>
        <FinStrengthBackground value={value} />
        <FinStrengthNotches value={value} />
        <FinStrengthBell value={value} />
        <FinStrengthDemo />
        <View style={styles.track}>
          {isGuessing && guess === undefined && <FinStrengthInstructions value={value} />}
          <FinStrengthGuess guess={guess} isHidden={guess === undefined} />
          {!isDemonstrating && <FinStrengthBubbles value={value} isNews={!isGuessing} />}
          <FinStrengthHandle slider={slider} disabled={!isGuessing} />
        </View>
      </View>
      <SafeArea edges={['bottom']} style={styles.button}>
        {button && <Button label={button.label} disabled={button.disabled} onPress={press} />}
      </SafeArea>
    </>
  );
}

const styles = StyleSheet.create({
  slider: { height: SLIDER_HEIGHT },
  track: { position: 'absolute', left: 0, right: 0, bottom: 0, height: ADJUSTED_HEIGHT },
  button: { flex: 1, justifyContent: 'center', paddingHorizontal: Spacing.S },
});
