import { asCustomer, CreditRepository, customerHeaders, deviceStorage } from '../../data';
import { UNHEARD_PURCHASES } from '../../data/schemes';

/** A purchase whose answer got lost. */
export interface Purchase {
  id: number;
  /** The customer's credit before it. */
  before: number;
  /** The credit that it adds. */
  worth: number;
  /** When it was sent. */
  at: number;
}

const findAll = async () =>
  (await deviceStorage.find<Record<string, Purchase>>(UNHEARD_PURCHASES).catch(() => null)) ?? {};

/**
 * The last purchase without an answer, by customer. It is kept on the phone, since the app may be closed before the
 * credit comes.
 */
export const unheard = {
  of: async (customer = ''): Promise<Purchase | undefined> => (await findAll())[customer],

  /** Stores the purchase. Without one the phone stops waiting for credit. */
  async set(customer = '', purchase?: Purchase) {
    const all = { ...(await findAll()), [customer]: purchase };
    await deviceStorage.set(UNHEARD_PURCHASES, all).catch(console.warn);
  },
};

/** The customer whose tokens requests carry now. */
export const customerNow = () => customerHeaders().customerToken;

/**
 * Reads the customer's credit. Fails when another member is active by now, whose credit says nothing about this
 * purchase.
 */
export async function readTotal(customer?: string) {
  const { totalBalance } = await asCustomer(CreditRepository.getCreditVehicleTypes);
  if (customerNow() !== customer) throw new Error('Another member is active');
  return parseFloat(String(totalBalance));
}

/** Tells of credit that came from elsewhere, such as a coupon. It doesn't show that a purchase has arrived. */
export async function creditCame(amount: number) {
  const customer = customerNow();
  const purchase = await unheard.of(customer);
  if (purchase) await unheard.set(customer, { ...purchase, before: purchase.before + amount });
}
