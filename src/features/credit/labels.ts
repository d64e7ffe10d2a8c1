import { labelsWith } from '../../components';

/** What a screen reader says of pictures for which the configuration has no texts. */
export const useLabels = labelsWith({
  done: { en: 'Ride collected', he: 'נסיעה שנאספה', es: 'Viaje conseguido' },
  freeRide: { en: 'A free ride', he: 'נסיעה חינם', es: 'Un viaje gratis' },
});
