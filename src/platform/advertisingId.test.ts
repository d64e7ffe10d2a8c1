import { AppState, type AppStateStatus } from 'react-native';

import { getAdvertisingId } from './advertisingId';

const mockAnswers = ['undetermined', 'undetermined', 'granted'];

jest.unmock('./advertisingId');
jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: async () => ({ status: mockAnswers.shift() }),
  getAdvertisingId: () => 'ad-1',
}));

it('asks an iPhone’s customer again when another question has covered this one', async () => {
  const hear: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    hear.push(listener);
    return { remove: () => undefined };
  });
  const id = getAdvertisingId();
  for (const state of ['inactive', 'active', 'active'] as const) {
    await new Promise(setImmediate);
    hear.at(-1)!(state);
  }
  expect(await id).toBe('ad-1');
  expect(hear).toHaveLength(2);
});
