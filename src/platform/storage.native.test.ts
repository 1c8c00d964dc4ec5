import AsyncStorage from '@react-native-async-storage/async-storage';
import { storage } from './storage.native';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

it('keeps a text that is too long for one entry, and leaves nothing of it behind', async () => {
  const long = Array.from({ length: 200_000 }, (_, i) => `€${i}`).join('');
  await storage.setItem('transactions', long);
  expect(await storage.getItem('transactions')).toBe(long);
  const longest = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  expect(Math.max(...longest.map(([, text]) => text!.length * 3))).toBeLessThan(2_000_000);

  await storage.removeItem('transactions');
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});
