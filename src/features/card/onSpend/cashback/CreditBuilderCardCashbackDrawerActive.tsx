/*
 * Fills the shared picture drawer for a holder of the card: the explanation above, and below it
 * the current month with the amount spent and the cashback bar. The month's part is a component of
 * its own that reads the cashback from the store, so the drawer still opens with its explanation
 * when there is no cashback to show.
 */
import { StyleSheet, View } from 'react-native';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CardEvents } from '@/features/card/state/cardEvents';
import { selectCreditBuilderCardCashback } from '@/features/card/state/cardSelectors';
import { useAppSelector } from '@/state/hooks';
import { useToday } from '@/state/useToday';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate } from '@/utils/dates';
import { number } from '@/utils/money';
import { PictureDrawer } from '../drawers/PictureDrawer';
import { CashbackBar } from './CashbackBar';
import { cashbackCopy } from './cashbackCopy';
import { HeartAndSparkles } from './HeartAndSparkles';

const copy = cashbackCopy.CASHBACK_ACTIVE_CARD;

/** What spending with the card gives back, and what it has given back this month. */
export default function CreditBuilderCardCashbackDrawerActive() {
  return (
    <PictureDrawer
      isDark
      maxHeight={320}
      header={copy.TITLE}
      headerSize={44}
      description={copy.DESCRIPTION}
      descriptionSize={14}
      picture={<HeartAndSparkles top={-75} />}
      onDismiss={() => logEventDeprecated(CardEvents.CBC_CASHBACK_DRAWER_ACTIVE_CARD, { action: 'closed' })}
    >
      {() => <ThisMonth />}
    </PictureDrawer>
  );
}

function ThisMonth() {
  // Called for its effect alone. The month's name below comes from the clock at the time of
  // rendering, so it is as fresh as the last render.
  useToday();
  const cashback = useAppSelector(selectCreditBuilderCardCashback);
  if (!cashback) return null;
  // A total that is missing or can't be read counts as 0, so the line never shows NaN.
  const spent = number(Number.parseFloat(cashback.totalSpent ?? '') || 0);
  return (
    <View style={styles.month}>
      <Text hasRichText uppercase size={13} color={rebrandColors.blackTint2}>
        {copy.AMOUNT_SPENT_SO_FAR(formatDate(new Date(), 'MMMM'), spent)}
      </Text>
      <CashbackBar cashback={cashback} />
    </View>
  );
}

const styles = StyleSheet.create({ month: { gap: Spacing.XXS } });
