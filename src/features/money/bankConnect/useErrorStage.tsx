import { type ComponentType, useMemo, useState } from 'react';
import type { LinkExitMetadata } from '@/platform/bankLink';
import { useAppSelector } from '@/state/hooks';
import { BankConnectStage, selectBankConnectStage } from './bankConnectSlice';

/** The stage begins anew with each error: it may have things to say one after the other. */
export function useErrorStage(Stage: ComponentType<{ metadata?: LinkExitMetadata }>): ComponentType {
  const record = useAppSelector(selectBankConnectStage);
  const [error, setError] = useState<typeof record>();
  if (record.stage === BankConnectStage.ERROR && record !== error) setError(record);
  return useMemo(() => () => error && <Stage metadata={error.metadata} />, [error, Stage]);
}
