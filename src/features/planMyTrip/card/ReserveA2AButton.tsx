import { useEffect, useRef, useState } from 'react';

import { useTexts } from '../../../components';
import { VehicleType } from '../../../core/operatorNumbers';
import { PROJECT_TYPE_A2A } from '../../../data';
import type { BottomSheetRef } from '../../../navigation/appContext';
import { useAppDispatch, useAppSelector } from '../../../store';
import { onReservationTapped } from '../../reserving/reserve';
import { ReserveBar } from '../../vehicleCards/buttons/ReserveBar';
import { keepDepartureAhead } from '../formActions';
import { searchA2aFromMap } from '../search';

const BUSY_TIME = 3000;

interface ReserveA2AButtonProps {
  /** With "a2aList" the cars are search results, which are all free. */
  wichScreenCallMe?: string;
  a2AVehicleCardRef: BottomSheetRef;
}

/** Asks whether the car on the round-trip card is free. When that is known, the button reserves the car. */
export function ReserveA2AButton({ wichScreenCallMe, a2AVehicleCardRef }: ReserveA2AButtonProps) {
  const text = useTexts();
  const dispatch = useAppDispatch();
  const car = useAppSelector(
    ({ v2showResultMapReducer, v2vehicleCard }) => v2showResultMapReducer.cardCarsA2a[v2vehicleCard.currentIndex],
  );
  // An empty list is an answer too.
  const isAnswered = useAppSelector(({ v2showResultMapReducer }) => !!v2showResultMapReducer.resultSearchA2ASingle);
  const offered = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.resultSearchA2ASingle?.[0]);
  const isFree = wichScreenCallMe === 'a2aList' || isAnswered;
  const [busyMode, setBusyMode] = useState<boolean>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const press = () => {
    setBusyMode(isFree);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setBusyMode(undefined), BUSY_TIME);
    if (isFree) {
      // The offered times go along, since a guest needs them again after signing in.
      dispatch(onReservationTapped({ ...car, ...offered, tavroType: PROJECT_TYPE_A2A, vType: VehicleType.car }));
      return;
    }
    dispatch(keepDepartureAhead());
    dispatch(searchA2aFromMap(car, a2AVehicleCardRef));
  };

  return (
    <ReserveBar
      label={text(isFree ? 'reserve_button' : 'check_availability')}
      isBusy={busyMode === isFree}
      disabled={!car}
      onPress={press}
    />
  );
}
