/*
 * Turns a button described by the backend into the app's button, with the colours worked out apart
 * from the component.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import type { CtaItem } from './screenTemplates';

type Props = { ctaItem: CtaItem; onPress: () => void; style?: StyleProp<ViewStyle>; trackEvent?: boolean };

/** The colours that the backend has chosen. One that it hasn't stays the button's own. */
export const ctaLook = ({ backgroundColor, fontColor, borderColor }: CtaItem) => ({
  style: {
    ...(backgroundColor && { backgroundColor }),
    ...(borderColor && { borderColor, borderWidth: 1 }),
  },
  textStyle: fontColor ? { color: fontColor } : undefined,
});

export function CtaItemButton({ ctaItem, onPress, style, trackEvent }: Props) {
  const look = ctaLook(ctaItem);
  // The backend's look comes after the caller's style and wins where both set a colour. A border
  // gets its width only together with a colour.
  return (
    <Button
      label={ctaItem.text}
      trackEvent={trackEvent}
      onPress={onPress}
      style={[style, look.style]}
      textStyle={look.textStyle}
    />
  );
}
