/*
 * Lists the tests in the state as rows of name and side, for reading only. It subscribes to the
 * selector, so the rows follow when the tests change.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { selectMultivariateTests } from '@/state/shared/selectors';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { MenuPage } from '../MenuPage';
import { pawGateCopy as copy } from '../pawGateCopy';

/** On which side of each experiment the user is. */
export default function PawGateAbTestViewerScreen() {
  const tests = useAppSelector(selectMultivariateTests);
  // Without a comparator, sort compares each pair as text, such as "blue,control", so the name
  // comes first in the order and capitals precede small letters. Object.entries makes a new array,
  // so sorting leaves the state untouched. A missing or empty side is written out as a word, so
  // that its row doesn't look unfinished.
  return (
    <MenuPage title={copy.AB_TEST_VIEWER}>
      <View>
        {Object.entries(tests)
          .sort()
          .map(([name, side]) => (
            <View key={name} style={styles.row}>
              <Text size={TextSize.CALLOUT} lineHeight={18} style={styles.name}>
                {name}
              </Text>
              <Text size={TextSize.CALLOUT} lineHeight={18} style={styles.side}>
                {side || 'undefined'}
              </Text>
            </View>
          ))}
      </View>
    </MenuPage>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: Spacing.XS,
    borderTopWidth: 1,
    borderTopColor: rebrandColors.border,
  },
  name: { width: '70%' },
  side: { width: '30%', textAlign: 'right' },
});
