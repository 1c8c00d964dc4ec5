/*
 * Tests the screens at indexes 4, 10, 16 and so on.
 */
import { openEveryScreen } from './openingEveryScreen';

openEveryScreen(5);
