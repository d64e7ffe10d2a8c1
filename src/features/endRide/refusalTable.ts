import type { Picture, Popup, Words } from '../../components/popups/popupTable';
import { pictures } from '../../icons/popupPictures';
import { END_OF_RIDE, reportPopup, reportShortPress } from '../reports/rideReports';
import { obstacles, setObstacle, type Obstacle } from './endRefusals';

/** Ends the ride again. */
type Retry = () => void;

const popup = (
  obstacle: Obstacle,
  picture: Picture,
  [title, description, approveText]: [Words, Words, Words],
  isRetry = false,
): Popup<Retry> => ({
  isOpen: ({ drivingReducerV2 }) => drivingReducerV2[obstacles[obstacle].flag],
  title,
  description,
  approveText,
  picture,
  onApprove: (retry) => (dispatch) => {
    dispatch(setObstacle(obstacle, false));
    if (isRetry) retry();
  },
  onDecline: () => setObstacle(obstacle, false),
});

export const refusalPopups: Record<Obstacle, Popup<Retry>> = {
  wrongPlace: popup('wrongPlace', pictures.wrongPlace, [
    'cannot_end_trip_here',
    'cannot_end_trip_here_description',
    'cannot_end_trip_here_description_approve',
  ]),
  engineOn: popup('engineOn', pictures.engineOn, [
    'turn_off_car_to_end_trip_title',
    'turn_off_car_to_end_trip_description',
    'turn_off_car_to_end_trip_approve',
  ]),
  openTailbox: popup(
    'openTailbox',
    pictures.openTailbox,
    ['taibolx_open_popup_title', 'taibolx_open_popup_description', 'taibolx_open_popup_approve'],
    true,
  ),
};

/** What analytics are told of a press: a description and the name of the trace. */
type Report = [description: string, trace: string];

const press = ([description, trace]: Report) => reportShortPress({ event: END_OF_RIDE, description, trace });

const reported = (plain: Popup<Retry>, appeared: string, approved: Report, closed: Report): Popup<Retry> => ({
  ...plain,
  onOpen: () => reportPopup(appeared),
  onApprove: (retry) => (dispatch) => {
    dispatch(plain.onApprove(retry));
    dispatch(press(approved));
  },
  onDecline: (retry) => (dispatch) => {
    if (plain.onDecline) dispatch(plain.onDecline(retry));
    dispatch(press(closed));
  },
});

/** The same popups for cars, where analytics are told of each step. */
export const reportedRefusalPopups: typeof refusalPopups = {
  ...refusalPopups,
  wrongPlace: reported(
    refusalPopups.wrongPlace,
    'Popup -> Not in the parking lot or polygon',
    ['not in parking or polygon error -> Got it', 'tap_on_got_it_polygon_parking_popup_a2b'],
    ['not in parking or polygon error -> X', 'tap_on_x_polygon_parking_popup_a2b'],
  ),
  engineOn: reported(
    refusalPopups.engineOn,
    'Popup -> engine on error',
    // Spelled as the reports know it.
    ['engine on erorr -> Got it', 'tap_on_got_it_engine_error_popup_a2b'],
    ['engine on error -> X', 'tap_on_x_engine_error_popup_a2b'],
  ),
};
