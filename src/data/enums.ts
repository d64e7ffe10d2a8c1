import { entry, list, text } from '../core/kinds';
import type { EnumValue } from '../store/records';
import { ask } from './api/call';

export const EnumsTypes = {
  carModel: 'CarModel',
  carCategory: 'CarCategory',
  creditCardCompanyType: 'CreditCardCompanyType',
  pricePlan: 'PricePlan',
  carOptions: 'CarOptionType',
  reservationStatus: 'ReservationStatus',
  fuelType: 'GeneralFuelType',
} as const;

interface ServerEnum {
  enumName: string;
  values: EnumValue[];
}

type ServerEnums = { allEnums: ServerEnum[] }[];

const enums = list(
  entry<ServerEnums[0]>({ allEnums: list(entry<ServerEnum>({ enumName: text, values: list(entry<EnumValue>()) })) }),
);

let loading: Promise<ServerEnums> | undefined;

/** Lets the next caller ask again, since the names come in the customer's language. */
export const forgetEnums = () => {
  loading = undefined;
};

/** The server's enumerations, which are fetched once. After a failure the next caller tries again. */
export async function getEnums(): Promise<ServerEnums> {
  loading ??= ask(enums, 'GET', '/Global/GetEnums');
  const own = loading;
  const known = await own.catch(() => undefined);
  if (!known?.[0]?.allEnums && loading === own) loading = undefined;
  return own;
}

export async function getEnumByType(enumName: string): Promise<EnumValue[]> {
  const group = (await getEnums())[0]?.allEnums?.find((one) => one.enumName === enumName);
  if (!group) throw new Error(`The server has no enumeration "${enumName}"`);
  return group.values;
}

export const typeById = async (enumName: string, id: unknown) =>
  (await getEnumByType(enumName)).find((value) => value.id === id);
