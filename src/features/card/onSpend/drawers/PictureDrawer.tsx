import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackAs } from '@/navigation/navigationHooks';
import { DrawerWrapper, type DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';

type Props = {
  maxHeight: number;
  header: string;
  headerSize?: number;
  description: string;
  descriptionSize?: number;
  /** Stands in the upper right, and may stick out. */
  picture: ReactNode;
  /** Above the header, where the picture reaches down to it. */
  paddingTop?: number;
  /** White words on dark blue. */
  isDark?: boolean;
  /** What waving the drawer away means. Without it, only the buttons lead on. */
  onDismiss?: () => void;
  /** The buttons. `leave` lets the drawer slide away, and then does what was chosen. */
  children: (leave: (action: () => void) => void) => ReactNode;
};

const HEADER_SIZE = 60;

/** A drawer of few large words, with a picture. It leaves once, whatever is pressed meanwhile. */
export function PictureDrawer({
  maxHeight,
  header,
  headerSize = HEADER_SIZE,
  description,
  descriptionSize = TextSize.BODY,
  picture,
  paddingTop,
  isDark,
  onDismiss,
  children,
}: Props) {
  const drawer = useRef<DrawerWrapperRef<() => void>>(null);
  const finish = useFinishDrawer();
  const { bottom } = useSafeArea();
  const size = scaleWidth(44, headerSize);
  const color = isDark ? rebrandColors.white : colors.black;
  // The phone's back is one more way to wave it away, or none either.
  useBackAs(() => onDismiss && drawer.current?.triggerAnimateClose());

  return (
    <DrawerWrapper
      ref={drawer}
      maxHeight={maxHeight}
      // The last step, whether it was waved away or a button was pressed.
      onCloseCallback={action => finish(action ?? onDismiss)}
      onClose={onDismiss && (() => {})}
      containerStyle={isDark && styles.dark}
      handleStyle={isDark && styles.darkHandle}
      contentStyle={{ paddingTop, paddingBottom: bottom }}
      TopOverflow={
        <View aria-hidden style={styles.picture}>
          {picture}
        </View>
      }
    >
      <Header uppercase weight={HeaderWeight.BOLD} size={size} lineHeight={size} color={color}>
        {header}
      </Header>
      <Text hasRichText size={descriptionSize} lineHeight={20} color={color} style={styles.description}>
        {description}
      </Text>
      {children(action => drawer.current?.triggerAnimateClose(action))}
    </DrawerWrapper>
  );
}

const styles = StyleSheet.create({
  dark: { backgroundColor: rebrandColors.bullishBlue },
  darkHandle: { backgroundColor: rebrandColors.grey },
  picture: { position: 'absolute', top: 0, right: 0, left: 0, pointerEvents: 'none' },
  description: { marginTop: Spacing.XS, marginBottom: Spacing.M },
});
