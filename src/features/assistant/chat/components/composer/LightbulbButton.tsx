/*
 * Shows a round button with two faces, chosen by whether the input holds any text. With text it
 * submits through the composer hook; without, it logs the press and requests the home message with
 * its postback. Submitting empties the input and so swaps the face under the finger, which is why
 * the time of the last send is remembered. The home face can also point to insights that are still
 * waiting.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { FeatureFlag } from '@/config/features';
import { selectUntriggeredInsightsCount } from '@/features/assistant/insights/insightSelectors';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Animated } from '@/ui/animation/css';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { chatCopy } from '../../copy/chatCopy';
import { buildHomePostback } from '../../postbacks';
import { sendMessage } from '../../state/actions';
import { selectChatInputContents } from '../../state/selectors';
import { INPUT_HEIGHT } from './measures';
import { useComposer } from './useComposer';

/** Sends what is typed, or else asks the assistant what it can do. */
export function LightbulbButton() {
  const dispatch = useAppDispatch();
  // The selector gives a boolean, so typing more letters does not render the button again. Only
  // the change between empty and not empty does. Spaces count as typed here.
  const isTyped = useAppSelector(state => selectChatInputContents(state) !== '');
  const { submit } = useComposer();

  /** The second tap of a double tap meets the other face. */
  const sentAt = useRef(0);
  // The time is noted before the submit, because the submit is what brings up the other face.
  const send = () => {
    sentAt.current = Date.now();
    submit();
  };
  const goHome = () => {
    // A tap this soon after a send is dropped, so a double tap does not also ask for home. The ref
    // starts at 0, which lies so far back that a first press on the home face gets through.
    if (Date.now() - sentAt.current < AnimationDurations.normal) return;
    logEventDeprecated(AnalyticEvents.LIGHTBULB_PRESSED);
    dispatch(sendMessage.request({ text: chatCopy.HOME, postback: buildHomePostback() }));
  };
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={isTyped ? 'Send message' : 'Home'}
      onPress={isTyped ? send : goHome}
      style={styles.button}
    >
      <Animated.View key={String(isTyped)} style={motion.face}>
        {isTyped ? (
          <SVGComponent name={SVGName.SEND} width={INPUT_HEIGHT} height={INPUT_HEIGHT} />
        ) : (
          <HomeFace />
        )}
      </Animated.View>
    </Touchable>
  );
}

/**
 * Being a component of its own, it follows the insights only while this face is shown.
 */
function HomeFace() {
  const news = useAppSelector(selectUntriggeredInsightsCount);
  // The two flags work apart from each other. With 3 insights and only this one on, the badge
  // reads 3 and the accent keeps its usual colour. With 0 insights neither has an effect.
  const hasCount = useIsInFeatureFlag(FeatureFlag.INSIGHTS_HOME_UNREAD_COUNT);
  const hasColour = useIsInFeatureFlag(FeatureFlag.INSIGHS_HOME_UNREAD_COLOR);
  return (
    <>
      <SVGComponent
        name={SVGName.HOME}
        width={INPUT_HEIGHT}
        height={INPUT_HEIGHT}
        fillColor={rebrandColors.white}
        backgroundColor={rebrandColors.blue}
        accentColor={news > 0 && hasColour ? rebrandColors.blueTint1 : rebrandColors.blackTint2}
      />
      {news > 0 && hasCount && (
        <View style={styles.badge}>
          <Text size={10} lineHeight={13} weight={TextWeight.BOLD} color={rebrandColors.white}>
            {news}
          </Text>
        </View>
      )}
    </>
  );
}

/**
 * The badge is a circle for narrow numbers, as its radius is half of 13. A wider number stretches
 * it into a pill, since 13 is only the least width.
 */
const styles = StyleSheet.create({
  button: {
    width: INPUT_HEIGHT,
    height: INPUT_HEIGHT,
    borderRadius: INPUT_HEIGHT / 2,
    backgroundColor: rebrandColors.white,
    ...sharedStyles.shadow.chatInputShadow,
  },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 13,
    height: 13,
    borderRadius: 6.5,
    alignItems: 'center',
    backgroundColor: rebrandColors.redTint1,
  },
});

// Style sheets take no animations in a browser.
const motion = {
  face: {
    animationName: {
      from: { opacity: 0, transform: [{ scale: 0.7 }] },
      to: { opacity: 1, transform: [{ scale: 1 }] },
    },
    animationDuration: AnimationDurations.short,
  },
} as const;
