import { scripted } from '../platform/scripted';
import type { AddressRecord } from './addressDb';
import { AddressRepository } from './repositories/addressRepository';
import { scriptedApp } from './scripted/app';
import { UserDbController } from './userDb';

scriptedApp();

const address = (id: string): AddressRecord => ({
  id,
  fullAddress: id,
  city: '',
  number: '',
  country: '',
  title: id,
  subtitle: '',
});

it.each([
  [null, 'A', 'A'],
  ['', 'A', 'A'],
  ['AB', 'A', 'AB'],
  ['AB', 'C', 'CAB'],
  ['ABC', 'D', 'DAB'],
  ['ABC', 'A', 'AB'],
  ['ABC', 'B', 'BA'],
  ['ABC', 'C', 'CAB'],
])('with the addresses %j and a new %s it remembers %s', async (stored, added, expected) => {
  if (stored !== null) scripted.stored.set('Address', JSON.stringify([...stored].map(address)));
  await AddressRepository.addRecentAddress(address(added));
  expect((await AddressRepository.getRecentAddress())!.map(({ id }) => id).join('')).toBe(expected);
});

it.each([
  ['vantik.Tavro', 'he-IL', null, 'he'],
  ['vantik.Tavro', 'es-ES', null, 'en'],
  ['vantik.Tavro.ostrel', 'es-MX', null, 'es'],
  ['vantik.Tavro.ostrel', 'he-IL', null, 'en'],
  ['vantik.Tavro.ostrel', 'es-ES', 'he', 'he'],
])('in %s on a phone in %s with %s chosen it speaks %s', async (bundleId, locale, chosen, expected) => {
  Object.assign(scripted.device, { bundleId, locale });
  jest.resetModules();
  const { UserDbController } = await import('./userDb');
  if (chosen) await UserDbController.setLanguage(chosen);
  await expect(UserDbController.getLanguage()).resolves.toBe(expected);
});

it.each(['{}', '7', '[null]', '[{"userName":"maya"}]', '<'])('knows nobody by %s', async (text) => {
  scripted.stored.set('User1', text);
  await expect(UserDbController.getFirst()).resolves.toBeNull();
});

it('finds a house by its place and by its name, and the way there', async () => {
  const home = await AddressRepository.getAddressByCoords(32.065, 34.783);
  expect(home).toMatchObject({ title: `${home.address} ${home.number}`, subtitle: home.city, id: home.fullAddress });
  await expect(AddressRepository.getAddressList(home.title)).resolves.toContainEqual(home);

  const way = await AddressRepository.getDirections({ lat: 32.065, lng: 34.783 }, { lat: 32.068, lng: 34.786 });
  expect(way.length).toBeGreaterThan(1);
  for (const { latitude, longitude } of way || []) {
    expect([Math.abs(latitude - 32.066), Math.abs(longitude - 34.784)].every((distance) => distance < 0.02)).toBe(true);
  }
});
