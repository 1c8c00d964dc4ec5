/*
 * Lets the user take over or change the monthly limit that the backend proposes. The proposal is
 * read from the store, where the request that usePreviewDrawer sends on opening is meant to bring
 * it, while the user's own choice stays in local state and wins over it. Submitting closes the
 * drawer and then sends the amount with an empty list of category limits.
 */
import { useState } from 'react';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { BudgetCycleType } from '@/features/money/income/incomeEnums';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import type { DateArgument } from '@/utils/dates';
import { submitCategoryLimits } from '../../budgetActions';
import { LimitCreationSource } from '../../budgetEnums';
import { selectLimitSetup } from '../../budgetSelectors';
import { TargetSetter } from '../../messages/TargetSetter';
import { DrawerHeader } from '../DrawerHeader';
import { Stage } from './Stage';
import { usePreview } from './usePreviewDrawer';

type Props = {
  title: string;
  text?: string;
  /**
   * Called once the setup is there, with its start and end date; until then no range is drawn.
   */
  dateRange: (start: DateArgument, end: DateArgument) => string;
  including: string;
  button: string;
};

/** Sets a limit for the month, from what the backend proposes. */
export function SetLimit({ title, text, dateRange, including, button }: Props) {
  const dispatch = useAppDispatch();
  const { close, flow } = usePreview();
  const setup = useAppSelector(selectLimitSetup);
  // A proposal of 812.75 is offered as 812. Before the setup arrives this is 0, which keeps the
  // button disabled.
  const suggested = Math.floor(setup?.limit ?? 0);
  // A proposal that comes late leaves alone what the user has chosen.
  const [chosen, setChosen] = useState<number>();
  // Only undefined falls back to the proposal, so a chosen 0 stays 0. When TargetSetter reports
  // the suggested value itself, chosen is cleared and the amount follows the proposal again.
  const amount = chosen ?? suggested;

  // The dispatch is handed to close, so the request goes out after the drawer's closing animation,
  // with the amount of the render in which the button was pressed.
  const submit = () => {
    logEventDeprecated(AnalyticEvents.BUDGET_UPSELL_LIMIT_SUBMITTED, { limit: setup?.limit, flow });
    close(() =>
      dispatch(
        submitCategoryLimits.request({
          amount,
          budgetType: BudgetCycleType.MONTHLY,
          categoryLimits: [],
          hasCategoryLimits: false,
          source: LimitCreationSource.UPSELL_DRAWER,
          flow,
        }),
      ),
    );
  };
  return (
    <Stage footer={<Button label={button} disabled={amount <= 0} onPress={submit} />}>
      <DrawerHeader title={title} subtitle={text} />
      {setup && (
        <Text centered color={rebrandColors.grey}>
          {dateRange(setup.startDate, setup.endDate)}
        </Text>
      )}
      <TargetSetter
        hideIncome
        target={amount}
        updateTarget={value => setChosen(value === suggested ? undefined : Math.floor(value))}
      />
      <Text centered color={rebrandColors.blackTint1}>
        {including}
      </Text>
    </Stage>
  );
}
