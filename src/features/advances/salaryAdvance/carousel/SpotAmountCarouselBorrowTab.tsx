/*
 * Shows the amounts in a row that scrolls sideways, with at most one notice below and a spinner
 * over both while shared loading is on. A press goes through the handler from `usePressOnAmount`,
 * which sorts it by the kind of user and the state of the item. It then records the entry point
 * and the amount in the store, logs the press and navigates, either to the eligibility check or to
 * the paid tier's checklist. `Notice` reads its own data from the store and takes from the
 * carousel only whether all the items are locked.
 */
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RenderEvents } from '@/analytics/analyticsEnums';
import { AnalyticEvents, logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { redactSensitiveParams } from '@/analytics/redaction';
import { selectDirectDepositDetails } from '@/features/directDeposits/state/directDepositSelectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectIsSharedLoading } from '@/state/shared/selectors';
import { ToolTip } from '@/ui/notices/ToolTip';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { DashboardSpinner } from '@/ui/spinners/DashboardSpinner';
import { Text } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { useOnChange } from '@/utils/hooks';
import {
  CheckingEligibilityScreenEntryEvents as EntryEvents,
  PlusOnboardingChecklistEntryEvents,
} from '../eligibilityEntryEventEnums';
import { setJourneyEntryPoint, setSelectedAmount } from '../salaryAdvanceActions';
import { isLoanZeroUser } from '../salaryAdvanceHelpers';
import { useIsOnBetterBorrowSide, useShouldAdvancesBeLocked } from '../salaryAdvanceHooks';
import {
  selectEligible,
  selectEligibleAmounts,
  selectHasGroceryChallengeLoanModifier,
  selectIsSalaryAdvanceDirectDepositEnabled,
  selectPaidLoanNumber,
  selectSalaryAdvanceDirectDepositData,
} from '../salaryAdvanceSelectors';
import type { SpotAmountItem } from '../spotAmounts';
import {
  useHandleSubscriptionWithPendingAction,
  useSubscriptionHasPendingAction,
} from '../subscriptionPendingActionHooks';
import { DirectDepositAdvanceInfoCard } from './DirectDepositAdvanceInfoCard';
import { Item } from './Item';

/**
 * This text carries a markup tag, so `Notice` renders it with `hasRichText`. The direct deposit
 * text has no tag and goes in plain.
 */
const GROCERY_SPEND_CHALLENGE_TOOLTIP =
  '<user_currency>10 has been added to your advance boost for earning your grocery spending streak';
const DD_ADVANCE_ELIGIBLE_TOOLTIP =
  'Your direct deposit is active and you’re now eligible for a higher advance';

type Props = { items: SpotAmountItem[]; style?: StyleProp<ViewStyle> };

/** The amounts that there are. A press starts the way to one of them. */
export function SpotAmountCarouselBorrowTab({ items, style }: Props) {
  // One handler serves the whole row, and the pressed item comes in as its argument.
  const onPress = usePressOnAmount();
  const isLoading = useAppSelector(selectIsSharedLoading);
  // Items are keyed by amount, so two with the same amount would clash. `every` is true for an
  // empty list, so with no items `Notice` hears that all are locked and shows neither tooltip. The
  // loading layer comes last so that it lies over the row and the notice.
  return (
    <View style={style}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {items.map(item => (
          <Item key={item.amount} data={item} onPress={onPress} />
        ))}
      </ScrollView>
      <Notice areAllLocked={items.every(({ locked }) => locked)} />
      {isLoading && (
        <View style={styles.loading}>
          <DashboardSpinner isLoading />
        </View>
      )}
    </View>
  );
}

/**
 * Reads all that a press depends on while rendering, since hooks can't be called inside an event
 * handler, and returns a function that closes over those values.
 */
function usePressOnAmount() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const isOnSide = useIsOnBetterBorrowSide();
  const isEligible = useAppSelector(selectEligible);
  const eligibleAmounts = useAppSelector(selectEligibleAmounts);
  const loanZeroUser = isLoanZeroUser(useAppSelector(selectPaidLoanNumber));
  const isByDirectDeposit = useAppSelector(selectIsSalaryAdvanceDirectDepositEnabled);
  const directDeposit = useAppSelector(selectDirectDepositDetails);
  const hasPendingAction = useSubscriptionHasPendingAction();
  const explainSubscription = useHandleSubscriptionWithPendingAction();
  // Takes the last entry as the highest, so the list must be in ascending order: 20, 50, 100 gives
  // 100. An empty list gives 0, while a missing list leaves this without a value, and the callers
  // below choose their own fallback for that.
  const highest = eligibleAmounts && (eligibleAmounts.at(-1) ?? 0);

  // Every path that navigates calls this first, so the store holds the entry point and the amount
  // before the next screen opens. `amount` is what goes into the store and may differ from the
  // pressed `item.amount`, which is what the log gets.
  const start = (entryPoint: EntryEvents, event: string, item: SpotAmountItem, amount: number) => {
    dispatch(setJourneyEntryPoint(entryPoint));
    dispatch(setSelectedAmount(amount));
    logEventDeprecated(event, {
      selectedAmount: item.amount,
      loanZeroUser,
      lockedItem: item.locked,
      unlockable: item.canUnlock,
      highestEligibleAmount: highest,
      isSalaryAdvanceDirectDepositEnabled: isByDirectDeposit,
      isDirectDepositActive: directDeposit.status === 'active',
    });
  };
  // The eligibility screen is told in advance where to go on success: to the explanation of direct
  // deposit advances if that feature is on, otherwise to the payment options.
  const check = () =>
    navigation.navigate(Routes.CheckingEligibilityScreen, {
      ...sideways,
      onSuccessGoToRoute: isByDirectDeposit
        ? Routes.DirectDepositAdvanceExplainedScreen
        : Routes.SalaryAdvancePaymentOptionsScreen,
    });

  // The order of the tests matters, as the first branch that fits wins. On the `isOnSide` variant
  // a locked item ends here, with nothing stored or logged.
  return (item: SpotAmountItem) => {
    if (isOnSide && item.locked) return;
    if (hasPendingAction) explainSubscription();
    // Tested before the lock, so for these users an open and a locked amount lead to the same
    // checklist.
    if (loanZeroUser) {
      // The stored amount is capped at the highest eligible one: a press on 100 with a highest of
      // 50 stores 50. Without a list the pressed amount stands.
      start(
        EntryEvents.BORROW_TAB_L0_USER_SENT_TO_PLUS_CHECKLIST,
        AnalyticEvents.SALARY_ADVANCE_SPOT_AMOUNT_CLICKED_L0,
        item,
        Math.min(item.amount, highest ?? item.amount),
      );
      navigation.navigate(Routes.PlusOnboardingChecklistScreen, {
        ...sideways,
        entryPoint: {
          from: 'PlusTabNavigator',
          event: PlusOnboardingChecklistEntryEvents.SPOT_AMOUNT_CAROUSEL_ITEM_PRESS,
        },
      });
    } else if (!item.locked) {
      // An open amount is stored exactly as pressed, with no cap.
      start(
        EntryEvents.SALARY_ADVANCE_CAROUSEL_AVAILABLE_CARD_PRESS,
        AnalyticEvents.SALARY_ADVANCE_SPOT_AVAILABLE_AMOUNT_CLICKED,
        item,
        item.amount,
      );
      check();
    } else if (item.canUnlock) {
      // A locked amount can't be taken yet, so the highest eligible one is stored in its place. A
      // press on 150 with a highest of 100 stores 100 and logs 150. Without a list, 0 is stored.
      start(
        EntryEvents.SALARY_ADVANCE_CAROUSEL_UNLOCK_CARD_PRESS,
        AnalyticEvents.SALARY_ADVANCE_SPOT_CAN_UNLOCK_AMOUNT_CLICKED,
        item,
        highest ?? 0,
      );
      check();
    } else if (isEligible) {
      // Stores the same amount as the branch above, but under its own entry point and event, so
      // the two kinds of locked card stay apart in the logs. If the user isn't eligible, no branch
      // fits and the press does nothing here.
      start(
        EntryEvents.SALARY_ADVANCE_CAROUSEL_LOCKED_CARD_PRESS,
        AnalyticEvents.SALARY_ADVANCE_SPOT_LOCKED_AMOUNT_CLICKED,
        item,
        highest ?? 0,
      );
      check();
    }
  };
}

