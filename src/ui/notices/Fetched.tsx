import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFetch } from '@/state/fetches';
import type { AnyAction } from '@/state/reducer';
import { LoadingElement, typingHeight, typingWidth } from '@/ui/spinners/ChatTyping';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { ErrorBlock } from './ErrorBlock';

export type FetchedProps = {
  /** What the page needs of the backend; their workers run `untilFetched`. */
  requests: readonly AnyAction[];
  /** For a page that has nothing to show, once that is certain. */
  empty?: ReactNode;
  /** What there is. Nothing as long as there is nothing: `{bills.length > 0 && <Bills />}`. */
  children?: ReactNode;
};

/** A page's content, or why there is none: it is on its way, it could not be had, or there is nothing. */
export function Fetched({ requests, empty, children }: FetchedProps) {
  const { state, askAgain } = useFetch(requests);
  const content = children || undefined;

  if (state === 'failed') {
    return (
      <>
        <ErrorBlock
          msg={content ? sharedStrings.PARTLY_FETCHED : sharedStrings.NOT_FETCHED}
          onPress={askAgain}
          style={styles.failure}
        />
        {content}
      </>
    );
  }
  return content ?? (state === 'loading' ? <Dots /> : empty);
}

const Dots = () => (
  <View accessible role="progressbar" aria-busy aria-label={sharedStrings.LOADING} style={styles.dots}>
    <LoadingElement />
  </View>
);

const styles = StyleSheet.create({
  failure: { margin: Spacing.XS },
  dots: { width: typingWidth, height: typingHeight, alignSelf: 'center', margin: Spacing.S },
});
