import { type ComponentType, useMemo, useRef } from 'react';
import type { LinkExitMetadata } from '@/platform/bankLink';
import { useAppSelector } from '@/state/hooks';
import { BankConnectStage, selectBankConnectStage } from './bankConnectSlice';

/** The stage begins anew with each error: it may have things to say one after the other. */
export function useErrorStage(Stage: ComponentType<{ metadata?: LinkExitMetadata }>): ComponentType {
  const record = useAppSelector(selectBankConnectStage);
  const lastError = useRef<typeof record>(undefined);
  if (record.stage === BankConnectStage.ERROR) lastError.current = record;
  const error = lastError.current;
  return useMemo(() => () => error && <Stage metadata={error.metadata} />, [error, Stage]);
}
