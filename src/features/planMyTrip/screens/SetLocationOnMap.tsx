import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SvgXml } from 'react-native-svg';

import { CustomButton, SceneHeader, SvgIcon, TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { overRideBundleId } from '../../../core/editions';
import { colorsV2 } from '../../../core/palette';
import { androidFlexDirection } from '../../../core/rtl';
import type { AddressRecord } from '../../../data';
import { legacyIcons, tripIcons } from '../../../icons';
import { getState, MapActionTypes, useAppDispatch, useAppSelector } from '../../../store';
import { AppMap } from '../../map/vehicleMap/AppMap';
import { getAddressByCoordinates, setLocationOnMap } from '../place/mapActions';

/** The map shows a few streets. */
const SPAN = { latitudeDelta: 0.004, longitudeDelta: 0.004 };
const PIN = 35;

interface SetLocationOnMapParams {
  /** Called with the name of the chosen place. */
  callback?: (title: string) => void;
}

/** Lets the customer choose the place of a search by moving the map under a pin. */
export default function SetLocationOnMap({ params }: { params?: SetLocationOnMapParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const side = useSide();
  const { bottom } = useSafeAreaInsets();
  const { fullAddress, isLoading } = useAppSelector(({ v2planMyTripReducer }) => v2planMyTripReducer);
  const [place] = useState(() => {
    const { userLat, userLng } = getState().location;
    return { latitude: userLat, longitude: userLng };
  });

  useEffect(() => {
    // Until the answer comes, the store may hold the address of an earlier visit.
    dispatch({ type: MapActionTypes.GET_ADDRESS_BY_COORDINATES_ANSWER });
    dispatch(getAddressByCoordinates(place.latitude, place.longitude));
  }, [dispatch, place]);

  const take = () => {
    params?.callback?.(fullAddress.title ?? '');
    dispatch(setLocationOnMap(fullAddress as AddressRecord));
  };

  return (
    <>
      <SceneHeader title="set_location_on_map_header_title_v2" />
      <View style={[styles.banner, { flexDirection: androidFlexDirection(language) }]}>
        <SvgIcon
          name="lineInfo"
          svgs={legacyIcons}
          fill={colorsV2().primary}
          width={20}
          height={20}
          viewBox="0 0 22 22"
        />
        <TavroText style={[styles.hint, side]}>{text('set_location_on_map_info_banner')}</TavroText>
      </View>
      <View style={styles.map}>
        <AppMap
          initialRegion={{ ...place, ...SPAN }}
          onRegionChangeComplete={({ latitude, longitude }) => dispatch(getAddressByCoordinates(latitude, longitude))}
        />
        <View pointerEvents="none" style={styles.pin}>
          <SvgXml xml={tripIcons.whereAmIlocationPin(overRideBundleId)} width={PIN} height={PIN} />
        </View>
      </View>
      <View style={[styles.panel, { paddingBottom: bottom + 16 }]}>
        <TavroText fontWeight="600" numberOfLines={2} style={styles.title}>
          {isLoading ? text('set_location_on_map_action_positioning') : fullAddress.title}
        </TavroText>
        <TavroText numberOfLines={1} style={styles.subtitle}>
          {isLoading ? '' : fullAddress.subtitle}
        </TavroText>
        <CustomButton disabled={isLoading} onPress={take}>
          {text('set_location_on_map_action_button')}
        </CustomButton>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: 10, paddingHorizontal: 20, paddingVertical: 12 },
  hint: { flex: 1 },
  map: { flex: 1 },
  // The pin's tip is the middle of the map.
  pin: { position: 'absolute', left: '50%', top: '50%', marginLeft: -PIN / 2, marginTop: -PIN },
  panel: { paddingTop: 16, paddingHorizontal: 24 },
  title: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
  subtitle: { marginBottom: 12, lineHeight: 20, textAlign: 'center' },
});
