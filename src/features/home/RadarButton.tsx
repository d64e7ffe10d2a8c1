import { StyleSheet, TouchableOpacity } from 'react-native';

import { SvgMarkup } from '../../components';
import { TOUCHABLE_SIZE } from '../../core/sizes';
import { Actions } from '../../navigation/service';
import { getState, radarStatus, useAppDispatch, useAppSelector } from '../../store';
import { useLabels } from '../map/labels';
import { openPopup } from '../radar/popupFlags';
import { radarPictures } from './pictures';
import { useRegionFlag } from './useRegionFlag';

/**
 * Opens the radar, which watches for a car that gets free. Customers with a reservation are told that they need none.
 */
export function RadarButton() {
  const dispatch = useAppDispatch();
  const label = useLabels();
  const isOffered = useRegionFlag('radarFlagObj');
  const isGuest = useAppSelector(({ db }) => !db.user);
  const isActive = useAppSelector(({ radar }) => radar.isActive);
  if (!isOffered || isGuest) return null;

  function open() {
    if (getState().tavroStateManager.tavroState[0]?.reservationId) dispatch(openPopup(radarStatus.RIDE_IS_ACTIVE));
    else Actions.RadarMainPage();
  }

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label(isActive ? 'radarActive' : 'radar')}
      onPress={open}
      style={styles.area}
    >
      <SvgMarkup xml={isActive ? radarPictures.active : radarPictures.resting} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: {
    width: TOUCHABLE_SIZE,
    marginHorizontal: -3,
    height: TOUCHABLE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
