import type { Town } from '../../e2e/phone';
import { reviews } from '../../sandbox/calls/afterRide';
import { reported } from '../../sandbox/calls/damage';
import { salesOf } from '../../sandbox/world/books';
import { doorCalls, openVehicles } from '../../sandbox/world/doors';
import { photos } from '../../sandbox/world/photos';
import { registrations } from '../../sandbox/world/registrations';
import { reservationsOf } from '../../sandbox/world/reservations';
import { cardsOf } from './cards';
import { maya } from './road';

const counted = (count: number, what: string) => count > 0 && `${count} ${what}${count > 1 ? 's' : ''}`;

/** Who has begun to register, and how far that has come. */
const newcomers = (town: Town) =>
  [...registrations(town.operator.world)].map(([{ phones, pin, data }, { state, handedIn = 0 }]) => {
    const { firstName, lastName, email, pricePlanId } = data.personal;
    const cards = counted(data.accountDetails?.creditCardList.length ?? 0, 'card');
    const facts = [phones[0], firstName, lastName, email, `plan ${pricePlanId}`, cards, `PIN ${pin}`];
    return `newcomer ${facts.filter(Boolean).join(' ')}, stage ${state.registrationStage}, handed in ${handedIn}`;
  });

/** What she was billed for outside of her rides. */
function money(town: Town) {
  const bills = salesOf(town.operator.world, maya(town)).map(({ what, amount }) => `${what} for ${amount}`);
  return bills.length > 0 && `billed ${bills.join(' and ')}`;
}

/** By which plan and PIN everybody drives, with how many cards. */
const terms = ({ operator }: Town) =>
  operator.world.customers
    .filter((one) => !registrations(operator.world).has(one))
    .map(({ data, pin }) => {
      const { firstName, pricePlanId } = data.personal;
      return `${firstName} has plan ${pricePlanId}, PIN ${pin}, ${data.accountDetails?.creditCardList.length} cards`;
    });

const reservationIds = (town: Town) => reservationsOf(town.operator.world, maya(town)).map(({ id }) => id);

/** Opens the operator's books: the returned function tells what has happened since, whatever the customer was told. */
export function openBooks(town: Town) {
  const before = new Set(reservationIds(town));
  const cards = cardsOf(town).length;
  const { credit } = maya(town);
  const old = terms(town);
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
      ...newcomers(town),
      ...terms(town).filter((line) => !old.includes(line)),
      trips.join(' and ') || 'no reservation',
      counted(cardsOf(town).length - cards, 'card'),
      openVehicles(world).size > 0 && 'doors open',
      money(town),
      maya(town).credit !== credit && `credit ${maya(town).credit}`,
      doors.length > 0 && `doors: ${doors.join(', ')}`,
      counted(photos(world).length, 'photo'),
      counted(reported(world).length, 'damage'),
      counted(reviews(world).length, 'review'),
    ]
      .filter(Boolean)
      .join('; ');
  };
}
