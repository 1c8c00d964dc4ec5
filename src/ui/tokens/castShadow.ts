import { Platform, type ViewStyle } from 'react-native';
import { hexToRgba, isHexColor } from './colorUtils';

type Shadow = { color: string; x: number; y: number; blur: number; opacity?: number };

/**
 * A soft shadow as each platform draws it: iOS by its shadow properties, a browser by a box shadow.
 * Android knows only a height above the page, given as `elevation`; without one it draws none.
 */
export function castShadow({ color, x, y, blur, opacity = 1 }: Shadow, android: ViewStyle = {}): ViewStyle {
  return Platform.select<ViewStyle>({
    android,
    web: {
      // Browsers spread a blur over twice the radius that iOS does.
      boxShadow: `${x}px ${y}px ${blur * 2}px ${isHexColor(color) ? hexToRgba(color, opacity) : color}`,
    },
    default: {
      shadowColor: color,
      shadowOffset: { width: x, height: y },
      shadowOpacity: opacity,
      shadowRadius: blur,
    },
  });
}
