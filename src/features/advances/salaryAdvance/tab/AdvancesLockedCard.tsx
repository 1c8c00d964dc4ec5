/*
 * Tells the user why advances are closed to them, choosing text, picture, colour and press action
 * by the state of the subscription. A cancelled subscription leads to the advance if one is still
 * running; otherwise a press is left to the assistant's conversation. The caller supplies the
 * subscription and the repayment handler, while the loan state and the overdue days come from the
 * store.
 */
import { SubscriptionState } from '@/features/plus/subscription/subscriptionEnums';
import { useAppSelector } from '@/state/hooks';
import { InfoCard } from '@/ui/cards/InfoCard';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SalaryAdvanceState } from '../salaryAdvanceEnums';
import { selectSalaryAdvanceData } from '../salaryAdvanceSelectors';
import { useHandleSubscriptionWithPendingAction } from '../subscriptionPendingActionHooks';
import { tabCopy } from '../tabCopy';

type Props = {
  subscriptionState: SubscriptionState;
  planTitle: string;
  hasOutstandingAdvance: boolean;
  /** An advance is repaid also without a subscription. */
  onPressCancelled: () => void;
};

const { ADVANCES_LOCKED } = tabCopy;

function textsOf(state: SubscriptionState, plan: string, hasAdvance: boolean) {
  switch (state) {
    case SubscriptionState.ACTIVE_PENDING_CANCELLATION:
      return ADVANCES_LOCKED.ACTIVE_PENDING_CANCELLATION(plan, hasAdvance);
    // Both lapse states share one text, which depends on the plan and on whether an advance is
    // out, unlike the fixed texts for CANCELLED and LAPSED.
    case SubscriptionState.ACTIVE_PENDING_LAPSE:
    case SubscriptionState.PENDING_LAPSE:
      return ADVANCES_LOCKED.PENDING_LAPSE(plan, hasAdvance);
    case SubscriptionState.CANCELLED:
      return ADVANCES_LOCKED.CANCELLED;
    case SubscriptionState.LAPSED:
      return ADVANCES_LOCKED.LAPSED;
    default:
      return undefined;
  }
}

/**
 * LAPSED gets the pig with or without an advance, the two pending lapses only together with one;
 * the remaining states show the padlock.
 */
const withPig = (state: SubscriptionState, hasAdvance: boolean) =>
  state === SubscriptionState.LAPSED ||
  (hasAdvance &&
    (state === SubscriptionState.ACTIVE_PENDING_LAPSE || state === SubscriptionState.PENDING_LAPSE));

/** Why the subscription keeps somebody from advances, and what to do about it. */
export function AdvancesLockedCard({
  subscriptionState,
  planTitle,
  hasOutstandingAdvance,
  onPressCancelled,
}: Props) {
  const { state, daysOverdue = 0 } = useAppSelector(selectSalaryAdvanceData);
  const explainSubscription = useHandleSubscriptionWithPendingAction();
  const hasAdvance = state === SalaryAdvanceState.ACTIVE_LOAN;
  const isCancelled =
    subscriptionState === SubscriptionState.CANCELLED ||
    subscriptionState === SubscriptionState.GRACE_PERIOD_CANCELLED;
  // Matters for the colour of a cancelled card: with an active loan and daysOverdue at 2 it turns
  // critical, at 0 it stays white. States that aren't cancelled are critical either way.
  const isOverdue = hasAdvance && daysOverdue > 0;
  const texts = textsOf(subscriptionState, planTitle, hasOutstandingAdvance);
  // Without an active loan there is nothing to repay, so a cancelled card gets no press handler.
  const onPressOfCancelled = hasAdvance ? onPressCancelled : undefined;

  return (
    <InfoCard
      Icon={
        withPig(subscriptionState, hasOutstandingAdvance) ? (
          <Image name={ImageName.PIG_BODY} width={40} height={34} />
        ) : (
          <Image name={ImageName.PADLOCK_PIG} width={34} height={40} />
        )
      }
      backgroundColor={isCancelled && !isOverdue ? rebrandColors.white : rebrandColors.borderCriticalSubdued}
      onPress={isCancelled ? onPressOfCancelled : explainSubscription}
    >
      <Text size={TextSize.BODY} weight={TextWeight.MEDIUM}>
        {texts?.title}
      </Text>
      <Text size={TextSize.FOOTNOTE}>{texts?.message}</Text>
    </InfoCard>
  );
}
