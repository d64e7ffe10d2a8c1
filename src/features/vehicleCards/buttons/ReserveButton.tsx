import { useState } from 'react';

import { useTexts } from '../../../components';
import { useAppDispatch, useAppSelector } from '../../../store';
import { reportStep, TAP_TO_CREATE } from '../../reports/roadReports';
import { ReserveBar } from './ReserveBar';

/** Reserves the one-way vehicle on the card. Until it is known whether that may be, a second press would ask twice. */
export function ReserveButton({ onReserveBtnPressed }: { onReserveBtnPressed: () => Promise<void> }) {
  const text = useTexts();
  const dispatch = useAppDispatch();
  const car = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.cardCars);

  const [isBusy, setBusy] = useState(false);

  const press = async () => {
    setBusy(true);
    await dispatch(reportStep(TAP_TO_CREATE, 'tap on reserve'));
    await onReserveBtnPressed();
    setBusy(false);
  };

  return (
    <ReserveBar
      label={text('reserve_button')}
      isBusy={isBusy}
      disabled={!car?.tavroType && !car?.vType}
      onPress={press}
    />
  );
}
