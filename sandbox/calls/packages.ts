import { number, type Ask, type Calls, type Language } from '../call';
import { addCredit, DAY, sell } from '../world/books';
import { money } from '../world/prices';

const VALID: Record<Language, string> = {
  en: 'Good for a year, for all vehicles',
  he: 'בתוקף לשנה, לכל כלי הרכב',
  es: 'Válido un año, para todos los vehículos',
};
const ALONE: Record<Language, string> = {
  en: 'Only this month, and only for you',
  he: 'רק החודש, ורק בשבילך',
  es: 'Solo este mes, y solo para ti',
};
const BOUGHT = { en: 'Credit package', he: 'חבילת קרדיט', es: 'Paquete de saldo' };

/** Packages of credit, which cost less than they are worth. 1, 2 and 6 are the special offers of the editions. */
const PACKAGES = [
  { id: 11, price: 25, credit: 30 },
  { id: 12, price: 79.9, credit: 100 },
  ...[1, 2, 6].map((id) => ({ id, price: 15, credit: 20 })),
];
const FOR_ALL = 2;

const offer = ({ language, region }: Ask, { id, price, credit }: (typeof PACKAGES)[number]) => ({
  id,
  packAmountWithSymbol: money(price, region),
  creditValueWithSymbol: money(credit, region),
  applicationText: VALID[language],
  description: ALONE[language],
});

export const calls: Calls = {
  'GET /Billing/GetCustomerPackages': (ask) => {
    const id = number(ask.query.packageID);
    const packages = Number.isNaN(id) ? PACKAGES.slice(0, FOR_ALL) : PACKAGES.filter((one) => one.id === id);
    return ask.customer && packages.map((one) => offer(ask, one));
  },

  'POST /Billing/UpdatePackage': ({ world, customer, query }) => {
    const bought = PACKAGES.find(({ id }) => id === number(query.ID));
    if (!bought) return { success: false, message: 'There is no such package' };
    const isPaid = customer.data.accountDetails?.creditCardList.some(({ isActive }) => isActive);
    if (!isPaid) return { success: false, message: 'There is no card to pay with' };
    sell(world, customer, `Credit package ${bought.credit}`, bought.price);
    addCredit(world, customer, { reason: BOUGHT, amount: bought.credit, until: world.now() + 365 * DAY, vType: 0 });
    return { success: true, message: '' };
  },
};
