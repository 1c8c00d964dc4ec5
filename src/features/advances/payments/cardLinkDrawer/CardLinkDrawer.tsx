/*
 * Shows the drawer in which a card is typed and submitted. The route's params choose the texts and
 * the layout, while useCardLinkDrawer supplies the state and the actions as one set of controls.
 * Those go to the field, the button and the close icon, or as a whole to ConfirmAddressVariant,
 * which then takes the place of this layout.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { Snackbars } from '@/notices/Snackbars';
import { PrimaryInvertedButton } from '@/ui/buttons/Button';
import { BottomDrawer } from '@/ui/drawers/BottomDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { CardLinkingIntent } from '../paymentEnums';
import { paymentMethodsCopy } from '../paymentMethodsCopy';
import { ConfirmAddressVariant } from './ConfirmAddressVariant';
import { DrawerCardField } from './DrawerCardField';
import { Tips } from './Tips';
import { useCardLinkDrawer } from './useCardLinkDrawer';

/** Takes a card, and has it linked for the subscription, for advances or for both. */
export default function CardLinkDrawer({ route: { params = {} } }: ScreenProps<'CardLinkDrawer'>) {
  // An absent purpose gives undefined and an empty one 0, so both fail the condition for staying.
  // That covers a drawer opened without params, too.
  useLeaveUnless(params.cardLinkPurpose?.length);
  // Called before the layout is chosen, so both layouts work on the same controls and the order of
  // hooks stays the same.
  const controls = useCardLinkDrawer(params);
  if (params.confirmAddressVariant) return <ConfirmAddressVariant controls={controls} />;

  // Without an intent the texts are those for adding a new card. A description in the params
  // replaces the one from this entry, but not its header, button label or tips.
  const copy = paymentMethodsCopy.CardLinkDrawer[params.cardLinkingIntent ?? CardLinkingIntent.ADD_NEW];
  // The two loading flags have different reach: isSubscriptionLoading goes to the whole drawer,
  // isLoading to the button. The button also stays disabled until the card is complete, and can be
  // held back by isPrimaryCtaDisabled even then.
  return (
    <BottomDrawer
      enableHandle={false}
      backgroundStyle={styles.drawer}
      closeIconButton={{ fontColor: rebrandColors.white, backgroundColor: rebrandColors.naughtyNavy }}
      isLoading={controls.isSubscriptionLoading}
      onClose={controls.close}
      header={
        <Header
          weight={HeaderWeight.BOLD}
          size={TextSize.PAGE_TITLE}
          lineHeight={44}
          color={rebrandColors.white}
        >
          {copy.HEADER}
        </Header>
      }
      footer={
        <Snackbars>
          <PrimaryInvertedButton
            label={copy.CTA}
            onPress={controls.submit}
            disabled={!controls.isCardInputComplete || controls.isPrimaryCtaDisabled}
            isLoading={controls.isLoading}
          />
        </Snackbars>
      }
    >
      <Text size={TextSize.BODY} lineHeight={24} color={rebrandColors.white} style={styles.description}>
        {params.description ?? copy.DESCRIPTION}
      </Text>
      <DrawerCardField {...controls} />
      <Tips header={copy.TIPS_HEADER} tipIcon={copy.TIP_ICON} tips={copy.TIPS} />
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  drawer: { backgroundColor: rebrandColors.bullishBlue },
  description: { marginBottom: Spacing.M },
});
