import { useState } from 'react';

import { useAppSelector, type FlowState } from '../../store';

const levels = ['low', 'medium', ''] as const;
/** How low the tank is. Empty when there is enough fuel. */
export type Fuel = (typeof levels)[number];

/** The present fuel level. An unknown one leaves the last. */
export function useFuel({ fuelRangeLevel }: FlowState): Fuel {
  const [fuel, setFuel] = useState<Fuel>('');
  const now = levels.find((level) => level === (fuelRangeLevel ?? '')) ?? fuel;
  if (now !== fuel) setFuel(now);
  return now;
}

/** The level to tell the customer about. Some operators don't mention fuel during a ride. */
export const useToldFuel = (fuel: Fuel): Fuel =>
  useAppSelector(({ admin }) => (admin.settings?.duringRideFuelFlag ? fuel : ''));
