import { useTexts } from '../../../components';
import { VehicleType } from '../../../core/operatorNumbers';
import { A2BcalcState } from '../../../data';
import { svgIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { useTrip } from '../../trip/useTrip';
import { EndPhotoCamera } from '../EndPhotoCamera';

const titles: Record<number, string> = { [VehicleType.bicycle]: 'bicycle', [VehicleType.ebike]: 'ebike' };
const SCOOTERS: number[] = [VehicleType.kickScooter, VehicleType.wind];

/** Photographs the parked scooter or bicycle. */
export default function TakePhotoMM() {
  const text = useTexts();
  const vType = useTrip(A2BcalcState)?.vType ?? 0;
  return (
    <EndPhotoCamera
      title={text(`take_picture_of_${titles[vType] ?? 'mm'}`)}
      outline={SCOOTERS.includes(vType) ? svgIcons.scooter() : svgIcons.bicycle()}
      height={0.5}
      onPhoto={(image) => Actions.photoConfirmationMM({ image })}
    />
  );
}
