/*
 * Asks whether an income should really be deleted, in a drawer with two stages. The first offers
 * to delete at once or to go on to the second, which deletes with a redirect. The drawer holds the
 * current stage and shares the income's id through a context, from which the delete button builds
 * its request. Closing the drawer deletes nothing.
 */
import { createContext, useContext, useMemo, useState } from 'react';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ConfirmDrawerContent } from '@/ui/drawers/ConfirmDrawerContent';
import { DrawerWrapper } from '@/ui/drawers/DrawerWrapper';
import { StageSwitcher } from '@/ui/drawers/StageSwitcher';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { deleteIncome } from '../incomeActions';
import { incomeCopy } from '../incomeCopy';
import { IncomeStage } from '../incomeEnums';
import type { Income } from '../incomeRecords';
import { selectIsLoading } from '../incomeSelectors';

const copy = incomeCopy[IncomeStage.INCOME_DELETE];

declare module '@/navigation/routes' {
  interface RouteParams {
    DeleteIncomeDrawer: { income: Income };
  }
}

/**
 * The stages are listed outside the component and get no props from it, so the id and the way
 * forward reach them through this context.
 */
const DrawerContext = createContext({ id: '', goToNextSteps: () => {} });

const AreYouSure = () => (
  <ConfirmDrawerContent title={copy.HEADER} subtitle={copy.SUBHEADER}>
    <DeleteButton label={copy.DELETE} />
    <SecondaryButton label={copy.CHANGE} onPress={useContext(DrawerContext).goToNextSteps} />
  </ConfirmDrawerContent>
);

const NextSteps = () => (
  <ConfirmDrawerContent title={copy.HEADER_CHANGE} subtitle={copy.SUBHEADER_CHANGE}>
    <DeleteButton redirect label={copy.DELETE_CHANGE} />
  </ConfirmDrawerContent>
);

/**
 * The keys must match the texts given to `useState` and `setStage` below.
 */
const stages = [
  { stageKey: 'areYouSure', Component: AreYouSure },
  { stageKey: 'nextSteps', Component: NextSteps },
];

/** An income takes its budget with it. Whoever has only changed jobs is led on to the new one. */
export default function DeleteIncomeDrawer({ route }: ScreenProps<'DeleteIncomeDrawer'>) {
  const income = route.params?.income;
  const finish = useFinishDrawer();
  const { bottom } = useSafeArea();
  const [stage, setStage] = useState('areYouSure');
  // The same object is kept until the id changes, so a new stage alone gives the context's readers
  // no new value.
  const context = useMemo(
    () => ({ id: income?.id ?? '', goToNextSteps: () => setStage('nextSteps') }),
    [income?.id],
  );
  // Hooks have to run on every render, so this one and those above it stand before the early
  // return.
  useLeaveUnless(income);
  if (!income) return null;
  return (
    <DrawerWrapper
      maxHeight={300}
      onClose={finish}
      contentStyle={{ minHeight: '100%', paddingBottom: bottom }}
    >
      <DrawerContext.Provider value={context}>
        <StageSwitcher stages={stages} activeStageKey={stage} />
      </DrawerContext.Provider>
    </DrawerWrapper>
  );
}

function DeleteButton({ label, redirect }: { label: string; redirect?: boolean }) {
  const dispatch = useAppDispatch();
  const { id } = useContext(DrawerContext);
  const isLoading = useAppSelector(selectIsLoading);
  const press = () => {
    // `redirect` is undefined in the first stage and true in the second. The worker that handles
    // the request decides where to go, not this button.
    dispatch(deleteIncome.request({ id, redirect }));
    logEventDeprecated(AnalyticEvents.INCOME_DELETED);
  };
  return <Button label={label} isLoading={isLoading} onPress={press} />;
}
