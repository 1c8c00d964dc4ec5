import { createContext, useContext, useRef, useState } from 'react';
import { AnalyticEvents, FlowLogName } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { flowLogsApi } from '@/analytics/flowLogs';
import {
  createIncome,
  getRecurringIncomeCandidate,
  openRecentIncomes,
} from '@/features/money/income/incomeActions';
import { BudgetCycleType, IncomeCreationSource } from '@/features/money/income/incomeEnums';
import { selectRecurringIncomeCandidate } from '@/features/money/income/incomeSelectors';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { DrawerWrapperRef } from '@/ui/drawers/DrawerWrapper';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { closedUpsellDrawerFlowLog, getLimitSetup } from '../../budgetActions';
import { type DrawerStage, LimitCreationSource } from '../../budgetEnums';
import { useUpsellDrawerEnd } from '../useUpsellDrawerEnd';

/**
 * What both preview drawers do: they ask which pay the backend has found and which limit it proposes, tell it of each
 * stage that is shown, and end with an income or a limit.
 */
export function usePreviewDrawer(firstStage: DrawerStage) {
  const dispatch = useAppDispatch();
  const drawer = useRef<DrawerWrapperRef<() => void>>(null);
  const [stage, goTo] = useState<DrawerStage>(firstStage);
  /** What the highest stage so far needs; larger text makes them higher. */
  const [needed, setNeeded] = useState(0);
  const candidate = useAppSelector(selectRecurringIncomeCandidate);
  useUpsellDrawerEnd(() => dispatch(closedUpsellDrawerFlowLog.request()));

  useOnOpen(() => {
    dispatch(getRecurringIncomeCandidate.request());
    dispatch(
      getLimitSetup.request({
        frequency: BudgetCycleType.MONTHLY,
        source: LimitCreationSource.UPSELL_DRAWER,
      }),
    );
  });
  useOnChange(() => logEventDeprecated(AnalyticEvents.BUDGET_UPSELL_DRAWER_STAGE, { stage }), [stage]);

  /** What follows begins on the page below. */
  const close = (then?: () => void) => drawer.current?.triggerAnimateClose(then);

  return {
    drawer,
    stage,
    goTo,
    close,
    needed,
    need: (height: number) => setNeeded(highest => Math.max(highest, height)),
    candidate,
    flow: candidate?.meta.flow,

    confirmIncome() {
      logEventDeprecated(AnalyticEvents.BUDGET_UPSELL_INCOME_CORRECT_CTA);
      close(() => {
        if (!candidate) return;
        dispatch(
          createIncome.request({
            incomeCandidate: candidate,
            transactionIds: candidate.transactionIds,
            source: IncomeCreationSource.BUDGET_UPSELL_FLOW,
            isTestSide: candidate.meta.singleIncomeV2,
          }),
        );
      });
    },
    rejectIncome() {
      logEventDeprecated(AnalyticEvents.BUDGET_UPSELL_INCOME_INCORRECT_CTA);
      close(() => dispatch(openRecentIncomes()));
    },
    addIncome: () => close(() => dispatch(openRecentIncomes())),
    setLimitForSeveralIncomes(limitStage: DrawerStage) {
      goTo(limitStage);
      flowLogsApi.create(FlowLogName.MULTIPLE_INCOME_SOURCES);
    },
  };
}

type PreviewDrawer = ReturnType<typeof usePreviewDrawer>;

const PreviewContext = createContext<PreviewDrawer | undefined>(undefined);
export const PreviewProvider = PreviewContext.Provider;

/** For the stages. They keep what is done in them as long as their components stay the same. */
export const usePreview = () => useContext(PreviewContext)!;
