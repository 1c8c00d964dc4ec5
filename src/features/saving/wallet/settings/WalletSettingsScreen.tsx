/*
 * Shows which bank account is linked to the wallet and lets the user change it. Two selectors give
 * three views: a plain note when there is neither an account nor a lost link, a row with the
 * account when all is well, and the same row with a grey icon and a red pill when the link is
 * lost. A press on the row opens the linking page.
 */
import { StyleSheet, View } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ListItem } from '@/ui/lists/ListItem';
import TransactionIcon from '@/ui/pictures/TransactionIcon';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { walletCopy } from '../walletCopy';
import { selectDwollaLinkedAccount, selectIsDwollaLinkedAccountDisconnected } from '../walletSelectors';

const copy = walletCopy.WalletSettingsScreen;

/** Which bank account fills the wallet, and the way to another one. */
export default function WalletSettingsScreen() {
  const navigation = useStackNavigation();
  // May be missing even when the link is reported as disconnected, so the row below falls back to
  // the copy for no account and shows no bank icon.
  const account = useAppSelector(selectDwollaLinkedAccount);
  const isDisconnected = useAppSelector(selectIsDwollaLinkedAccountDisconnected);
  // Matters only when the link is lost. If the account is still known, the text asks to reconnect
  // it; if not, to choose one.
  const lost = account ? copy.RECONNECT_TO_SAVE : copy.CHOOSE_TO_WITHDRAW;
  // For example, a known account that is disconnected gives RECONNECT_TO_SAVE, and the same
  // account while connected gives USED_FOR_AUTOSAVE.
  const explanation = isDisconnected ? lost : copy.USED_FOR_AUTOSAVE;
  // Names this page as the route to come back to. After a successful link to that route, goOn in
  // setupWorkers removes the linking page and says that the account was updated, instead of
  // opening settings a second time.
  const change = () =>
    navigation.navigate(Routes.WalletSetupLinkBankScreen, { route: Routes.WalletSettingsScreen });
  return (
    <ScreenTemplate hasBackButton title={copy.TITLE}>
      <Header size={22} weight={HeaderWeight.BOLD} style={styles.heading}>
        {copy.PAYMENT_ACCOUNT}
      </Header>
      {!account && !isDisconnected && (
        <Text color={rebrandColors.grey} style={styles.nothing}>
          {copy.NO_ACCOUNT}
        </Text>
      )}
      {(account || isDisconnected) && (
        <Touchable accessibilityRole="button" onPress={change}>
          <ListItem
            Avatar={<TransactionIcon primarySrc={account?.bankIcon} isGreyscale={isDisconnected} />}
            Left={
              <View>
                <Text size={15} numberOfLines={1}>
                  {account?.name ?? copy.NO_ACCOUNT}
                </Text>
                <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
                  {explanation}
                </Text>
              </View>
            }
            Right={
              <Text size={15} color={rebrandColors.blue}>
                {copy.CHANGE}
              </Text>
            }
          />
          {isDisconnected && (
            <View style={styles.pill}>
              <SVGComponent
                name={SVGName.BANG_ICON}
                width={14}
                height={14}
                fillColor={rebrandColors.white}
                strokeColor={rebrandColors.red}
              />
              <Text size={TextSize.FOOTNOTE} color={rebrandColors.white}>
                {copy.ACCOUNT_DISCONNECTED}
              </Text>
            </View>
          )}
        </Touchable>
      )}
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: Spacing.M, marginHorizontal: Spacing.S },
  nothing: { marginTop: Spacing.XS, marginHorizontal: Spacing.S },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 6,
    marginRight: Spacing.S,
    paddingVertical: 6,
    paddingHorizontal: Spacing.XS,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.red,
  },
});
