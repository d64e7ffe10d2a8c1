import { scripted } from './scripted';
import type { TextStore } from './storage';

const mockSecrets = new Map<string, string>();
const mockFailures: (Error & { code?: string })[] = [];

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => {
    const failure = mockFailures.shift();
    if (failure) throw failure;
    return mockSecrets.get(key) ?? null;
  },
  setItemAsync: async (key: string, value: string) => void mockSecrets.set(key, value),
  deleteItemAsync: async (key: string) => void mockSecrets.delete(key),
}));

function startApp(): TextStore {
  jest.resetModules();
  return jest.requireActual('./secureStorage').secureStorage;
}

it('keeps long values in parts that every iPhone takes, and leaves none behind', async () => {
  const long = JSON.stringify({ name: 'מאיה 🚗'.repeat(400) });
  Object.assign(scripted.device, { platformName: 'ios' });
  const store = startApp();
  store.setItem('User1', 'x'.repeat(3000));
  store.setItem('User1', long);
  expect(await store.getItem('User1')).toBe(long);
  expect(Math.max(...[...mockSecrets.values()].map((value) => Buffer.byteLength(value)))).toBeLessThan(2048);
  await store.setItem('User1', '[1]');
  expect([...mockSecrets]).toEqual([['User1', '[1]']]);
  await store.setItem('User1', long);
  mockSecrets.delete('User1.a1');
  expect(await startApp().getItem('User1')).toBeNull();
  await store.removeItem('User1');
  expect(mockSecrets.size).toBe(0);

  // Earlier versions stored parts on Android too, where a value is whole now.
  await store.setItem('User1', long);
  Object.assign(scripted.device, { platformName: 'android' });
  const android = startApp();
  expect(await android.getItem('User1')).toBe(long);
  await android.setItem('User1', long);
  expect([...mockSecrets]).toEqual([['User1', long]]);
});

const failure = (code: string) => Object.assign(new Error(code), { code });

beforeEach(() => {
  scripted.reset();
  scripted.stored.set('Admin', '{}');
  mockSecrets.clear();
  mockFailures.length = 0;
});

it('takes an old plain value over once, and never again', async () => {
  scripted.stored.set('User1', '[1]');
  expect(await startApp().getItem('User1')).toBe('[1]');
  expect([mockSecrets.get('User1'), scripted.stored.has('User1')]).toEqual(['[1]', false]);
  await startApp().removeItem('User1');
  expect(await startApp().getItem('User1')).toBeNull();
});

it('forgets a plain value that is removed before it was ever read', async () => {
  scripted.stored.set('User1', '[1]');
  const store = startApp();
  await store.multiRemove(['User1', 'tokens']);
  expect(await store.getItem('User1')).toBeNull();
});

it('clears what an uninstalled app left behind, but nothing of an app in use', async () => {
  mockSecrets.set('User1', '[1]');
  expect(await startApp().getItem('User1')).toBe('[1]');
  scripted.stored.clear();
  expect(await startApp().getItem('User1')).toBeNull();
  await startApp().setItem('User1', '[2]');
  expect(await startApp().getItem('User1')).toBe('[2]');
});

it('reads again after a failure and removes nothing', async () => {
  mockSecrets.set('User1', '[1]');
  const store = startApp();
  mockFailures.push(failure('ERR_KEY_CHAIN'));
  expect(await store.getItem('User1')).toBe('[1]');
  mockFailures.push(...Array.from({ length: 3 }, () => failure('ERR_KEY_CHAIN')));
  await expect(store.getItem('User1')).rejects.toThrow('ERR_KEY_CHAIN');
  mockFailures.push(...Array.from({ length: 3 }, () => failure('ERR_DECRYPT')));
  expect(await store.getItem('User1')).toBeNull();
  expect(await store.getItem('User1')).toBe('[1]');
});
