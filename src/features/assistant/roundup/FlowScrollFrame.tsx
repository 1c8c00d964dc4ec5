import type { ReactNode, Ref } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeArea } from '@/ui/tokens/SafeArea';
import { QuickReplies, type QuickRepliesProps } from './QuickReplies';

type Props = Omit<QuickRepliesProps, 'presentation'> & {
  /** Of what is scrolled. */
  style?: StyleProp<ViewStyle>;
  /** The user may scroll by hand. */
  isFinished: boolean;
  /** To scroll it to its end. */
  ref?: Ref<ScrollView>;
  children?: ReactNode;
};

/** A window's height of story, with what the user can say to it. */
export function FlowScrollFrame({ style, isFinished, ref, children, ...quickReplies }: Props) {
  const window = useWindowDimensions();
  return (
    <View style={[styles.frame, { width: window.width, height: window.height }]}>
      <ScrollView
        ref={ref}
        scrollEnabled={isFinished}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={style}
      >
        {children}
      </ScrollView>
      <SafeArea edges={['top', 'bottom']}>
        <View style={styles.bar}>
          <QuickReplies {...quickReplies} />
        </View>
      </SafeArea>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Kept free for the replies, so that nothing moves when they come.
  bar: { minHeight: 52, justifyContent: 'flex-end' },
});
