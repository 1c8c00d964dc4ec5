/*
 * Asks for the advance ranges and shows a spinner until they are there, or an error with a retry
 * if the request fails. It does not show the offer itself: once the state is `fetched`, it leaves
 * if it is still on screen.
 */
import { StyleSheet } from 'react-native';
import { getOdcRanges } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { useFetch } from '@/state/fetches';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';

/**
 * Built once outside the component, so the hook gets the same array on each render.
 */
const requests = [getOdcRanges.request()];

/** Holds the place of an offer until its amount is known. To whom there is nothing to offer, it leaves. */
export function LoadingScreen() {
  const { state, askAgain } = useFetch(requests);
  // The condition says when to stay: while loading and after a failure, so that the retry can be
  // reached.
  useLeaveUnless(state !== 'fetched');
  return (
    <ScreenTemplate hasBackButton isTransparentNavbar contentContainerStyle={styles.page}>
      {state === 'failed' ? (
        <ErrorBlock msg={sharedStrings.NOT_FETCHED} onPress={askAgain} style={styles.failure} />
      ) : (
        <LoadingSpinner style={styles.spinner} />
      )}
    </ScreenTemplate>
  );
}

/**
 * The page grows to full height to centre the spinner; the error stretches across the width
 * instead.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 100, height: 100 },
  failure: { alignSelf: 'stretch', margin: Spacing.S },
});
