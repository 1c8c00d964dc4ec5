import type { ChatThemeRecord } from '@/state/shared/sharedState';
import { isReadableColour } from '@/ui/animation/readableColours';
import { colors, rebrandColors } from '@/ui/tokens/colors';

/** The colours of the conversation. A theme changes those that it names; no gradient means a plain background. */
export function getChatStyles(theme?: ChatThemeRecord) {
  // The backend writes the themes: a colour that nobody can read counts as none.
  const colour = (field: string) => {
    const value = String(theme?.[field]).trim();
    return isReadableColour(value) ? value : undefined;
  };
  return {
    page: { backgroundColor: colour('backgroundBaseColour') ?? colors.background },
    quickReplies: {
      backgroundColor: colour('quickReplyBackgroundColour') ?? colors.white,
      borderColor: colour('quickReplyBorderColour') ?? colors.blue,
      color: colour('quickReplyTextColour') ?? colors.blue,
      gradientColor: colour('quickReplyBackgroundGradientColour'),
    },
    fenu: {
      backgroundColor: colour('fenuMessageBackgroundColour') ?? colors.white,
      color: colour('fenuMessageTextColour') ?? colors.black,
      gradientColor: colour('fenuMessageBackgroundGradientColour'),
    },
    user: {
      backgroundColor: colour('userMessageBackgroundColour') ?? rebrandColors.blue,
      color: colour('userMessageTextColour') ?? colors.white,
      gradientColor: colour('userMessageBackgroundGradientColour'),
    },
  };
}
