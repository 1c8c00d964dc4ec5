/** Phones take the calendar's own: swiped, or turned up and down by a screen reader. */
export const CalendarHeader = undefined;
