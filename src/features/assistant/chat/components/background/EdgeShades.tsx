import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { selectCurrentChatTheme } from '@/state/shared/selectors';
import { colorRoles } from '@/ui/tokens/colors';
import { hexToRgba, isHexColor } from '@/ui/tokens/colorUtils';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { getChatStyles } from '../../chatStyles';
import { selectIsLastMessageRichChat } from '../../state/selectors';
import { INPUT_HEIGHT, INPUT_MARGIN } from '../composer/measures';

/** The page's colour, unless a picture or a video is the ground. */
function usePageColour() {
  const theme = useAppSelector(selectCurrentChatTheme);
  if (!theme) return colorRoles.background.base;
  const { backgroundColor } = getChatStyles(theme).page;
  const isPlain = !theme.backgroundImageUrl && !theme.backgroundVideoUrl;
  return isPlain && isHexColor(backgroundColor) ? backgroundColor : undefined;
}

/** Lets the conversation fade away behind the header. */
export function TopShade() {
  const colour = usePageColour();
  const { top } = useSafeArea();
  if (!colour) return null;
  return (
    <LinearGradient
      pointerEvents="none"
      colors={[hexToRgba(colour, 1), hexToRgba(colour, 0.85), hexToRgba(colour, 0)]}
      locations={[0, 0.45, 1]}
      style={[styles.top, { height: top + 80 }]}
    />
  );
}

/** The same behind the input, unless a flow goes on down there in a colour of its own. */
export function BottomShade() {
  const colour = usePageColour();
  const isRichChat = useAppSelector(selectIsLastMessageRichChat);
  if (!colour || isRichChat) return null;
  return (
    <LinearGradient
      pointerEvents="none"
      colors={[hexToRgba(colour, 0), hexToRgba(colour, 0.9), hexToRgba(colour, 1)]}
      locations={[0, 0.6, 1]}
      style={styles.bottom}
    />
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0, height: INPUT_HEIGHT + 2 * INPUT_MARGIN },
});
