/*
 * Draws the row of round buttons under the credit-builder card. Permissions selected from the
 * store decide which buttons appear, and a press is logged before it either dispatches a request
 * or opens a screen. Freezing is requested straight from here, while the other buttons leave the
 * work to the screen they open. While a freeze or unfreeze request is being processed, the freeze,
 * replace and unfreeze buttons show that they are loading.
 */
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { RequestState } from '@/config/enumerations';
import { FeatureFlag } from '@/config/features';
import { fetchRecurringPaymentSchedule, freezeCreditBuilderCard } from '@/features/card/state/cardActions';
import { CreditBuilderCardAction } from '@/features/card/state/cardEnums';
import { CardEvents } from '@/features/card/state/cardEvents';
import {
  selectCardPermissions,
  selectCreditBuilderCardRequestState,
} from '@/features/card/state/cardSelectors';
import { CreditBuilderCardRequest } from '@/features/card/state/cardState';
import { testIds } from '@/features/money/accounts/spendTab/testIds';
import { TutorialItem } from '@/features/shell/tutorial/TutorialItem';
import { TutorialElementId } from '@/features/shell/tutorial/tutorialSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type ParamsOf, type RouteName, Routes } from '@/navigation/routes';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { LineIconName } from '@/ui/icons/LineIconName';
import { colorRoles } from '@/ui/tokens/colors';
import { useOnOpen } from '@/utils/hooks';
import { cardActionsCopy as copy } from './cardActionsCopy';

/** What can be done with the card as it stands, below it. */
export default function CreditBuilderCardActions() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const can = useAppSelector(selectCardPermissions);
  const hasBankTopups = useIsInFeatureFlag(FeatureFlag.CBC_ACH_TOPUPS);
  // One request state covers both directions, so a single flag serves three buttons. Anything but
  // PROCESSING ends the loading look, whatever the outcome was.
  const isFreezing =
    useAppSelector(state =>
      selectCreditBuilderCardRequestState(state, CreditBuilderCardRequest.FREEZE_DEFROST),
    ) === RequestState.PROCESSING;
  // No button here reads the schedule or waits for it.
  useOnOpen(() => {
    dispatch(fetchRecurringPaymentSchedule.request());
  });

  // Returns the handler instead of running it, because it is called while rendering:
  // doing('freeze', act) logs nothing until the press. The event goes out first, so it doesn't
  // depend on what act does.
  const doing = (action: string, act: () => void) => () => {
    logEventDeprecated(CardEvents.BUILDER_CARD_ACTION, { action });
    act();
  };
  // Name is inferred from the route, so the compiler holds params to what that route takes. Where
  // a caller gives none, undefined is passed on to navigate.
  const opening = <Name extends RouteName>(action: string, route: Name, params?: ParamsOf<Name>) =>
    doing(action, () => navigation.navigate(route, params));

  // A button whose permission is off takes no place in the row, except card details, which stays
  // and is disabled. Manage asks for no permission. The add-money screen is chosen by the flag at
  // render, not at the press.
  return (
    <View testID={testIds.CBC_CARD_ACTION_BUTTONS} style={styles.row}>
      {can.topUp && (
        <TutorialItem elementId={TutorialElementId.CBC_ADD_CASH_BUTTON} style={styles.cell}>
          <ActionButton
            {...white}
            icon={{ name: LineIconName.PLUS, color: colorRoles.content.accent }}
            label={copy.ADD_MONEY}
            onPress={opening(
              'add_money',
              hasBankTopups
                ? Routes.CreditBuilderCardAddMoneyOptionsScreen
                : Routes.CreditBuilderCardAddMoneyScreen,
              {},
            )}
          />
        </TutorialItem>
      )}
      {can.freeze && (
        <TutorialItem elementId={TutorialElementId.CBC_FREEZE_CARD_BUTTON} style={styles.cell}>
          <ActionButton
            {...white}
            icon={{ name: LineIconName.SNOWFLAKE, color: colorRoles.content.accent }}
            label={copy.FREEZE_CARD}
            isLoading={isFreezing}
            onPress={doing('freeze', () => dispatch(freezeCreditBuilderCard.request()))}
          />
        </TutorialItem>
      )}
      {can.replace && (
        <View style={styles.cell}>
          <ActionButton
            {...blue}
            icon={{ name: LineIconName.CROSS, color: colorRoles.content.inversePrimary }}
            label={copy.REPLACE_CARD_BTN}
            isLoading={isFreezing}
            onPress={opening('replace', Routes.CreditBuilderCardReasonForReplacementCardScreen)}
          />
        </View>
      )}
      {can.unfreeze && (
        <View style={styles.cell}>
          <ActionButton
            {...blue}
            icon={{ name: LineIconName.SNOWFLAKE, color: colorRoles.content.inversePrimary }}
            label={copy.UNFREEZE_CARD}
            isLoading={isFreezing}
            onPress={opening('unfreeze', Routes.CreditBuilderCardUnfreezeScreen)}
          />
        </View>
      )}
      <TutorialItem elementId={TutorialElementId.CBC_CARD_DETAILS_BUTTON} style={styles.cell}>
        <ActionButton
          {...white}
          icon={{ name: LineIconName.SHOW, color: colorRoles.content.accent }}
          label={copy.CARD_DETAILS}
          isDisabled={!can.viewDetails}
          onPress={opening('card_details', Routes.CreditBuilderCardActionWithPasscodeScreen, {
            action: CreditBuilderCardAction.CARD_DETAILS,
          })}
        />
      </TutorialItem>
      <TutorialItem elementId={TutorialElementId.CBC_MANAGE_CARD_BUTTON} style={styles.cell}>
        <ActionButton
          {...white}
          icon={{ name: LineIconName.SETTINGS, color: colorRoles.content.accent }}
          label={copy.MANAGE}
          onPress={opening('manage', Routes.CreditBuilderCardManageScreen)}
        />
      </TutorialItem>
    </View>
  );
}

/**
 * A cell starts at 88 and may shrink but not grow. Five need 440, so in a row 375 wide each gives
 * up 13 and gets 75; three need 264, keep their 88 and stand centered.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  // Five of them share the width of any phone.
  cell: { flexBasis: 88, flexShrink: 1, alignItems: 'center' },
  white: { borderRadius: 24, backgroundColor: colorRoles.background.primary },
  blue: { borderRadius: 24, backgroundColor: colorRoles.background.inversePrimary },
});
/**
 * Reads styles as the module loads, so it has to stay below them. The component can use it from
 * above because it renders later.
 */
const white = { centeredLabel: true, iconWrapperStyle: styles.white };
/**
 * Goes with inversePrimary icons, as white goes with accent ones: change the circle and the icon
 * color together.
 */
const blue = { centeredLabel: true, iconWrapperStyle: styles.blue };
