import type { MapStyleRule } from '../../../platform/map';

const rule = (featureType: string | undefined, elementType: string, styler: MapStyleRule['stylers'][0]) => ({
  ...(featureType && { featureType }),
  elementType,
  stylers: [styler],
});

const color = (featureType: string | undefined, elementType: string, value: string) =>
  rule(featureType, elementType, { color: value });

const EVERYTHING = undefined;

/** Pale grey ground, white roads and grey names. A later rule wins over an earlier one. */
export const mapStyle: MapStyleRule[] = [
  rule('all', 'labels.text', { visibility: 'on' }),
  rule('poi', 'labels.icon', { visibility: 'off' }),
  color(EVERYTHING, 'geometry', '#f5f5f5'),
  rule(EVERYTHING, 'labels.icon', { visibility: 'off' }),
  color(EVERYTHING, 'labels.text.fill', '#616161'),
  color(EVERYTHING, 'labels.text.stroke', '#f5f5f5'),
  color('administrative.land_parcel', 'labels.text.fill', '#bdbdbd'),
  color('poi', 'geometry', '#eeeeee'),
  color('poi', 'labels.text.fill', '#757575'),
  color('poi.park', 'geometry', '#e5e5e5'),
  color('poi.park', 'labels.text.fill', '#9e9e9e'),
  color('road', 'geometry', '#ffffff'),
  color('road.arterial', 'labels.text.fill', '#757575'),
  color('road.highway', 'geometry', '#dadada'),
  color('road.highway', 'labels.text.fill', '#616161'),
  color('road.local', 'labels.text.fill', '#9e9e9e'),
  color('transit.line', 'geometry', '#e5e5e5'),
  color('transit.station', 'geometry', '#eeeeee'),
  color('water', 'geometry', '#c9c9c9'),
  color('water', 'labels.text.fill', '#9e9e9e'),
];
