import { VehiclesRepository } from '../../../data';
import { GeneralActionTypes, type AppDispatch } from '../../../store';

const BICYCLE_PARKING = 4;

export async function getParkings(dispatch: AppDispatch) {
  try {
    const list = await VehiclesRepository.getParkings();
    const parkings = Object.fromEntries(list.map((parking) => [parking.id, parking]));
    const mobikeParkings = Object.values(parkings).filter(({ modality }) => modality === BICYCLE_PARKING);
    dispatch({ type: GeneralActionTypes.GET_PARKINGS_SUCCESS, parkings, mobikeParkings });
  } catch {
    dispatch({ type: GeneralActionTypes.GET_PARKINGS_ERRROR });
  }
}
