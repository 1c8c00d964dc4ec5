/*
 * Works out from a shipping record which of five stops the card has come to, and what to say at
 * each. The state and the dates are weighed against the clock, so the same record can give another
 * answer later. The steps come in the order of the journey, and a second function reduces them to
 * what the timeline draws.
 */
import type { CreditBuilderCardShippingDetails } from '@/features/card/state/cardRecords';
import { formatDate, MONTH_DAY_FORMAT_ABBREVIATED, readDate } from '@/utils/dates';
import { cardShippingCopy as copy } from './cardShippingCopy';

/** The stops on the plastic card's way to its owner, as they are shown. */
export const ShippingStatuses = {
  CREATING: 'Creating',
  CREATED: 'Created',
  TO_BE_SHIPPED: 'To be shipped',
  SHIPPED: 'Shipped',
  ON_ITS_WAY: 'On its way',
  DELIVERED: 'Delivered',
} as const;
/**
 * The union of the texts above, under the same name as the object, so one import serves as both
 * value and type.
 */
export type ShippingStatuses = (typeof ShippingStatuses)[keyof typeof ShippingStatuses];

export type CardShippingStatusStep = {
  shippingStatus: ShippingStatuses;
  isLabelVisible: boolean;
  isActive: boolean;
  supportingText?: string;
};

export type TimelineMilestone = { milestoneName: string; isLabelVisible: boolean; isActive: boolean };

/**
 * A card shipped on 2024-03-05 is on its way from 2024-03-07, 00:00 UTC.
 */
const TWO_DAYS = 2 * 24 * 60 * 60 * 1000;

export const formatCardShippingDate = (date: string) => formatDate(date, MONTH_DAY_FORMAT_ABBREVIATED);

/** "05" of "2024-03-05". */
const getDayNumberFromDate = (date: string) => date.split('-')[2] ?? '';

/** "Mar 3 - 10", or "Mar 28 - Apr 4". */
function formatRange(from?: string | null, to?: string | null): string | undefined {
  if (!from || !to) return undefined;
  // Year and month are compared together, "2024-03" with "2024-03", so the same month of two
  // different years isn't taken for one.
  const isSameMonth = from.slice(0, 7) === to.slice(0, 7);
  return `${formatCardShippingDate(from)} - ${isSameMonth ? getDayNumberFromDate(to) : formatCardShippingDate(to)}`;
}

/** Where the card is. That it has arrived follows from the date: nobody reports it. */
export function getCardShippingStatusProps({
  shippingState,
  dueOutDate,
  shippedDate,
  arriveByDateMin,
  arriveByDateMax,
}: CreditBuilderCardShippingDetails): CardShippingStatusStep[] {
  const now = Date.now();
  const isShipped = shippingState === 'shipped';
  // Without a last arrival date a shipped card never counts as delivered.
  const isDelivered = isShipped && Boolean(arriveByDateMax) && Number(readDate(arriveByDateMax!)) < now;
  // Counted from midnight in Greenwich, unlike the other days.
  const isOnItsWay =
    isShipped && !isDelivered && Boolean(shippedDate) && now - Date.parse(shippedDate!) >= TWO_DAYS;
  const range = formatRange(shippedDate, arriveByDateMin);
  // Stays undefined when either date is missing, and the step then has no text.
  const onTheWay = range && copy.SHIPPED_TEXT(range);

  // The conditions exclude each other: 'creating' and 'created' have one step each, and 'shipped'
  // is divided among the last three. The position in the list is also the place on the line, so
  // five steps stand at 0, 25, 50, 75 and 100%.
  return [
    {
      shippingStatus: shippingState === 'creating' ? ShippingStatuses.CREATING : ShippingStatuses.CREATED,
      isLabelVisible: true,
      isActive: shippingState === 'creating',
      supportingText: copy.CREATING_TEXT,
    },
    {
      shippingStatus: ShippingStatuses.TO_BE_SHIPPED,
      isLabelVisible: false,
      isActive: shippingState === 'created',
      supportingText: dueOutDate ? copy.TO_BE_SHIPPED_TEXT(formatCardShippingDate(dueOutDate)) : undefined,
    },
    {
      shippingStatus: ShippingStatuses.SHIPPED,
      isLabelVisible: true,
      isActive: isShipped && !isOnItsWay && !isDelivered,
      supportingText: onTheWay,
    },
    {
      shippingStatus: ShippingStatuses.ON_ITS_WAY,
      isLabelVisible: false,
      isActive: isOnItsWay,
      supportingText: onTheWay,
    },
    {
      shippingStatus: ShippingStatuses.DELIVERED,
      isLabelVisible: true,
      isActive: isDelivered,
      supportingText: arriveByDateMax
        ? copy.DELIVERED_TEXT(formatCardShippingDate(arriveByDateMax))
        : undefined,
    },
  ];
}

/**
 * The status text becomes the milestone's name, which the timeline shows as its label; the
 * supporting text is left behind.
 */
export const cardShippingPropsToTimelineData = (steps: CardShippingStatusStep[]): TimelineMilestone[] =>
  steps.map(({ shippingStatus, isLabelVisible, isActive }) => ({
    milestoneName: shippingStatus,
    isLabelVisible,
    isActive,
  }));
