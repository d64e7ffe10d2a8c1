import { screen } from '@testing-library/react-native';

import { configurationMode, type ConfigurationMode } from '../../sandbox/configuration';
import { scripted } from '../platform/scripted';
import { arrivesAt, open, operator, press, signInAndClose, until, user, wholeApp } from './scripted/wholeApp';

wholeApp();

const configurationIs = (mode: ConfigurationMode) => Object.assign(configurationMode(operator.world), { mode });

it('starts by itself when the network comes back', async () => {
  scripted.connected = false;
  open();
  await until(() => scripted.alerts.length === 1);
  scripted.connect(true);
  await arrivesAt('main');
});

it.each<[string, ConfigurationMode]>([
  ['refuses', 'refused'],
  ['answers nonsense', 'garbage'],
  ['is away', 'absent'],
])('starts with the stored configuration when the service %s, and without one as soon as it can', async (_, mode) => {
  const app = open();
  await arrivesAt('main');
  app.unmount();
  configurationIs(mode);
  const again = open();
  await arrivesAt('main');
  again.unmount();

  scripted.stored.delete('Admin');
  scripted.stored.delete('adminDataBackup');
  open();
  await until(() => screen.queryByText('Connection error'));
  configurationIs('good');
  if (mode === 'refused') await press('Try again');
  await arrivesAt('introTutorial');
});

it.each(['getAll', 'getPlatformParams', 'GetEnums', 'GetState', 'Get', 'GetRegionsByLocation', 'AssetsFilter'])(
  'leaves the splash in time when %s is silent',
  async (call) => {
    await signInAndClose();
    operator.fail({ call, kind: 'silence' });
    open();
    expect(await arrivesAt('main')).toBeLessThanOrEqual(15);
    await until(() => user() === 'Maya', 40);
  },
);

it('says that the line is poor, and leaves the splash all the same once there is a configuration', async () => {
  await signInAndClose();
  for (const call of ['getAll', 'getAll']) operator.fail({ call, kind: 'silence' });
  open();
  await until(() => screen.queryByText('Poor Connection'), 10);
  operator.fail({ call: 'GetState', kind: 'silence', always: true });
  operator.fail({ call: 'LoginRefresh', kind: 'silence', always: true });
  await press('Try again');
  const told = await until(() => screen.queryByText('No internet connection'));
  expect(screen.queryByText('Poor Connection')).toBeNull();
  expect(told + (await arrivesAt('main'))).toBeLessThanOrEqual(15);
});
