import { StyleSheet, View } from 'react-native';

import { TavroText, useLanguage, useSide, useTexts, WideButton } from '../../components';
import { conf } from '../../core/editions';
import { isRtl } from '../../core/rtl';
import { TOUCHABLE_SIZE } from '../../core/sizes';
import { AddressRepository } from '../../data';
import { getState, radarStatus, useAppDispatch, useAppSelector, type MapRegion } from '../../store';
import { LocationAutocomplete } from '../map/address/LocationAutocomplete';
import { openPopup } from './popupFlags';
import { RadarBottomRange } from './RadarBottomRange';
import { RadarTimer } from './RadarTimer';
import { activateRadar, cancelRadar, setLocation } from './search';

interface RadarBottomsheetProps {
  id: number | null;
  radius: number;
  isActive: boolean;
  zoomLevel: number;
  location: MapRegion | null;
  /** Moves the map back to the searched place. */
  getUserToCurrentLocation: () => void;
}

/** The box below the radar's map: the place, the distance, and the button that starts or ends the search. */
export function RadarBottomsheet({ id, radius, isActive, zoomLevel, location, ...map }: RadarBottomsheetProps) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const side = useSide();
  const rtl = isRtl(useLanguage());
  const isStarting = useAppSelector(({ radar }) => radar.loading);

  const toast = (first: string, second: string) => ({ text1: text(first), text2: text(second), isRtl: rtl });
  const failure = toast('radar_error_msg_text1', 'radar_error_msg_text2');

  const press = () => {
    if (isActive) {
      dispatch(cancelRadar(id, failure));
    } else if (getState().tavroStateManager.tavroState[0]?.reservationId) {
      dispatch(openPopup(radarStatus.RIDE_IS_ACTIVE));
    } else if (location) {
      const permission = {
        title: text('push_notofication_request_title'),
        text: text('push_notofication_request_text'),
        accept: text('push_notofication_request_accept'),
        cancel: text('push_notofication_request_cancel'),
      };
      const success = toast('radar_is_active_title', 'radar_is_active_desc');
      dispatch(activateRadar(location, radius, failure, permission, success, map.getUserToCurrentLocation));
    }
  };

  const searchedAddress = async () => {
    const { latitude, longitude } = location!;
    const found = await AddressRepository.getAddressByCoords(latitude, longitude).catch(() => null);
    return found?.fullAddress || text('set_location_search_box_hint');
  };

  return (
    <View>
      <RadarTimer />
      <TavroText style={[styles.title, side]}>{text('search_radius_location_text')}</TavroText>
      <LocationAutocomplete
        // The hint is looked up anew whenever the box opens.
        key={String(isActive)}
        enabled={!isActive}
        customEnabledPlaceholderCallback={searchedAddress}
        callback={(place) => dispatch(setLocation(place, zoomLevel))}
        isHorizontalDivider={false}
        resultsStyle={styles.results}
      />
      <RadarBottomRange />
      <WideButton
        text={text(isActive ? 'radar_cancel_search_text' : 'radar_start_search_text')}
        color={conf.colors.button}
        isLoading={isStarting}
        disabled={!isActive && !location}
        isOnce
        onPress={press}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 14, color: conf.colors.textColor, marginBottom: 6 },
  results: { position: 'absolute', bottom: 50, left: 0, right: 0, zIndex: 1 },
  button: { height: TOUCHABLE_SIZE + 6, alignSelf: 'center', marginTop: 18 },
});
