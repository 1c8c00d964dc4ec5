/*
 * Draws an option as a pressable card: a title over a description, with a chevron at the end.
 * ListItem does the layout and the Touchable around it takes the press. A highlight label adds a
 * border to the card and a pill over its top edge. The pill is placed against the outer View and
 * comes after the card, so it lies on top of the border.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon, LineIconMargin, LineIconRotateDirection, LineIconSize } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Label } from '@/ui/text/Label';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { ListItem } from './ListItem';

type Props = {
  onPress: () => void;
  title: string;
  description: string;
  /** Sets the option apart with a frame and this text on it. */
  highlightLabel?: string;
  testID?: string;
};

export function ListItemSelectableOption({ onPress, title, description, highlightLabel, testID }: Props) {
  return (
    <View>
      <Touchable accessibilityRole="button" testID={testID} onPress={onPress} style={styles.pressable}>
        <ListItem
          wrapperStyles={[styles.option, Boolean(highlightLabel) && styles.highlighted]}
          Left={
            <>
              <Text size={TextSize.BODY} color={colorRoles.content.primary}>
                {title}
              </Text>
              <Text size={TextSize.BODY} color={colorRoles.content.stateDisabled} style={styles.description}>
                {description}
              </Text>
            </>
          }
          Action={Chevron}
        />
      </Touchable>
      {highlightLabel && <Label isPill value={highlightLabel} style={styles.pill} />}
    </View>
  );
}

/**
 * Stands outside the option so that it remains the same component from one drawing to the next and
 * stays mounted. It needs no inputs, which is what lets it be passed as a slot by name.
 */
const Chevron = () => (
  <View style={styles.chevron}>
    <LineIcon
      name={LineIconName.CHEVRON}
      size={LineIconSize.SMALL}
      margin={LineIconMargin.NONE}
      rotate={LineIconRotateDirection.LEFT}
    />
  </View>
);

/**
 * The pill begins 10 above the card, so a parent that cuts off its overflow would cut the pill
 * too. Border and pill share one colour and should change together, as should the two radii. The
 * border takes room: a highlighted card is 4 higher than the same one without it.
 */
const styles = StyleSheet.create({
  pressable: { borderRadius: Radii.XL },
  option: { backgroundColor: rebrandColors.trustyBlue, borderRadius: Radii.XL },
  highlighted: { borderWidth: 2, borderColor: colorRoles.background.positive },
  description: { marginTop: Spacing.XXS },
  chevron: { marginRight: Spacing.XS },
  pill: { position: 'absolute', top: -10, left: 15, backgroundColor: colorRoles.background.positive },
});
