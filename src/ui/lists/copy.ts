/**
 * The words that lists show or give to screen readers.
 */
export const listCopy = { REMOVE: 'Remove', SHOW_ALL: 'Show all' };
