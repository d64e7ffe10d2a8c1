import { asCustomer, CreditRepository, customerHeaders, deviceStorage } from '../../data';
import { UNHEARD_PURCHASES } from '../../data/schemes';

/** A purchase that nothing was heard of. */
export interface Purchase {
  id: number;
  /** The credit from before it. */
  before: number;
  /** The credit that it brings. */
  worth: number;
  /** When it was sent. */
  at: number;
}

const findAll = async () =>
  (await deviceStorage.find<Record<string, Purchase>>(UNHEARD_PURCHASES).catch(() => null)) ?? {};

/** The last one of each customer. It outlives the app, which may be closed before the answer comes. */
export const unheard = {
  of: async (customer = ''): Promise<Purchase | undefined> => (await findAll())[customer],

  /** Without a purchase nothing is waited for any more. */
  async set(customer = '', purchase?: Purchase) {
    const all = { ...(await findAll()), [customer]: purchase };
    await deviceStorage.set(UNHEARD_PURCHASES, all).catch(console.warn);
  },
};

/** For whom requests speak. */
export const customerNow = () => customerHeaders().customerToken;

/** Fails where another member is active by now: his credit has nothing to do with what this one asked for. */
export async function readTotal(customer?: string) {
  const { totalBalance } = await asCustomer(CreditRepository.getCreditVehicleTypes);
  if (customerNow() !== customer) throw new Error('Another member is active');
  return parseFloat(String(totalBalance));
}

/** For credit that comes from elsewhere, such as a coupon's: it is no sign that a purchase has arrived. */
export async function creditCame(amount: number) {
  const customer = customerNow();
  const purchase = await unheard.of(customer);
  if (purchase) await unheard.set(customer, { ...purchase, before: purchase.before + amount });
}
