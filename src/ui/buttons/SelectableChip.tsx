/*
 * Draws one choice as a bordered box around its label, with fill, border and text colours that all
 * follow `isSelected`. It keeps no state: a press only calls `onPress`, and the chip changes when
 * its parent passes a new `isSelected`.
 */
import { StyleSheet } from 'react-native';
import { Text, TextSize } from '@/ui/text/Text';
import { Box } from '@/ui/tokens/Box';
import { colorRoles } from '@/ui/tokens/colors';
import { Touchable } from './Touchable';

type Props = { label: string; isSelected: boolean; onPress?: () => void; testID?: string };

/** One of a row of choices that exclude each other; they share the row's width. */
export function SelectableChip({ label, isSelected, onPress, testID }: Props) {
  const { background, border, content } = colorRoles;
  return (
    <Touchable
      testID={testID}
      accessibilityRole="button"
      aria-selected={isSelected}
      onPress={onPress}
      style={styles.chip}
    >
      <Box
        testID="selectable-chip-box"
        backgroundColor={isSelected ? background.lightPositive : background.primary}
        borderWidth={1}
        borderColor={isSelected ? border.positive : border.stateDisabled}
        borderRadius="M"
        alignItems="center"
        justifyContent="center"
        py="S"
        px="XXS"
      >
        <Text size={TextSize.BODY} color={isSelected ? content.primary : content.tertiary}>
          {label}
        </Text>
      </Box>
    </Touchable>
  );
}

/**
 * Growing starts from the label's own width and shares out only what is left of the row, so a
 * longer label still gets a wider chip.
 */
const styles = StyleSheet.create({ chip: { flexGrow: 1 } });
