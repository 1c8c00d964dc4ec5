/*
 * Shows a balance next to a picture, for either the credit-builder card or the selected account.
 * One flag from the store switches both the picture and the amount, so the two can't disagree. The
 * props affect looks and the line below the amount, not which balance is shown.
 */
import { StyleSheet, View } from 'react-native';
import {
  selectCreditBuilderCardBalance,
  selectIsViewingCreditBuilderCard,
} from '@/features/card/state/cardSelectors';
import { selectAccount } from '@/features/money/accounts/accountSelectors';
import { useAppSelector } from '@/state/hooks';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import TransactionIcon from '@/ui/pictures/TransactionIcon';
import { Currency } from '@/ui/text/Currency';
import { getHeadingFontFamily, HeaderWeight } from '@/ui/text/Header';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { selectSelectedAccountId } from '../state/selectors';

type Props = {
  /**
   * Drawn below the amount; when it is missing, the line is left out.
   */
  currencySubHeader?: string;
  fontColor?: string;
  /** Of the credit-builder card's picture. */
  cardSize?: { width: number; height: number };
};

/**
 * Kept at module level as the default size. A cardSize from the caller replaces it as a whole, so
 * width and height come together.
 */
const CARD = { width: 50, height: 32 };

/** What is left on the account that the Spend tab is about, beside its bank's logo or the card's picture. */
export function AccountAvailableCreditWithLogo({
  currencySubHeader,
  fontColor = rebrandColors.white,
  cardSize = CARD,
}: Props) {
  const accountId = useAppSelector(selectSelectedAccountId);
  // The account may not be found. Then there is no logo, and Currency gets undefined as its amount
  // instead of a made-up zero.
  const account = useAppSelector(state => selectAccount(state, accountId));
  // Takes precedence over the account: while it is true, the bank's logo stays away even if an
  // account is selected.
  const isViewingCard = useAppSelector(selectIsViewingCreditBuilderCard);
  const cardBalance = useAppSelector(selectCreditBuilderCardBalance);
  const fontFamily = getHeadingFontFamily(HeaderWeight.BOLD);

  // Negative and zero balances are shown on purpose through showNegative and showZeros, as both
  // are real states of an account.
  return (
    <View style={styles.row}>
      {isViewingCard && (
        <View style={styles.logo}>
          <Image name={ImageName.CREDIT_BUILDER_CARD} {...cardSize} />
        </View>
      )}
      {account && !isViewingCard && <TransactionIcon primarySrc={account.bankIcon} style={styles.logo} />}
      <View>
        <Currency
          isSplitStyle
          showNegative
          showZeros
          amount={isViewingCard ? cardBalance : account?.balance}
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
