import { memo } from 'react';

import { VehicleType } from '../../core/operatorNumbers';
import { Polygon } from '../../platform/map';
import { useAppSelector } from '../../store';
import { validatePolygon } from '../map/vehicleMap/layers/validatePolygon';

const { bicycle, ebike, wind } = VehicleType;

interface Layer {
  polygonType: number;
  zoneFor: number;
  modalityId: number;
  color: string;
  /** The types of rides for which the layer is drawn. Without this it is drawn for all. */
  rides?: number[];
}

/** From the lowest to the highest: areas where a ride may end often reach as far as those where nobody may ride. */
const layers: Layer[] = [
  { polygonType: 1, zoneFor: ebike, modalityId: 4, color: '#338bf1', rides: [bicycle, ebike] },
  { polygonType: 1, zoneFor: wind, modalityId: 3, color: '#ffc140', rides: [wind] },
  { polygonType: 2, zoneFor: ebike, modalityId: 4, color: 'rgba(54, 54, 54, 0.7)' },
  { polygonType: 4, zoneFor: ebike, modalityId: 4, color: 'rgba(229, 45, 58, 0.7)' },
  { polygonType: 66, zoneFor: ebike, modalityId: 4, color: '#888888' },
  { polygonType: 3, zoneFor: ebike, modalityId: 4, color: 'black' },
];

/** Outlines the areas for e-bikes and the like. */
export const EbikePolygons = memo(function EbikePolygons({ vType = 0 }: { vType?: number }) {
  const zones = useAppSelector(({ mainReducer }) => mainReducer.mopedPolygons);
  return layers
    .filter(({ rides }) => !rides || rides.includes(vType))
    .flatMap(({ polygonType, zoneFor, modalityId, color }) =>
      zones
        .filter((zone) => validatePolygon(zone, zoneFor, modalityId, polygonType))
        .map(({ id, polygonPoints, holes }, index) => (
          <Polygon
            key={`${color} ${id ?? index}`}
            coordinates={polygonPoints}
            holes={holes}
            strokeColor={color}
            strokeWidth={2}
            fillColor="transparent"
          />
        )),
    );
});
