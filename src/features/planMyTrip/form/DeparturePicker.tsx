import { useEffect } from 'react';

import { CustomDatePicker } from '../../../components';
import { INTERVAL, validator } from '../../../core/clock';
import { useAppDispatch, useAppSelector } from '../../../store';
import { closeSearchScreenDatePicker, searchScreenDatePickerConfirm, syncTime } from '../formActions';

/** The date picker that all departure rows of a screen share. Each new visit begins with the present time. */
export function DeparturePicker() {
  const dispatch = useAppDispatch();
  const { departureTime, isDatePickerVisible, upToDateInAdvance } = useAppSelector(
    (state) => state.v2planMyTripReducer,
  );

  useEffect(() => {
    dispatch(syncTime());
    return () => {
      dispatch(closeSearchScreenDatePicker());
    };
  }, [dispatch]);

  if (!isDatePickerVisible) return null;
  const earliest = validator.departureMinDateTime();
  return (
    <CustomDatePicker
      isVisible
      mode="datetime"
      dateTime={departureTime < earliest ? earliest : departureTime}
      minimumDate={earliest}
      maximumDate={validator.departureMaxDateTime(upToDateInAdvance)}
      minuteInterval={INTERVAL}
      onDateConfirm={(date) => dispatch(searchScreenDatePickerConfirm(date))}
      onCancel={() => dispatch(closeSearchScreenDatePicker())}
    />
  );
}
