import type { Language } from '../call';

type Words = Record<Language, string>;
const words = (en: string, he: string, es: string): Words => ({ en, he, es });
const same = (name: string) => words(name, name, name);

/** The server's word lists: group, then id and name in each language. */
const GROUPS: Record<string, Record<number, Words>> = {
  CarModel: {
    1: same('Lumo One'),
    2: same('Lumo Cargo'),
    3: same('Corva City'),
    4: same('Corva Family'),
    5: same('Nerio E'),
    6: same('Pelto Van'),
    21: same('Zuma 50'),
    31: same('Skipp S2'),
    41: same('Velia Town'),
    51: same('Velia Volt'),
    61: same('Brisa Wind'),
    71: same('Zuma 70'),
    81: same('Zuma 80'),
    91: same('Zuma 90'),
  },
  CarCategory: {
    1: words('Mini', 'מיני', 'Mini'),
    2: words('Compact', 'קומפקטית', 'Compacto'),
    3: words('Family', 'משפחתית', 'Familiar'),
    4: words('Electric', 'חשמלית', 'Eléctrico'),
    5: words('Van', 'מסחרית', 'Furgoneta'),
    6: words('Two wheels', 'דו-גלגלי', 'Dos ruedas'),
  },
  GeneralFuelType: {
    1: words('Petrol', 'בנזין', 'Gasolina'),
    2: words('Electric', 'חשמל', 'Eléctrico'),
    3: words('Hybrid', 'היברידי', 'Híbrido'),
  },
  CarOptionType: {
    1: words('Automatic', 'אוטומטי', 'Automático'),
    2: words('Air conditioning', 'מיזוג אוויר', 'Aire acondicionado'),
    3: words('Child seat', 'מושב לילד', 'Silla infantil'),
    4: words('Bluetooth', 'בלוטות׳', 'Bluetooth'),
    5: words('Large boot', 'תא מטען גדול', 'Maletero grande'),
  },
  ReservationStatus: {
    0: words('Booked', 'הוזמן', 'Reservado'),
    1: words('Active', 'פעיל', 'Activo'),
    2: words('Ready', 'מוכן', 'Listo'),
    3: words('Ended', 'הסתיים', 'Finalizado'),
    4: words('Cancelled', 'בוטל', 'Cancelado'),
  },
  CreditCardCompanyType: { 1: same('Visa'), 2: same('Mastercard'), 3: same('American Express') },
  PricePlan: {
    1: words('Easy', 'קליל', 'Fácil'),
    2: words('Regular', 'קבוע', 'Habitual'),
    3: words('Heavy user', 'נוסע מתמיד', 'Viajero'),
  },
};

/** The fleet whose cars are sorted by category. */
const ROUND_TRIP_FLEET = 2;

export const enums = (language: Language) =>
  Object.entries(GROUPS).map(([enumName, values]) => ({
    enumName,
    values: Object.entries(values).map(([id, name]) => ({
      id: Number(id),
      name: name[language],
      fleetid: enumName === 'CarCategory' ? ROUND_TRIP_FLEET : undefined,
    })),
  }));

export const enumName = (group: string, id: number, language: Language) => GROUPS[group][id][language];
