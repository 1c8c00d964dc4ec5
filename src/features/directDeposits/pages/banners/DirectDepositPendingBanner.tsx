/*
 * Tells somebody whose direct deposit is pending when to expect it, by filling DirectDepositBanner
 * from the stored details. The message names a span of days if the dates are known and is a
 * general one if not.
 */
import { selectDirectDepositDetails } from '@/features/directDeposits/state/directDepositSelectors';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { useAppSelector } from '@/state/hooks';
import { HorizontalMessageCardVariant } from '@/ui/notices/HorizontalMessageCard';
import { DAY_AND_MONTH_FORMAT_ABBREVIATED, formatDate } from '@/utils/dates';
import { DirectDepositBanner } from './DirectDepositBanner';

const { WITH_DATES, NO_DATES } = directDepositsCopy.BANNER_SMALL_PENDING;
const toBannerDate = (date: string) => formatDate(date, DAY_AND_MONTH_FORMAT_ABBREVIATED);

export default function DirectDepositPendingBanner({ onPress }: { onPress: () => void }) {
  const { receiveByDateMin, receiveByDateMax } = useAppSelector(selectDirectDepositDetails);
  // Both ends of the span are needed. If one is missing the chain stops there, the general text
  // steps in and the log says PendingWithoutDates, though the one known date is still logged.
  const message =
    receiveByDateMin &&
    receiveByDateMax &&
    WITH_DATES.DESCRIPTION(toBannerDate(receiveByDateMin), toBannerDate(receiveByDateMax));
  return (
    <DirectDepositBanner
      variant={HorizontalMessageCardVariant.OUTLINED}
      title={WITH_DATES.TITLE}
      message={message || NO_DATES.DESCRIPTION}
      extra={{
        version: message ? 'PendingWithDates' : 'PendingWithoutDates',
        receiveByDateMin,
        receiveByDateMax,
      }}
      onPress={onPress}
    />
  );
}
