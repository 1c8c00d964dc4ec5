/*
 * Tests the screens at indexes 1, 7, 13 and so on.
 */
import { openEveryScreen } from './openingEveryScreen';

openEveryScreen(2);
