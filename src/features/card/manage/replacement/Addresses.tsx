/*
 * Lists addresses as boxed check boxes, of which the one with the selected id is ticked. The
 * default address is put in front of the others before duplicates are removed. The selection lives
 * in the parent, which gets the id of a pressed row and passes the new choice back in.
 */
import { StyleSheet, View } from 'react-native';
import type { UserAddress } from '@/features/profile/addresses/addressesApi';
import { CheckBox, CheckBoxLabelSide } from '@/ui/choices/CheckBox';
import { TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { describeAddress, removeAddressesDuplicates } from './addressList';

type Props = {
  /**
   * Left out, this counts as an empty list, so a default address can be shown alone.
   */
  addresses?: readonly UserAddress[];
  /** Comes first. */
  defaultAddress?: UserAddress;
  /** The id of the one that is ticked. */
  selectedAddress?: string;
  /**
   * A press on the ticked row is reported too.
   */
  onItemPress: (id: string) => void;
};

/** Where a card is to be sent. */
export const Addresses = ({ addresses = [], defaultAddress, selectedAddress, onItemPress }: Props) => (
  <View style={styles.list}>
    {removeAddressesDuplicates(defaultAddress ? [defaultAddress, ...addresses] : addresses).map(
      ({ id, address }) => (
        <CheckBox
          key={id}
          isBoxed
          labelSide={CheckBoxLabelSide.LEFT}
          label={describeAddress(address)}
          labelProps={{ hasRichText: false, lineHeight: 22 }}
          labelSize={TextSize.BODY}
          isChecked={id === selectedAddress}
          onPress={() => onItemPress(id)}
        />
      ),
    )}
  </View>
);

const styles = StyleSheet.create({ list: { gap: Spacing.XXS } });
