/*
 * Asks for a card in two steps, first its details and then the address that it belongs to. The
 * step and the chosen address option live here, while the card, its completeness, the loading
 * flags and the submit function come in through controls. Header, text, body and footer all switch
 * on the step. The footer button also follows the option: for a changed address it opens the
 * address drawer, and for the existing one it calls controls.submit, which is where the link
 * starts.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { UserDetailsUpdateFlow } from '@/features/profile/user/userDetailsUpdate';
import { selectUserData } from '@/features/profile/user/userSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Snackbars } from '@/notices/Snackbars';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { joinDefinedStringsOrUndefined } from '@/utils/text';
import { CardLinkingIntent } from '../paymentEnums';
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import { DrawerCardField } from './DrawerCardField';
import { Tips } from './Tips';
import type { CardLinkControls } from './useCardLinkDrawer';

const copy = paymentMethodsCopy.CardLinkDrawer[CardLinkingIntent.ADD_NEW];
const { HEADER, DESCRIPTION, CTA, CALLOUT, CHANGE_ADDRESS } = copy.CONFIRM_ADDRESS_VARIANT;

/** What the card belongs to. */
export const CardAddressOption = { EXISTING_ADDRESS: 0, CHANGE_ADDRESS: 1 } as const;
/**
 * The union 0 | 1, read off the object's values, so that a new option in the object widens the
 * type by itself.
 */
type CardAddressOption = (typeof CardAddressOption)[keyof typeof CardAddressOption];

/** The drawer for a new address is open by then, in milliseconds. */
const RESET_DELAY = 500;

const log = (component: string, action: AnalyticsEventAction, extra?: Record<string, unknown>) =>
  logEvent({ route: Routes.CardLinkDrawer, component, action, extra });

const useAddressLine = () => {
  // The empty object lets a user without an address through: all five parts are then undefined.
  const { line1, line2, city, state, zip } = useAppSelector(selectUserData).address ?? {};
  // State and zip are joined first, with a space, so that "TX" and "78704" count as the one part
  // "TX 78704" in the outer join.
  return joinDefinedStringsOrUndefined([
    line1,
    line2,
    city,
    joinDefinedStringsOrUndefined([state, zip], ' '),
  ]);
};

/** For whoever's card didn't fit their address: a new card first, then the address that it belongs to. */
export function ConfirmAddressVariant({ controls }: { controls: CardLinkControls }) {
  const navigation = useStackNavigation();
  // Goes from false to true and is never set back here, so the card step returns only with a fresh
  // mount.
  const [isAtAddress, setIsAtAddress] = useState(false);
  const [option, setOption] = useState<CardAddressOption>(CardAddressOption.EXISTING_ADDRESS);
  const address = useAddressLine();
  // A ref, because the timer is not drawn and the cleanup below has to find the one that was set
  // last.
  const reset = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Reads the ref at unmount, not at mount, and so stops a timer that was set long after the
  // effect ran. Without a timer, clearTimeout does nothing.
  useEffect(() => () => clearTimeout(reset.current), []);

  const goToAddress = () => {
    log('enter_card_primary_cta_button', AnalyticsEventAction.TAPPED);
    // This unmounts the card field. The typed card outlives it in the state behind controls, from
    // where submit takes it.
    setIsAtAddress(true);
  };
  const choose = (value: CardAddressOption) => {
    log('address_radio_group', AnalyticsEventAction.SELECTED, { value });
    setOption(value);
  };
  // Sends no card and leaves this drawer mounted. CHANGE_ADDRESS stays chosen for the 500 ms of
  // the delay, then the option falls back to EXISTING_ADDRESS and the footer turns from Next to
  // Confirm.
  const changeAddress = () => {
    log('confirm_address_primary_cta_button', AnalyticsEventAction.TAPPED);
    // Whoever comes back has a new address, and finds it chosen.
    reset.current = setTimeout(() => setOption(CardAddressOption.EXISTING_ADDRESS), RESET_DELAY);
    navigation.navigate(Routes.SalaryAdvanceUpdateAddressDrawer, {
      flow: UserDetailsUpdateFlow.AVS_SELF_RESOLVE_CARD_AND_ADDRESS,
    });
  };

  // Disabled until the card is complete, which keeps the address step from being reached with half
  // a card.
  const nextFromCard = (
    <Button label={CTA.NEXT} onPress={goToAddress} disabled={!controls.isCardInputComplete} />
  );
  // Only Confirm takes the loading and disabled flags, since it is the button that starts a link.
  // The other one merely navigates.
  const nextFromAddress =
    option === CardAddressOption.CHANGE_ADDRESS ? (
      <Button label={CTA.NEXT} onPress={changeAddress} />
    ) : (
      <Button
        label={CTA.CONFIRM}
        onPress={controls.submit}
        disabled={controls.isPrimaryCtaDisabled}
        isLoading={controls.isLoading}
      />
    );

  // The drawer as a whole shows loading for subscriptions alone, whereas the Confirm button also
  // does so while a card is being linked or an advance is loading.
  return (
    <BottomDrawer
      enableHandle={false}
      closeIconButton={{
        fontColor: colorRoles.content.primary,
        backgroundColor: colorRoles.background.secondary,
      }}
      isLoading={controls.isSubscriptionLoading}
      onClose={controls.close}
      header={
        <Header uppercase weight={HeaderWeight.BOLD} size={TextSize.PAGE_TITLE} lineHeight={44}>
          {isAtAddress ? HEADER.CONFIRM_ADDRESS : HEADER.ADD_CARD}
        </Header>
      }
      footer={<Snackbars>{isAtAddress ? nextFromAddress : nextFromCard}</Snackbars>}
    >
      <Text size={TextSize.BODY} lineHeight={24} style={styles.description}>
        {isAtAddress ? DESCRIPTION.CONFIRM_ADDRESS : DESCRIPTION.ADD_CARD}
      </Text>
      {isAtAddress ? (
        <>
          <RadioGroup
            lightVariant
            items={[
              { value: CardAddressOption.EXISTING_ADDRESS, label: address ?? '' },
              { value: CardAddressOption.CHANGE_ADDRESS, label: CHANGE_ADDRESS },
            ]}
            selectedRadioItemValue={option}
            onPress={choose}
          />
          <Text lineHeight={20} color={colorRoles.content.secondary} style={styles.callout}>
            {CALLOUT}
          </Text>
        </>
      ) : (
        <>
          <DrawerCardField {...controls} />
          <Tips
            header={copy.TIPS_HEADER}
            tipIcon={copy.TIP_ICON}
            tips={copy.TIPS}
            customStyles={{ textColor: rebrandColors.black, boxStyles: styles.tips }}
          />
        </>
      )}
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  description: { marginBottom: Spacing.M },
  callout: { marginTop: Spacing.XXS },
  tips: { borderColor: rebrandColors.border },
});
