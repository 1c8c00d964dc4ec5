/*
 * Plays an asset with a player made for that one call, and turns its status events into a promise.
 */
import type { Sound } from './sound';

const kit = (): typeof import('expo-audio') => require('expo-audio');

export const sound: Sound = {
  async play(asset) {
    const { createAudioPlayer, setAudioModeAsync } = kit();
    // A phone that has been silenced stays silent, and the user's music goes on.
    await setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' });
    const player = createAudioPlayer(asset);
    try {
      await new Promise<void>((resolve, reject) => {
        player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
          if (error) reject(new Error(error));
          else if (didJustFinish) resolve();
        });
        player.play();
      });
    } finally {
      // A player made by `createAudioPlayer` is not released by itself, so it goes after a failure
      // as well.
      player.remove();
    }
  },
};
