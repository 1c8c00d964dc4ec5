/*
 * Shows the list components with a small set of made-up bills. Two pieces of state drive the page:
 * one switches the HeadedList between six bills and none, the other remembers which swipeable rows
 * have been hidden. Bill draws a row in both places, and NoBills serves both list components when
 * they have no items. The remaining examples are static.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { GenericListHeader } from '@/ui/lists/GenericListHeader';
import { HeadedList } from '@/ui/lists/HeadedList';
import { List } from '@/ui/lists/List';
import { ListItem } from '@/ui/lists/ListItem';
import { ListItemSelectableOption } from '@/ui/lists/ListItemSelectableOption';
import { SimpleDetailsTableList, TableText } from '@/ui/lists/SimpleDetailsTableList';
import { SwipeableItem } from '@/ui/lists/SwipeableItem';
import { UnderlayDelete } from '@/ui/lists/UnderlayDelete';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Example } from './Example';

/**
 * The names serve as ids, as React keys and as the marks in the hidden list, so they must stay
 * unique.
 */
const bills = ['Rent', 'Electricity', 'Phone', 'Broadband', 'Gym', 'Water'].map(id => ({ id }));

/**
 * The const assertion types each row as a pair and not as a loose array of strings, which lets
 * Lists take it apart into label and value.
 */
const details = [
  ['Name', 'Robin Doe'],
  ['Address', '12 Long Lane, Little Village, AB1 2CD'],
  ['Sort code', '00-00-00'],
] as const;

/**
 * Serves as the ItemTemplate of HeadedList, which takes a component, and as a plain child of
 * SwipeableItem. It therefore needs nothing but the id.
 */
const Bill = ({ id }: { id: string }) => (
  <ListItem
    Avatar={Bolt}
    Left={<Text size={TextSize.BODY}>{id}</Text>}
    Right={<Text weight={TextWeight.SEMIBOLD}>£42.00</Text>}
  />
);
const Bolt = () => <SVGComponent name={SVGName.BILLS} width={32} height={32} />;

export default function Lists() {
  // The button flips this between the full list and an empty one: six items become none, and none
  // become the same six again. This is how the empty template of HeadedList can be seen.
  const [data, setData] = useState(bills);
  // Ids are added as rows are swiped open and removed all at once by the button below them. A
  // repeated id would do no harm, since the array is only searched, checked for being empty and
  // reset.
  const [hidden, setHidden] = useState<string[]>([]);

  return (
    <>
      <Example name="HeadedList, GenericListHeader" note="Three of six rows at first">
        <HeadedList
          constainerStyles={styles.list}
          HeaderTemplate={BillsHeader}
          data={data}
          initialVisibleItems={3}
          ItemTemplate={Bill}
          EmptyListTemplate={NoBills}
        />
        <SecondaryButton label="New data" onPress={() => setData(data.length ? [] : bills)} />
      </Example>
      <Example name="List" note="Without items">
        <List data={[]} EmptyListTemplate={NoBills} styles={styles.list} />
      </Example>
      <Example name="SwipeableItem, UnderlayDelete" note="Swipe to the left, or press Delete">
        <View style={styles.list}>
          {bills.slice(0, 3).map(({ id }, index) => (
            <SwipeableItem
              key={id}
              demoGesture={index === 0}
              Underlay={() => <UnderlayDelete />}
              onRightWillOpen={() => setHidden([...hidden, id])}
              isHidden={hidden.includes(id)}
            >
              <Bill id={id} />
            </SwipeableItem>
          ))}
        </View>
        <Button label="Bring them back" onPress={() => setHidden([])} disabled={!hidden.length} />
      </Example>
      <Example name="ListItemSelectableOption">
        <View style={styles.options}>
          <ListItemSelectableOption
            title="Direct deposit"
            description="Your pay arrives up to two days early"
            highlightLabel="Recommended"
            onPress={() => {}}
          />
          <ListItemSelectableOption
            title="Bank transfer"
            description="Takes 1 to 3 days"
            onPress={() => {}}
          />
        </View>
      </Example>
      <Example name="SimpleDetailsTableList">
        <SimpleDetailsTableList
          lableStyles={styles.label}
          listItems={details.map(([label, value]) => ({ label, Details: <TableText>{value}</TableText> }))}
        />
      </Example>
    </>
  );
}

/**
 * The total is plain text: six bills at £42.00 make £252.00. It has to be changed by hand along
 * with the number of bills or the amount in Bill.
 */
const BillsHeader = () => (
  <GenericListHeader
    title="Bills"
    subtitle="This month"
    Right={() => <Text weight={TextWeight.BOLD}>£252.00</Text>}
  />
);
const NoBills = () => (
  <Text centered color={rebrandColors.blackTint1} style={styles.empty}>
    No bills yet
  </Text>
);

/**
 * The hidden overflow in list clips the rows, and whatever slides inside them, to the rounded
 * border.
 */
const styles = StyleSheet.create({
  list: { borderRadius: 6, borderWidth: 1, borderColor: rebrandColors.border, overflow: 'hidden' },
  options: { gap: 24, marginTop: 12 },
  label: { width: 100 },
  empty: { padding: 24 },
});
