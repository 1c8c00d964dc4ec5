import { useEffect } from 'react';
import { prepareScreen } from '@/navigation/joinedFeatures';
import { tabOptions } from './tabOptions';

const PAUSE = 1500;

/** Loads the other tabs' pages one by one, while the user is busy with the first. */
export function useTabsAhead() {
  useEffect(() => {
    const waiting = tabOptions.map(({ route }) => route);
    const timer = setInterval(() => {
      const next = waiting.shift();
      if (!next) return clearInterval(timer);
      prepareScreen(next).catch(() => {}); // the page itself tells when it can't be loaded
    }, PAUSE);
    return () => clearInterval(timer);
  }, []);
}
