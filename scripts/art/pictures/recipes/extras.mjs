/*
 * Makes recipes for the controls' down arrow and ticked box; two small builders take the colours.
 */
import { C, fill, line, linear, rect } from '../kit.mjs';
import { pic } from './recipe.mjs';

const ticked = colours =>
  pic(
    32,
    32,
    () => fill(linear(colours), rect(0, 0, 32, 32, 5)) + line('M8.500 16.500L14 22L24 11', C.white, 3.6),
  );
/**
 * The path keeps 1 point from each edge, room for the 0.8 on either side of the stroke.
 */
const chevron = colour => pic(12, 6, () => line('M1 1L6 5L11 1', colour, 1.6), { density: 4 });

/** Pictures that controls use themselves; the backend doesn't know them. */
export const extras = {
  chevronDown: chevron('#777777'),
  chevronDownBlack: chevron('#000000'),
  checkbox_selected: ticked(['#5A5CFF', C.blue]),
  checkbox_selected_disabled: ticked(['#C9C9D8', '#A8A8B5']),
};
