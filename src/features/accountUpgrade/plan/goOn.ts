import { PROJECT_TYPE_A2A } from '../../../data';
import { navigate, type RouteName } from '../../../navigation/service';
import { UpgradePricePlanActionTypes as Upgrade, type AppThunk } from '../../../store';
import { setCurrentIndex } from '../../map/filters/quickFilters';
import { a2AmarkerSelected, markerSelected } from '../../map/vehicleMap/selectVehicle';
import { MT_GET_CAR } from '../../midTerm/actions';
import { silentLogin } from '../../signIn/silentLogin';
import { getUpgradePricePlans } from './pricePlans';

/** Opens a page from the map, so that it opens in its own tab. */
function openInTabs(page: RouteName) {
  navigate('HomeTabs');
  if (page !== 'HomeTabs') navigate(page);
}

export const nullifyMarkerObject = () => ({ type: Upgrade.NULLIFY_SELECTED_MARKER_OBJECT });

/** Back to the round trip that the old plan didn't allow: its car, or the form in which it was searched. */
const toRoundTrip = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const cars = () => getState().v2showResultMapReducer.cardCarsA2a;
  const { a2aMarker, cardCars } = getState().v2showResultMapReducer;
  const chosen = cars()[getState().v2vehicleCard.currentIndex]?.id;
  openInTabs(a2aMarker ? 'HomeTabs' : 'planMyTripSearch');
  if (!a2aMarker) return;
  if (cardCars) {
    // This vehicle was chosen after the station. Its prices are those of the old plan, so it is loaded anew.
    await dispatch(markerSelected(cardCars, cardCars.tavroType, getState().mainReducer.selectedRegion));
    return;
  }
  await dispatch(a2AmarkerSelected(a2aMarker, PROJECT_TYPE_A2A));
  const index = cars().findIndex(({ id }) => id === chosen);
  if (index > 0) dispatch(setCurrentIndex(index));
};

/** Back to the page that led to the plans, and to the vehicle that was chosen there. */
const toPage =
  (page: RouteName): AppThunk =>
  (dispatch, getState) => {
    const { selectedMarker, projectType, selectedRegion } =
      getState().UpgradePricePlanReducer.selectedMarkerObject ?? {};
    if (selectedMarker && projectType) {
      dispatch(markerSelected(selectedMarker, projectType, selectedRegion));
      dispatch(nullifyMarkerObject());
    }
    openInTabs(page);
  };

/**
 * After a change of the plan the customer goes on where the old plan was in the way. What the server says about the
 * account is updated in the background.
 */
export const silentLoginAfterPricePlanUpgrade =
  (cameFrom?: string): AppThunk =>
  (dispatch) => {
    dispatch(silentLogin())
      .then(() => dispatch(getUpgradePricePlans(false)))
      .catch(console.warn);
    if (cameFrom === 'A2A') dispatch(toRoundTrip());
    else if (cameFrom === 'rentalCar') dispatch(MT_GET_CAR());
    else dispatch(toPage((cameFrom as RouteName | undefined) ?? 'HomeTabs'));
  };
