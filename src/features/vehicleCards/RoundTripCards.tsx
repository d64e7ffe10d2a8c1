import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { SvgMarkup } from '../../components';
import { TOUCHABLE_SIZE } from '../../core/sizes';
import { generalIcons } from '../../icons';
import { useAppDispatch, useAppSelector } from '../../store';
import { setCurrentIndex } from '../map';
import { resetsearchA2ASingle } from '../planMyTrip';
import { VehicleCard } from './blocks/VehicleCard';
import { VehicleCardSkeleton } from './blocks/VehicleCardSkeleton';
import { PlannedTrip } from './PlannedTrip';

/** Each leads to the car beside the current one, on the same side in every language. */
const arrows = [
  { icon: generalIcons.leftArrow, step: -1, side: { left: 0 } },
  { icon: generalIcons.rightArrow, step: 1, side: { right: 0 } },
];

/** The cars of a station, one at a time. Another car has to be asked anew whether it is free. */
export function RoundTripCards() {
  const dispatch = useAppDispatch();
  const cars = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.cardCarsA2a);
  const current = useAppSelector(({ v2vehicleCard }) => v2vehicleCard.currentIndex);

  const isFree = useAppSelector(({ v2showResultMapReducer }) => !!v2showResultMapReducer.resultSearchA2ASingle?.length);

  useEffect(() => {
    dispatch(resetsearchA2ASingle());
  }, [dispatch, cars, current]);

  const car = cars[current];
  if (!car) return <VehicleCardSkeleton />;
  return (
    <>
      <VehicleCard item={car}>{!isFree && <PlannedTrip />}</VehicleCard>
      {arrows.map(({ icon, step, side }) => {
        const beside = cars[current + step];
        if (!beside) return null;
        return (
          <TouchableOpacity
            key={step}
            accessibilityRole="button"
            accessibilityLabel={`${beside.meta?.modelName} ${beside.licencePlate}`}
            onPress={() => dispatch(setCurrentIndex(current + step))}
            style={[styles.arrow, side]}
          >
            <SvgMarkup xml={icon()} />
          </TouchableOpacity>
        );
      })}
    </>
  );
}

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    top: 180,
    width: TOUCHABLE_SIZE,
    height: TOUCHABLE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
