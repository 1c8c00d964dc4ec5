import type { ComponentProps, PropsWithChildren, RefObject } from 'react';
import { KeyboardAvoidingView, ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { platformUtils } from '@/state/deviceInformation';

/** Lifts what it holds above the keyboard. */
export function KeyboardAvoidingViewComponent({
  children,
  style,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.avoiding, style]}>
      {children}
    </KeyboardAvoidingView>
  );
}

export type ScrollProps = Omit<ComponentProps<typeof ScrollView>, 'ref'> & {
  ref?: RefObject<ScrollView | null>;
};

/**
 * Scrolls a text field out from under the keyboard when it gets the focus. iOS does that for a scroll view that
 * asks; Android when the view gets smaller, which an app that draws from edge to edge has to see to.
 */
export function KeyboardAwareScrollView(props: ScrollProps) {
  return (
    <KeyboardAvoidingView behavior={platformUtils.isAndroid() ? 'padding' : undefined} style={styles.fill}>
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" {...props} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  avoiding: { flex: 1, position: 'relative' },
  fill: { flex: 1 },
});
