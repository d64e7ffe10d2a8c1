import type { Language } from '../call';
import type { Model } from './models';

/** The home regions pay in shekels, all others in euros. */
const HOME_REGIONS = [101, 200];
export const currencyOf = (region: number) => (HOME_REGIONS.includes(region) ? '₪' : '€');

export const cents = (amount: number) => Math.round(amount * 100) / 100;

export const money = (amount: number, region: number) => {
  const value = cents(amount);
  return `${currencyOf(region)}${Number.isInteger(value) ? value : value.toFixed(2)}`;
};

const WORDS = {
  en: {
    minimum: 'minimum ride',
    minute: 'per minute',
    hour: 'per hour',
    day: 'per day',
    kilometre: 'Per kilometre',
    hourRow: 'Per hour',
    dayRow: 'Per day',
    minuteRow: 'Per minute',
    minimumRow: 'Minimum price of a ride',
    stopOver: 'Stopover, per minute',
    extension: '15 more minutes to reach the car',
    fuel: 'Fuel and insurance',
    included: 'Included',
  },
  he: {
    minimum: 'מינימום לנסיעה',
    minute: 'לדקה',
    hour: 'לשעה',
    day: 'ליום',
    kilometre: 'לקילומטר',
    hourRow: 'לשעה',
    dayRow: 'ליום',
    minuteRow: 'לדקה',
    minimumRow: 'מחיר מינימום לנסיעה',
    stopOver: 'עצירת ביניים, לדקה',
    extension: 'עוד 15 דקות להגיע לרכב',
    fuel: 'דלק וביטוח',
    included: 'כלול',
  },
  es: {
    minimum: 'viaje mínimo',
    minute: 'por minuto',
    hour: 'por hora',
    day: 'por día',
    kilometre: 'Por kilómetro',
    hourRow: 'Por hora',
    dayRow: 'Por día',
    minuteRow: 'Por minuto',
    minimumRow: 'Precio mínimo del viaje',
    stopOver: 'Parada intermedia, por minuto',
    extension: '15 minutos más para llegar al coche',
    fuel: 'Combustible y seguro',
    included: 'Incluido',
  },
};

export const EXTENSION_PRICE = 3;
/** A parked minute costs this part of a driven one. */
export const STOP_OVER_RATE = 0.5;

/** The prices of a vehicle as its card and the full list show them. */
export function priceTexts({ id, price }: Model, oneWay: boolean, language: Language, region: number) {
  const words = WORDS[language];
  const cost = (amount: number) => money(amount, region);
  const row = (item1: string, item2: string) => ({ item1, item2 });
  return {
    pricing: {
      pricingReference: `${oneWay ? 'one-way' : 'round-trip'}-${id}`,
      minimumPrice: cost(oneWay ? price.minimum : price.hour),
      minimumPriceDescription: oneWay ? words.minimum : words.hour,
      minimumPricePercentage: 0,
      ratePrice: cost(oneWay ? price.minute : price.day),
      ratePriceDescription: oneWay ? words.minute : words.day,
    },
    pricingDetails: {
      a2ARates: [
        row(words.hourRow, cost(price.hour)),
        row(words.dayRow, cost(price.day)),
        row(words.kilometre, cost(price.kilometre)),
        row(words.fuel, words.included),
      ],
      a2BRates: [
        row(words.minuteRow, cost(price.minute)),
        row(words.minimumRow, cost(price.minimum)),
        row(words.stopOver, cost(price.minute * STOP_OVER_RATE)),
        row(words.extension, cost(EXTENSION_PRICE)),
        row(words.fuel, words.included),
      ],
    },
    billing: {
      hourPrice: price.hour,
      dayPrice: price.day,
      upTo50Km: price.kilometre,
      from50Km: cents(price.kilometre * 0.8),
      perKm: price.kilometre,
    },
  };
}

const MINUTE = 60_000;
const HOURS_A_DAY = 24;

export const oneWayPrice = ({ price }: Model, driving: number, parked: number) =>
  cents(Math.max(price.minimum, (Math.ceil(driving / MINUTE) + Math.ceil(parked / MINUTE) * STOP_OVER_RATE) * price.minute));

export function roundTripPrice({ price }: Model, time: number, kilometres: number) {
  const hours = Math.ceil(time / (60 * MINUTE));
  const days = Math.floor(hours / HOURS_A_DAY);
  const rest = Math.min(price.day, (hours % HOURS_A_DAY) * price.hour);
  return cents(days * price.day + rest + kilometres * price.kilometre);
}
