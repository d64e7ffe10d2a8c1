import { newestOnly } from '../../core/newest';
import { RegionId } from '../../core/operatorNumbers';
import { callServer, CarRepository, PROJECT_TYPE_A2A, ReservationRepository } from '../../data';
import { serverDate } from '../../data/api/call';
import { navigate } from '../../navigation/service';
import { MidTermActionTypes as MidTerm, type AppThunk, type Hub, type VehicleDetails } from '../../store';

/** Loads the hubs, unless they are there already. Resolves with whether there are any. */
export const getHubs = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  if (getState().v2MapReducer.hubs?.length || getState().midTermReducer.hubs.length) return true;
  dispatch({ type: MidTerm.GET_HUBS_REQUEST });
  try {
    const payload = await CarRepository.getAllHubs();
    dispatch({ type: MidTerm.GET_HUBS_SUCCESS, payload });
    return true;
  } catch (error) {
    console.warn('No hubs', error);
    dispatch({ type: MidTerm.GET_HUBS_FAIL });
    return false;
  }
};

export const setSelectedHub = (hub: Hub) => ({ type: MidTerm.SET_SELECTED_HUB, payload: hub });

/** Only the newest question counts, and only while the page that asked is shown. */
const newQuestion = newestOnly();

/** The customer has gone back, so answers that are still on their way open nothing. */
export const dropQuestion = (): AppThunk => (dispatch, getState) => {
  newQuestion();
  if (getState().midTermReducer.isLoading) dispatch({ type: MidTerm.MT_FETCH_CAR_BY_ID_FAIL });
};

const search = async (hub: Hub, start: string, end: string) =>
  (await CarRepository.midTermSearch({ start, end, hub })).items;

/** Searches for cars that are free at the hub for the whole time. */
export const midTermSearch =
  (hub: Hub, startTime: Date, endTime: Date): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const [start, end] = [serverDate(startTime), serverDate(endTime)];
    const isWanted = newQuestion();
    const found = await dispatch(
      callServer(() => search(hub, start, end), {
        began: { type: MidTerm.MT_SEARCH_REQUEST },
        succeeded: (carList) =>
          ({ type: MidTerm.MT_SEARCH_SUCCESS, payload: { carList, dateTime: { start, end } } }) as never,
        failed: { type: MidTerm.MT_SEARCH_FAIL },
        isWanted,
      }),
    );
    if (found) navigate('midTermCarsResult');
  };

/** Opens a car of the results. Without an id it opens the last one again, as after a change of the price plan. */
export const MT_GET_CAR =
  (vehicleId?: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { mainReducer, midTermReducer } = getState();
    const id = vehicleId ?? midTermReducer.car?.id ?? 0;
    const region = mainReducer.selectedRegion ?? RegionId.dorvia;
    const found = await dispatch(
      callServer(() => CarRepository.getCarsV2(id, PROJECT_TYPE_A2A, region), {
        began: { type: MidTerm.MT_FETCH_CAR_BY_ID_REQUEST },
        succeeded: ([car]) => ({ type: MidTerm.MT_FETCH_CAR_BY_ID_SUCCESS, payload: car }),
        failed: { type: MidTerm.MT_FETCH_CAR_BY_ID_FAIL },
        isWanted: newQuestion(),
      }),
    );
    if (found?.answer.length) navigate('midTermMapView');
  };

const wrongRatePlan = () => navigate('wrongRatePlan', { wantedService: 'rentalCar' });

/** Asks the server whether this customer may rent the car. When not, it tells the customer why. */
export const checkCreateMidTerm =
  (car: VehicleDetails): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    !!(await dispatch(
      callServer(() => ReservationRepository.checkBeforeCreate(car), {
        refusals: { 4338: wrongRatePlan, 7088: wrongRatePlan },
        isWanted: newQuestion(),
      }),
    ));
