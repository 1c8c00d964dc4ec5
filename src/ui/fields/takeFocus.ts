import { Keyboard, Platform, type View } from 'react-native';

/**
 * A field whose value is chosen on a sheet takes the focus from the one before it, and its keyboard away: when the sheet
 * closes, the focus returns to where it was last.
 */
export function takeFocus(frame: View | null) {
  Keyboard.dismiss();
  // On phones only what is typed into can have it.
  if (Platform.OS === 'web') frame?.focus();
}
