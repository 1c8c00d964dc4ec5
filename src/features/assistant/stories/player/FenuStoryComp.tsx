/*
 * Draws the story player: the current page, a spinner while it loads, the progress bars, the tap
 * areas and a call to action. The state lives in useStoryPlayer; StoryContent reports to it when
 * content is there or has ended, and taps ask it to move. Later children lie over earlier ones, so
 * the tap areas cover the content, while the call to action lies above them and gets its own
 * presses.
 */
import { StyleSheet, View } from 'react-native';
import { GenericDiscoverQuickReply } from '@/features/assistant/discover/GenericDiscoverQuickReply';
import { Moving } from '@/ui/animation/Moving';
import { Button } from '@/ui/buttons/Button';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Radii } from '@/ui/tokens/spacing';
import type { StoryPage } from '../storyRecords';
import { StoryBars } from './StoryBars';
import { StoryContent } from './StoryContent';
import { TapAreas } from './TapAreas';
import { useStoryPlayer } from './useStoryPlayer';

type Props = {
  /** At least one. */
  pages: readonly StoryPage[];
  route: string;
  /** In place of leaving, once the last page has ended. */
  onCloseOverride?: () => void;
};

/** Plays pages that fill the screen, one after the other. */
export function FenuStoryComp(props: Props) {
  const { pages } = props;
  // What is left for content is run, startTimer and onEnd, the names under which StoryContent
  // takes them.
  const { showing, isInFront, goForward, goBackward, ...content } = useStoryPlayer(props);
  // Never undefined as long as pages isn't empty: the player begins at the first unseen page, or
  // at 0 if all were seen, and stays within the list.
  const page = pages[showing.index]!;

  // The key is the showing's id, not the page's, so a page shown again mounts anew, loads and
  // reports again. Taps pass false to goForward, which closes the last page at once instead of
  // after a pause.
  return (
    <ScreenTemplate templateType={TemplateTypes.FULLSCREEN} style={styles.page}>
      <StoryContent key={showing.id} page={page} isPaused={!isInFront} {...content} />
      {showing.isLoading && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.middle]}>
          <LoadingSpinner style={styles.spinner} />
        </View>
      )}
      <StoryBars count={pages.length} {...showing} />
      <TapAreas onBack={goBackward} onNext={() => goForward(false)} />
      {showing.isReady && <CallToAction page={page} onPress={() => goForward(false)} />}
    </ScreenTemplate>
  );
}

/** What the user can say to the assistant from here, or the way on. */
function CallToAction({ page, onPress }: { page: StoryPage; onPress: () => void }) {
  const { bottom } = useSafeArea();
  const { ctaText, command = '', postback, buttonText } = page;
  // An empty text counts as none, like a missing one.
  if (!ctaText && !buttonText) return null;
  return (
    <Moving
      motion="fadeInUp"
      duration={AnimationDurations.normal}
      delay={AnimationDurations.standard}
      style={[styles.callToAction, { bottom: bottom + 20 }]}
    >
      {ctaText && (
        <GenericDiscoverQuickReply item={{ ctaText, command, postback }} style={styles.quickReply} />
      )}
      {buttonText && (
        <Button label={buttonText} onPress={onPress} style={styles.button} textStyle={styles.buttonText} />
      )}
    </Moving>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.black },
  middle: { alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 80, height: 80 },
  callToAction: { position: 'absolute', left: '5%', width: '90%' },
  quickReply: { borderRadius: Radii.L, backgroundColor: colors.white },
  button: { backgroundColor: rebrandColors.green },
  buttonText: { color: colors.black },
});
