/*
 * Tells the user that the card's address doesn't match the registered one, shows the latter and
 * offers two ways on: correct the address or link another card. Both log the press before they
 * navigate. The second way hands the callbacks and the target of an earlier card drawer to a new
 * one, so that the flow which asked for a card can still continue.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { CardLinkingIntent, CardLinkPurpose } from '@/features/advances/payments/paymentEnums';
import { UserDetailsUpdateFlow } from '@/features/profile/user/userDetailsUpdate';
import { selectUserData } from '@/features/profile/user/userSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { findOpenRoute } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { requestCopy } from '../requestCopy';

const route = Routes.AddressMismatchDrawer;
const copy = requestCopy[route];
const logTapped = logActionEvent(AnalyticsEventAction.TAPPED, route);

/** The card belongs to another address than the one that is registered. */
export default function AddressMismatchDrawer({ navigation }: ScreenProps<'AddressMismatchDrawer'>) {
  const { line1, line2, city, state, zip } = useAppSelector(selectUserData).address;
  // Empty parts are dropped at both levels. State 'NY' without a zip gives 'NY' with no trailing
  // space; with both missing the join gives an empty string, which the outer filter removes. A
  // wholly empty address leaves no lines, and the box isn't drawn.
  const lines = [line1, line2, city, [state, zip].filter(Boolean).join(' ')].filter(Boolean);
  // The flow limits the next drawer to the address.
  const updateAddress = () => {
    logTapped('primary_cta_button');
    navigation.navigate(Routes.SalaryAdvanceUpdateAddressDrawer, {
      flow: UserDetailsUpdateFlow.AVS_SELF_RESOLVE_ADDRESS_ONLY,
    });
  };
  // Looks for the open drawer at the moment of the press and not while rendering, so it sees the
  // navigation state as it is then.
  const changeCard = () => {
    logTapped('secondary_cta_button');
    // The drawer in which the first card was typed may still be open below. What was to follow it follows this one.
    const below = findOpenRoute(({ name }) => name === Routes.CardLinkDrawer)?.params;
    // With no card drawer open, all four are undefined and the new one starts without a follow-up.
    const { onSubmitCallback, onSuccessCallback, onSuccessGoToRoute, onSuccessParams } = below ?? {};
    // Pushing puts a fresh drawer on top even though one of the same name may be open below;
    // navigating could return to the old one instead.
    navigation.push(Routes.CardLinkDrawer, {
      onSubmitCallback,
      onSuccessCallback,
      onSuccessGoToRoute,
      onSuccessParams,
      cardLinkPurpose: [CardLinkPurpose.SALARY_ADVANCE],
      cardLinkingIntent: CardLinkingIntent.ADD_NEW,
      confirmAddressVariant: true,
    });
  };
  return (
    <BottomDrawer
      enableHandle={false}
      closeIconButton={{
        fontColor: colorRoles.content.accent,
        backgroundColor: colorRoles.background.tertiary,
      }}
      header={
        <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.SMALL_TITLE}>
          {copy.HEADER}
        </Header>
      }
      footer={
        <View style={styles.buttons}>
          <Button label={copy.PRIMARY_BUTTON} onPress={updateAddress} />
          <SecondaryButton label={copy.SECONDARY_BUTTON} onPress={changeCard} />
        </View>
      }
    >
      <Text weight={TextWeight.MEDIUM} size={TextSize.BODY} lineHeight={24}>
        {copy.MESSAGES[0]}
      </Text>
      {lines.length > 0 && (
        <View style={styles.address}>
          {lines.map(line => (
            <Text key={line} lineHeight={20}>
              {line}
            </Text>
          ))}
        </View>
      )}
      <Text lineHeight={20}>{copy.MESSAGES[1]}</Text>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  address: {
    marginVertical: Spacing.S,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
  buttons: { gap: Spacing.XS },
});
