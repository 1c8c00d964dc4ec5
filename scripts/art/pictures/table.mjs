// Every picture by name: its largest size on a screen, in points, and what draws it.
import { cards } from './recipes/cards.mjs';
import { characters } from './recipes/characters.mjs';
import { extras } from './recipes/extras.mjs';
import { finStrength } from './recipes/finStrength.mjs';
import { food } from './recipes/food.mjs';
import { money } from './recipes/money.mjs';
import { screens } from './recipes/screens.mjs';
import { signs } from './recipes/signs.mjs';
import { things } from './recipes/things.mjs';

const all = { ...cards, ...characters, ...food, ...money, ...signs, ...things };
export const pictures = Object.fromEntries(Object.entries(all).sort(([a], [b]) => (a < b ? -1 : 1)));
export { extras, finStrength, screens };
