import type { FastifyInstance } from 'fastify';
import { flag, record, text } from './call';
import { lockCalls, lockScene, tellLock } from './world/locks';
import { bluetooth, bluetoothScene, hear, unitCalls } from './world/units';
import type { World } from './world/world';

/** The switches for the phone's Bluetooth, which the app plays in a browser. */
export function addBluetoothSwitches(app: FastifyInstance, current: () => World) {
  app.get('/sandbox/bluetooth', () => ({ ...bluetoothScene(current()), heard: unitCalls(current()).heard }));
  app.post('/sandbox/bluetooth', ({ body }) => {
    const state = bluetooth(current());
    const change = record(body);
    Object.assign(state, change, { forgotPhone: flag(change.forgotPhone ?? state.forgotPhone) });
    return state;
  });

  app.post('/sandbox/bluetooth/command', ({ body }) => ({ verdict: hear(current(), text(record(body).command)) }));

  app.get('/sandbox/lock', () => ({ ...lockScene(current()), heard: lockCalls(current()) }));
  app.post('/sandbox/lock', ({ body }) => {
    const state = lockScene(current());
    const change = record(body);
    return Object.assign(state, change, { hasKit: flag(change.hasKit ?? state.hasKit) });
  });
  app.post('/sandbox/lock/command', ({ body }) => ({ code: tellLock(current(), record(body)) }));

  app.get('/sandbox/bluetooth/permission', () => {
    const { permission } = bluetooth(current());
    return JSON.stringify(permission === 'unasked' ? 'denied' : permission);
  });
  /** A customer who is asked for the first time allows it. */
  app.post('/sandbox/bluetooth/permission', () => {
    const state = bluetooth(current());
    if (state.permission === 'unasked') state.permission = 'granted';
    return JSON.stringify(state.permission);
  });
}
