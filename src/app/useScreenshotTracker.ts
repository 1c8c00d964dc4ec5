/*
 * Subscribes to the device's screenshots while the calling component is mounted, and logs each one
 * with the current route, read from the store and the navigator at that moment.
 */
import { useEffect } from 'react';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { AppStateEventTypes } from '@/config/enumerations';
import { selectLatestFenuMessage } from '@/features/assistant/chat/state/selectors';
import { navigationRef } from '@/navigation/navigationRefs';
import { Routes } from '@/navigation/routes';
import { screenshots } from '@/platform/screenshots';
import { selectAppState } from '@/state/shared/selectors';
import { getState } from '@/state/store';
import { quietly } from '@/utils/quietly';

/** Logs where users take screenshots, and in the chat of which reply. */
export function useScreenshotTracker() {
  useEffect(() => {
    // Does nothing at first, so that the cleanup has something to call even if subscribing throws.
    let stop = () => {};
    quietly(() => {
      stop = screenshots.subscribe(logScreenshot);
    });
    return () => stop();
  }, []);
}

function logScreenshot() {
  const state = getState();
  if (selectAppState(state) !== AppStateEventTypes.ACTIVE) return;
  const page = navigationRef.current?.getCurrentRoute()?.name;
  // On the chat screen the event also carries the latest reply's uuid; elsewhere that key is
  // absent.
  logEventDeprecated(AnalyticEvents.SCREENSHOT_TAKEN, {
    page,
    ...(page === Routes.ChatScreen && { bot_response_uuid: selectLatestFenuMessage(state)?.uuid }),
  });
}
