import { Answer, number, refuse, text, type Ask, type Calls, type Language } from '../call';
import { pdf } from '../world/pdf';
import { money } from '../world/prices';
import { stateOf } from '../world/world';
import { own } from './reservations';

const PROBLEMS: Record<Language, string[]> = {
  en: ['The car was dirty', 'Low fuel', 'Hard to find', 'Something was broken', 'Trouble with the app'],
  he: ['הרכב היה מלוכלך', 'מעט דלק', 'היה קשה למצוא', 'משהו היה שבור', 'בעיה באפליקציה'],
  es: ['El coche estaba sucio', 'Poco combustible', 'Difícil de encontrar', 'Algo estaba roto', 'Problemas con la app'],
};

const PRIZE: Record<Language, (price: string) => string> = {
  en: (price) => `${price} of credit`,
  he: (price) => `${price} קרדיט`,
  es: (price) => `${price} de crédito`,
};

const NO_REVIEW = 4104;

const endedRide = (ask: Ask) => {
  const ride = own(ask);
  return ride.stage === 'ended' ? ride : refuse(0, 404);
};

/** What the ends of the rides brought: photos and reviews, for whoever wants to look. */
export const afterRides = stateOf(() => ({
  photos: [] as { reservation: number; extension: string; size: number }[],
  reviews: [] as { reservation: number; rate: number; description: string; options: unknown }[],
}));

export const calls: Calls = {
  'POST /Reservations/:id/:project/EndReservationImage': (ask) => {
    const { world, body } = ask;
    afterRides(world).photos.push({
      reservation: own(ask).id,
      extension: text(body.extension),
      size: text(body.imageData).length,
    });
    return 'ok';
  },

  'POST /Reservations/:id/:project/RatingOptions': ({ language }) =>
    PROBLEMS[language].map((description, index) => ({ id: index + 1, description })),

  'POST /Reservations/:id/:project/Review': (ask) => {
    const { world, body } = ask;
    const ride = endedRide(ask);
    const rate = number(body.rate);
    if (!(rate >= 1 && rate <= 5)) refuse(NO_REVIEW);
    ride.reviewed = true;
    afterRides(world).reviews.push({
      reservation: ride.id,
      rate,
      description: text(body.description),
      options: body.ratingOptionsSelected,
    });
    return true;
  },

  /** Every third ride ends with a card to scratch, and every second card wins. */
  'GET /Reservations/:id/:project/EligibleForPriceCard': (ask) => ({ value: endedRide(ask).id % 3 ? 'False' : 'True' }),

  'GET /Reservations/:id/:project/GetPriceCard': (ask) => {
    const isPrizeWon = endedRide(ask).id % 2 === 0;
    return { isPrizeWon, priceResultString: isPrizeWon ? PRIZE[ask.language](money(10, ask.region)) : '' };
  },

  'GET /Reservations/:id/:project/HasReceipt': (ask) => (own(ask).price > 0 ? true : new Answer(204)),

  'GET /Reservations/:id/:project/BillingReceipt': (ask) => {
    const { id, start, vehicle, price } = endedRide(ask);
    const date = ask.world.date(start).replace('T', ' ');
    return pdf([`Receipt ${id}`, '', date, vehicle.plate, `Total: ${price.toFixed(2)}`]);
  },

  'POST /Reservations/:id/:project/Changes': (ask) => !!own(ask),
  'POST /Reservations/:id/:project/UnlockHelmet': (ask) => !!own(ask),
  'POST /Reservations/:id/:project/UpdateStatus': (ask) => !!own(ask),
  'POST /Reservations/UpdateReservationStatus': ({ customer }) => !!customer,
};
