import { isCity } from '../../core/editions';
import { atLeast } from '../../core/kinds';
import { RadarActionTypes as Radar, radarSpan, type AppThunk, type RootState } from '../../store';
import { RadarApi, type RadarSearch } from '../api/radarApi';

const shown = ({ id, radius, expiresOn, ...place }: RadarSearch) => ({
  id,
  location: {
    latitude: place.searchLocationLatitude,
    longitude: place.searchLocationLongitude,
    latitudeDelta: radarSpan(radius),
    longitudeDelta: 0.000001,
  },
  radius,
  expiresOn,
});

const isOffered = ({ admin }: RootState) => isCity || Object.values(admin.settings?.radarFlagObj ?? {}).includes(true);

const metres = atLeast(1);

/** How far and how long customers may search. Limits that the operator leaves out stay as they are. */
export const dispatchRadarSettings = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  try {
    const { A2BConfig: config } = await RadarApi.getRadarSettings();
    if (!config) return;
    const { SearchRadius: radius, SearchExpirationInMinutes: minutes } = config;
    const { radarSettings: before } = getState().radar;
    dispatch({
      type: Radar.UPDATE_SETTINGS,
      radarSettings: {
        max_value: metres(radius?.MaxValue) ?? before.max_value,
        min_value: metres(radius?.MinValue) ?? before.min_value,
        step: metres(radius?.Steps) ?? before.step,
        searchExpirationInMinutes: metres(minutes?.[0]) ?? before.searchExpirationInMinutes,
      },
    });
  } catch (error) {
    console.warn('The radar keeps its settings', error);
  }
};

/** Brings the customer's search in line with the server: after a login, and when the connection to the hub is back. */
export const getRadarSearch = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!isOffered(getState())) return;
  const before = getState().radar.radarId;
  try {
    const [running] = await RadarApi.getRadarSearch();
    // The customer may have started or ended one meanwhile.
    if (before !== getState().radar.radarId) return;
    if (running) {
      dispatch({ type: Radar.SET_ACTIVE_RADAR, obj: shown(running) });
    } else if (before) {
      dispatch({ type: Radar.CANCEL_RADAR });
      dispatch({ type: Radar.SET_RADAR_IS_ENDED });
    }
    await dispatch(dispatchRadarSettings());
  } catch (error) {
    console.warn('Whether a radar search runs is not known', error);
  }
};
