import { location, type Coordinates } from '../../platform/location';
import { getLastLocation } from '../../platform/nativeLocation';
import { requestExactPosition } from '../../platform/permissions';
import { within } from '../../platform/within';
import { LocationManager } from './locationManager';

const PATIENCE = 5000;
const SOON = 1000;

/**
 * The position of a customer beside a vehicle, for the server to judge. The store's position may only be the middle of
 * the region. Customers who have refused the position, or given an approximate one, are asked again.
 */
export async function exactPosition(): Promise<Coordinates | undefined> {
  const isAllowed = () => LocationManager.checkPermission().catch(() => false);
  if (!(await isAllowed())) await LocationManager.requestPermission();
  if (!(await isAllowed())) return undefined;
  await requestExactPosition().catch(console.warn);
  // The map on the way to the vehicle has left a recent position. An iPhone would otherwise search for a better one
  // until the time is over.
  const recent = await within(SOON, location.getRecent?.() ?? Promise.resolve(null)).catch(() => null);
  if (recent) return recent;
  const found = await within(PATIENCE, LocationManager.getCurrentPosition()).catch(() => undefined);
  if (found && 'coords' in found) return found.coords;
  return getLastLocation().catch(() => undefined);
}
