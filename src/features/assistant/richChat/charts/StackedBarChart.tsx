/*
 * Hands its fields to the bars: merchants go before items, even when their list is empty, and a
 * null delay becomes undefined so that the default applies.
 */
import type { FlowFields } from '../flow/richChatFlow';
import { SpringBar } from './SpringBar';

type Props = FlowFields['stacked_bar_chart'] & { renderDelay?: number | null };

/** What was spent, by merchant or by day. */
export const StackedBarChart = ({ merchantSpend, items, renderDelay, ...look }: Props) => (
  <SpringBar
    animateIn
    items={merchantSpend ?? items ?? []}
    delay={renderDelay ?? undefined}
    image={look.image}
    hideCurrency={look.hideCurrency}
    iconType={look.iconType}
  />
);
