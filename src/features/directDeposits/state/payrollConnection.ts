import { logEvent } from '@/analytics/analyticsLogging';
import { redactSensitiveParams } from '@/analytics/redaction';
import {
  type PayrollClose,
  type PayrollFinish,
  type PayrollInteraction,
  payrollKit,
} from '@/platform/payrollKit';
import { rebrandColors } from '@/ui/tokens/colors';
import { DirectDepositsEvents } from './directDepositsEvents';
import type { AtomicUserInput } from './directDepositsState';
import { translateAtomicInteractionEventToFenuEvent } from './payrollInteractions';

/** The user's choice within the kit, in the order in which it is told. */
export const AtomicInteractionDataKey = {
  DEPOSIT_OPTION: 'depositOption',
  DISTRIBUTION_AMOUNT: 'distributionAmount',
  DISTRIBUTION_TYPE: 'distributionType',
} as const satisfies Record<string, keyof AtomicUserInput>;

/** Why the kit has closed. All but two of them mean that the user has left it. */
export const AtomicCloseEventReason = {
  EXIT_MANUAL: 'exit-manual-instructions',
  MAUNAL_FALLBACK: 'manual-fallback',
  UNAUTHORIZED: 'unauthorized',
  UNKNOWN: 'unknown',
  TASK_PENDING: 'task-pending',
} as const;

const HANDOFF = 'authentication-success';

type Outcomes = {
  /** The employer knows where the pay is to go, or will soon. */
  onSuccess: () => void;
  /** It has ended without a result. */
  onClose: () => void;
  onTrackInteraction: (key: keyof AtomicUserInput, value: unknown) => void;
  onManualFallback: () => void;
};

const log = (component: string, event: Record<string, unknown>) =>
  logEvent({ component, extra: redactSensitiveParams(event) });

export function trackAtomicInteractionEvent(
  event: PayrollInteraction,
  onTrackInteraction: Outcomes['onTrackInteraction'],
) {
  for (const key of Object.values(AtomicInteractionDataKey)) {
    const value = event.value?.[key];
    if (value) onTrackInteraction(key, value);
  }
  log(
    translateAtomicInteractionEventToFenuEvent(event.name) ??
      DirectDepositsEvents.DIRECT_DEPOSITS_ATOMIC_UNKNOWN_EVENT_TRIGGERED,
    event,
  );
}

export function onAtomicFinishEvent(
  event: PayrollFinish,
  { onSuccess, onClose }: Pick<Outcomes, 'onSuccess' | 'onClose'>,
) {
  log(DirectDepositsEvents.DIRECT_DEPOSITS_ATOMIC_FINISH_EVENT_TRIGGERED, event);
  if (event.handoff === HANDOFF) onSuccess();
  else onClose();
}

export function onAtomicCloseEvent(
  event: PayrollClose,
  { onSuccess, onClose, onManualFallback }: Omit<Outcomes, 'onTrackInteraction'>,
) {
  log(DirectDepositsEvents.DIRECT_DEPOSITS_ATOMIC_CLOSE_EVENT_TRIGGERED, event);
  if (event.reason === AtomicCloseEventReason.TASK_PENDING) onSuccess();
  else if (event.reason === AtomicCloseEventReason.MAUNAL_FALLBACK) onManualFallback();
  else onClose();
}

/** Opens the payroll kit over the app. Each report of it leads to its outcome, also a second one of the same kind. */
export const initialiseAtomicSdk = ({ publicToken, ...outcomes }: Outcomes & { publicToken: string }) =>
  payrollKit.transact({
    config: {
      publicToken,
      tasks: [{ product: 'deposit' }, { product: 'verify' }],
      deeplink: { step: 'search-company' },
      theme: { brandColor: rebrandColors.blue },
      handoff: [HANDOFF],
    },
    onInteraction: event => trackAtomicInteractionEvent(event, outcomes.onTrackInteraction),
    onFinish: event => onAtomicFinishEvent(event, outcomes),
    onClose: event => onAtomicCloseEvent(event, outcomes),
  });
