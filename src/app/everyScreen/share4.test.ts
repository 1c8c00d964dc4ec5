/*
 * Tests the screens at indexes 3, 9, 15 and so on.
 */
import { openEveryScreen } from './openingEveryScreen';

openEveryScreen(4);
