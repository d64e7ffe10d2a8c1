import { navigate } from '../../navigation/service';
import { RadarActionTypes as Radar, type AppThunk, type radarStatus } from '../../store';

/** Opens the popup that tells how a search stands. */
export const openPopup = (status: (typeof radarStatus)[keyof typeof radarStatus]) => ({
  type: Radar.OPEN_POPUP,
  status,
});

export const closePopup = () => ({ type: Radar.CLOSE_POPUP });

const openRadar = (): AppThunk => (dispatch) => {
  dispatch(closePopup());
  navigate('RadarMainPage');
};

/** Opens the radar, on which the search goes on. */
export const renewRadar = openRadar;

/** Opens the radar for a new search, since the last one has ended. */
export const setNewRadar = openRadar;
