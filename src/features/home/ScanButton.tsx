import { SvgMarkup } from '../../components';
import { Actions } from '../../navigation/service';
import { useAppSelector } from '../../store';
import { useLabels } from '../map/labels';
import { RoundButton } from '../map/RoundButton';
import { isSmall } from '../map/vehicleMap/markers/markerKind';
import { scanPicture } from './pictures';

/** Whoever stands beside a scooter or a bicycle takes it by its code. Where there are only cars, nobody needs that. */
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
