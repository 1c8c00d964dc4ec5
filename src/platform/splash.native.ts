/*
 * Keeps the native splash screen up until `hide`; `keep` has to come before the first drawing.
 */
import * as SplashScreen from 'expo-splash-screen';
import { quietly } from '@/utils/quietly';
import type { NativeSplash } from './splash';

export const splash: NativeSplash = {
  keep: () => quietly(SplashScreen.preventAutoHideAsync),
  hide: () => SplashScreen.hideAsync(),
};