/** One at the most, the most important first. */
function Notice({ areAllLocked }: { areAllLocked: boolean }) {
  const isLocked = useShouldAdvancesBeLocked();
  const hasGroceryBonus = useAppSelector(selectHasGroceryChallengeLoanModifier);
  const isByDirectDeposit = useAppSelector(selectIsSalaryAdvanceDirectDepositEnabled);
  const setup = useAppSelector(selectSalaryAdvanceDirectDepositData);
  const directDepositsDetails = useAppSelector(selectDirectDepositDetails);
  // Worked out ahead of the returns because the log below needs it too. It says that the
  // conditions for this tooltip hold, not that it is on screen: the grocery notice goes first when
  // both apply.
  const shouldShowDDAdvanceEligibleToolTip = !isLocked && Boolean(isByDirectDeposit) && !areAllLocked;

  // This hook has to stay above the early returns, since React needs the same hooks in the same
  // order on each render. Nothing is logged until direct deposit has a status, and the details
  // pass through the redaction before they go out.
  useOnChange(() => {
    if (!directDepositsDetails.status) return;
    logEvent({
      component: 'SpotAmountCarouselBorrowTab',
      renderEvent: RenderEvents.RENDERED,
      extra: redactSensitiveParams({ directDepositsDetails, shouldShowDDAdvanceEligibleToolTip }),
    });
  }, [directDepositsDetails, shouldShowDDAdvanceEligibleToolTip]);

  // Goes first, so a user with both the grocery bonus and direct deposit advances sees this one
  // alone.
  if (!isLocked && hasGroceryBonus && !areAllLocked) {
    return (
      <View style={styles.notice}>
        <ToolTip
          icon={ImageName.SHOPPING_BAG}
          iconWidth={32}
          iconHeight={32}
          arrowLeft={25}
          backgroundColor={rebrandColors.greenTint3}
          testID="groceriesSpendChallengeActiveTooltip"
        >
          <Text hasRichText>{GROCERY_SPEND_CHALLENGE_TOOLTIP}</Text>
        </ToolTip>
      </View>
    );
  }
  if (shouldShowDDAdvanceEligibleToolTip) {
    return (
      <View style={styles.notice}>
        <ToolTip
          icon={ImageName.PARTY_POPPER}
          backgroundColor={colorRoles.background.lightWaiting}
          testID="directDepositActiveTooltip"
        >
          <Text>{DD_ADVANCE_ELIGIBLE_TOOLTIP}</Text>
        </ToolTip>
      </View>
    );
  }
  // Gets this far when advances are locked, when direct deposit advances are off, or when all the
  // amounts are locked. The card needs both an active direct deposit and a reason to show. Unlike
  // the tooltips, it may appear while each amount is locked.
  if (isLocked || directDepositsDetails.status !== 'active' || !setup?.reason) return null;
  return (
    <View style={styles.notice}>
      <DirectDepositAdvanceInfoCard reason={setup.reason} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: Spacing.S, paddingHorizontal: Spacing.M, paddingVertical: Spacing.S },
  notice: { marginTop: Spacing.XS, marginHorizontal: Spacing.S },
  loading: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
