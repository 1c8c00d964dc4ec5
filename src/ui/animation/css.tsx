// Motions that a style describes: keyframes and transitions. What the app starts with, and the parts that it shares with
// other screens, take them from here, since a browser can do without the animation library for them.
export { cubicBezier, default as Animated, useReducedMotion } from 'react-native-reanimated';
