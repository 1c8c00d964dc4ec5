/*
 * Passes each support chat call on to the Intercom kit. In a build without it `kit()` gives
 * undefined, so the calls quietly do nothing.
 */
import { isBuiltIn } from './services.native';
import type { SupportChat } from './supportChat';

/**
 * The `require` sits behind the check, so the module is loaded only where it is built in.
 */
const kit = () =>
  isBuiltIn('intercom')
    ? (require('@intercom/intercom-react-native') as typeof import('@intercom/intercom-react-native')).default
    : undefined;

export const supportChat: SupportChat = {
  present: async () => void (await kit()?.present()),
  compose: async firstMessage => void (await kit()?.presentMessageComposer(firstMessage)),
  loginUnidentified: async () => void (await kit()?.loginUnidentifiedUser()),
  // Without the kit the result is undefined, which becomes false: nobody was let in.
  loginIdentified: async userId => Boolean(await kit()?.loginUserWithUserAttributes({ userId })),
  setUserHash: async hash => void (await kit()?.setUserHash(hash)),
  logout: async () => void (await kit()?.logout()),
};
