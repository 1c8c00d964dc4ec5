/*
 * Draws the icon of one tab in a color worked out from the focus, the chat theme and an optional
 * stroke color.
 */
import { useAppSelector } from '@/state/hooks';
import { selectCurrentChatTheme } from '@/state/shared/selectors';
import { LineIcon, LineIconMargin } from '@/ui/icons/LineIcon';
import { calculateIconColor } from './tabColours';
import type { TabOption } from './tabOptions';

type Props = {
  tabOption?: TabOption;
  focused?: boolean;
  /** Wins over the plain colours, not over those of a chat theme. */
  strokeColor?: string;
  chatActive?: boolean;
};

export function TabIcon({ tabOption, focused = false, strokeColor, chatActive = false }: Props) {
  const chatTheme = useAppSelector(selectCurrentChatTheme);
  // Stays below the selector, since hooks must run in the same order on each render, with or
  // without a tab.
  if (!tabOption) return null;
  const color = calculateIconColor(chatActive, focused, strokeColor, chatTheme);
  return <LineIcon name={tabOption.icon} margin={LineIconMargin.NONE} color={color} />;
}
