/*
 * Checks that the store stays usable when the phone's storage fails, by making calls of
 * AsyncStorage and SecureStore reject. Two of the tests also look at what AsyncStorage itself
 * holds, since the value the app reads may come from memory.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

import { store } from '@/app/store';

import { storage } from './storage';

const full = new Error('database or disk is full');
const write = jest.mocked(AsyncStorage.setItem);
/**
 * Saved so that the working write can be put back after a test that makes it fail for good.
 */
const writeAsUsual = write.getMockImplementation()!;

beforeEach(() => jest.spyOn(console, 'warn').mockReturnValue());
afterEach(() => {
  write.mockImplementation(writeAsUsual);
  jest.restoreAllMocks();
});

it('takes a secret that the phone can no longer read for one that is not there', async () => {
  await store.save('token', 't-1');
  jest.spyOn(SecureStore, 'getItemAsync').mockRejectedValueOnce(new Error('The key is lost'));
  expect(await store.get('token')).toBeNull();
});

it('gives up copies of lines where they leave no room for the rest', async () => {
  await storage.set('12_0', 'copy');
  // Only the first write fails; the repeat succeeds once keys ending in _0 or _1 are removed.
  write.mockRejectedValueOnce(full);
  await store.save('userId', 1001);
  expect(await AsyncStorage.getItem('userId')).toBe('1001');
  expect(await storage.get('12_0')).toBeNull();
});

it('keeps what a full phone does not take until the app ends', async () => {
  await store.save('cid', 'old');
  // The repeated write fails too, so "new" stays in memory while the disk keeps "old".
  write.mockRejectedValue(full);
  await store.save('cid', 'new');
  expect(await store.get('cid')).toBe('new');
  expect(await AsyncStorage.getItem('cid')).toBe('"old"');

  write.mockImplementation(writeAsUsual);
  await store.save('cid', 'newest');
  expect(await AsyncStorage.getItem('cid')).toBe('"newest"');
});

it('forgets a session that the phone fails to delete', async () => {
  await store.save('token', 't-1');
  // Two rejections, because a failed removal is tried again. The null kept in memory then hides
  // the token.
  jest.mocked(AsyncStorage.removeItem).mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  await store.delete('token');
  expect(await store.get('token')).toBeNull();
});
