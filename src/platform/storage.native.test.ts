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

it('leaves nothing of a long text that a short one replaces, however fast', async () => {
  const write = (length: number) => storage.setItem('transactions', 'x'.repeat(length));
  await write(1_300_000);
  await Promise.all([write(2_500_000), write(700_000), write(2)]);
  expect(await AsyncStorage.getAllKeys()).toEqual(['transactions']);
  expect(await storage.getItem('transactions')).toBe('xx');
});
