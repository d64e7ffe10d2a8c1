import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup, TavroText, useLanguage, useTexts } from '../../../components';
import { wordedDate } from '../../../core/dates';
import { softGround } from '../../../core/ink';
import { androidFlexDirection } from '../../../core/rtl';
import { tripSearchIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { openSearchScreenDatePicker } from '../formActions';
import { formLook, type Focusable } from './formLook';

/**
 * Shows when the trip begins. A `DeparturePicker` has to stand on the same screen. With some price plans the time can't
 * be chosen.
 */
export function DepartureRow({ isFocused = false, onFocus }: Focusable) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const departure = useAppSelector(({ v2planMyTripReducer }) => v2planMyTripReducer.departureTime);
  const isLocked = useAppSelector(({ db }) => !!db.user?.personal?.limitedRate);

  const press = () => {
    if (isLocked) {
      Actions.limitedRate({ cameFrom: 'HomeTabs' });
      return;
    }
    onFocus?.();
    dispatch(openSearchScreenDatePicker(true));
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${text('plan_my_trip_pickup_time')}: ${wordedDate(departure, 'dateHour', language)}`}
      onPress={press}
      style={[
        formLook.field,
        styles.row,
        { flexDirection: androidFlexDirection(language) },
        isFocused && formLook.focused,
      ]}
    >
      <TavroText style={[styles.time, isLocked && styles.pale]}>
        {wordedDate(departure, 'dateHour', language)}
      </TavroText>
      {isLocked ? (
        <View style={styles.lock}>
          <TavroText style={styles.lockText}>{text('limited_rate_plan_locked_upgrade')}</TavroText>
          <SvgMarkup xml={tripSearchIcons.lockedIcon()} />
        </View>
      ) : (
        <SvgMarkup xml={tripSearchIcons.calendarIcon()} />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { height: 44, justifyContent: 'space-between', paddingHorizontal: 16 },
  time: { fontSize: 14 },
  pale: { opacity: 0.5 },
  lock: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    width: 110,
    height: 30,
    borderRadius: 7,
    backgroundColor: softGround,
  },
  lockText: { fontSize: 11 },
});
