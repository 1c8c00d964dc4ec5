/*
 * Draws a list of steps as a stack of coloured rows that read as one bordered card. Whether a step
 * is complete picks one of two looks, and the look supplies the row's colours and icon. The list
 * works out which row is first and which is last, and the rows shape their corners and edges from
 * those two flags. Nothing here holds state, so a change in the items shows at the next render.
 */
import { StyleSheet, View } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import type { EligibilityChecklistItem } from './useBuildEligibilityChecklistItems';

type Props = { item: EligibilityChecklistItem; isFirstItem: boolean; isLastItem: boolean };

/**
 * Both looks need the same keys, because a row unpacks whichever one it gets. The surface colour
 * also fills the icon and its background, so the icon blends into the row.
 */
const looks = {
  done: {
    surface: rebrandColors.surfaceSuccessSubdued,
    border: rebrandColors.borderSuccessSubdued,
    text: rebrandColors.textSuccess,
    icon: SVGName.TICK_THIN_CIRCLE,
    stroke: rebrandColors.iconSuccess,
  },
  open: {
    surface: rebrandColors.surfaceCriticalSubdued,
    border: rebrandColors.borderCriticalSubdued,
    text: rebrandColors.textCritical,
    icon: SVGName.BANG_ICON,
    stroke: rebrandColors.textCritical,
  },
};

export function EligibilityCheckListItem({ item, isFirstItem, isLastItem }: Props) {
  const { surface, border, text, icon, stroke } = item.isComplete ? looks.done : looks.open;
  return (
    <View
      style={[
        styles.row,
        { backgroundColor: surface, borderColor: border },
        isFirstItem && styles.first,
        isLastItem ? styles.last : styles.open,
      ]}
    >
      <View style={styles.texts}>
        <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} color={text}>
          {item.title}
        </Text>
        <Text size={TextSize.FOOTNOTE} color={text}>
          {item.subtitle}
        </Text>
      </View>
      <SVGComponent
        name={icon}
        width={28}
        height={28}
        strokeColor={stroke}
        fillColor={surface}
        backgroundColor={surface}
      />
    </View>
  );
}

/**
 * Titles serve as keys, so they must differ within a list. A single item has index 0 and also
 * equals length - 1, so it gets all four rounded corners.
 */
export const EligibilityChecklist = ({ items }: { items: EligibilityChecklistItem[] }) => (
  <View>
    {items.map((item, index) => (
      <EligibilityCheckListItem
        key={item.title}
        item={item}
        isFirstItem={index === 0}
        isLastItem={index === items.length - 1}
      />
    ))}
  </View>
);

/**
 * Dropping the bottom border of each row but the last leaves the next row's top border as the only
 * line between them. With both borders, the dividers would be 2 thick instead of 1.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingVertical: Spacing.XXS,
    paddingHorizontal: Spacing.S,
    borderWidth: 1,
  },
  first: { borderTopLeftRadius: Radii.L, borderTopRightRadius: Radii.L },
  last: { borderBottomLeftRadius: Radii.L, borderBottomRightRadius: Radii.L },
  open: { borderBottomWidth: 0 },
  texts: { flex: 1, gap: 2 },
});
