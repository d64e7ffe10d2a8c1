import { memo } from 'react';

import { isCity, isMain } from '../../../../core/editions';
import { RegionId, VehicleType } from '../../../../core/operatorNumbers';
import { addAlpha } from '../../../../core/palette';
import { translation } from '../../../../core/texts';
import { Polygon } from '../../../../platform/map';
import { useAppDispatch, useAppSelector } from '../../../../store';
import { polygonColorEurope } from '../vehicleTypeColors';
import { setSelectedPolygon } from './selectedOnMap';
import { validatePolygon } from './validatePolygon';

const FLOATING = 3;
const ALLOWED = 1;

const { car, moped, kickScooter, wind } = VehicleType;

const CITY_GREEN = '#8AC759';
const FILL_OPACITY = 0.2;

/** The areas where vehicles may be left, one layer for each kind. */
export const Polygons = memo(function Polygons() {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(({ v2MapReducer }) => v2MapReducer.isParkingAndPolygons);
  const zones = useAppSelector(({ mainReducer }) => mainReducer.mopedPolygons);
  // The scooters of this region are of another kind, with zones of their own.
  const isHome = useAppSelector(({ mainReducer }) => mainReducer.selectedRegion === RegionId.dorvia);
  const { a2bCars, mopeds, scooters } = useAppSelector(({ quickFiltersReducer }) => quickFiltersReducer);
  if (!isShown) return null;

  const carColor = isCity ? CITY_GREEN : polygonColorEurope[car];
  const layers = [
    { vType: moped, color: polygonColorEurope[moped], isOn: mopeds && !isHome },
    { vType: kickScooter, color: polygonColorEurope[kickScooter], isOn: scooters && !isHome },
    { vType: car, color: carColor, isOn: a2bCars && !isMain },
    { vType: wind, color: polygonColorEurope[kickScooter], isOn: scooters && isHome },
  ];
  return layers
    .filter(({ isOn }) => isOn)
    .flatMap(({ vType, color = CITY_GREEN }) =>
      zones
        .filter((zone) => validatePolygon(zone, vType, FLOATING, ALLOWED))
        .map(({ id, polygonPoints, holes }, index) => (
          <Polygon
            key={`${vType} ${id ?? index}`}
            coordinates={polygonPoints}
            holes={holes}
            strokeWidth={1.5}
            strokeColor={color}
            fillColor={isMain ? 'transparent' : addAlpha(color, FILL_OPACITY)}
            onPress={() => dispatch(setSelectedPolygon(translation('allowed_parking_area_polygon')))}
          />
        )),
    );
});
