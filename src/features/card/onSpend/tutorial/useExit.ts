import { useIsFocused } from '@react-navigation/native';

/** How something makes way while the tutorial goes on. With its page it goes at once, or it would hang over the next. */
export const useExit = <Exit>(exit: Exit) => (useIsFocused() ? exit : undefined);
