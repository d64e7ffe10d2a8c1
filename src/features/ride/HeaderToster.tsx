import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SvgMarkup, TavroText, useTexts } from '../../components';
import { conf } from '../../core/editions';
import { svgIcons } from '../../icons';
import { useAppDispatch, useAppSelector } from '../../store';
import { callCenterNumber, dialCallCenter } from '../help/dialCallCenter';
import type { Fuel } from './fuel';
import { isLow, STRIP_END, STRIP_HEIGHT } from './headerLook';

const edges = { low: '#f05b5b', medium: conf.colors.primary };

/** Shown under the header when the booked time is over. The call centre can extend it. */
export function HeaderToster({ fuel }: { fuel: Fuel }) {
  const text = useTexts();
  const dispatch = useAppDispatch();
  const number = useAppSelector(callCenterNumber);
  const color = fuel ? conf.colors.textColor : 'white';
  return (
    <View style={[styles.strip, fuel ? { ...styles.plain, borderBottomColor: edges[fuel] } : styles.red]}>
      <TavroText style={[styles.text, { color }]}>{text('header_toster_reservation_expired')}</TavroText>
      {!!number && (
        <TouchableOpacity accessibilityRole="button" onPress={() => dispatch(dialCallCenter())} style={styles.call}>
          <SvgMarkup xml={svgIcons.phone(color, color)} />
          <TavroText style={[styles.number, { color }]}>{number}</TavroText>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: STRIP_END - STRIP_HEIGHT,
    height: STRIP_HEIGHT,
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingHorizontal: 24,
  },
  red: {
    borderBottomLeftRadius: 25,
    borderBottomRightRadius: 25,
    backgroundColor: 'rgba(222, 32, 48, 0.97)',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
  plain: { backgroundColor: 'white', borderBottomWidth: 4 },
  text: { fontSize: isLow ? 14 : 15, textAlign: 'center' },
  call: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  number: { fontSize: 15, textDecorationLine: 'underline', writingDirection: 'ltr' },
});
