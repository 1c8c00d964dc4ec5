/*
 * Draws one account as a radio row with an icon, texts and a mark at the right, and a low-balance
 * alert beneath it. The flags for loading, lost, disabled and non-selectable rows are read
 * separately by each part, so a new state has to be considered in all of them. The row holds no
 * state: the parent says whether it is selected and what a press does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckBoxAlert } from '@/ui/choices/CheckBoxAlert';
import { styles as checkBoxStyles } from '@/ui/choices/checkBoxStyles';
import { CheckBoxDot } from '@/ui/choices/marks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { validateImageSource } from '@/ui/pictures/ImageLocal';
import TransactionIcon, { ICON_SIZE } from '@/ui/pictures/TransactionIcon';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { accountSelectorRowStrings as copy } from './selectorCopy';

/**
 * In the units of the balance, and exclusive: a balance of exactly 50 raises no alert.
 */
const LOW_BALANCE = 50;

type Props = {
  name: string;
  /**
   * What it does is up to the parent, which also has to tell a lost account from a connected one.
   */
  onPress?: () => void;
  testID?: string;
  isSelected?: boolean;
  /** Its bank has lost the connection: a press repairs it. */
  isDisconnected?: boolean;
  /** Its bank is still being read. */
  isLoading?: boolean;
  isDisabled?: boolean;
  showLowBalanceMessage?: boolean;
  lowBalanceMessage?: string;
  showAccountDetails?: boolean;
  balance?: number;
  lastSuccessAt?: string;
  /**
   * Changes only the fill colour of the alert's picture.
   */
  onlyLinkableAccount?: boolean;
  bankIcon?: string;
  /** The row tells of the account's income, and can't be chosen. */
  nonSelectableAccounts?: boolean;
  last30DayIncome?: string;
};

/** One bank account among others to choose from. */
export function SelectAccountRow(props: Props) {
  const { isSelected = false, isDisconnected, isLoading, isDisabled, nonSelectableAccounts = false } = props;
  // Where nothing can be chosen a row is inert, except when its connection is lost: then the press
  // must still get through to repair it. This doesn't look at isDisabled or isLoading, which are
  // added to the disabled prop below.
  const canBePressed = !nonSelectableAccounts || isDisconnected;
  return (
    <View>
      <Touchable
        testID={props.testID}
        accessibilityRole="radio"
        aria-checked={isSelected}
        disabled={isDisabled || isLoading || !canBePressed}
        onPress={canBePressed ? props.onPress : undefined}
        style={[
          checkBoxStyles.wrapper,
          checkBoxStyles.wrapperBox,
          !nonSelectableAccounts && isSelected && checkBoxStyles.wrapperBoxChecked,
          isDisabled && checkBoxStyles.wrapperBoxDisabled,
          isDisconnected && styles.disconnected,
          styles.row,
        ]}
      >
        <Avatar {...props} />
        <LeftSide {...props} />
        <RightSide {...props} />
      </Touchable>
      <CheckBoxAlert
        alertVisible={isSelected && props.showLowBalanceMessage && isBalanceTooLow(props.balance)}
        alertSVG={SVGName.BELL_BACKGROUND}
        alertSVGWidth={40}
        alertSVGHeight={40}
        alertSVGFillColor={props.onlyLinkableAccount ? rebrandColors.blueTint2 : undefined}
        alertLabel={props.lowBalanceMessage}
      />
    </View>
  );
}
export default SelectAccountRow;

/**
 * A missing balance counts as 0 and so as too low; negative ones are too low as well. The parent
 * part also asks that the row be selected and the message wanted.
 */
const isBalanceTooLow = (balance = 0) => balance < LOW_BALANCE;

/**
 * A connecting bank gets a fixed picture, since its row is given no icon.
 */
function Avatar({ isLoading, isDisabled, bankIcon }: Props) {
  if (isLoading) return <Image name={ImageName.EYE} width={40} height={25} />;
  // Leaves the icon out altogether, with no gap kept for it, when there is no usable source.
  if (!validateImageSource(bankIcon)) return null;
  return <TransactionIcon primarySrc={bankIcon} isGreyscale={isDisabled} />;
}

function LeftSide({
  name,
  isDisconnected,
  isLoading,
  showAccountDetails,
  balance,
  lastSuccessAt,
  nonSelectableAccounts,
  last30DayIncome,
}: Props) {
  // A lost account shows neither balance nor income, only the request to reconnect.
  const isUsable = !isDisconnected;
  // The balance line needs both a balance and a read time, and a balance of 0 counts as none. The
  // ternary matters there: with && alone, a 0 would be handed to React Native as bare text outside
  // a Text, which is an error. Balance and income exclude each other through
  // nonSelectableAccounts.
  return (
    <View style={styles.texts}>
      <Text size={TextSize.BODY} lineHeight={18}>
        {name}
      </Text>
      {showAccountDetails && balance && lastSuccessAt && !nonSelectableAccounts && isUsable ? (
        <Detail>{copy.BALANCE_SUBTITLE(balance, lastSuccessAt)}</Detail>
      ) : null}
      {nonSelectableAccounts && last30DayIncome && isUsable && (
        <Detail>{copy.LAST_INCOME(last30DayIncome)}</Detail>
      )}
      {isLoading && <Detail color={rebrandColors.grey}>{copy.CONNECTING_ACCOUNT}</Detail>}
      {isDisconnected && <Detail>{copy.DISCONNECTED}</Detail>}
    </View>
  );
}

/**
 * Rich text is needed for the balance line, whose copy begins with a user_currency tag.
 */
const Detail = ({ color, children }: { color?: string; children: ReactNode }) => (
  <Text hasRichText size={TextSize.FOOTNOTE} color={color} style={checkBoxStyles.subLabel}>
    {children}
  </Text>
);

/**
 * The order of the checks decides: a plain row gets a dot, a loading one a spinner, a lost one a
 * chevron because its press leads on to a repair.
 */
function RightSide({ isSelected, isDisconnected, isLoading, nonSelectableAccounts }: Props) {
  // Nothing to choose means no dot. Lost rows pass this check and reach the chevron.
  if (nonSelectableAccounts && !isDisconnected) return null;
  if (isLoading) return <LoadingSpinner isAlternate style={styles.spinner} />;
  if (!isDisconnected) return <CheckBoxDot isChecked={isSelected} />;
  return <SVGComponent name={SVGName.CHEVRON} width={25} height={20} fillColor={rebrandColors.blue} />;
}

/**
 * The spinner takes up the same square as a bank icon.
 */
const styles = StyleSheet.create({
  row: { gap: Spacing.XS },
  disconnected: { borderColor: rebrandColors.red, backgroundColor: rebrandColors.redTint3 },
  texts: { flex: 1 },
  spinner: { width: ICON_SIZE, height: ICON_SIZE },
});
