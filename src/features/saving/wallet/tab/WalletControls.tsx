/*
 * Draws the row of wallet buttons and the banner that asks for the bank to be linked again.
 * Deposit and withdraw move no money here: they dispatch a chat template and leave the rest to the
 * assistant, whereas the third button navigates to the settings. Both components read the same
 * selector, so the mark on the settings button and the banner come and go together.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { setTemplateAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { savingsCopy } from '@/features/saving/savings/savingsCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIconMargin, LineIconSize } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { walletChatInputTemplate, walletCopy } from '../walletCopy';
import { selectIsDwollaLinkedAccountDisconnected } from '../walletSelectors';

/** Money in, money out, and where it comes from. The assistant moves it. */
export function WalletControls() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const symbol = useUserCurrencySymbol();
  const isDisconnected = useAppSelector(selectIsDwollaLinkedAccountDisconnected);
  // Takes the kind first and returns the press handler, so calling `ask('deposit')` while
  // rendering dispatches nothing yet. With the symbol '$', a press on deposit sends the prefix
  // 'Deposit $' and the placeholder '5.00'.
  const ask = (kind: 'deposit' | 'withdraw') => () =>
    dispatch(setTemplateAndSwitchTab(walletChatInputTemplate(symbol, kind)));
  // The colour that the two round buttons share; each spreads it and adds its own name. The
  // settings icon has no white circle behind it and therefore brings a colour of its own.
  const icon = { color: colorRoles.content.accent };
  return (
    <View style={styles.row}>
      <ActionButton
        label={savingsCopy.CONTROL_CENTER_DEPOSIT}
        icon={{ ...icon, name: LineIconName.PLUS }}
        iconWrapperStyle={styles.circle}
        textStyle={styles.label}
        onPress={ask('deposit')}
      />
      <ActionButton
        label={savingsCopy.CONTROL_CENTER_WITHDRAW}
        icon={{ ...icon, name: LineIconName.MINUS }}
        iconWrapperStyle={styles.circle}
        textStyle={styles.label}
        onPress={ask('withdraw')}
      />
      <ActionButton
        label={savingsCopy.MANAGE_WALLET}
        icon={{
          name: LineIconName.SETTINGS,
          size: LineIconSize.LARGE,
          margin: LineIconMargin.NONE,
          color: colorRoles.content.onColor,
        }}
        iconWrapperStyle={styles.plain}
        textStyle={styles.label}
        hasNotification={isDisconnected}
        onPress={() => navigation.navigate(Routes.WalletSettingsScreen)}
      />
    </View>
  );
}

/** Without its bank, the wallet can neither be filled nor emptied. */
export function LinkedBankDisconnectedBanner() {
  const navigation = useStackNavigation();
  // The hook renders the banner again when the window changes its size, which keeps the width
  // right after a rotation. A window of 390 points gives 390 less one `Spacing.S` for either side.
  const { width } = useWindowDimensions();
  const isDisconnected = useAppSelector(selectIsDwollaLinkedAccountDisconnected);
  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render, also when the account gets disconnected or linked again.
  if (!isDisconnected) return null;
  const press = () => {
    logEventDeprecated(AnalyticEvents.WALLET_RECONNECT_BANNER_PRESS);
    navigation.navigate(Routes.WalletSetupLinkBankScreen, { route: Routes.WalletSettingsScreen });
  };
  return (
    <View style={[styles.banner, { width: width - 2 * Spacing.S }]}>
      <Text size={TextSize.FOOTNOTE} style={styles.bannerText}>
        {walletCopy.RECONNECT_BANNER}
      </Text>
      <Touchable accessibilityRole="button" reach={8} onPress={press} style={styles.bannerButton}>
        <Text size={TextSize.FOOTNOTE} weight={TextWeight.SEMIBOLD} color={rebrandColors.white}>
          {walletCopy.RECONNECT_BANNER_BUTTON}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * One measure for all three buttons. Half of it as the radius turns the 40 by 40 box into a circle
 * with a radius of 20, and the plain settings icon takes the same height so that it stays in line
 * with the circles.
 */
const CIRCLE = 40;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.M, marginTop: Spacing.XXS },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: rebrandColors.white,
  },
  plain: { height: CIRCLE, justifyContent: 'center' },
  label: { color: colorRoles.content.onColor },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    marginTop: Spacing.XXS,
    paddingVertical: Spacing.XXS,
    paddingHorizontal: Spacing.XS,
    borderRadius: Radii.M,
    backgroundColor: rebrandColors.redTint3,
  },
  bannerText: { flex: 1 },
  bannerButton: {
    paddingVertical: 6,
    paddingHorizontal: Spacing.XS,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.red,
  },
});
