import type { Answer, Picture, Popup } from '../../components/popups/popupTable';
import type { BottomSheetRef } from '../../navigation/appContext';
import { radarStatus, type RootState } from '../../store';
import { goToFoundedCar } from './foundCar';
import { radarPictures } from './pictures';
import { closePopup, renewRadar, setNewRadar } from './popupFlags';

const says = (
  status: RootState['radar']['status'],
  key: 'radar_match' | 'radar_no_match' | 'radar_notavailable' | 'radar_notavailable_ride_active',
  picture: Picture,
  onApprove: () => Answer,
): Popup<BottomSheetRef> => ({
  isOpen: ({ radar }) => radar.status === status,
  title: `${key}_popup_text`,
  description: `${key}_popup_desc`,
  approveText: `${key}_popup_approve`,
  picture,
  onApprove,
  onDecline: closePopup,
});

const showCar = (): Answer => (dispatch, getState) => {
  const { radar, mainReducer } = getState();
  dispatch(goToFoundedCar(radar.carId, mainReducer.selectedRegion ?? null));
};

/** The radar's popups, which may open over any screen. */
export const radarPopups: Record<string, Popup<BottomSheetRef>> = {
  RadarMatch: says(radarStatus.MATCH, 'radar_match', radarPictures.match, showCar),
  RadarNoMatch: says(radarStatus.NO_MATCH, 'radar_no_match', radarPictures.noMatch, setNewRadar),
  RadarNotAvailable: says(radarStatus.NOT_AVALIABLE, 'radar_notavailable', radarPictures.notAvailable, renewRadar),
  RadarRideIsActive: says(
    radarStatus.RIDE_IS_ACTIVE,
    'radar_notavailable_ride_active',
    radarPictures.rideIsActive,
    closePopup,
  ),
};
