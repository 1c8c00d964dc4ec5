/*
 * Tests the screens at indexes 0, 6, 12 and so on.
 */
import { openEveryScreen } from './openingEveryScreen';

openEveryScreen(1);
