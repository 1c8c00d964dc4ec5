/*
 * Tests the screens at indexes 2, 8, 14 and so on.
 */
import { openEveryScreen } from './openingEveryScreen';

openEveryScreen(3);
