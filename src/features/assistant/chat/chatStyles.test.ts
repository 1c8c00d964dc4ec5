/*
 * Checks that unreadable theme colours fall back to the defaults, while a readable one is used
 * with its surrounding spaces trimmed.
 */
import { getChatStyles } from './chatStyles';

it.each(['', ' ', 'blurple', '#12345', null])(
  'draws what a theme gives the colour %p as without one',
  colour => {
    const theme = { backgroundBaseColour: colour, userMessageBackgroundColour: ' #123456 ' };
    const { page, user } = getChatStyles(theme as never);
    expect(page).toEqual(getChatStyles().page);
    expect(user.backgroundColor).toBe('#123456');
  },
);
