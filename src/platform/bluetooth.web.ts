import type { Bluetooth } from './bluetoothTypes';
import { carUnit, type CarUnitScript, type Verdict } from './carUnit';
import { sandboxAddress } from './sandboxAddress';

async function ask<Answer>(path: string, body?: object): Promise<Answer> {
  const headers = { 'content-type': 'application/json' };
  const options = body && { method: 'POST', headers, body: JSON.stringify(body) };
  return (await fetch(`${sandboxAddress}/sandbox/bluetooth${path}`, options)).json();
}

/** Plays one car near the phone; the switches of the local operator say how both behave. */
const { phone } = carUnit(async () => ({
  ...(await ask<Omit<CarUnitScript, 'judge'>>('')),
  judge: async (command) => (await ask<{ verdict: Verdict }>('/command', { command })).verdict,
}));

export const bluetooth: Bluetooth = phone;
