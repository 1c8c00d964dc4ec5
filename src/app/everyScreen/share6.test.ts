/*
 * Tests the screens at indexes 5, 11, 17 and so on.
 */
import { openEveryScreen } from './openingEveryScreen';

openEveryScreen(6);
