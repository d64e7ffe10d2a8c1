import { Answer, number, refuse, text, type Ask, type Calls, type Language } from '../call';
import { REFUSED } from '../refusals';
import { conditions } from '../world/conditions';
import { pdf } from '../world/pdf';
import { money } from '../world/prices';
import type { Reservation } from '../world/reservation';
import { stateOf, type World } from '../world/world';
import { own } from './records/own';

const PROBLEMS: Record<Language, string[]> = {
  en: ['It was dirty', 'It was nearly empty', 'Hard to find', 'Something was broken', 'Trouble with the app'],
  he: ['היה מלוכלך', 'היה כמעט ריק', 'היה קשה למצוא', 'משהו היה שבור', 'בעיה באפליקציה'],
  es: ['Estaba sucio', 'Estaba casi vacío', 'Difícil de encontrar', 'Algo estaba roto', 'Problemas con la app'],
};

const PRIZE: Record<Language, (price: string) => string> = {
  en: (price) => `${price} of credit`,
  he: (price) => `${price} קרדיט`,
  es: (price) => `${price} de saldo`,
};

const endedRide = (ask: Ask) => {
  const ride = own(ask);
  return ride.stage === 'ended' ? ride : refuse(0, 404);
};

/** The customers' reviews of their rides. */
export const reviews = stateOf(
  () => [] as { reservation: number; rate: number; description: string; options: unknown }[],
);

const PRIZE_WORTH = 10;

/** The rides whose prize was paid, since a card can be opened again. */
const paidPrizes = stateOf(() => new Set<number>());

function payPrize(world: World, { id, customer }: Reservation) {
  if (paidPrizes(world).has(id)) return;
  paidPrizes(world).add(id);
  customer.credit += PRIZE_WORTH;
}

/** Every third ride ends with a card to scratch, and every second card wins, unless a switch says otherwise. */
function scratchCard(world: World, { id, reviewed }: Reservation) {
  const { scratchCard } = conditions(world);
  if (reviewed) return 'none';
  if (scratchCard !== 'chance') return scratchCard;
  if (id % 3) return 'none';
  return id % 2 ? 'blank' : 'prize';
}

export const calls: Calls = {
  'POST /Reservations/:id/:project/RatingOptions': ({ language }) =>
    PROBLEMS[language].map((description, index) => ({ id: index + 1, description })),

  'POST /Reservations/:id/:project/Review': (ask) => {
    const { world, body } = ask;
    const ride = endedRide(ask);
    const rate = number(body.rate);
    if (!(rate >= 1 && rate <= 5)) refuse(REFUSED.noRating);
    if (ride.reviewed) refuse(REFUSED.ratedAlready);
    ride.reviewed = true;
    reviews(world).push({
      reservation: ride.id,
      rate,
      description: text(body.description),
      options: body.ratingOptionsSelected,
    });
    return true;
  },

  'GET /Reservations/:id/:project/EligibleForPriceCard': (ask) => ({
    value: scratchCard(ask.world, endedRide(ask)) === 'none' ? 'False' : 'True',
  }),

  'GET /Reservations/:id/:project/GetPriceCard': (ask) => {
    const ride = endedRide(ask);
    const isPrizeWon = scratchCard(ask.world, ride) === 'prize';
    if (isPrizeWon) payPrize(ask.world, ride);
    return { isPrizeWon, priceResultString: isPrizeWon ? PRIZE[ask.language](money(PRIZE_WORTH, ask.region)) : '' };
  },

  'GET /Reservations/:id/:project/HasReceipt': (ask) => (own(ask).price > 0 ? true : new Answer(204)),

  'GET /Reservations/:id/:project/BillingReceipt': (ask) => {
    const { id, start, vehicle, price } = endedRide(ask);
    const date = ask.world.date(start).replace('T', ' ');
    return pdf([`Receipt ${id}`, '', date, vehicle.plate, `Total: ${price.toFixed(2)}`]);
  },

  'POST /Reservations/:id/:project/Changes': (ask) => !!own(ask),
  'POST /Reservations/:id/:project/UnlockHelmet': (ask) => !!own(ask),
};
