/** Heights of what long lists are made of, in points. */
export const TRANSACTION_LIST_ITEM_HEIGHT = 64;
export const TRANSACTION_LIST_HEADER_HEIGHT = 75;
export const TRANSACTION_LIST_SECTION_FOOTER_HEIGHT = 15;
/** The strip above a day's header. */
export const TRANSACTION_LIST_HEADER_MARGIN_HEIGHT = 10;
