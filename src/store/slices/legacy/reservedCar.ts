import { ReservedCarActionTypes as Reserved } from '../../actionTypes';
import type { Coordinates } from '../../records';
import { from, payload, slice } from '../../slice';

const calling = { loading: true };
const called = { loading: false };

const reserved = {
  currentLocationLat: null as number | null,
  currentLocationLng: null as number | null,
  loading: false,
  cancellationPopup: false,
  comeCloser: false,
  coordinates: null as Coordinates[] | null,
  errorMessage: { distance: '', message: '', success: false },
};

const type = (name: keyof typeof Reserved) => Reserved[name];

const reservedChanges = (side: 'A2A' | 'A2B') => ({
  [type(`TOGGLE_CANCELLATION_POPUP_${side}`)]: { cancellationPopup: payload },
  [type(`CANCEL_RESERVATION_${side}`)]: { ...calling, cancellationPopup: false },
  [type(`CANCEL_RESERVATION_SUCCESS_${side}`)]: called,
  [type(`CANCEL_RESERVATION_FAIL_${side}`)]: called,
  [type(`IM_HERE_${side}`)]: calling,
  [type(`IM_HERE_SUCCESS_${side}`)]: called,
  [type(`IM_HERE_FAIL_${side}`)]: called,
  [type(`IM_HERE_COME_CLOSER_${side}`)]: { ...called, comeCloser: true, errorMessage: payload },
  [type(`TOGGLE_COME_CLOSER_POPUP_${side}`)]: { comeCloser: payload },
});

type ReservedCarA2AState = typeof reserved & {
  isEditReturnTime: boolean;
  datePickerVisible: boolean;
  reservationTimeLoading?: boolean;
};

const timesAnswered = { reservationTimeLoading: false, datePickerVisible: false };

export const reservedCarA2A = slice(
  { ...reserved, isEditReturnTime: false, datePickerVisible: false } as ReservedCarA2AState,
  {
    ...reservedChanges('A2A'),
    [Reserved.OPEN_DATE_FILTER_A2A]: { isEditReturnTime: payload, datePickerVisible: true },
    [Reserved.CLOSE_DATE_FILTER_A2A]: { datePickerVisible: false },
    [Reserved.UPDATE_RESERVATION_A2A]: { reservationTimeLoading: true, datePickerVisible: false },
    [Reserved.UPDATE_RESERVATION_SUCCESS_A2A]: timesAnswered,
    [Reserved.UPDATE_RESERVATION_FAIL_A2A]: timesAnswered,
  },
);

export const reservedCarA2B = slice(
  { ...reserved, runOutTime: false, extendReservationModal: false, under3Min: false },
  {
    ...reservedChanges('A2B'),
    [Reserved.RUN_OUT_TIME]: { runOutTime: payload },
    [Reserved.TOGGLE_EXTEND_RESERVATION_MODAL]: { extendReservationModal: payload },
    [Reserved.TIME_IS_RUNNING_OUT_A2B]: { under3Min: true },
    [Reserved.EXTEND_RESERVATION_A2B]: calling,
    [Reserved.EXTEND_RESERVATION_SUCCESS_A2B]: { ...called, under3Min: from('reservationExtended') },
    [Reserved.EXTEND_RESERVATION_FAIL_A2B]: { ...called, under3Min: false },
  },
);
