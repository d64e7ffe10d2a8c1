import type { RefObject } from 'react';
import { Keyboard } from 'react-native';

import { hp } from '../../../core/sizes';
import { uuid } from '../../../core/utils';
import { ATTEMPT_ID, PROJECT_TYPE_A2A, PROJECT_TYPE_A2B } from '../../../data';
import type { BottomSheetRef } from '../../../navigation/appContext';
import type { MapHandle } from '../../../platform/map';
import { setItem } from '../../../platform/storage';
import { MapActionTypes, type AppThunk, type Coordinates, type MapVehicle, type RootState } from '../../../store';
import { measure, report } from '../../reports/report';
import { TAP_TO_CREATE } from '../../reports/roadReports';
import { CARD_HEIGHT, CARD_WITH_FORM_HEIGHT } from '../../vehicleCards/cardHeights';
import { selectedParkingMarker } from './layerActions';
import { a2AmarkerSelected, markerSelected, saveA2aMarker } from './selectVehicle';

const ABOVE_CARD = -310;
/** For a guest, whose card is lower. */
const ABOVE_GUEST_CARD = -90;
const EDGE = 50;

const PIN_HEIGHT = 40;

type Map = RefObject<MapHandle | null>;

/** The upper edge to pass to the map, so that the pin's tip stands this far below the top of the window. */
const edgeFor = (foot: number) => 2 * (foot - hp(50)) + EDGE;

/**
 * The pin stands between the header and the card. In low windows there is little room, and it stands right under the
 * header.
 */
function upperEdge({ db, quickFiltersReducer }: RootState, cardHeight: number) {
  const { y = 0, height = 0 } = quickFiltersReducer.quickFilterLayoutParms ?? {};
  const cardTop = hp(100) - cardHeight;
  const usual = db.user ? ABOVE_CARD : ABOVE_GUEST_CARD;
  return Math.max(Math.min(usual, edgeFor(cardTop)), edgeFor(Math.min(y + height + PIN_HEIGHT, cardTop)));
}

/** Moves the map so that the place is in view above the vehicle card. */
export const centerMarkerAboveTicket =
  (map: Map, place: Coordinates, cardHeight = CARD_HEIGHT): AppThunk =>
  (_dispatch, getState) => {
    const top = upperEdge(getState(), cardHeight);
    const edgePadding = { top, left: EDGE, right: EDGE, bottom: EDGE };
    const { latitude, longitude } = place;
    map.current?.fitToCoordinates([{ latitude, longitude }], { edgePadding, animated: true });
  };

/** Measures the time from the tap until the card shows the car. */
const analyticTracing =
  (uid: string): AppThunk =>
  (dispatch) => {
    try {
      const payload = measure('tap on car icon (marker)', {
        event: TAP_TO_CREATE,
        description: 'tap on a2b car marker',
        uid,
      });
      dispatch({ type: MapActionTypes.SET_TRACE_TAP_A2B_MARKER, payload });
    } catch (error) {
      console.warn('The tap is not measured', error);
    }
  };

export const carTapped =
  (car: MapVehicle, map: Map, card: BottomSheetRef): AppThunk =>
  (dispatch, getState) => {
    const uid = uuid();
    setItem(ATTEMPT_ID, uid).catch(console.warn);
    dispatch(analyticTracing(uid));
    const clientPath = `/Vehicles/GetCarsv2?projectType=${PROJECT_TYPE_A2B}`;
    report({ event: TAP_TO_CREATE, description: 'tap on car icon (marker)', clientPath, uid, fleet: 'a2b' });
    Keyboard.dismiss();
    dispatch(selectedParkingMarker(null));
    dispatch(centerMarkerAboveTicket(map, car));
    card.current?.expand(1);
    dispatch(markerSelected(car, PROJECT_TYPE_A2B, getState().mainReducer.selectedRegion));
  };

export const stationTapped =
  (station: MapVehicle, map: Map, card: BottomSheetRef): AppThunk =>
  (dispatch) => {
    dispatch(selectedParkingMarker(null));
    dispatch(centerMarkerAboveTicket(map, station, CARD_WITH_FORM_HEIGHT));
    card.current?.expand(1);
    dispatch(saveA2aMarker(station));
    dispatch(a2AmarkerSelected(station, PROJECT_TYPE_A2A));
  };
