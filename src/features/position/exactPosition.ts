import type { Coordinates } from '../../platform/location';
import { getLastLocation } from '../../platform/nativeLocation';
import { requestExactPosition } from '../../platform/permissions';
import { within } from '../../platform/within';
import { LocationManager } from './locationManager';

const PATIENCE = 5000;

/**
 * Where the customer stands beside a vehicle, for the server to judge. The store won't do: until the phone is found it
 * holds the middle of the region. Whoever has refused the position, or gave an approximate one, is asked again.
 */
export async function exactPosition(): Promise<Coordinates | undefined> {
  const isAllowed = () => LocationManager.checkPermission().catch(() => false);
  if (!(await isAllowed())) await LocationManager.requestPermission();
  if (!(await isAllowed())) return undefined;
  await requestExactPosition().catch(console.warn);
  const found = await within(PATIENCE, LocationManager.getCurrentPosition()).catch(() => undefined);
  if (found && 'coords' in found) return found.coords;
  return getLastLocation().catch(() => undefined);
}
