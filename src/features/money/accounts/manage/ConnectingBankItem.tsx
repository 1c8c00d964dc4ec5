/*
 * Draws the row of a bank that is still connecting: typing dots where the logo would be, its name
 * and a fixed status line. It has no actions, and its dots are also used by BankItem while a bank
 * reconnects.
 */
import { StyleSheet, View } from 'react-native';
import { ListItem } from '@/ui/lists/ListItem';
import { ICON_SIZE } from '@/ui/pictures/TransactionIcon';
import { LoadingElement } from '@/ui/spinners/ChatTyping';
import { Text } from '@/ui/text/Text';
import { accountsCopy as copy } from '../accountsCopy';
import type { Institution } from '../accountsSlice';
import { rowStyles } from './rowStyles';
import { SubTitle } from './SubTitle';

/** A bank that has been linked just now. */
export const ConnectingBankItem = ({ bank }: { bank: Institution }) => (
  <View style={rowStyles.row}>
    <ConnectingBankItemContent bank={bank} />
  </View>
);

const ConnectingBankItemContent = ({ bank }: { bank: Institution }) => (
  <ListItem
    Avatar={<TypingDots />}
    Left={
      <>
        <Text size={16}>{bank.name}</Text>
        <SubTitle>{copy.CONNECTING_BANK}</SubTitle>
      </>
    }
  />
);

/** Something is going on, in place of a bank's logo. */
export const TypingDots = () => (
  <View style={styles.dots}>
    <LoadingElement />
  </View>
);

/**
 * The dots fill a box of the logo's ICON_SIZE, so the text beside them needn't shift when a logo
 * takes their place.
 */
const styles = StyleSheet.create({ dots: { width: ICON_SIZE, height: ICON_SIZE } });
