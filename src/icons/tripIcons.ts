import type { IconTable } from './format';
import { tripPlaces } from './trip/places';
import { tripRides } from './trip/rides';
import { whenAsked } from './whenAsked';

export const tripIcons = whenAsked(() => ({ ...tripPlaces, ...tripRides }) satisfies IconTable);
