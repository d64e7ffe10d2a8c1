import { deviceStorage } from './deviceStorage';
import { schemes } from './schemes';

/** An address as lists show it. */
export interface AddressRecord {
  fullAddress: string;
  address?: string;
  city: string;
  number: string;
  country: string;
  title: string;
  subtitle: string;
  id: string;
}

const { name, maxItems } = schemes.Address;

const asText = (address: AddressRecord) => JSON.stringify(Object.entries(address).sort());

/** The addresses that the customer chose last, newest first. */
export const AddressDbController = {
  getItems: () => deviceStorage.find<AddressRecord[]>(name),

  setItem: (list: AddressRecord[]) => deviceStorage.set(name, list),

  create: (address: AddressRecord) => AddressDbController.setItem([address]),

  async add(address: AddressRecord) {
    const stored = (await AddressDbController.getItems()) ?? [];
    // The list is cut before repeated ones go, so choosing one again can leave it shorter.
    const kept = stored.length < maxItems ? stored : stored.slice(0, maxItems - 1);
    const texts = kept.map(asText);
    const others = kept.filter((_, index) => texts[index] !== asText(address) && texts.indexOf(texts[index]) === index);
    await AddressDbController.setItem([address, ...others]);
  },
};
