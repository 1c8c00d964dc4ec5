/*
 * Hands the user, screens and events of a session to the Smartlook kit, and does nothing where its
 * key is unset or its native module is absent. The kit is looked up anew at each use, so nothing
 * is remembered here. The links fall back to an empty text, and `SensitiveView` to a plain `View`.
 */
import { type ComponentType, createElement } from 'react';
import { View, type ViewProps } from 'react-native';
import { buildConfig } from '@/config/buildConfig';
import { quietly } from '@/utils/quietly';
import { isBuiltIn, isSet } from './services.native';
import type { SessionRecorder } from './sessionRecorder';

const kit = () =>
  isSet(buildConfig.SMART_LOOK_KEY) && isBuiltIn('smartlook')
    ? (require('react-native-smartlook-analytics') as typeof import('react-native-smartlook-analytics'))
    : undefined;

const recorder = () => kit()?.default.instance;

function toProperties(details: Record<string, unknown>) {
  // The `!` holds because `trackEvent` builds the properties as an argument behind `recorder()?.`:
  // without a kit the chain ends before this runs.
  const properties = new (kit()!.Properties)();
  // Values go over as text: 3 becomes "3", but a nested object only "[object Object]".
  for (const [name, value] of Object.entries(details)) properties.putString(name, String(value));
  return properties;
}

/** The link to a recording helps whoever reads it, and is missed by nobody. */
const findLink = async (ask: () => Promise<string> | undefined) => {
  try {
    // The `await` must stay: without it a rejected promise would slip past the `catch`.
    return (await ask()) ?? '';
  } catch {
    return '';
  }
};

export const sessionRecorder: SessionRecorder = {
  start: key =>
    quietly(async () => {
      // The key has to be set before recording starts, hence one after the other.
      await recorder()?.preferences.setProjectKey(key);
      await recorder()?.start();
    }),
  setUser: id => quietly(() => recorder()?.user.setIdentifier(id)),
  trackEvent: (name, details) =>
    quietly(() => recorder()?.analytics.trackEvent(name, details && toProperties(details))),
  enterScreen: name => quietly(() => recorder()?.analytics.trackNavigationEnter(name)),
  leaveScreen: name => quietly(() => recorder()?.analytics.trackNavigationExit(name)),
  dashboardSessionUrl: withTime =>
    findLink(() =>
      withTime ? recorder()?.user.getSessionUrlWithTimestamp() : recorder()?.user.getSessionUrl(),
    ),
  dashboardVisitorUrl: () => findLink(() => recorder()?.user.getUserUrl()),

  SensitiveView({ children }) {
    const Masked: ComponentType<ViewProps & { isSensitive: true }> | undefined =
      kit()?.SmartlookSensitiveView;
    return Masked
      ? createElement(Masked, { isSensitive: true }, children)
      : createElement(View, {}, children);
  },
};
