/*
 * Passes the system's screenshot events on to a subscriber; the kit is loaded at the first
 * subscription.
 */
import { quietly } from '@/utils/quietly';
import type { Screenshots } from './screenshots';

const kit = (): typeof import('expo-screen-capture') => require('expo-screen-capture');

export const screenshots: Screenshots = {
  subscribe(onScreenshot) {
    let listener: ReturnType<ReturnType<typeof kit>['addScreenshotListener']> | undefined;
    // Older Androids can't tell.
    quietly(() => {
      listener = kit().addScreenshotListener(onScreenshot);
    });
    // If adding the listener threw, none was assigned, and stopping does nothing.
    return () => listener?.remove();
  },
};
