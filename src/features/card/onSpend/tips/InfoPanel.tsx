/*
 * Shows a panel that measures itself, rises into view, and slides away before it does what the
 * pressed button asks for. The layout supplies the height, which goes both to the sheet's motion
 * and to the parent. A button doesn't run its handler directly: it stores the handler, starts the
 * closing, and the motion's onClosed calls it at the end.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { platformUtils } from '@/state/deviceInformation';
import { Touchable } from '@/ui/buttons/Touchable';
import { useSheetMotion } from '@/ui/drawers/useSheetMotion';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { castShadow } from '@/ui/tokens/castShadow';
import { colorRoles } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

const infoPanelStrings = { DISMISS: 'Dismiss' };

type Props = {
  title?: string;
  body?: string;
  dismissButtonText?: string;
  onDismissButtonPress: () => void;
  /** Without it there is no such button. */
  actionButtonText?: string;
  onActionButtonPress: () => void;
  /** What it covers of its page, in points. */
  onHeightChange: (height: number) => void;
};

/** Rises from the lower edge of its page, and stays until one of its buttons is pressed. */
export function InfoPanel({
  title,
  body,
  dismissButtonText,
  onDismissButtonPress,
  actionButtonText,
  onActionButtonPress,
  onHeightChange,
}: Props) {
  const [height, setHeight] = useState(0);
  // What to do once the panel is gone; undefined until a button is pressed.
  const [onClosed, setOnClosed] = useState<() => void>();
  // A height of 0 means not yet measured, so the stand-by distance is used until the first layout
  // arrives.
  const { close, isClosing, sheetStyle } = useSheetMotion({
    height: height || OUT_OF_VIEW,
    isMeasured: height > 0,
    onClosed: () => onClosed?.(),
  });
  const leaveFor = (action: () => void) => () => {
    // Wrapped in a function because a state setter calls any function it is given: passed bare,
    // the action would run at once and its result would be stored. It is stored before close(), so
    // that it is there when the motion ends.
    setOnClosed(() => action);
    close();
  };

  return (
    <View style={styles.place}>
      <Animated.View
        onLayout={({ nativeEvent }) => {
          setHeight(nativeEvent.layout.height);
          onHeightChange(nativeEvent.layout.height);
        }}
        style={[styles.panel, isClosing && styles.closing, sheetStyle]}
      >
        <Text accessibilityRole="header" size={TextSize.HEADLINE} weight={TextWeight.BOLD} lineHeight={22}>
          {title}
        </Text>
        <Text size={TextSize.BODY} lineHeight={20}>
          {body}
        </Text>
        {actionButtonText && <PanelButton label={actionButtonText} onPress={leaveFor(onActionButtonPress)} />}
        <PanelButton
          label={dismissButtonText || infoPanelStrings.DISMISS}
          onPress={leaveFor(onDismissButtonPress)}
        />
      </Animated.View>
    </View>
  );
}

/** Until its height is known, the panel waits below the page. */
const OUT_OF_VIEW = 1000;

const PanelButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={styles.button}>
    <Text centered size={TextSize.BODY} weight={TextWeight.SEMIBOLD}>
      {label}
    </Text>
  </Touchable>
);

/**
 * The place covers the whole page but lets touches through beside the panel, and clips the panel
 * while it is below the edge. A closing panel takes no touches, so a second tap can't replace the
 * stored action.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  panel: {
    gap: Spacing.S,
    padding: Spacing.S,
    paddingTop: Spacing.M,
    borderTopLeftRadius: Radii.XL,
    borderTopRightRadius: Radii.XL,
    backgroundColor: colorRoles.background.primary,
    ...castShadow(
      { color: colorRoles.border.selected, x: 2, y: 2, opacity: 0.5, blur: 8 },
      { elevation: 15 },
    ),
    paddingBottom: platformUtils.isIOS() ? Spacing.S : Spacing.M,
  },
  closing: { pointerEvents: 'none' },
  button: {
    paddingVertical: Spacing.XS,
    borderWidth: 1,
    borderRadius: Radii.M,
    borderColor: colorRoles.border.inverseOpaque,
  },
});
