/*
 * Stacks an optional header, a List and an optional footer in one container. What isn't named here
 * goes on to the List untouched, and listStyles reaches it as styles.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { List, type ListProps } from './List';
import { fill, type Slot } from './slot';

/**
 * Rows can't be measured through here, since the type leaves out onLayout.
 */
type Props<Item> = Omit<ListProps<Item>, 'styles' | 'onLayout'> & {
  listStyles?: StyleProp<ViewStyle>;
  HeaderTemplate?: Slot;
  FooterTemplate?: Slot;
  constainerStyles?: StyleProp<ViewStyle>;
  testID?: string;
};

export function HeadedList<Item>({
  listStyles,
  HeaderTemplate,
  FooterTemplate,
  constainerStyles,
  testID,
  ...list
}: Props<Item>) {
  return (
    <View testID={testID} style={constainerStyles}>
      {HeaderTemplate && fill(HeaderTemplate)}
      <List {...list} styles={listStyles} />
      {FooterTemplate && fill(FooterTemplate)}
    </View>
  );
}
