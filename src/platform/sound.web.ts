/*
 * Plays an asset with an audio element of its own.
 */
import { Asset } from 'expo-asset';
import type { Sound } from './sound';

export const sound: Sound = {
  async play(asset) {
    const player = new Audio(Asset.fromModule(asset).uri);
    await new Promise<void>((resolve, reject) => {
      player.onended = () => resolve();
      player.onerror = () => reject(new Error('The sound did not load'));
      // A browser that forbids sound before a user's gesture rejects here.
      player.play().catch(reject);
    });
  },
};
