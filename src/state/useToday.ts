import { addDays, startOfDay } from 'date-fns';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

/** A timer may come a moment early: then it would still be the old day. */
const MARGIN = 1000;

const startOfToday = () => startOfDay(new Date()).getTime();

/** "Today" is "Yesterday" the next morning: what says so is drawn anew then, also after a night in the background. */
export function useToday() {
  const [today, setToday] = useState(startOfToday);
  useEffect(() => {
    const look = () => setToday(startOfToday());
    const midnight = setTimeout(look, addDays(today, 1).getTime() - Date.now() + MARGIN);
    const listener = AppState.addEventListener('change', look);
    return () => {
      clearTimeout(midnight);
      listener.remove();
    };
  }, [today]);
}
