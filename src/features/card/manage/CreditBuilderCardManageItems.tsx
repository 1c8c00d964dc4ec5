/*
 * Turns the state of the card, the direct deposit and the device's wallet into the rows of the
 * card-managing page. What is read from the store, with one feature flag, decides whether a row is
 * there, which tint it has and whether it is busy; the component keeps no state of its own. Four
 * rows stay in every state: payment method, tips, mobile wallet and help. A press goes to a
 * handler from useManageActions, so this component neither navigates nor sends requests itself.
 */
import { View } from 'react-native';
import { FeatureFlag } from '@/config/features';
import { CreditBuilderCardAction as Action } from '@/features/card/state/cardEnums';
import {
  selectCreditBuilderCardHasAutomaticStatementPayments,
  selectCreditBuilderCardHasPinSet,
  selectCreditBuilderCardisReadyForActivation,
  selectCreditBuilderCardNotOrderedPhysicalCard,
  selectCreditBuilderCardReadyForPin,
  selectIsLoadingDeviceHasNativeWallet,
  selectIsLoadingGetNativeWalletStatus,
  selectRecurringPaymentSchedule,
} from '@/features/card/state/cardSelectors';
import { selectDirectDepositDetails } from '@/features/directDeposits/state/directDepositSelectors';
import { DirectDepositsStatus } from '@/features/directDeposits/state/directDepositsEnums';
import { Routes } from '@/navigation/routes';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { rebrandColors } from '@/ui/tokens/colors';
import { ManageItem } from './ManageItem';
import { manageCopy } from './manageCopy';
import { useManageActions } from './useManageActions';

const copy = manageCopy.MANAGE_ITEMS;
/**
 * Tints carry meaning in one row alone, the payment method, where green stands for on and red for
 * off. Elsewhere they are fixed for each row.
 */
const { blueTint3, greenTint2, greenTint3, purpleTint3, redTint2, redTint3, hummus } = rebrandColors;

