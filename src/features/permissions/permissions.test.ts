import { scripted } from '../../platform/scripted';

const SCAN = 'android.permission.BLUETOOTH_SCAN';
const CONNECT = 'android.permission.BLUETOOTH_CONNECT';
const FINE = 'android.permission.ACCESS_FINE_LOCATION';
const BLUETOOTH = 'ios.permission.BLUETOOTH';

const android12 = { platformName: 'android', apiLevel: 31 } as const;
const android11 = { platformName: 'android', apiLevel: 30 } as const;
const iphone = { platformName: 'ios', apiLevel: 0 } as const;

/** Loads the permission ids for this phone: they are computed once, when their file loads. */
function onPhone(device: Partial<typeof scripted.device>) {
  Object.assign(scripted.device, device);
  jest.resetModules();
  const { requestBLEPermission } = jest.requireActual<typeof import('./bluetoothPermission')>('./bluetoothPermission');
  return { requestBLEPermission, ...jest.requireActual<typeof import('./permissionManager')>('./permissionManager') };
}

beforeEach(() => scripted.reset());

type Case = [string, Partial<typeof scripted.device>, typeof scripted.permissions, string[], string];

it.each<Case>([
  ['Android 12', android12, {}, [CONNECT, SCAN], 'onGranted'],
  ['Android 12, refused to connect', android12, { [CONNECT]: 'denied' }, [CONNECT, SCAN], 'onDenied'],
  ['Android 11', android11, {}, [FINE], 'onGranted'],
  ['iPhone', iphone, {}, [BLUETOOTH], 'onGranted'],
  ['iPhone without Bluetooth', iphone, { [BLUETOOTH]: 'unavailable' }, [BLUETOOTH], 'onBlocked'],
  ['iPhone that refuses for good', iphone, { [BLUETOOTH]: 'blocked' }, [BLUETOOTH], 'onError'],
])('asks for Bluetooth on an %s', async (_, device, permissions, asked, told) => {
  const { requestBLEPermission } = onPhone(device);
  scripted.permissions = permissions;
  const called: string[] = [];
  const note = (name: string) => () => void called.push(name);
  await requestBLEPermission({
    onGranted: note('onGranted'),
    onDenied: note('onDenied'),
    onBlocked: note('onBlocked'),
    onError: note('onError'),
  });
  expect(scripted.asked).toEqual(asked);
  expect(called).toEqual([told]);
});

it('tells an iPhone’s Bluetooth that is off from one that is forbidden', async () => {
  onPhone(iphone);
  const { askPermission } =
    jest.requireActual<typeof import('../bluetooth/askPermission')>('../bluetooth/askPermission');
  scripted.car.adapter = 'off';
  expect(await askPermission({}, true)).toBe('bluetooth_is_off');
  scripted.permissions = { [BLUETOOTH]: 'blocked' };
  expect(await askPermission({}, false)).toBe('bluetooth_permission_iOS_after');
});

it('grants a list only when all of it is granted', async () => {
  const { PermissionManager, hasBLEPermission } = onPhone(android12);
  expect(await hasBLEPermission()).toBe(true);
  scripted.permissions = { [CONNECT]: 'blocked' };
  expect(await hasBLEPermission()).toBe(false);
  expect(await PermissionManager.requestPermission([SCAN, CONNECT])).toBe('denied');
  expect(await PermissionManager.requestPermission(CONNECT)).toBe('blocked');
  await expect(PermissionManager.requestPermissionSafe(CONNECT)).rejects.toBe('blocked');
});

it('asks before a download only on older phones', async () => {
  expect(await onPhone({ apiLevel: 32 }).getWriteExternalStoragePermissionStatus()).toBe('granted');
  expect(scripted.asked).toEqual([]);
  await onPhone(android12).getWriteExternalStoragePermissionStatus();
  expect(scripted.asked).toEqual(['android.permission.WRITE_EXTERNAL_STORAGE']);
});
