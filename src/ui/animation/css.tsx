// Motions that a style describes, by keyframes or a transition. Those that follow a finger or a calculation need the
// animation library itself.
export { cubicBezier, default as Animated, useReducedMotion } from 'react-native-reanimated';
