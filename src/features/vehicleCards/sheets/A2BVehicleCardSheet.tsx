import { useEffect } from 'react';

import { MapActionTypes as Map, useAppDispatch, useAppSelector } from '../../../store';
import { VehicleCardSlider } from '../VehicleCardSlider';
import { CardSheet, type CardSheetProps } from './CardSheet';

/** The sheet with the one-way vehicle. Its opening ends the measuring that the tap on the marker began. */
export function A2BVehicleCardSheet({ onUnmountCard, ...rest }: CardSheetProps) {
  const dispatch = useAppDispatch();
  const trace = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.traceA2bMarker);

  useEffect(() => {
    if (!trace) return;
    try {
      trace.note('event_description2', 'vehicle card displayed');
      trace.stop();
      dispatch({ type: Map.STOP_TRACE_TAP_A2B_MARKER, payload: trace });
    } catch (error) {
      console.warn('The tap on the marker was not measured', error);
    }
  }, [trace, dispatch]);

  const close = () => {
    dispatch({ type: Map.RESET_TRACE_TAP_A2B_MARKER });
    onUnmountCard();
  };

  return (
    <CardSheet {...rest} event="a2bSliderChange" onUnmountCard={close}>
      <VehicleCardSlider />
    </CardSheet>
  );
}
