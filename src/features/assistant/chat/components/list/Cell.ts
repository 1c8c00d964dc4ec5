/** What holds a row in its place. Phones do well with the list's own. */
export const Cell = undefined;
