import { isPlace } from '../../../../core/geo';
import type { Coordinates, ZonePolygon } from '../../../../store';

const isRing = (points: unknown): points is Coordinates[] =>
  Array.isArray(points) && points.length >= 3 && points.every(isPlace);

const areRings = (holes: unknown) => Array.isArray(holes) && holes.every(isRing);

/** For the map of a ride: a zone that forbids something shows there without its holes rather than not at all. */
export const soundZones = (zones?: ZonePolygon[] | null) =>
  zones
    ?.filter((zone) => isRing(zone?.polygonPoints) && Array.isArray(zone.vTypes))
    .map((zone) => (areRings(zone.holes) ? zone : { ...zone, holes: undefined }));

/** Whether a zone is meant for this use and sound enough to be drawn. One bad hole spoils it. */
export function validatePolygon(
  zone: unknown,
  vType: number,
  modality: number,
  polygonType: number,
): zone is ZonePolygon {
  if (typeof zone !== 'object' || zone === null) return false;
  const { polygonPoints, vTypes, modalityId, polygonType: ownType, holes } = zone as Partial<ZonePolygon>;
  if (!Array.isArray(vTypes) || !vTypes.includes(vType)) return false;
  if (modalityId !== modality || ownType !== polygonType || !isRing(polygonPoints)) return false;
  return !holes || areRings(holes);
}
