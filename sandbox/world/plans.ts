import type { Language } from '../call';
import type { Customer } from './customers';

/** What a plan's picture says, from the top down. */
export interface Plan {
  id: number;
  name: string;
  colour: string;
  price: string;
  /** Whether the plan is only for one-way trips within the town. */
  isLimited?: true;
  /** Whether the operator wants to talk to customers before they change to this plan. */
  isOnRequest?: true;
  lines: Record<Language, [monthly: string, hour: string, forWhom: string]>;
}

/** The first plan isn't meant to be chosen: the app puts the smart one before it. */
export const plans: Plan[] = [
  {
    id: 1,
    name: 'Tavro Basic',
    colour: '#1f1f68',
    price: '₪0',
    isLimited: true,
    lines: {
      en: ['a month', '₪1.80 a minute', 'One-way rides alone'],
      he: ['לחודש', '₪1.80 לדקה', 'רק לכיוון אחד'],
      es: ['al mes', '₪1.80 por minuto', 'Solo viajes de ida'],
    },
  },
  {
    id: 2,
    name: 'Tavro Smart',
    colour: '#c2185b',
    price: '₪15',
    lines: {
      en: ['a month', '₪1.30 a minute', 'For rides every week'],
      he: ['לחודש', '₪1.30 לדקה', 'לנסיעות בכל שבוע'],
      es: ['al mes', '₪1.30 por minuto', 'Para viajar cada semana'],
    },
  },
  {
    id: 3,
    name: 'Tavro Family',
    colour: '#00695c',
    price: '₪39',
    isOnRequest: true,
    lines: {
      en: ['a month', '₪1.10 a minute', 'For two drivers'],
      he: ['לחודש', '₪1.10 לדקה', 'לשני נהגים'],
      es: ['al mes', '₪1.10 por minuto', 'Para dos conductores'],
    },
  },
];

/** Changes the customer's plan, and what the customer may drive with it. */
export const takePlan = ({ data }: Customer, id: number) =>
  Object.assign(data.personal, { pricePlanId: id, limitedRate: plans.some((one) => one.id === id && one.isLimited) });

const written = (y: number, size: number, text: string, more = '') =>
  `<text x="140" y="${y}" font-size="${size}" ${more}>${text}</text>`;

/** The picture of a plan's card, through which customers leaf. */
export const planPicture = ({ name, colour, price, lines }: Plan, language: Language) => {
  const [monthly, minute, forWhom] = lines[language] ?? lines.en;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="560" height="720" viewBox="0 0 280 360" direction="${language === 'he' ? 'rtl' : 'ltr'}" font-family="Heebo, Arial, sans-serif" text-anchor="middle" fill="#fff"><rect width="280" height="360" rx="24" fill="${colour}"/><circle cx="236" cy="40" r="90" fill="#fff" opacity=".08"/>${written(64, 24, name, 'font-weight="700" direction="ltr"')}${written(156, 60, price, 'font-weight="700" direction="ltr"')}${written(188, 18, monthly)}<path d="M60 222H220" stroke="#fff" opacity=".4"/>${written(262, 20, minute)}${written(298, 18, forWhom)}</svg>`;
};
