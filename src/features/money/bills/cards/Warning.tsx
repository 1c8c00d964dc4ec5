import type { StyleProp, ViewStyle } from 'react-native';
import { Bubble } from '@/ui/pictures/Bubble';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';

/** Marks a bill whose payment didn't come as expected. */
export const Warning = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Bubble size={24} color={rebrandColors.redTint2} style={style}>
    <Text aria-hidden size={TextSize.BODY} lineHeight={20} weight={TextWeight.BOLD}>
      !
    </Text>
  </Bubble>
);
