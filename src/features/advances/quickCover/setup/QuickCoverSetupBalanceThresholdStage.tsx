/*
 * Feeds the typed threshold from the shared choice into the input and passes edits back as a
 * partial change, so the other answers in the choice stay as they were.
 */
import { Routes } from '@/navigation/routes';
import { QuickCoverBalanceThresholdInput } from '../QuickCoverBalanceThresholdInput';
import { quickCoverCopy } from '../quickCoverCopy';
import type { StageProps } from './stage';

export const QuickCoverSetupBalanceThresholdStage = ({ choice, onChange }: StageProps) => (
  <QuickCoverBalanceThresholdInput
    description={quickCoverCopy.SETUP.BALANCE_THRESHOLD.SUBHEADER}
    balanceThreshold={choice.balanceThreshold}
    setBalanceThreshold={balanceThreshold => onChange({ balanceThreshold })}
    route={Routes.QuickCoverSetupDrawer}
  />
);
