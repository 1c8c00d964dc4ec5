/*
 * Draws a tile in the chat that opens the roundup story. On its first drawing it requests the
 * data, so that loading can be under way before the user presses. The request goes through the
 * store, where the story's own screen reads the result; nothing is handed over in the navigation.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { addMetadata, SessionRecordingEventName } from '@/analytics/sessionRecording';
import { selectIsRoundupLoading } from '@/features/assistant/insights/insightSelectors';
import { getRoundup } from '@/features/assistant/insights/insightsSlice';
import { messageStyles } from '@/features/assistant/richChat/messages/messageStyles';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Rotate } from '@/ui/decoration/Rotate';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useOnOpen } from '@/utils/hooks';
import { roundupStrings } from './roundupStrings';
import { Skew } from './Skew';
import { TwinklingStars } from './TwinklingStars';

const copy = roundupStrings.chat;
/**
 * One lap time for both pictures of money, so that they turn at the same pace.
 */
const LAP = AnimationDurations.shakerBreak;

/** Invites to the story that looks back on the budget, and has it fetched meanwhile. */
export default function RoundupInteractiveMessage() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isLoading = useAppSelector(selectIsRoundupLoading);
  // Only when it is first drawn.
  useOnOpen(() => {
    // A request already running is not doubled. Data that is already there does not stop a new
    // one.
    if (!isLoading) dispatch(getRoundup.request());
  });

  // The press does not wait for the data: the screen it opens shows a loader of its own and
  // reports failures.
  const open = () => {
    navigation.navigate('BudgetRoundupScreen');
    logEventDeprecated(AnalyticEvents.BUDGET_ROUNDUP_CHAT_CTA);
    addMetadata(SessionRecordingEventName.ROUNDUP_TILE_PRESSED);
  };

  // Later children lie over earlier ones, so the stars stay behind the words. The two pictures are
  // placed absolutely and leave the centred column of words and pill undisturbed. Their distances,
  // 5 and -15, have opposite signs.
  return (
    <View style={messageStyles.wholeRow}>
      <Touchable accessibilityRole="button" onPress={open} style={styles.card}>
        <TwinklingStars />
        <Rotate distance={5} duration={LAP} style={styles.upperMoney}>
          <Image name="flyinMoney" width={75} height={60} style={styles.mirrored} />
        </Rotate>
        <Text size={18} color={rebrandColors.white}>
          {copy.YOUR}
        </Text>
        <Skew>
          <View style={styles.title}>
            <Word color={rebrandColors.white}>{copy.BUDGET}</Word>
            <Word color={rebrandColors.jollyOrange}>{copy.REWIND}</Word>
          </View>
        </Skew>
        <Rotate distance={-15} duration={LAP} style={styles.lowerMoney}>
          <Image name="flyinMoney" width={100} height={80} style={styles.mirrored} />
        </Rotate>
        <View style={messageStyles.pill}>
          <Text size={TextSize.BODY}>{copy.CTA}</Text>
        </View>
      </Touchable>
    </View>
  );
}

/**
 * One half of the title. The two halves are separate headers because they differ in colour.
 */
const Word = ({ color, children }: { color: string; children: string }) => (
  <Header uppercase size={44} weight={HeaderWeight.BOLD} color={color}>
    {children}
  </Header>
);

/**
 * The card's hidden overflow trims what turns past its rounded corners. The flip is set on the
 * image inside Rotate, which keeps it apart from the turning of the wrapper.
 */
const styles = StyleSheet.create({
  card: {
    height: 200,
    borderRadius: 20,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.hotViolet,
  },
  title: { flexDirection: 'row', gap: 8 },
  upperMoney: { position: 'absolute', top: 0, right: 20 },
  lowerMoney: { position: 'absolute', bottom: 0, left: 0 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
