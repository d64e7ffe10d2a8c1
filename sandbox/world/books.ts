import type { Language } from '../call';
import type { Customer } from './customers';
import { cents } from './prices';
import type { Reservation } from './reservation';
import { reservationsOf } from './reservations';
import { stateOf, type World } from './world';

export const DAY = 24 * 3600_000;

type Words = Record<Language, string>;

/** Credit that a customer was given or has bought. It runs out on a certain day. */
export interface Grant {
  reason: Words;
  amount: number;
  until: number;
  /**
   * The kind of vehicle for which the credit is, or 0 for all. For cars also the fleet, where 1 is that of round trips.
   */
  vType: number;
  fleettype?: number;
}

/** A payment for something else than a ride. */
interface Sale {
  time: number;
  what: string;
  amount: number;
}

const GIFT = { en: 'A gift for new drivers', he: 'מתנה לנהגים חדשים', es: 'Un regalo de bienvenida' };
const FUEL = { en: 'Thanks for refuelling', he: 'תודה על התדלוק', es: 'Gracias por repostar' };
const WEEKEND = { en: 'A weekend away', he: 'סוף שבוע בדרכים', es: 'Un fin de semana fuera' };
const THANKS = { en: 'Thanks for driving with us', he: 'תודה על הנסיעה איתנו', es: 'Gracias por viajar con nosotros' };

/** The credits of the first day. Together they are worth 40, with which private customers begin. */
const firstGrants = (now: number): Grant[] => [
  { reason: GIFT, amount: 25, until: now + 21 * DAY, vType: 0 },
  { reason: WEEKEND, amount: 10, until: now + 4 * DAY, vType: 1, fleettype: 1 },
  { reason: FUEL, amount: 5, until: now + 30 * DAY, vType: 2 },
];

const books = stateOf(() => new Map<Customer, { grants: Grant[]; sales: Sale[] }>());

function bookOf(world: World, customer: Customer) {
  const found = books(world).get(customer) ?? { grants: firstGrants(world.now()), sales: [] };
  books(world).set(customer, found);
  return found;
}

export function addCredit(world: World, customer: Customer, grant: Grant) {
  bookOf(world, customer).grants.push(grant);
  customer.credit += grant.amount;
}

export const sell = (world: World, customer: Customer, what: string, amount: number) =>
  bookOf(world, customer).sales.push({ time: world.now(), what, amount });

export const salesOf = (world: World, customer: Customer): readonly Sale[] => bookOf(world, customer).sales;

export interface Voucher extends Grant {
  left: number;
}

/**
 * What is left of each credit. Together this is the customer's credit, of which the part that ends first is spent
 * first.
 */
export function vouchersOf(world: World, customer: Customer): Voucher[] {
  let { credit } = customer;
  const filled = [...bookOf(world, customer).grants]
    .sort((one, other) => other.until - one.until)
    .map((grant) => {
      const left = Math.min(credit, grant.amount);
      credit -= left;
      return { ...grant, left };
    });
  // The rest of the customer's credit, such as prizes.
  const others = { reason: THANKS, amount: credit, left: credit, until: world.now() + 60 * DAY, vType: 0 };
  return credit > 0 ? [others, ...filled] : filled;
}

export interface Invoice {
  invoiceNumber: string;
  /** The day as "2030-05-31". */
  toDate: string;
  amount: number;
  lines: string[];
}

const total = (lines: Sale[]) => cents(lines.reduce((sum, { amount }) => sum + amount, 0));
const endOf = (month: string) => new Date(Date.UTC(Number(month.slice(0, 4)), Number(month.slice(5)), 0)).toISOString();

/** The lines of an invoice for a ride: its price, less what was paid with credit. */
function linesOf({ start: time, price, fromCredit, vehicle }: Reservation): Sale[] {
  const ride = { time, what: `Ride, ${vehicle.plate}`, amount: price };
  return fromCredit ? [ride, { time, what: 'Paid with credit', amount: -fromCredit }] : [ride];
}

/** The customer's invoices: one for the rides of each past month, and one for each other payment. */
export function invoicesOf(world: World, customer: Customer): Invoice[] {
  const id = String(customer.data.personal.customerId).padStart(2, '0');
  const invoice = (day: string, count: number, lines: Sale[]): Invoice => ({
    invoiceNumber: `${id}${day.slice(2, 4)}${day.slice(5, 7)}${String(count).padStart(2, '0')}`,
    toDate: day.slice(0, 10),
    amount: total(lines),
    lines: lines.map(({ time, what, amount }) => `${world.date(time).slice(0, 10)}  ${what}  ${amount.toFixed(2)}`),
  });
  const thisMonth = world.date().slice(0, 7);
  const months = new Map<string, Sale[]>();
  for (const ride of reservationsOf(world, customer)) {
    const month = world.date(ride.end ?? ride.start).slice(0, 7);
    if (ride.stage === 'ended' && ride.price && month !== thisMonth)
      months.set(month, [...(months.get(month) ?? []), ...linesOf(ride)]);
  }
  return [
    ...salesOf(world, customer).map((sale, index) => invoice(world.date(sale.time), index + 1, [sale])),
    ...[...months].map(([month, rides]) => invoice(endOf(month), 0, rides)),
  ].sort((one, other) => other.toDate.localeCompare(one.toDate));
}
