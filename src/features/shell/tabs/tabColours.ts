import type { ChatThemeRecord } from '@/state/shared/sharedState';
import { rebrandColors } from '@/ui/tokens/colors';
import { calculateContrastingColor, isHexColor } from '@/ui/tokens/colorUtils';

const { black, blackTint2, white } = rebrandColors;

// The backend writes the themes: what is no colour counts as missing.
const colourOf = (theme: ChatThemeRecord | undefined, field: string) => {
  const colour = theme?.[field];
  return isHexColor(colour) ? colour : undefined;
};

/** While the chat shows, the bar wears the conversation's theme, as far as that has the colours. */
export function bottomTabBarOptions(chatTheme: ChatThemeRecord | undefined, chatActive: boolean) {
  const theme = chatActive ? chatTheme : undefined;
  const text = colourOf(theme, 'userMessageTextColour');
  return {
    activeTint: text ? calculateContrastingColor(text) : black,
    inactiveTint: text ?? blackTint2,
    background:
      colourOf(theme, 'userMessageBackgroundGradientColour') ??
      colourOf(theme, 'userMessageBackgroundColour') ??
      white,
  };
}

export function calculateIconColor(
  chatActive: boolean,
  focused: boolean,
  strokeColor: string | undefined,
  chatTheme: ChatThemeRecord | undefined,
) {
  const isThemed = chatActive && colourOf(chatTheme, 'userMessageTextColour');
  if (strokeColor && !isThemed) return strokeColor;
  const { activeTint, inactiveTint } = bottomTabBarOptions(chatTheme, chatActive);
  return focused ? activeTint : inactiveTint;
}
