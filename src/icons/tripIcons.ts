import type { IconTable } from './format';
import { tripPlaces } from './trip/places';
import { tripRides } from './trip/rides';

export const tripIcons = { ...tripPlaces, ...tripRides } satisfies IconTable;
