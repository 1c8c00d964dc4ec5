/*
 * Takes up room between other views, one point each way by default, and can grow or shrink by the
 * flex props.
 */
import { View, type ViewStyle } from 'react-native';

type Props = Pick<ViewStyle, 'width' | 'height' | 'flexShrink' | 'flexGrow' | 'flexBasis' | 'flex'> & {
  testID?: string;
};

/** An empty gap. */
export function Spacer({ width = 1, height = 1, testID, ...flexibility }: Props) {
  return <View testID={testID} style={{ backgroundColor: 'transparent', width, height, ...flexibility }} />;
}
