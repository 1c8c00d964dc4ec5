/** Height of the field, and diameter of the button beside it. */
export const INPUT_HEIGHT = 50;
/** Between the input and the edges of the screen. */
export const INPUT_MARGIN = 16;