/** All that can be done with the card as it is. */
export function CreditBuilderCardManageItems() {
  // opening and withPasscode are called during render, so they have to return the handler and
  // leave the work for the press. addToWallet, orderCard, replaceCard and getHelp are handlers
  // already and are passed as they are.
  const actions = useManageActions();
  // Two unrelated rows hang on this: the first needs the status to be exactly ACTIVE, so a deposit
  // in another status shows nothing, while the last one, for closing the account, needs
  // hasUnitAccount.
  const { status, hasUnitAccount } = useAppSelector(selectDirectDepositDetails);
  // Doesn't hide its row. When it is false the tile turns red and the umbrella stands on its head,
  // but the press still opens the same page, since that is where the payments are turned on again.
  const hasAutopayments = useAppSelector(selectCreditBuilderCardHasAutomaticStatementPayments);
  // Serves as condition and as argument: without a schedule there is no row, and with one the
  // press hands over the very object this render has seen.
  const schedule = useAppSelector(selectRecurringPaymentSchedule);
  const isReadyToActivate = useAppSelector(selectCreditBuilderCardisReadyForActivation);
  // Changing a pin and setting one are two separate conditions with the same picture and tint.
  // Nothing here keeps them apart, so it is up to the two selectors that both rows don't show at
  // once.
  const hasPin = useAppSelector(selectCreditBuilderCardHasPinSet);
  const isReadyForPin = useAppSelector(selectCreditBuilderCardReadyForPin);
  // Gates the rows for ordering and for replacing a card together: with the flag off neither is
  // there, whatever the state of the order.
  const hasPlasticCards = useIsInFeatureFlag(FeatureFlag.CREDIT_BUILDER_CARD_PHYSICAL_CARD);
  // With the flag on, exactly one of the two order rows shows: true gives the first order, false
  // gives the replacement.
  const isNotOrdered = useAppSelector(selectCreditBuilderCardNotOrderedPhysicalCard);
  // Either of the two wallet questions being under way makes the wallet row busy, and a busy row
  // can't be pressed, so nobody starts adding the card again before both are answered.
  const isLookingForWallet = useAppSelector(selectIsLoadingDeviceHasNativeWallet);
  const isAskingWallet = useAppSelector(selectIsLoadingGetNativeWalletStatus);

  // The order here is the order on the page. A condition before && should be a boolean, null or
  // undefined when it is off: React Native throws on a bare 0 directly inside a View.
  return (
    <View testID="list_container">
      {status === DirectDepositsStatus.ACTIVE && (
        <ManageItem
          id="item_manage_direct_deposit"
          label={copy.MANAGE_DIRECT_DEPOSIT}
          icon={[ImageName.WINGED_MONEY, 27, 27]}
          color={greenTint3}
          onPress={actions.opening(Routes.DirectDepositManageOptionsScreen, 'manage_direct_deposits')}
        />
      )}
      <ManageItem
        id="item_autopayments"
        label={copy.CHANGE_PAYMENT_METHOD}
        icon={[ImageName.UMBRELLA, 27, 27]}
        color={hasAutopayments ? greenTint2 : redTint2}
        isUpsideDown={!hasAutopayments}
        onPress={actions.opening(Routes.CreditBuilderCardAutopaymentsScreen)}
      />
      {schedule && (
        <ManageItem
          id="item_recurring_payment_update"
          label={copy.UPDATE_RECURRING_PAYMENT}
          icon={<SVGComponent name={SVGName.DOLLAR_BILL_EXPENSES} width={27} height={27} />}
          color={greenTint3}
          onPress={() => actions.updateRecurringPayment(schedule)}
        />
      )}
      {isReadyToActivate && (
        <ManageItem
          id="item_activate_card"
          label={copy.ACTIVATE_CARD}
          icon={[ImageName.CARD, 24.75, 19.5]}
          color={purpleTint3}
          onPress={actions.withPasscode(Action.ACTIVATE_CARD)}
        />
      )}
      {hasPin && (
        <ManageItem
          id="item_change_pin"
          label={copy.CHANGE_PIN}
          icon={[ImageName.EYES, 27, 16]}
          color={blueTint3}
          onPress={actions.withPasscode(Action.CHANGE_PIN)}
        />
      )}
      {isReadyForPin && (
        <ManageItem
          id="item_set_pin"
          label={copy.SET_PIN}
          icon={[ImageName.EYES, 27, 16]}
          color={blueTint3}
          onPress={actions.withPasscode(Action.SET_PIN)}
        />
      )}
      <ManageItem
        id="item_usage_tips"
        label={copy.HOT_TAKES}
        icon={[ImageName.CRYSTAL_BALL, 27, 27]}
        color={purpleTint3}
        onPress={actions.opening(Routes.CreditBuilderCardTipsScreen)}
      />
      <ManageItem
        id="item_add_to_wallet"
        label={copy.ADD_TO_MOBILE_WALLET}
        icon={[ImageName.CARD_RAINBOW_ALTERNATIVE, 27, 27]}
        color={hummus}
        isBusy={isLookingForWallet || isAskingWallet}
        onPress={actions.addToWallet}
      />
      {hasPlasticCards && isNotOrdered && (
        <ManageItem
          id="item_order_a_card"
          label={copy.ORDER_A_CARD}
          icon={[ImageName.LIFESAVER, 27, 27]}
          color={redTint3}
          onPress={actions.orderCard}
        />
      )}
      {hasPlasticCards && !isNotOrdered && (
        <ManageItem
          id="item_order_a_new_card"
          label={copy.REPLACE_CARD}
          icon={[ImageName.SKULL_STARS, 27, 27]}
          color={redTint3}
          onPress={actions.replaceCard}
        />
      )}
      <ManageItem
        id="item_help_centre"
        label={copy.GET_HELP}
        icon={[ImageName.PLASTERS, 23, 22]}
        color={blueTint3}
        onPress={actions.getHelp}
      />
      {hasUnitAccount && (
        <ManageItem
          id="item_close_account"
          label={copy.CLOSE_ACCOUNT}
          icon={[ImageName.SKULL, 30, 30]}
          color={redTint3}
          onPress={actions.opening(Routes.CreditBuilderCardOffboardingAreYouSureScreen, 'close_my_account')}
        />
      )}
    </View>
  );
}
