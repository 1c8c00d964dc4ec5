import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';

/** The small print of a row. */
export const SubTitle = ({ children, style }: { children: ReactNode; style?: StyleProp<TextStyle> }) => (
  <Text size={12} color={colors.grey} numberOfLines={2} style={[{ marginTop: 5 }, style]}>
    {children}
  </Text>
);
