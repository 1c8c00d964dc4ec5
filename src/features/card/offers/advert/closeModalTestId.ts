/** The cross of every page that advertises the card. */
export const CLOSE_MODAL_TEST_ID = 'CLOSE_MODAL';
