/** Phones know the end of a drag from a press. */
export const swallowClick = () => {};
