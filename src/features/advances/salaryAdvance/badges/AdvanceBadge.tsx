/*
 * Draws one award as a round icon and decides whether it can be pressed. The achieved flag of the
 * record drives the accessible role and label, the colour, the shadow, the tick and the disabled
 * state. A press hands the whole record back to the caller, which does the logging and
 * dispatching.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { AwardBadgeRecord } from '@/features/advances/awards/awardRecords';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { colors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { badgeIcons } from './awardLooks';

type Props = {
  data: AwardBadgeRecord;
  onPress?: (data: AwardBadgeRecord) => void;
  /**
   * Drops the tick alone; an earned badge keeps its lavender and its shadow.
   */
  hideTick?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One badge. Once it is earned, there is nothing left to press it for. */
export function AdvanceBadge({ data, onPress, hideTick, containerStyle }: Props) {
  const { achieved, badgeId, name } = data;
  // Both conditions must hold: without a handler, or once earned, the badge is disabled and
  // announced as an image instead of a button.
  const canPress = onPress !== undefined && !achieved;
  return (
    <Touchable
      accessibilityRole={canPress ? 'button' : 'image'}
      accessibilityLabel={achieved ? `${name}, done` : name}
      disabled={!canPress}
      onPress={() => onPress?.(data)}
      style={containerStyle}
    >
      <Bubble
        size={64}
        color={achieved ? colors.lavender : colors.lightBlueGrey}
        style={[styles.ring, achieved && sharedStyles.shadow.badgeDropShadow]}
      >
        <SVGComponent name={badgeIcons[badgeId] ?? SVGName.BADGES} width={36} height={36} />
      </Bubble>
      {achieved && !hideTick && (
        <SVGComponent name={SVGName.TICK_CIRCLE} width={15} height={15} style={styles.tick} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  ring: { borderWidth: 4, borderColor: colors.white },
  tick: { position: 'absolute', top: 2, right: 2 },
});
