/*
 * Lays out one row of a list from slots. Avatar, Left and Right share a padded part, and Action
 * stands after it. A slot that isn't given gets no wrapper either, so its margin goes with it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fill, type Slot } from './slot';

type Props = {
  Avatar?: Slot;
  /** Takes the width that the other parts leave. */
  Left?: Slot;
  Right?: Slot;
  /** Stands at the row's end, outside its padding. */
  Action?: Slot;
  /**
   * Comes first in the row, so the padded part is painted over it where they overlap. Unless it is
   * positioned absolutely, it takes width from that part.
   */
  UnderLayer?: Slot;
  /** Of the whole row. */
  wrapperStyles?: StyleProp<ViewStyle>;
  /** Of the padded part. */
  containerStyles?: StyleProp<ViewStyle>;
  testID?: string;
};

export function ListItem({
  Avatar,
  Left,
  Right,
  Action,
  UnderLayer,
  wrapperStyles,
  containerStyles,
  testID,
}: Props) {
  return (
    <View testID={testID} style={[styles.row, wrapperStyles]}>
      {UnderLayer && fill(UnderLayer)}
      <View style={[styles.padded, containerStyles]}>
        {Avatar && <View style={styles.avatar}>{fill(Avatar)}</View>}
        {Left && <View style={styles.left}>{fill(Left)}</View>}
        {Right && <View style={styles.right}>{fill(Right)}</View>}
      </View>
      {Action && <View style={styles.action}>{fill(Action)}</View>}
    </View>
  );
}

/**
 * The automatic margin of right keeps it at the end even when there is no Left to push it there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  padded: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: 16 },
  avatar: { flexGrow: 0, marginRight: 15 },
  left: { flex: 1 },
  right: { flexGrow: 0, marginLeft: 'auto', paddingLeft: 8 },
  action: { justifyContent: 'center', marginLeft: 8 },
});
