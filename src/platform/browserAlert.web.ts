import { Alert } from 'react-native';
import { choose } from './browserPanel.web';

// The toolkit's browser build has the system's alert in name only.
Alert.alert = (title, message = '', buttons = [{ text: 'OK' }]) => {
  const answers = buttons.map(({ text = 'OK', onPress }) => [text, onPress]);
  choose<(() => void) | undefined>(title, message, Object.fromEntries(answers)).then(press => press?.());
};
