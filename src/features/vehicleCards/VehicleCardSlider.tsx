import { isCity } from '../../core/editions';
import type { ByVehicleType } from '../../core/operatorNumbers';
import { useAppSelector } from '../../store';
import { VehicleCard } from './blocks/VehicleCard';
import { VehicleCardSkeleton } from './blocks/VehicleCardSkeleton';

const PINK = '#ff2a7f';

const colorByType: ByVehicleType<string> = {
  0: PINK,
  1: isCity ? '#E0F1D4' : PINK,
  2: '#9100e9',
  3: '#ffc140',
  4: '#338BF1',
  5: PINK,
  6: '#ffc140',
};

/** The card of the one-way vehicle that was tapped. */
export function VehicleCardSlider() {
  const car = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.cardCars);
  if (!car?.tavroType && !car?.vType) return <VehicleCardSkeleton />;
  return <VehicleCard item={car} color={colorByType[car.vType]} />;
}
