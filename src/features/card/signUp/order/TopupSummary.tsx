/*
 * Puts a scheduled top-up into words, as a single transfer or as a recurring one. The frequency
 * picks both header and sentence, which come from orderCopy.
 */
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import { Text } from '@/ui/text/Text';
import { LegalsSection } from './LegalsSection';
import { orderCopy } from './orderCopy';

const copy = orderCopy.CreditBuilderCardOnboardingLegalsScreen.TOPUP_SUMMARY;

/**
 * The date is required here though FirstMoney leaves it optional; Legals renders this block after
 * checking that there is one.
 */
type Props = { topupAmount: string; topupFrequency: TopUpFrequency; scheduledTopupDate: string };

/** Money that moves on another day than today. */
export function TopupSummary({ topupAmount, topupFrequency, scheduledTopupDate }: Props) {
  // This has to be settled before FREQUENCIES is read, as that table has no entry for a one-off.
  const isOneOff = topupFrequency === TopUpFrequency.ONE_OFF;
  return (
    <LegalsSection header={isOneOff ? copy.ONE_OFF_TOPUP_HEADER : copy.RECURRING_TOPUP_HEADER}>
      <Text hasRichText lineHeight={20} testID="summary_text">
        {isOneOff
          ? copy.ONE_OFF_TOPUP_SUMMARY(topupAmount, scheduledTopupDate)
          : copy.RECURRING_TOPUP_SUMMARY(topupAmount, copy.FREQUENCIES[topupFrequency], scheduledTopupDate)}
      </Text>
    </LegalsSection>
  );
}
