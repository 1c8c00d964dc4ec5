/*
 * Lets the user look over the details they gave and correct them before trying again with the full
 * social security number. The details come from the stored user data and are shown in two
 * pressable blocks, each leading to the page where its entries are edited. While the verification
 * status is RETRY, useDetailsSubmit sends a saved correction back here. Confirming submits nothing
 * by itself: it goes on to the page for all nine digits, and the request is made there.
 */
import { StyleSheet, View } from 'react-native';
import { selectUserData } from '@/features/profile/user/userSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { sessionRecorder } from '@/platform/sessionRecorder';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { formatDate } from '@/utils/dates';
import { maskUSPhoneNumber } from '@/utils/text';
import { walletCopy } from '../walletCopy';
import { WalletLogAction, WalletSetupStage } from '../walletEnums';
import { selectIsWalletLoading } from '../walletSlice';
import { FormPage } from './FormPage';
import { useWalletLog } from './useWalletLog';

const copy = walletCopy[WalletSetupStage.RETRY];

type Entry = { label: string; value: string };

/** Nobody was found by these details: is there a mistake in them? */
export default function WalletSetupRetryScreen() {
  const navigation = useStackNavigation();
  const { log } = useWalletLog(WalletSetupStage.RETRY);
  const isLoading = useAppSelector(selectIsWalletLoading);
  const { firstName, lastName, dateOfBirth, phoneNumber, address } = useAppSelector(selectUserData);
  // The address is taken apart without a check, so the user data must hold an address object even
  // when its parts are empty.
  const { line1, line2, city, state, zip } = address;

  // Builds one pressable block, with all its entries leading to the same route. The label serves
  // as the React key, so two entries of a block must not share one.
  const block = (entries: Entry[], route: RouteName) => (
    <Touchable
      accessibilityRole="button"
      onPress={() => navigation.navigate(route, sideways)}
      style={styles.block}
    >
      {entries.map(({ label, value }) => (
        <View key={label}>
          <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
            {label}
          </Text>
          <Text size={TextSize.BODY} lineHeight={22}>
            {value}
          </Text>
        </View>
      ))}
      <Text color={rebrandColors.blue} style={styles.edit}>
        {copy.EDIT}
      </Text>
    </Touchable>
  );

  const confirm = () => {
    log(WalletLogAction.SUBMIT);
    navigation.navigate(Routes.WalletSetupSSNFullScreen, sideways);
  };
  // Personal details stay inside the session recorder's SensitiveView, and a new block belongs
  // there too. Empty address parts are dropped before joining: with no line2, the other four parts
  // give four lines and no gap. A missing date of birth gives an empty value instead of being
  // formatted.
  return (
    <FormPage
      hasCloseButton
      heading={copy.HEADER}
      subheading={copy.SUBHEADER}
      FixedFooter={
        <Button label={copy.BUTTON} disabled={isLoading} isLoading={isLoading} onPress={confirm} />
      }
    >
      <sessionRecorder.SensitiveView>
        {block(
          [
            { label: 'First name', value: firstName },
            { label: 'Last name', value: lastName },
            { label: 'Date of birth', value: dateOfBirth ? formatDate(dateOfBirth, 'Do MMM YYYY') : '' },
            { label: 'Cell number', value: maskUSPhoneNumber(phoneNumber) },
          ],
          Routes.WalletSetupAboutYouScreen,
        )}
        {block(
          [{ label: copy.ADDRESS, value: [line1, line2, city, state, zip].filter(Boolean).join('\n') }],
          Routes.WalletSetupAddressScreen,
        )}
      </sessionRecorder.SensitiveView>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: Spacing.XS,
    marginBottom: Spacing.S,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
  edit: { alignSelf: 'flex-end' },
});
