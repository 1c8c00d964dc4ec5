/*
 * Draws a chat message with a row for each bank in its payload, then a wallet row if there is one,
 * then a total. The rows are prepared by accountListTransformer, which also decides whether a bank
 * gets a reconnect button; that button leads to AccountsScreen. The bank and wallet figures come
 * from the payload, so an old message keeps its old amounts. One text colour, taken from the
 * message's side and the chat theme, is handed down to the rows and the total.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import { getMessageSideStyles } from '@/features/assistant/chat/messageHelpers';
import { calculateTotalBalance } from '@/features/money/accounts/accountHelpers';
import { AccountConnectionStatus } from '@/features/money/accounts/bankRecords';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { SecondaryButton } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { Image } from '@/ui/pictures/Image';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import {
  type AccountsListItem,
  accountConnectionText,
  accountListTransformer,
  connectedBanks,
} from './accountsListItem';
import { DefaultInteractiveMessage } from './DefaultInteractiveMessage';

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.ACCOUNTS>;

/** The user's banks as they were when the message was sent. */
export default function InteractiveAccounts(props: Props) {
  // The wallet comes in two forms: walletBalanceFormatted is shown as it stands in its own row,
  // while the raw walletBalance goes into the sum.
  const { banks, meta } = props.jsonPayload;
  const navigation = useStackNavigation();
  const { color } = getMessageSideStyles(props.user, props.chatTheme);
  // A disconnected bank keeps its row, but its accounts stay out of the total. Banks that are
  // still importing do count, because connectedBanks turns away only DISCONNECTED.
  const accounts = banks.filter(connectedBanks).flatMap(({ accounts }) => accounts);
  return (
    <DefaultInteractiveMessage {...props}>
      {accountListTransformer(banks, () => navigation.navigate('AccountsScreen')).map(item => (
        <InteractiveListItem key={item.id} {...item} color={color} />
      ))}
      {meta.walletBalanceFormatted && (
        <WalletListItem id={`${props.uuid}-wallet`} total={meta.walletBalanceFormatted} color={color} />
      )}
      <ListItem
        containerStyles={styles.row}
        Left={
          <Text size={TextSize.BODY} weight={TextWeight.BOLD} color={color}>
            Total
          </Text>
        }
        Right={
          <Currency
            prefix
            decimalDigits={0}
            size={TextSize.BODY}
            amount={calculateTotalBalance(accounts, meta.walletBalance)}
            currencyStyles={[styles.total, { color }]}
          />
        }
      />
    </DefaultInteractiveMessage>
  );
}

type Coloured = { color: string };

/**
 * The right side holds either the buttons or the total, so a bank that needs reconnecting shows no
 * amount. Only CONNECTED is written in blue; a bank that is importing gets the same red as a
 * disconnected one.
 */
const InteractiveListItem = ({
  name,
  status,
  imageSrc,
  buttons,
  total,
  color,
}: AccountsListItem & Coloured) => (
  <ListItem
    containerStyles={styles.row}
    Avatar={<Image source={{ uri: imageSrc }} width={40} height={40} />}
    Left={
      <>
        <Text color={color}>{name}</Text>
        <Text
          size={TextSize.FOOTNOTE}
          color={status === AccountConnectionStatus.CONNECTED ? rebrandColors.blue : rebrandColors.red}
        >
          {accountConnectionText(status)}
        </Text>
      </>
    }
    Right={
      buttons.length ? (
        <View>
          {buttons.map(button => (
            <AccountsButton key={button.text} {...button} />
          ))}
        </View>
      ) : (
        <Text color={color}>{total}</Text>
      )
    }
  />
);

/**
 * Its circle takes the same 40 by 40 as the bank pictures, so the names line up. WALLET and styles
 * are declared further down, which works because they are read at render time, after the module
 * has run.
 */
const WalletListItem = ({ id, total, color }: { id: string; total: string } & Coloured) => (
  <ListItem
    testID={id}
    containerStyles={styles.row}
    Avatar={
      <View style={styles.wallet}>
        <Svg width={18} height={18} viewBox="0 0 24 24" stroke={rebrandColors.white} strokeWidth={2.5}>
          <Path fill="none" strokeLinecap="round" strokeLinejoin="round" d={WALLET} />
        </Svg>
      </View>
    }
    Left={<Text color={color}>Wallet</Text>}
    Right={<Text color={color}>{total}</Text>}
  />
);

/**
 * Drawn in the 24 by 24 units of the viewBox. At a size of 18 the stroke of 2.5 comes out 1.875
 * wide.
 */
const WALLET = 'M17 4H5a2 2 0 0 0 0 4h14a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H5a2 2 0 0 1-2-2V6M16 14h.01';

/**
 * The text is also the key in the bank's row, so two buttons of one bank need different texts.
 */
const AccountsButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <SecondaryButton label={text} onPress={onPress} style={styles.button} />
);

const styles = StyleSheet.create({
  row: { paddingVertical: 10 },
  total: { fontWeight: 'bold' },
  button: { paddingHorizontal: 0, paddingVertical: 8 },
  wallet: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.naughtyNavy,
  },
});
