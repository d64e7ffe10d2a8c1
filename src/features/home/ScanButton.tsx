import { SvgMarkup } from '../../components';
import { Actions } from '../../navigation/service';
import { useAppSelector } from '../../store';
import { useLabels } from '../map/labels';
import { RoundButton } from '../map/RoundButton';
import { isSmall } from '../map/vehicleMap/markers/markerKind';
import { scanPicture } from './pictures';

/** Opens the scanner for the codes on scooters and bicycles. It is hidden where there are only cars. */
export function ScanButton() {
  const label = useLabels();
  const vehicles = useAppSelector(({ v2MapReducer }) => v2MapReducer.vehicles);
  if (!vehicles.some(isSmall)) return null;
  return (
    <RoundButton label={label('scan')} onPress={() => Actions.reserveVehicleWithQr()}>
      <SvgMarkup xml={scanPicture} />
    </RoundButton>
  );
}
