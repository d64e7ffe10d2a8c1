import { navigate } from '../../navigation/service';
import { RadarActionTypes as Radar, type AppThunk, type radarStatus } from '../../store';

/** Shows what the radar has to say. */
export const openPopup = (status: (typeof radarStatus)[keyof typeof radarStatus]) => ({
  type: Radar.OPEN_POPUP,
  status,
});

export const closePopup = () => ({ type: Radar.CLOSE_POPUP });

const openRadar = (): AppThunk => (dispatch) => {
  dispatch(closePopup());
  navigate('RadarMainPage');
};

/** Back to the search that goes on. */
export const renewRadar = openRadar;

/** To a new search, since the last one has ended. */
export const setNewRadar = openRadar;
