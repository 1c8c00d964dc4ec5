/*
 * Draws the cells of the category picker: a round picture in a ring, a name below it and perhaps a
 * badge in the corner. Categories and the button for a new one share the same cell, which handles
 * the press, the accessibility and the entrance animation. Whether a category is marked or can be
 * edited is worked out from the props at each render; the cells keep no state of their own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CSSAnimationKeyframes } from 'react-native-reanimated';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon, LineIconMargin } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { categoryIconWidth } from '../categoryTables';
import { BubbleCategory, CategoryIcon } from '../components/CategoryIcon';
import { transactionsDrilldownCopy } from '../copy/transactionsCopy';
import { CategoryType } from '../transactionRecords';

/**
 * The ring's outer size. Its border takes 2 on each side, which leaves 60, and the picture of 64 -
 * 6 = 58 fits in with a gap of 1 all round.
 */
const SIDE = 64;
/** "Entertainment" fits on the smallest phone, too. */
const nameSize = categoryIconWidth < 80 ? 10.5 : TextSize.FOOTNOTE;

type Props = {
  id?: string;
  type?: CategoryType;
  name?: string;
  /** Chosen, or what the transaction is at the moment. */
  active?: boolean;
  /** A press changes the category itself, if it is one of the user's own. */
  editing?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  /** A look that is no category yet, and its name for who can't see it. */
  label?: string;
  svgName?: SVGName;
  backgroundColor?: string;
};

/** A category to choose. */
export function BaseCategoryNew({
  id,
  type,
  name,
  active = false,
  editing,
  disabled,
  onPress,
  label,
  svgName,
  backgroundColor,
}: Props) {
  // Editing affects custom categories alone; the built-in ones look the same in both modes.
  const canEdit = editing && type === CategoryType.CUSTOM;
  // The pen and the tick use the same corner, so one must give way. An active custom category
  // shows the tick, but the pen while editing; an active built-in one keeps its tick. The ring and
  // the selected state follow the tick.
  const isMarked = active && !canEdit;
  return (
    <Cell name={name} label={label} disabled={disabled} isSelected={isMarked} onPress={onPress}>
      <View style={[styles.ring, isMarked && styles.active]}>
        {svgName && backgroundColor ? (
          <BubbleCategory size={SIDE - 6} svgName={svgName} backgroundColor={backgroundColor} />
        ) : (
          <CategoryIcon categoryId={id} size={SIDE - 6} />
        )}
      </View>
      {canEdit && (
        <Badge color={rebrandColors.blackTint1}>
          <LineIcon
            name={LineIconName.EDIT_PEN}
            size={11}
            margin={LineIconMargin.NONE}
            color={rebrandColors.white}
          />
        </Badge>
      )}
      {isMarked && (
        <Badge color={colors.emeraldGreen}>
          <SVGComponent name={SVGName.TICK} width={9} height={9} fillColor={rebrandColors.white} />
        </Badge>
      )}
    </Cell>
  );
}

/**
 * Uses the same ring, left unmarked, so that it lines up with the categories beside it.
 */
export const AddCustomCategoryButton = ({ onPress }: { onPress: () => void }) => (
  <Cell name={transactionsDrilldownCopy.ADD_NEW_CATEGORY_NAME} onPress={onPress}>
    <View style={styles.ring}>
      <View style={styles.add}>
        <SVGComponent name={SVGName.PLUS_CIRCLE} width={30} height={30} />
      </View>
    </View>
  </Cell>
);

/**
 * Grows from 0.3 to slightly too large, 1.06, and settles at 1. It is fully opaque from 60% on.
 */
const bounceIn: CSSAnimationKeyframes = {
  from: { opacity: 0, transform: [{ scale: 0.3 }] },
  '60%': { opacity: 1, transform: [{ scale: 1.06 }] },
  to: { opacity: 1, transform: [{ scale: 1 }] },
};

type CellProps = {
  name?: string;
  label?: string;
  disabled?: boolean;
  isSelected?: boolean;
  onPress?: () => void;
  children: ReactNode;
};

/**
 * The hook stands first in the condition and so runs at every render. Where the user wants less
 * motion, the cell appears without the bounce. A label is needed for cells without a name, which
 * would otherwise have nothing to read out.
 */
const Cell = ({ name, label, disabled, isSelected, onPress, children }: CellProps) => (
  <Animated.View
    style={!useReducedMotion() && { animationName: bounceIn, animationDuration: AnimationDurations.normal }}
  >
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-selected={isSelected}
      disabled={disabled}
      onPress={onPress}
      style={styles.cell}
    >
      <View>{children}</View>
      {Boolean(name) && (
        <Text centered numberOfLines={1} size={nameSize} style={styles.name}>
          {name}
        </Text>
      )}
    </Touchable>
  </Animated.View>
);

/**
 * Placed absolutely within the view around the picture, not the whole cell, so the name's length
 * doesn't move it.
 */
const Badge = ({ color, children }: { color: string; children: ReactNode }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>{children}</View>
);

/**
 * The ring has a transparent border when unmarked, so marking it changes a colour and not the
 * layout. The cell width is rounded down, 78.6 to 78, and never exceeds the width it is based on.
 */
const styles = StyleSheet.create({
  cell: { width: Math.floor(categoryIconWidth), paddingTop: 10, alignItems: 'center' },
  ring: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    borderWidth: 2,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
  },
  active: { borderColor: colors.emeraldGreen },
  add: {
    width: SIDE - 6,
    height: SIDE - 6,
    borderRadius: SIDE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.trustyBlue,
  },
  badge: {
    position: 'absolute',
    top: 2,
    right: 2,
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { marginTop: 4 },
});
