import { lockKit } from '../../platform/lockKit';
import { EbikeBleUtils } from './EbikeBleUtils';

const keys = { MACAddress: 'C0:FF:EE:00:00:01', BleSecret: 'secret', BlePassword: 'password' };
const refuse = () => {
  throw new Error('The kit failed');
};

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it.each<[unknown, number]>([
  [0, 0],
  [3, 3],
  [7, 5],
  [-1, 5],
  ['riding', 5],
  [refuse, 5],
])('takes the lock’s answer %p for %i', async (code, result) => {
  const answer = (command: string) => (command === 'find' ? 0 : typeof code === 'function' ? code() : code);
  const lock = new EbikeBleUtils(lockKit(answer));
  expect(await lock.findDeviceById(keys)).toBe(true);
  expect([await lock.unlock(), await lock.lockUp()]).toEqual([result, result]);
});

it('has nothing to say of a lock that was never found', async () => {
  const missing = new EbikeBleUtils(lockKit(() => null));
  const broken = new EbikeBleUtils(lockKit(refuse));
  const found = [missing, broken, new EbikeBleUtils()].map((lock) => lock.findDeviceById(keys));
  expect(await Promise.all(found)).toEqual([false, false, undefined]);
  expect(await missing.unlock()).toBeUndefined();
});
