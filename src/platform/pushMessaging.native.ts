import { Platform } from 'react-native';
import { quietly } from '@/utils/quietly';
import type { PushMessaging } from './pushMessaging';
import { isBuiltIn } from './services.native';

const kit = () =>
  isBuiltIn('firebase')
    ? (require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging'))
    : undefined;

const permissions = (): typeof import('expo-notifications') => require('expo-notifications');

const nothingToStop = () => {};

type Message = Awaited<ReturnType<NonNullable<ReturnType<typeof kit>>['getInitialNotification']>>;

/** What has launched the app, once somebody has asked for it. */
let launch: Promise<Message> | undefined;

/** Without the service's settings no message comes, and nobody is asked whether one may. */
export const pushMessaging: PushMessaging = {
  async token() {
    const loaded = kit();
    return loaded ? loaded.getToken(loaded.getMessaging()) : '';
  },
  async registration() {
    const loaded = kit();
    if (!loaded) return {};
    const messaging = loaded.getMessaging();
    return {
      isAutoInitEnabled: loaded.isAutoInitEnabled(messaging),
      isDeviceRegisteredForRemoteMessages: loaded.isDeviceRegisteredForRemoteMessages(messaging),
      authStatus: await loaded.hasPermission(messaging),
    };
  },
  hasPermission: async () => isBuiltIn('firebase') && (await permissions().getPermissionsAsync()).granted,
  requestPermission: async () =>
    isBuiltIn('firebase') && (await permissions().requestPermissionsAsync()).granted,
  async isHeadlessLaunch() {
    const loaded = Platform.OS === 'ios' ? kit() : undefined;
    return loaded ? loaded.getIsHeadless(loaded.getMessaging()) : false;
  },
  async launchMessage() {
    const loaded = kit();
    launch = loaded?.getInitialNotification(loaded.getMessaging());
    return (await launch) ?? null;
  },
  onMessage(handle) {
    const loaded = kit();
    return loaded ? loaded.onMessage(loaded.getMessaging(), handle) : nothingToStop;
  },
  onOpened(handle) {
    const loaded = kit();
    if (!loaded) return nothingToStop;
    const messaging = loaded.getMessaging();
    if (Platform.OS !== 'ios') return loaded.onNotificationOpenedApp(messaging, handle);
    return loaded.onNotificationOpenedApp(messaging, async message => {
      // iOS tells of the one that has launched the app here, too.
      if (!launch || (await launch)?.messageId === message.messageId) return;
      handle(message);
      // It also keeps each as if it had launched the app, until it is asked: after a restart of the scripts the user
      // would be led there again.
      quietly(() => loaded.getInitialNotification(messaging));
    });
  },
  onTokenRefresh(handle) {
    const loaded = kit();
    if (!loaded) return nothingToStop;
    const stop = loaded.onTokenRefresh(loaded.getMessaging(), handle);
    // On Android new tokens go to the support chat, if there is one: it hands them on here.
    if (Platform.OS !== 'android' || !isBuiltIn('intercom')) return stop;
    const handedOn = permissions().addPushTokenListener(({ data }) => handle(data));
    return () => {
      stop();
      handedOn.remove();
    };
  },
};
