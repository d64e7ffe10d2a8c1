import type { RefObject } from 'react';

import { IntentChooser } from '../../../../components';
import { isCity } from '../../../../core/editions';
import { svgIcons, type MarkupIcon } from '../../../../icons';
import { Marker, Polygon } from '../../../../platform/map';
import { dispatch, type Coordinates, type FreeParkingSpot, type ZonePolygon } from '../../../../store';
import { picture } from '../pictures';
import { setSelectedMarker } from './selectedOnMap';
import { validatePolygon } from './validatePolygon';

/** A sheet of the ride screen that can show a parking spot. */
export interface ParkingSheetHandle {
  expandParkingModal(spot: FreeParkingSpot): void;
}

const iconNamed = (name: string, color?: string) => (svgIcons as Readonly<Record<string, MarkupIcon>>)[name]?.(color);

/** Draws a marker for each spot. With `isImage` it is the edition's own picture, whatever icon and colour say. */
export const renderParkings = (
  spots: FreeParkingSpot[] | null | undefined,
  icon: string,
  color: string,
  sheets: RefObject<ParkingSheetHandle | null>,
  isImage = false,
) =>
  spots?.map((spot) => (
    <Marker
      key={spot.id}
      coordinate={spot}
      onPress={() => {
        dispatch(setSelectedMarker(spot));
        sheets.current?.expandParkingModal(spot);
      }}
      label={spot.address}
      testID={`parking ${spot.id}`}
      {...(isImage ? picture(isCity ? 'ParkingQrl' : 'park') : { svg: iconNamed(icon, color), zIndex: 5000 })}
    />
  ));

/** Draws the zones of one kind in one colour. The last two parameters aren't used. */
export const renderPolygons = (
  zones: ZonePolygon[] | null = [],
  polygonType: number,
  vType: number | undefined,
  modality: number | undefined,
  color: string,
  _label?: string,
  _onPress?: () => void,
) =>
  zones
    ?.filter((zone) => validatePolygon(zone, vType, modality, polygonType))
    .map(({ id, polygonPoints, holes }, index) => (
      <Polygon
        key={id ?? index}
        coordinates={polygonPoints}
        holes={holes}
        strokeColor={color}
        fillColor={color}
        tappable
      />
    ));

export const renderSingleParking = (spot: Coordinates | null | undefined, icon: string, color: string) =>
  spot ? <Marker coordinate={spot} svg={iconNamed(icon, color)} tracksViewChanges /> : [];

/** Opens the phone's maps application at a place. */
export const navigateToLocation = (
  latitude: number | string = '0',
  longitude: number | string = '0',
  address = 'address',
) => IntentChooser.Navigation(latitude, longitude, address);
