import type { Refusal, Refusals } from '../../data';
import { RideActionTypes as Ride, type AppThunk } from '../../store';

/** What can keep a ride from ending, with the flag of each in the store. */
export const obstacles = {
  engineOn: { flag: 'showStopIgnitionPopUp', type: Ride.SHOW_POPUP_TURN_OF_IGNITION },
  wrongPlace: { flag: 'showCantEndTipHerePopUp', type: Ride.SHOW_POPUP_CANT_END_TRIP_HERE },
  openTailbox: { flag: 'showOpenTailboxPopUp', type: Ride.SHOW_POPUP_OPPEN_TAILBOX },
} as const;

export type Obstacle = keyof typeof obstacles;

/**
 * Shows or hides the popup about an obstacle. The action turns the flag to its opposite, so it is sent only when
 * something changes.
 */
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

/** What the server's refusals to end a ride lead to. */
export const endRefusals: Refusals = {
  4079: tell('engineOn'),
  4077: tell('wrongPlace'),
  4323: tell('openTailbox', 800),
};

/** What the refusals lead to for kick scooters, bicycles and the like. */
export const microMobilityRefusals: Refusals = { 4316: tell('wrongPlace') };
