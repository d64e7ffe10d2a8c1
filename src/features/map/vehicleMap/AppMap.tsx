import { useLanguage } from '../../../components';
import { MapView, type MapViewProps } from '../../../platform/map';
import { mapStyle } from './mapStyle';

/** The map for all screens, in the app's colours and the selected language. */
export const AppMap = (props: Omit<MapViewProps, 'mapStyle' | 'language'>) => (
  <MapView mapStyle={mapStyle} language={useLanguage()} {...props} />
);
