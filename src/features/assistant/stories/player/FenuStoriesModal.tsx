import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useFetch } from '@/state/fetches';
import { useAppSelector } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { colors } from '@/ui/tokens/colors';
import { getFenuStories, selectFenuStories } from '../storiesSlice';
import type { StoryPage } from '../storyRecords';
import { FenuStoryComp } from './FenuStoryComp';

declare module '@/navigation/routes' {
  interface RouteParams {
    FenuStories: {
      /** Of another feature. Without them, the assistant tells its own. */
      fenuStories?: readonly StoryPage[];
      /** Called once the last page has ended, in place of leaving. */
      onCloseOverride?: () => void;
    };
  }
}

export default function FenuStoriesModal({ route }: ScreenProps<'FenuStories'>) {
  const stories = useAppSelector(selectFenuStories);
  const pages = route.params?.fenuStories ?? stories;
  // What plays goes on as it was, whatever the next fetch brings.
  const played = useRef<readonly StoryPage[]>(undefined);
  if (pages.length > 0) played.current ??= pages;

  if (!played.current) return <Wait />;
  return (
    <FenuStoryComp pages={played.current} route={route.key} onCloseOverride={route.params?.onCloseOverride} />
  );
}

/** How long somebody waits for stories, in milliseconds. */
const LONGEST_WAIT = 5000;

/** A link may open the player before anybody has been told what there is. */
function Wait() {
  const { state } = useFetch([getFenuStories.request()]);
  const [isTooLate, setIsTooLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTooLate(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);
  useLeaveUnless(state === 'loading' && !isTooLate);
  return (
    <View style={styles.page}>
      <LoadingSpinner style={styles.spinner} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.black },
  spinner: { width: 80, height: 80 },
});
