import type { Refusal, Refusals } from '../../data';
import { RideActionTypes as Ride, type AppThunk } from '../../store';

/** What stands in the way of an end, each by its flag in the store. */
export const obstacles = {
  engineOn: { flag: 'showStopIgnitionPopUp', type: Ride.SHOW_POPUP_TURN_OF_IGNITION },
  wrongPlace: { flag: 'showCantEndTipHerePopUp', type: Ride.SHOW_POPUP_CANT_END_TRIP_HERE },
  openTailbox: { flag: 'showOpenTailboxPopUp', type: Ride.SHOW_POPUP_OPPEN_TAILBOX },
} as const;

export type Obstacle = keyof typeof obstacles;

/** Shows or hides the popup. Each action turns its flag around, so it goes out only where something is to change. */
export const setObstacle =
  (obstacle: Obstacle, isShown: boolean): AppThunk =>
  (dispatch, getState) => {
    const { flag, type } = obstacles[obstacle];
    if (getState().drivingReducerV2[flag] !== isShown) dispatch({ type });
  };

const tell =
  (obstacle: Obstacle, after?: number): Refusal =>
  ({ open }) =>
    open(setObstacle(obstacle, true), after);

/** The server's codes against the end of a ride. */
export const endRefusals: Refusals = {
  4079: tell('engineOn'),
  4077: tell('wrongPlace'),
  4323: tell('openTailbox', 800),
};

/** Its codes against the end of a kick scooter's ride and the like. */
export const microMobilityRefusals: Refusals = { 4316: tell('wrongPlace') };
