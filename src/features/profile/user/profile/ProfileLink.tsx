/*
 * Draws one pressable row with an optional icon in front, a label that takes the free width, and
 * one sign at its end. The sign is picked from the props on each render, and the row keeps no
 * state of its own. A press is logged first, if it has an event name, and then handed to the
 * caller.
 */
import { StyleSheet } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon, LineIconMargin, LineIconRotateDirection } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';

type Props = {
  label: string;
  onPress: () => void;
  iconName?: LineIconName;
  isDanger?: boolean;
  isLoading?: boolean;
  /** It leads out of the app. */
  isAction?: boolean;
  hideChevron?: boolean;
  /** Logged with each press. */
  trackingEvent?: string;
};

/** A row that leads to a setting. */
export function ProfileLink({
  label,
  onPress,
  iconName,
  isDanger,
  isLoading,
  isAction,
  hideChevron,
  trackingEvent,
}: Props) {
  // Colours the label and the chevron; the icon in front and the link sign keep their own colour.
  const color = isDanger ? colorRoles.content.negative : colorRoles.content.primary;
  // The first match wins: a loading row shows the spinner even if it is an action, and
  // `hideChevron` has no effect on a row with `isAction`.
  const end = () => {
    if (isLoading) return <LoadingSpinner isAlternate style={styles.spinner} />;
    if (isAction) return <LineIcon name={LineIconName.LINK} margin={LineIconMargin.NONE} />;
    if (hideChevron) return null;
    return (
      <LineIcon
        name={LineIconName.CHEVRON}
        rotate={LineIconRotateDirection.LEFT}
        margin={LineIconMargin.NONE}
        color={color}
      />
    );
  };
  return (
    <Touchable
      accessibilityRole="button"
      style={styles.row}
      onPress={() => {
        // Logged before the handler runs, so an error thrown by `onPress` does not lose the event.
        if (trackingEvent) logEventDeprecated(trackingEvent);
        onPress();
      }}
    >
      {iconName && <LineIcon name={iconName} margin={LineIconMargin.NONE} />}
      <Text size={TextSize.BODY} color={color} style={styles.label}>
        {label}
      </Text>
      {end()}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.S,
    outlineOffset: -4,
  },
  label: { flex: 1 },
  spinner: { width: 32, height: 32 },
});
