/*
 * Draws one step of a checklist with its number, title, a line of detail and its parts. The flags
 * are first reduced to a single state, which picks the colours and, together with
 * `isAlwaysPressable`, decides whether the row takes a press. It holds no state and does not work
 * out whether the step is complete or may open yet: the parent says so through the flags.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { type ChecklistItem, ChecklistItemStatus, type ChecklistSubItem } from './checklist';

type Props = {
  item: ChecklistItem;
  /** Told the first part that is still to do. */
  onPress: (item: ChecklistItem, subItem?: ChecklistSubItem) => void;
  isComplete?: boolean;
  /** The steps before it come first. */
  isDisabled?: boolean;
  /**
   * Stops the press even for a step that is always pressable, but leaves the colours and the
   * chevron as they are.
   */
  isLoading?: boolean;
  /** From 0. */
  index: number;
};

/**
 * The keys have to match the states worked out in the component, which looks its colours up by
 * them. `row` is laid over the card's own style; the others are single colours for one element
 * each.
 */
const looks = {
  open: {
    row: { backgroundColor: rebrandColors.white, borderColor: rebrandColors.blackTint3 },
    title: rebrandColors.black,
    subtitle: rebrandColors.textSubdued,
    badge: rebrandColors.blue,
    number: rebrandColors.white,
  },
  disabled: {
    row: { backgroundColor: rebrandColors.surfaceDisabled, borderColor: rebrandColors.surfaceDisabled },
    title: rebrandColors.textDisabled,
    subtitle: rebrandColors.textDisabled,
    badge: rebrandColors.blackTint3,
    number: rebrandColors.textDisabled,
  },
  complete: {
    row: {
      backgroundColor: rebrandColors.surfaceSuccessSubdued,
      borderColor: rebrandColors.borderSuccessSubdued,
    },
    title: rebrandColors.textSuccess,
    subtitle: rebrandColors.textSuccess,
    badge: rebrandColors.iconSuccess,
    number: rebrandColors.white,
  },
};

/**
 * A press looks for the first part whose status is INCOMPLETE. With parts that are complete,
 * incomplete and incomplete it passes the second one; with no such part, or no parts at all, it
 * passes undefined.
 */
export function ChecklistItemV2({ item, onPress, isComplete, isDisabled, isLoading, index }: Props) {
  // An error message takes the subtitle's place instead of joining it, and an empty one lets the
  // subtitle through. Neither shows once the step is complete.
  const { title, subtitle, errorMessage, subItems, isAlwaysPressable, image, testId } = item;
  // Complete is tested first, so a step with both flags set looks complete.
  const state = isComplete ? 'complete' : isDisabled ? 'disabled' : 'open';
  const look = looks[state];
  // Normally only an open step can be pressed. `isAlwaysPressable` adds the disabled and complete
  // ones, and a complete one then goes without its tick. The chevron marks a pressable step unless
  // it has an image, which stands there instead.
  const isPressable = isAlwaysPressable || state === 'open';

  // The badge adds one to the index, so index 0 reads 1. The parts show only while the step is
  // open and at least one of them has a title.
  return (
    <Touchable
      testID={testId}
      accessibilityRole="button"
      disabled={isLoading || !isPressable}
      onPress={() =>
        onPress(
          item,
          subItems.find(({ status }) => status === ChecklistItemStatus.INCOMPLETE),
        )
      }
      style={[styles.card, look.row]}
    >
      <View style={styles.row}>
        {!isComplete && (
          <View style={[styles.badge, { backgroundColor: look.badge }]}>
            <Text weight={TextWeight.BOLD} color={look.number}>
              {index + 1}
            </Text>
          </View>
        )}
        <View style={styles.texts}>
          <Text weight={TextWeight.SEMIBOLD} size={TextSize.BODY} color={look.title}>
            {title}
          </Text>
          {!isComplete && Boolean(errorMessage || subtitle) && (
            <Text color={errorMessage ? rebrandColors.textCritical : look.subtitle} style={styles.subtitle}>
              {errorMessage || subtitle}
            </Text>
          )}
        </View>
        {isComplete && !isAlwaysPressable && <Tick size={30} />}
        {isPressable && !image && (
          <SVGComponent
            name={SVGName.CHEVRON}
            width={32}
            height={15}
            strokeWidth={1}
            fillColor={look.title}
          />
        )}
        {image && <Image name={image} width={60} height={60} resizeMode="contain" />}
      </View>
      {state === 'open' && subItems.some(subItem => subItem.title) && (
        <View testID="sub_item_test_id" style={styles.parts}>
          {subItems.map((subItem, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a step keep their places
            <View key={position} style={styles.part}>
              {subItem.status === ChecklistItemStatus.COMPLETE ? <Tick size={14} /> : <Text>{BULLET}</Text>}
              <Text color={rebrandColors.textSubdued} style={styles.partTitle}>
                {subItem.title}
              </Text>
            </View>
          ))}
        </View>
      )}
    </Touchable>
  );
}

/**
 * Declared after the component, as are `Tick` and `styles`. That works because they are read only
 * when it renders, after the whole module has run.
 */
const BULLET = '•  ';

/**
 * The label puts into words what the drawing otherwise tells by shape and colour alone.
 */
const Tick = ({ size }: { size: number }) => (
  <View role="img" aria-label="Done">
    <SVGComponent
      name={SVGName.TICK_CIRCLE}
      width={size}
      height={size}
      backgroundColor={rebrandColors.iconSuccess}
      strokeColor={rebrandColors.iconSuccess}
      accentColor={rebrandColors.white}
    />
  </View>
);

/**
 * The parts start 42 from the left, the badge's 30 plus the row's gap of 12, so they line up with
 * the title. Change the three together. The badge's radius is half its size, which makes it a
 * circle.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderWidth: 1, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  subtitle: { marginTop: 4 },
  parts: { marginTop: 12, marginLeft: 42, gap: 6 },
  part: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  partTitle: { flexShrink: 1 },
});
