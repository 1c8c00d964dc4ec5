// Gestures need a root of their own on phones only.
export { View as GestureRoot } from 'react-native';
