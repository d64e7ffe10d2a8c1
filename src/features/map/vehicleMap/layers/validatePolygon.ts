import type { ZonePolygon } from '../../../../store';

/** Whether a zone is of the wanted kind. */
export const validatePolygon = (
  zone: ZonePolygon,
  vType: number | undefined,
  modality?: number,
  polygonType?: number,
) => zone.modalityId === modality && zone.polygonType === polygonType && !!zone.vTypes?.includes(vType as number);
