import { StyleSheet, TouchableOpacity } from 'react-native';

import { SvgMarkup } from '../../components';
import { Actions } from '../../navigation/service';
import { useAppSelector } from '../../store';
import { useLabels } from '../map/labels';
import { isSmall } from '../map/vehicleMap/markers/markerKind';
import { scanPicture } from './pictures';

/** Whoever stands beside a scooter or a bicycle takes it by its code. Where there are only cars, nobody needs that. */
export function ScanButton() {
  const label = useLabels();
  const vehicles = useAppSelector(({ v2MapReducer }) => v2MapReducer.vehicles);
  if (!vehicles.some(isSmall)) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label('scan')}
      onPress={() => Actions.reserveVehicleWithQr()}
      style={styles.button}
    >
      <SvgMarkup xml={scanPicture} />
    </TouchableOpacity>
  );
}

const SIDE = 50;

const styles = StyleSheet.create({
  button: {
    width: SIDE,
    height: SIDE,
    borderRadius: SIDE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)',
  },
});
