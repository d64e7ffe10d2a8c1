import { memo } from 'react';

import { isCity } from '../../../../core/editions';
import { Marker } from '../../../../platform/map';
import type { CityPoint } from '../../../../store';
import { picture, type PictureName } from '../pictures';

const flags: Record<string, PictureName> = {
  ostrel: 'ostrelFlag',
  quenza: 'sorvenaFlag',
  dorvia: 'dorviaFlag',
  varnholt: 'varnholtFlag',
  kelvrau: 'kelvrauFlag',
  lunde: 'lundeFlag',
};

/** The picture for regions without a flag in this version of the app. */
const NEUTRAL = 'hubImage';

const ABOVE_HUBS = 1;

interface CityMarkerProps extends CityPoint {
  onPress: (place: { latitude: number; longitude: number }) => void;
}

/** Stands for a whole region when the map is zoomed far out. */
export const CityMarker = memo(function CityMarker({ latitude, longitude, icon, onPress }: CityMarkerProps) {
  const place = { latitude, longitude };
  const name = isCity ? 'logoQrl' : (flags[icon] ?? NEUTRAL);
  return (
    <Marker
      coordinate={place}
      zIndex={ABOVE_HUBS}
      onPress={() => onPress(place)}
      label={icon}
      testID={`city ${icon}`}
      {...picture(name)}
    />
  );
});
