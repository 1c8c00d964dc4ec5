/*
 * Draws one account as a radio button with its icon, name, an optional note and a mark on the
 * right. The row keeps no state: its flags decide the colours, the mark and whether it can be
 * pressed. Below a selected row a notice about a low balance may appear, outside the pressable
 * area. Loading takes precedence over disconnected in both the note and the mark.
 */
import { StyleSheet, View } from 'react-native';
import { linkBankCopy } from '@/features/money/accounts/selector/selectorCopy';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import TransactionIcon, { ICON_SIZE } from '@/ui/pictures/TransactionIcon';
import { LoadingElement } from '@/ui/spinners/ChatTyping';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { walletCopy } from '../walletCopy';
import { WalletSetupStage } from '../walletEnums';

/** In units of the user's currency. */
const LOW_BALANCE = 50;

/**
 * Only name and testID are required. The flags are independent of each other, so the code below
 * settles which one wins when several are set.
 */
type Props = {
  name: string;
  testID: string;
  bankIcon?: string;
  /**
   * Called for a disconnected row as well; what the press then means is up to the caller.
   */
  onPress?: () => void;
  isSelected?: boolean;
  /** Its bank has lost the connection: a press repairs it. */
  isDisconnected?: boolean;
  /** Its bank is still being read. */
  isLoading?: boolean;
  /**
   * Blocks presses and lays a veil over the whole row. Loading blocks presses too, but without the
   * veil.
   */
  isDisabled?: boolean;
  /**
   * Compared with LOW_BALANCE for the notice: 49.99 is below it, 50 is not. Left out, it counts as
   * 0.
   */
  balance?: number;
  /**
   * Doesn't decide whether the notice shows, only softens it from red to blue when there is no
   * other account to turn to.
   */
  onlyLinkableAccount?: boolean;
  /**
   * One of three conditions: the row must also be selected and the balance low.
   */
  showLowBalanceMessage?: boolean;
};

/** One of the accounts that may fill the wallet. */
export function SelectAccountRow({
  name,
  testID,
  bankIcon,
  onPress,
  isSelected = false,
  isDisconnected,
  isLoading,
  isDisabled,
  balance = 0,
  onlyLinkableAccount,
  showLowBalanceMessage,
}: Props) {
  // Loading comes first, so a row that is both loading and disconnected reads as syncing. With
  // neither flag the value is false or undefined, and no note is drawn.
  const note = isLoading ? linkBankCopy.SYNCING : isDisconnected && linkBankCopy.DISCONNECTED;
  // In the style list the later entry wins, so a row both selected and disconnected is red, not
  // green. The veil is the last child of the Touchable, which puts it above the icon, the texts
  // and the mark. A row that isn't loading and has no bankIcon simply goes without a picture.
  return (
    <View>
      <Touchable
        testID={testID}
        accessibilityRole="radio"
        aria-checked={isSelected}
        disabled={isLoading || isDisabled}
        onPress={onPress}
        style={[styles.row, isSelected && styles.selected, isDisconnected && styles.disconnected]}
      >
        {isLoading ? (
          <Image name={ImageName.EYE} width={40} height={25} />
        ) : (
          bankIcon && <TransactionIcon primarySrc={bankIcon} />
        )}
        <View style={styles.texts}>
          <Text size={TextSize.BODY} lineHeight={18}>
            {name}
          </Text>
          {note && <Text size={TextSize.FOOTNOTE}>{note}</Text>}
        </View>
        <Mark {...{ isSelected, isDisconnected, isLoading }} />
        {isDisabled && <View style={styles.veil} />}
      </Touchable>
      {isSelected && showLowBalanceMessage && balance < LOW_BALANCE && (
        <View style={[styles.notice, onlyLinkableAccount && styles.mildNotice]}>
          <SVGComponent
            name={SVGName.BELL_BACKGROUND}
            width={40}
            height={40}
            fillColor={onlyLinkableAccount ? rebrandColors.blueTint2 : undefined}
          />
          <Text hasRichText size={13} lineHeight={18} style={styles.texts}>
            {walletCopy[WalletSetupStage.LINK_BANK].BALANCE_TOO_LOW(LOW_BALANCE)}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Picks exactly one mark, checked in this order: dots while loading, a chevron when disconnected,
 * otherwise the circle.
 */
function Mark({ isSelected, isDisconnected, isLoading }: Partial<Props>) {
  if (isLoading) {
    return (
      <View style={styles.dots}>
        <LoadingElement />
      </View>
    );
  }
  // The chevron stands in for the circle because a press leads on to a repair and doesn't select.
  // A disconnected row thus has no tick even when isSelected is set.
  if (isDisconnected) {
    return <SVGComponent name={SVGName.CHEVRON} width={18} height={18} fillColor={rebrandColors.blue} />;
  }
  // Selected, the circle and its outline are both green; otherwise it is white with a black
  // outline.
  const { green, white, black } = rebrandColors;
  return (
    <SVGComponent
      name={SVGName.TICK_CIRCLE}
      width={24}
      height={24}
      backgroundColor={isSelected ? green : white}
      strokeColor={isSelected ? green : black}
      accentColor={white}
    />
  );
}

/**
 * The veil repeats the row's corner radius, or its corners would stick out over the rounded
 * border. The dots get a box of ICON_SIZE on both sides. Selected and disconnected replace the
 * border colour of row and add a background, so they must come after it in a style list.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: 72,
    padding: Spacing.S,
    borderWidth: 1,
    borderRadius: Radii.M,
    borderColor: rebrandColors.blackTint3,
  },
  selected: { borderColor: rebrandColors.green, backgroundColor: rebrandColors.greenTint3 },
  disconnected: { borderColor: rebrandColors.red, backgroundColor: rebrandColors.redTint3 },
  texts: { flex: 1, gap: 2 },
  dots: { width: ICON_SIZE, height: ICON_SIZE },
  veil: {
    ...StyleSheet.absoluteFill,
    borderRadius: Radii.M,
    backgroundColor: rebrandColors.blackTint3,
    opacity: 0.7,
  },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    marginTop: Spacing.XXS,
    padding: Spacing.S,
    borderRadius: Radii.M,
    backgroundColor: rebrandColors.redTint3,
    ...sharedStyles.shadow.badgeDropShadow,
  },
  mildNotice: { backgroundColor: rebrandColors.blueTint3 },
});
