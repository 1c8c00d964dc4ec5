/*
 * Shows an account's balance with the bank's logo to its left and an optional line of text below.
 * The account is not passed in: the selected id comes from the store, and the account is then
 * looked up by it. A change of selection therefore redraws the row without the parent's help.
 */
import { StyleSheet, View } from 'react-native';
import { selectAccount } from '@/features/accounts/accountsSlice';
import { useAppSelector } from '@/state/hooks';
import TransactionIcon from '@/ui/pictures/TransactionIcon';
import { Currency } from '@/ui/text/Currency';
import { getHeadingFontFamily, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { selectSelectedAccountId } from '../state/selectors';

/**
 * The colour applies to the amount and the sub header alike. An empty or missing sub header leaves
 * its line out.
 */
type Props = { currencySubHeader?: string; fontColor?: string };

/** What is left on the account that the Spend tab is about, beside its bank's logo. */
export function AccountAvailableCreditWithLogo({
  currencySubHeader,
  fontColor = rebrandColors.white,
}: Props) {
  const accountId = useAppSelector(selectSelectedAccountId);
  // May be undefined when no account matches: the logo is then left out, and Currency is drawn
  // with an undefined amount.
  const account = useAppSelector(state => selectAccount(state, accountId));
  const fontFamily = getHeadingFontFamily(HeaderWeight.BOLD);

  return (
    <View style={styles.row}>
      {account && <TransactionIcon primarySrc={account.bankIcon} style={styles.logo} />}
      <View>
        <Currency
          isSplitStyle
          showNegative
          showZeros
          amount={account?.balance}
          size={22}
          fractionalSize={16}
          currencyStyles={{ color: fontColor, fontFamily }}
        />
        {currencySubHeader && (
          <Text color={fontColor} style={styles.subHeader}>
            {currencySubHeader}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  logo: { marginRight: 14 },
  subHeader: { marginTop: 4 },
});
