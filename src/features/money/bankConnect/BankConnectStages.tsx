/*
 * Maps the stored bank link stage to a page, for users outside the intent test. Opening it
 * requests the redesign experiment, whose variant decides which error page is used; the other
 * pages are the same in both variants.
 */
import { useMemo } from 'react';
import { MultivariateTests } from '@/config/experiments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getMultivariateTest } from '@/state/shared/actions';
import { StageSwitcher } from '@/ui/drawers/StageSwitcher';
import { useOnOpen } from '@/utils/hooks';
import { BankConnectConnecting } from './BankConnectConnecting';
import { BankConnectError } from './BankConnectError';
import { BankConnectErrorInterstitial } from './BankConnectErrorInterstitial';
import { BankConnectSecurity } from './BankConnectSecurity';
import { useIsInBankConnectStagesRedesignTest } from './bankConnectExperiments';
import { BankConnectStage, selectBankConnectStage, shownStage } from './bankConnectSlice';
import { useErrorStage } from './useErrorStage';

export function BankConnectStages({ isRegistrationFlow }: { isRegistrationFlow: boolean }) {
  const { stage } = useAppSelector(selectBankConnectStage);
  const isRedesigned = useIsInBankConnectStagesRedesignTest();
  const dispatch = useAppDispatch();
  useOnOpen(() => {
    dispatch(getMultivariateTest.request(MultivariateTests.BANK_CONNECT_STAGES_REDESIGN));
  });

  // Binds the prop into a component for StageSwitcher. The memo keeps its identity, since a new
  // function on each render would remount the page and replay its bubbles.
  const Security = useMemo(
    () => () => <BankConnectSecurity isRegistrationFlow={isRegistrationFlow} />,
    [isRegistrationFlow],
  );
  // Both candidates accept the same optional metadata, which lets either be handed to the hook.
  const ErrorStage = useErrorStage(isRedesigned ? BankConnectErrorInterstitial : BankConnectError);

  return (
    <StageSwitcher
      activeStageKey={shownStage(stage)}
      stages={[
        { stageKey: BankConnectStage.SECURITY, Component: Security },
        { stageKey: BankConnectStage.CONNECTING, Component: BankConnectConnecting },
        { stageKey: BankConnectStage.ERROR, Component: ErrorStage },
      ]}
    />
  );
}
