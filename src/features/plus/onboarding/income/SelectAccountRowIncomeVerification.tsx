/*
 * Draws one account as a row with a picture, its name and a line of detail, and ends it with a
 * spinner or a chevron where the state calls for one. Three flags decide how it looks, and all
 * default to false, which leaves a plain row showing the pay. The row can be pressed only while
 * the account is disconnected, and the press goes straight to the caller's handler. Nothing is
 * kept here between renders.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { validateImageSource } from '@/ui/pictures/ImageLocal';
import TransactionIcon, { ICON_SIZE } from '@/ui/pictures/TransactionIcon';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Shadows, shadows } from '@/ui/tokens/shadows';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { accountSelectorRowStrings as copy } from './incomeCopy';

type Props = {
  name: string;
  /**
   * Drawn only if validateImageSource accepts it and the row is not loading. Otherwise the texts
   * move up to the start of the row.
   */
  bankIcon?: string;
  /** Its bank is still being connected. */
  isLoading?: boolean;
  /** A press repairs it. */
  isDisconnected?: boolean;
  isDisabled?: boolean;
  /**
   * Put into the sentence as it stands, so it has to arrive formatted: '$1,200' reads '$1,200
   * income in the last 30 days'.
   */
  last30DayIncome?: string;
  onReconnectBankPress?: () => void;
};

/** One account, and the pay that was found on it. */
export function SelectAccountRowIncomeVerification({
  name,
  bankIcon,
  isLoading = false,
  isDisconnected = false,
  isDisabled = false,
  last30DayIncome,
  onReconnectBankPress,
}: Props) {
  const { content } = colorRoles;
  // Undefined leaves the colour to Text itself. The detail of a disconnected account takes the
  // negative colour instead, so there only the name goes pale.
  const pale = isLoading || isDisconnected || isDisabled ? content.stateDisabled : undefined;
  // The order is the precedence: connecting hides a lost connection, and both hide
  // incompatibility. Pay is mentioned only when no flag is set.
  const getDetail = () => {
    if (isLoading) return copy.CONNECTING_ACCOUNT;
    if (isDisconnected) return copy.DISCONNECTED;
    return isDisabled ? copy.INCOMPATIBLE : copy.LAST_INCOME(last30DayIncome);
  };
  return (
    <Touchable
      accessibilityRole={isDisconnected ? 'button' : undefined}
      disabled={!isDisconnected}
      onPress={onReconnectBankPress}
      style={styles.row}
    >
      {!isLoading && validateImageSource(bankIcon) && (
        <TransactionIcon primarySrc={bankIcon} isGreyscale={isDisabled} />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} size={TextSize.BODY} color={pale}>
          {name}
        </Text>
        <Text hasRichText size={TextSize.FOOTNOTE} color={isDisconnected ? content.negative : pale}>
          {getDetail()}
        </Text>
      </View>
      {isLoading && <LoadingSpinner isAlternate style={styles.end} />}
      {isDisconnected && (
        <View style={styles.end}>
          <SVGComponent name={SVGName.CHEVRON} width={25} height={20} fillColor={content.primary} />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: 72,
    padding: Spacing.S,
    ...shadows[Shadows.Depth01],
    borderWidth: 1,
    borderColor: colorRoles.border.stateDisabled,
    borderRadius: Radii.L,
    backgroundColor: colorRoles.background.primary,
  },
  texts: { flex: 1, gap: Spacing.XXXS },
  end: { width: ICON_SIZE, height: ICON_SIZE, alignItems: 'center', justifyContent: 'center' },
});
