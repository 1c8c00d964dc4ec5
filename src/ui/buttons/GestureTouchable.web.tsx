// A browser takes a press and a drag for two things by itself.
export { Touchable as GestureTouchable } from './Touchable';
