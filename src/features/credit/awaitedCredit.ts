import { answered, asCustomer, customerHeaders, http } from '../../data';

/** A purchase that nothing was heard of. */
export interface Purchase {
  id: number;
  /** The credit from before it. */
  before: number;
  /** The credit that it brings. */
  worth: number;
}

/** The last one of each customer. */
export const unheard = new Map<string | undefined, Purchase>();

/** For whom requests speak. */
export const customerNow = () => customerHeaders().customerToken;

/** Fails where another member is active by now: his credit has nothing to do with what this one asked for. */
export async function readTotal(customer?: string) {
  const { data } = await asCustomer(() => answered(http.get<{ totalBalance: number }>('/GetUser/GetCustomerDC')));
  if (customerNow() !== customer) throw new Error('Another member is active');
  const total = parseFloat(String(data.totalBalance));
  if (Number.isNaN(total)) throw new Error('The answer holds no total');
  return total;
}

/** For credit that comes from elsewhere, such as a coupon's: it is no sign that a purchase has arrived. */
export function creditCame(amount: number) {
  const purchase = unheard.get(customerNow());
  if (purchase) purchase.before += amount;
}
