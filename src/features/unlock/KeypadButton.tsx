import { useTexts } from '../../components';
import { mark } from '../../icons';
import { line } from '../../icons/draw';
import { Actions } from '../../navigation/service';
import { CameraButton } from './CameraButton';

const keypad = mark(
  '44 44',
  line('M8 13H36V31H8zM13 18H14M19 18H20M25 18H26M31 18H32M13 23H14M31 23H32M18 26.5H26', '#171717', 2),
)();

/** For codes that can't be read. */
export function KeypadButton({ isUnlocking }: { isUnlocking: boolean }) {
  const text = useTexts();
  const route = isUnlocking ? 'unlockVehicleNumber' : 'reserveVehicleWithNumber';
  return (
    <CameraButton xml={keypad} name={text('scan_bike_qr_insert_code_v2')} onPress={() => Actions.navigateTo(route)} />
  );
}
