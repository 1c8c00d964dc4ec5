/*
 * Registers the staff's menu with the app: state, sagas, API, screens and the strip of quick
 * links. The slice is imported directly and exists from the start; the rest sits behind dynamic
 * imports, so that its code is loaded when it is asked for.
 */
import type { Feature } from '@/navigation/feature';
import { pawGateSlice } from '../pawGateSlice';

/** The staff's menu. */
export const staffMenu: Feature = {
  slices: {
    pawGate: {
      ...pawGateSlice,
      // Added after the spread, so the slice's own entries are kept. The saga is picked by name
      // from its module.
      lateSagas: () => import('./menuWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { pawGate: () => import('./menuApi').then(({ menuApi }) => menuApi) },
  screens: {
    // The loaders hand over the whole module, and the page is its default export; a screen with
    // just a named export wouldn't be found.
    PawGateScreen: () => import('./home/PawGateScreen'),
    PawGatePersonasListScreen: () => import('./personas/PawGatePersonasListScreen'),
    PawGateCustomPersonaModal: () => import('./personas/PawGateCustomPersonaModal'),
    RegisterDeviceScreen: () => import('./tools/RegisterDeviceScreen'),
    TestingUsersScreen: () => import('./tools/TestingUsersScreen'),
    FetchNotificationsScreen: () => import('./tools/FetchNotificationsScreen'),
    DevToolsScreen: () => import('./tools/DevToolsScreen'),
    AppConfigurationScreen: () => import('./configuration/AppConfigurationScreen'),
    CodePushScreen: () => import('./configuration/CodePushScreen'),
    PawGateAbTestViewerScreen: () => import('./configuration/PawGateAbTestViewerScreen'),
    PawGateLaunchpad: () => import('./launchpad/PawGateLaunchpad'),
    StorybookScreen: () => import('./StorybookScreen'),
  },
  sections: { DevQuickLinks: () => import('./home/DevQuickLinks') },
};
