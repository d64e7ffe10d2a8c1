import Kit, { BleScanMode, type BleState } from 'react-native-ble-manager';

import type { Adapter, Bluetooth, BluetoothUnit } from './bluetoothTypes';

type Peripheral = Awaited<ReturnType<typeof Kit.getConnectedPeripherals>>[number];

const unitOf = ({ id, name, advertising }: Peripheral): BluetoothUnit => ({
  id,
  name: name ?? undefined,
  localName: advertising?.localName,
});

const adapterOf = (state: BleState): Adapter => state;

const remover = (subscription: { remove(): void }) => () => subscription.remove();

/** Errors are texts on Android, and often records on iOS. */
const errorOf = (error: unknown) =>
  error instanceof Error ? error : new Error(String((error as { message?: unknown } | null)?.message ?? error));

/** Whether the unit has forgotten the phone. These marks are the same in all languages of the phone. */
const isPairingLost = (error: unknown) => {
  const { domain, code, message } = Object(error) as Record<string, unknown>;
  return (domain === 'CBErrorDomain' && code === 14) || (message ?? error) === 'Peer removed pairing information';
};

export const bluetooth: Bluetooth = {
  start: () => Kit.start({ showAlert: false }),
  getState: async () => adapterOf(await Kit.checkState()),
  // The saving mode listens for a tenth of the time, and would miss a unit.
  scan: (seconds) => Kit.scan({ seconds, allowDuplicates: false, scanMode: BleScanMode.LowLatency }),
  stopScan: () => Kit.stopScan(),
  getConnected: async () => (await Kit.getConnectedPeripherals()).map(unitOf),
  connect: (unit) =>
    Kit.connect(unit).catch((error: unknown) => {
      throw Object.assign(errorOf(error), { isPairingLost: isPairingLost(error) });
    }),
  disconnect: (unit) => Kit.disconnect(unit),
  async getChannels(unit) {
    const { characteristics = [] } = await Kit.retrieveServices(unit);
    return characteristics.map(({ service, characteristic, properties }) => ({
      service,
      id: characteristic,
      writes: !!properties?.Write,
      notifies: !!properties?.Notify,
    }));
  },
  async startReplies(unit, { service, id }) {
    // On an iPhone a refusal comes as an event, while the call itself ends as if all were well.
    let isRefused = false;
    const news = Kit.onDidUpdateNotificationStateFor(({ peripheral, isNotifying }) => {
      if (peripheral === unit) isRefused = !isNotifying;
    });
    await Kit.startNotification(unit, service, id).finally(() => news.remove());
    if (isRefused) throw new Error('The unit refuses to answer');
  },
  write: (unit, { service, id }, bytes) =>
    Kit.write(unit, service, id, bytes).catch((error: unknown) => {
      throw errorOf(error);
    }),
  onFound: (listener) => remover(Kit.onDiscoverPeripheral((one) => listener(unitOf(one)))),
  onDisconnected: (listener) => remover(Kit.onDisconnectPeripheral(({ peripheral }) => listener(peripheral))),
  onReply: (listener) =>
    remover(
      Kit.onDidUpdateValueForCharacteristic(({ peripheral, value }) => listener({ unit: peripheral, bytes: value })),
    ),
  onState: (listener) => remover(Kit.onDidUpdateState(({ state }) => listener(adapterOf(state)))),
};
