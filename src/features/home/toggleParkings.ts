import { getItem, setItem } from '../../platform/storage';
import type { AppThunk } from '../../store';
import { setIsParkingAndPolygonsShowen, togglLegndPopUp } from '../map/vehicleMap/layerActions';

const LEGEND_SHOWN = 'legendedShowed';
/** The legend opens after the layers have been drawn. */
const LEGEND_DELAY = 1000;

/** Shows or hides parkings and zones. Then their legend opens, unless customers see it only once and this one has. */
export const toggleParkings = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { admin, db, v2MapReducer } = getState();
  const wereShown = v2MapReducer.isParkingAndPolygons;
  dispatch(setIsParkingAndPolygonsShowen());
  if (!db.user || !admin.settings?.legendFlag) {
    setTimeout(() => dispatch(togglLegndPopUp(wereShown)), LEGEND_DELAY);
    return;
  }
  try {
    if ((await getItem(LEGEND_SHOWN)) === 'true') return;
    await setItem(LEGEND_SHOWN, 'true');
    dispatch(togglLegndPopUp(wereShown));
  } catch (error) {
    console.warn('The legend stays as it was', error);
  }
};
