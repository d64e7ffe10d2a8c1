import { useState } from 'react';

import { useAppSelector, type FlowState } from '../../store';

const levels = ['low', 'medium', ''] as const;
/** How little is left in the tank; empty when there is enough. */
export type Fuel = (typeof levels)[number];

/** A level that nobody knows leaves things as they were. */
export function useFuel({ fuelRangeLevel }: FlowState): Fuel {
  const [fuel, setFuel] = useState<Fuel>('');
  const now = levels.find((level) => level === (fuelRangeLevel ?? '')) ?? fuel;
  if (now !== fuel) setFuel(now);
  return now;
}

/** Some operators don't speak of fuel while the customer drives. */
export const useToldFuel = (fuel: Fuel): Fuel =>
  useAppSelector(({ admin }) => (admin.settings?.duringRideFuelFlag ? fuel : ''));
