/*
 * Draws one choice of a radio group and marks the selected one both by style and for screen
 * readers; which one is selected is up to the parent.
 */
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { topupStyles } from '../topupStyles';

type Props = { label: string; isSelected: boolean; onPress: () => void };

export const OptionTile = ({ label, isSelected, onPress }: Props) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
    style={[topupStyles.option, isSelected && topupStyles.selectedOption]}
  >
    <Text size={TextSize.BODY} weight={TextWeight.MEDIUM}>
      {label}
    </Text>
  </Touchable>
);
