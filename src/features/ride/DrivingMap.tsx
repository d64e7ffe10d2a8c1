import { memo, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup } from '../../components';
import { isCity } from '../../core/editions';
import { colorsV2 } from '../../core/palette';
import { hp } from '../../core/sizes';
import { svgIcons } from '../../icons';
import type { MapHandle } from '../../platform/map';
import { useAppDispatch, useAppSelector, type Coordinates } from '../../store';
import { fromRide, openHelp } from '../help/openHelp';
import { useLabels } from '../map/labels';
import { ParkingToggle } from '../map/parkings/ParkingToggle';
import { AppMap } from '../map/vehicleMap/AppMap';
import { getPolygonsFromServer } from '../map/vehicleMap/fetchActions';
import { useCustomerWatch } from '../position/useCustomerWatch';
import { EbikePolygons } from './EbikePolygons';
import { HEADER_HEIGHT } from './headerLook';
import { refreshParkingSpots } from './parkingSpots';
import { RefreshPakingButton } from './RefreshPakingButton';

const helpIcon = isCity ? 'helpSectionVSK' : 'helpSection';

const firstSpan = { latitudeDelta: 0.007, longitudeDelta: 0.00323 };
const METRES = 110;
const NEAR = { pitch: 0, altitude: 400, zoom: 18 };
const AROUND_PARKING = { pitch: 0, altitude: 1500, zoom: 17 };
const FLIGHT = 1250;

interface DrivingMapProps {
  userLat?: number;
  userLng?: number;
  /** Shown only while the customer wants to see parkings. */
  parkings?: ReactNode;
  allowedPolygons?: ReactNode;
  /** Shown always. */
  restrictedPolygons?: ReactNode;
  isEbike?: boolean;
  vType?: number;
  modality?: number;
  /** Whether it is a round trip, which ends at a place of its own. */
  isA2A?: boolean;
  onLocationChange?: (place: Coordinates) => void;
}

/** The map on the ride screen. */
export const DrivingMap = memo(function DrivingMap({
  userLat = 0,
  userLng = 0,
  parkings,
  allowedPolygons,
  restrictedPolygons,
  isEbike = false,
  vType,
  modality,
  isA2A = false,
  onLocationChange,
}: DrivingMapProps) {
  const dispatch = useAppDispatch();
  const label = useLabels();
  const isHelpOffered = useAppSelector(({ admin }) => !!admin.settings?.helpSectionFlag);
  const map = useRef<MapHandle>(null);
  const [start] = useState({ latitude: userLat, longitude: userLng });
  const customer = useRef<Coordinates>(start);
  const middle = useRef<Coordinates>(start);
  const [isReady, setReady] = useState(false);
  const [areParkingsShown, showParkings] = useState(!isCity);

  useCustomerWatch(METRES, (place) => {
    customer.current = place;
    onLocationChange?.(place);
  });

  const recentre = () => map.current?.animateCamera({ center: customer.current, ...NEAR }, { duration: FLIGHT });
  const refresh = async () => {
    const { latitude, longitude } = middle.current;
    showParkings(true);
    const nearest = await dispatch(refreshParkingSpots(latitude, longitude, modality, vType));
    if (nearest) map.current?.animateCamera({ center: nearest, ...AROUND_PARKING }, { duration: FLIGHT });
  };

  return (
    <View style={styles.ground}>
      <AppMap
        ref={map}
        initialRegion={{ ...start, ...firstSpan }}
        showsUserLocation
        onMapReady={() => {
          dispatch(getPolygonsFromServer());
          setReady(true);
        }}
        onRegionChangeComplete={(region) => (middle.current = region)}
      >
        {isReady && areParkingsShown && parkings}
        {isReady && areParkingsShown && allowedPolygons}
        {isReady && restrictedPolygons}
        {isReady && isEbike && <EbikePolygons vType={vType} />}
      </AppMap>
      <View pointerEvents="box-none" style={styles.column}>
        {isHelpOffered && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={label('help')}
            onPress={() => dispatch(openHelp(fromRide(isA2A)))}
          >
            <SvgMarkup xml={svgIcons[helpIcon]()} />
          </TouchableOpacity>
        )}
        {isCity && (
          <ParkingToggle
            value={areParkingsShown}
            onPress={() => showParkings(!areParkingsShown)}
            height="0"
            positionStyle={styles.inColumn}
          />
        )}
        <TouchableOpacity accessibilityRole="button" accessibilityLabel={label('center')} onPress={recentre}>
          <SvgMarkup xml={svgIcons.selfCenter(colorsV2().text)} />
        </TouchableOpacity>
      </View>
      {!isA2A && (
        <View pointerEvents="box-none" style={styles.refresh}>
          <RefreshPakingButton onPress={refresh} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: '#f5f5f5' },
  column: { position: 'absolute', right: 8, bottom: hp(19), alignItems: 'center', gap: 8 },
  inColumn: { position: 'relative' },
  refresh: { position: 'absolute', left: 0, right: 0, top: HEADER_HEIGHT + hp(2), alignItems: 'center' },
});
