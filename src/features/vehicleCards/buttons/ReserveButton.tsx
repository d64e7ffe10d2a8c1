import { useTexts } from '../../../components';
import { useAppDispatch, useAppSelector } from '../../../store';
import { reportStep, TAP_TO_CREATE } from '../../map';
import { ReserveBar } from './ReserveBar';

/** Reserves the one-way vehicle on the card. */
export function ReserveButton({ onReserveBtnPressed }: { onReserveBtnPressed: () => void }) {
  const text = useTexts();
  const dispatch = useAppDispatch();
  const car = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.cardCars);

  const press = async () => {
    await dispatch(reportStep(TAP_TO_CREATE, 'tap on reserve'));
    onReserveBtnPressed();
  };

  return <ReserveBar label={text('reserve_button')} disabled={!car?.tavroType && !car?.vType} onPress={press} />;
}
