import type { Town } from '../../e2e/phone';
import { reviews } from '../../sandbox/calls/afterRide';
import { reported } from '../../sandbox/calls/damage';
import { doorCalls, openVehicles } from '../../sandbox/world/doors';
import { photos } from '../../sandbox/world/photos';
import { reservationsOf } from '../../sandbox/world/reservations';
import { maya } from './road';

const counted = (count: number, what: string) => count > 0 && `${count} ${what}${count > 1 ? 's' : ''}`;

const reservationIds = (town: Town) => reservationsOf(town.operator.world, maya(town)).map(({ id }) => id);

/** Opens the operator's books: the returned function tells what has happened since, whatever the customer was told. */
export function openBooks(town: Town) {
  const before = new Set(reservationIds(town));
  return () => {
    const { world } = town.operator;
    const trips = reservationsOf(world, maya(town))
      .filter(({ id }) => !before.has(id))
      .map(({ stage, vehicle, waiver, extensions }) =>
        [stage, vehicle.id, !!waiver && 'covered', counted(extensions, 'extension')].filter(Boolean).join(' '),
      );
    const doors = doorCalls(world)
      .map(({ action, isBleFirst }) => (isBleFirst ? `told of ${action}` : action))
      .reverse();
    return [
      trips.join(' and ') || 'no reservation',
      openVehicles(world).size > 0 && 'doors open',
      doors.length > 0 && `doors: ${doors.join(', ')}`,
      counted(photos(world).length, 'photo'),
      counted(reported(world).length, 'damage'),
      counted(reviews(world).length, 'review'),
    ]
      .filter(Boolean)
      .join('; ');
  };
}
